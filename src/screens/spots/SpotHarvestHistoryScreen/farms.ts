import type { ActivitySpotGroupRow, SpotActivityRow } from "@/api";

/** A shared spot with the grapes that a check-in there will harvest. */
export type Farm = ActivitySpotGroupRow & { plantings: SpotActivityRow[] };

/** The spots in the order of their first planting; what was planted for none is left out. */
export const groupByFarm = (activities: SpotActivityRow[]): Farm[] => {
  const farms = new Map<number, Farm>();
  for (const planting of activities) {
    const spot = planting.requestSpotGroup;
    if (!spot) continue;
    const farm = farms.get(spot.id);
    if (farm) farm.plantings.push(planting);
    else farms.set(spot.id, { ...spot, plantings: [planting] });
  }
  return [...farms.values()];
};
