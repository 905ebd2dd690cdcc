import dayjs, { type ConfigType } from "dayjs";

import type { SpotActivityRow } from "@/api";
import { koreanDay } from "@/utils";

/** Grapes that the user has planted at a store. */
export type Planting = Pick<SpotActivityRow, "isSuccess" | "activityStartAt" | "activityEndAt">;

/** Whole days by the calendar. */
const daysSince = (time: ConfigType) => dayjs(koreanDay()).diff(koreanDay(time), "day");

/** Whether it has come to no end yet. */
export const isGrowing = (planting?: Planting) => !!planting && typeof planting.isSuccess !== "boolean";

export const isHarvestedToday = (planting?: Planting) =>
  planting?.isSuccess === true && daysSince(planting.activityEndAt) < 1;

/** Whether grapes grow at a store, or were harvested there on the day on which they were planted. */
export const isPlanted = (plantings: Planting[]) => {
  const harvested = plantings.find(({ isSuccess }) => isSuccess === true);
  return plantings.some(isGrowing) || (!!harvested && daysSince(harvested.activityStartAt) === 0);
};

/** As the deadline's label counts them: to "Day", which lasts. */
export const daysToHarvest = (daysAllowed: number, planting?: Planting): number | "Day" => {
  const left = planting && isGrowing(planting) ? daysAllowed - daysSince(planting.activityStartAt) : daysAllowed;
  return left > 0 ? left : "Day";
};
