import { Reward } from "@/models";
import { checkInRewardsQuery, invalidate, queryKeys, storeQuery } from "@/query";
import { useUserStore } from "@/stores";

import type { CheckInPlace } from "./useSendCheckIn";

/** A check-in changes the pin, the place, its ranking, the points, the stamps and the tickets: all are read anew. */
export const refreshAfterCheckIn = ({ type, id }: CheckInPlace): void => {
  const changed = [
    queryKeys.checkInMapElements,
    queryKeys.checkInMapClusters,
    checkInRewardsQuery.key,
    queryKeys.checkInActivities,
    queryKeys.spotActivities,
    [queryKeys.rewards, { rewardStatus: Reward.Status.READY, rewardType: Reward.Type.CHECK_IN_STAMP }],
    ...(type === "personalSpot" ? [queryKeys.personalSpots] : []),
    ...(type === "spotGroup"
      ? [queryKeys.spotGroup(id), queryKeys.neighborhoodSpotGroups, queryKeys.ownedSpotGroups, queryKeys.growingGrapes]
      : []),
    ...(type === "store" ? [storeQuery(id).key] : []),
  ];
  for (const key of changed) invalidate(key).catch(() => {});
  void useUserStore.getState().refetchUser();
};
