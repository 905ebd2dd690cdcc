import { invalidate, queryKeys } from "@/query";

/** A docked kickboard leaves the map, and brings points or a chance. */
export const refreshAfterDocking = (): void => {
  const changed = [
    queryKeys.kickboardMapElements,
    queryKeys.spotActivities,
    "requestFetchRewardList",
    queryKeys.rewards,
  ];
  for (const key of changed) invalidate(key).catch(() => {});
};
