import { useState } from "react";

import { KickboardMissionFilter, type PmCompany, plusPmCompanyEnum, pmCompanyEnum } from "@/constants";

/** Which operators' kickboards are shown. */
type BrandSelection = Partial<Record<PmCompany, boolean>>;

/** The filters that are set apart; riding to a station shares those of renting. */
const sheetOf = {
  [KickboardMissionFilter.DOCK_ON_PLUS_WITHOUT_RENTAL]: "plus",
  [KickboardMissionFilter.DOCK_ON_WITHOUT_RENTAL]: "dockOn",
  [KickboardMissionFilter.RENTAL]: "rental",
  [KickboardMissionFilter.DOCK_ON_WITH_RENTAL]: "rental",
} as const;

export const allOf = (operators: PmCompany[]): BrandSelection =>
  Object.fromEntries(operators.map((operator) => [operator, true]));

const operators = Object.values(pmCompanyEnum);
const initialFilters = {
  plus: { brands: allOf(Object.values(plusPmCompanyEnum)), showsParked: false },
  dockOn: { brands: allOf(operators), showsParked: false },
  rental: { brands: allOf(operators), showsParked: false },
};

export type BrandFilter = (typeof initialFilters)["plus"];

/** What the user has chosen in the brand sheets, for each kickboard filter. */
export const useBrandFilters = (filter: KickboardMissionFilter) => {
  const [filters, setFilters] = useState(initialFilters);
  const current = filters[sheetOf[filter]];
  return {
    brandFilter: current,
    /** In the order in which the service lists them. */
    selectedBrands: (Object.keys(current.brands) as PmCompany[]).filter((brand) => current.brands[brand]),
    /** The filter may have changed since its sheet was opened. */
    changeBrandFilter: (changed: KickboardMissionFilter, next: BrandFilter) =>
      setFilters({ ...filters, [sheetOf[changed]]: next }),
  };
};
