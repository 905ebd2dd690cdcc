import { MapElements, Reward } from "@/models";
import { checkInRewardsQuery, invalidate, queryKeys, storeQuery } from "@/query";
import { useUserStore } from "@/stores";

/** A check-in changes the pin, the place, its ranking, the points, the stamps and the tickets: all are read anew. */
export const refreshAfterCheckIn = ({ type, id }: { type: MapElements.Spot.Type; id: number }): void => {
  const changed = [
    queryKeys.checkInMapElements,
    queryKeys.checkInMapClusters,
    checkInRewardsQuery.key,
    queryKeys.checkInActivities,
    queryKeys.spotActivities,
    [queryKeys.rewards, { rewardStatus: Reward.Status.READY, rewardType: Reward.Type.CHECK_IN_STAMP }],
    ...(type === MapElements.Spot.Type.PERSONAL ? [queryKeys.personalSpots] : []),
    ...(type === MapElements.Spot.Type.SHARED
      ? [queryKeys.spotGroup(id), queryKeys.neighborhoodSpotGroups, queryKeys.ownedSpotGroups]
      : []),
    ...(type === MapElements.Spot.Type.STORE ? [storeQuery(id).key] : []),
  ];
  for (const key of changed) invalidate(key).catch(() => {});
  void useUserStore.getState().refetchUser();
};
