import { requestTodaysSpotActivities, type SpotActivityFilters } from "@/api";
import { spotActivityType } from "@/constants";

/** Today's dock-ons that have begun, latest first. */
const fetchToday = async (filters: SpotActivityFilters = {}) => {
  const { rows } = await requestTodaysSpotActivities({
    spotActivityTypes: [spotActivityType.DOCK_ON],
    direction: "DESC",
    isActivityStartAtNull: false,
    ...filters,
  });
  return rows;
};

/** What the customer may still do after one more failure today: nothing, use other kickboards, or all. */
export const findChancesLeft = async (pmDeviceId: number): Promise<"none" | "others" | "all"> => {
  const latest = (await fetchToday().catch(() => [])).slice(0, 3);
  if (latest.length === 3 && !latest.some(({ isSuccess }) => isSuccess)) return "none";
  const ofThis = await fetchToday({ pmDeviceId }).catch(() => []);
  return ofThis.filter(({ isSuccess }) => !isSuccess).length >= 2 ? "others" : "all";
};
