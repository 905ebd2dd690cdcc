import { type PmCompany, pmCompanyEnum, strings } from "@/constants";

/** The partner operators whose kickboards this map shows, in their order. */
export const kickboardFilters: PmCompany[] = [pmCompanyEnum.DEER, pmCompanyEnum.XING, pmCompanyEnum.GBIKE].filter(
  (operator) => operator !== undefined,
);

/** Which operators are switched on. */
export type KickboardFilter = Record<string, boolean>;

export const isAnyOn = (filter: KickboardFilter) => Object.values(filter).some(Boolean);

/** What the map can be narrowed to, in the order of its chips. */
export const mapFilters = ["ALL", "KICK_PLANT", "KICK_HARVEST", "GRAPE", "GO_AROUND_TOWN"] as const;
export type MapFilterKey = (typeof mapFilters)[number];

export const mapFilterNameKR: Record<MapFilterKey, string> = {
  ALL: strings.WHOLE,
  KICK_PLANT: strings.ACTION_DEVICE_PLANT,
  KICK_HARVEST: strings.ACTION_DEVICE_HARVEST,
  GRAPE: strings.GRAPES_LIFE,
  GO_AROUND_TOWN: strings.GO_AROUND_TOWN,
};
