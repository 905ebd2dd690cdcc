/*
 * Finds the running walk and derives from it, and from what is read about the signed-in user, how
 * that user stands. The mission read comes first: its id enables the statistics and the
 * participation, which also need a user. The count of finished walks depends on the user alone. A
 * guest therefore causes just the mission read and ends up as `NOT_IN_PROGRESS` when a walk runs.
 */
import {
  requestFetchGoAroundMissionStat,
  requestFetchGoAroundMissionStats,
  requestFetchMission,
  requestSpotActivities,
} from "@/api";
import { missionKeyType } from "@/constants";
import { build, MissionDto } from "@/models";
import { invalidate, useServerQuery } from "@/query";
import { useUserStore } from "@/stores";

import { getGoodsStrToKorea } from "./fruits";

export type GoAroundTownState = "NOT_ONGOING" | "NOT_IN_PROGRESS" | "IN_PROGRESS";

/**
 * First parts of the query keys. Reads that concern a user add the user's id, so that one user's
 * answers aren't shown to the next on the same phone.
 */
const keys = {
  mission: "townMission",
  stats: "townMissionStats",
  participation: "townMissionParticipation",
  finished: "requestFetchGoAroundMissionStats",
};

/** How the user has done so far. */
export const refreshGoAroundStats = () => invalidate(keys.stats);

/** The walk around town that is running, and how the user stands in it. */
export const useGoAroundTown = () => {
  const userId = useUserStore(({ user }) => user?.id);
  const isSignedIn = userId !== undefined;

  const missions = useServerQuery({
    key: keys.mission,
    // `null` means that the missions were read and hold no walk, while `undefined` means that
    // there is no answer yet. `isStateKnown` rests on that difference, and a query function of
    // React Query must not return `undefined`.
    queryFn: async () => {
      const { rows } = await requestFetchMission();
      return (
        build(
          MissionDto,
          rows.find(({ key }) => key === missionKeyType.GO_AROUND_TOWN),
        ) ?? null
      );
    },
    retry: false,
  });
  const mission = missions.data ?? undefined;
  const missionId = mission?.id;

  const statistics = useServerQuery({
    key: [keys.stats, missionId, userId],
    // The cast holds because `enabled` keeps the query from running without a mission id.
    queryFn: async () => build(MissionDto, (await requestFetchGoAroundMissionStat(missionId as number)).row),
    enabled: isSignedIn && missionId !== undefined,
  });
  const stats = statistics.data;

  const participation = useServerQuery({
    key: [keys.participation, missionId, userId],
    queryFn: async () => {
      const { rows } = await requestSpotActivities({
        spotActivityTypes: ["GoAroundTown"],
        missionId,
      });
      // One activity is enough to count as taking part.
      return rows.length > 0;
    },
    // A guest takes part in nothing, and the service refuses to say so.
    enabled: isSignedIn && missionId !== undefined,
    retry: false,
  });

  // While this is loading, after it has failed and for guests there is no count, and
  // `isFirstStart` is true, just as with a count of 0.
  const finished = useServerQuery({
    key: [keys.finished, userId],
    queryFn: async () => (await requestFetchGoAroundMissionStats({ isOnGoing: false })).rows.length,
    enabled: isSignedIn,
    retry: false,
  });

  const userState: GoAroundTownState = !mission
    ? "NOT_ONGOING"
    : participation.data
      ? "IN_PROGRESS"
      : "NOT_IN_PROGRESS";

  const farmOf = (spotGroupId?: number) =>
    stats?.missionSpotGroup?.find((farm) => farm.missionId === missionId && farm.spotGroupId === spotGroupId);

  // The two reads that decide `userState`. A failure of the statistics is reported apart, as
  // `statsFailure`, and `retry` doesn't repeat it.
  const reads = [missions, participation];
  return {
    mission,
    refetchMission: missions.refetch,
    stats,
    refetchMissionStats: statistics.refetch,
    statsFailure: statistics.error ?? undefined,
    reward: mission?.rewardDescription,
    isMissionSpotGroup: (spotGroupId: number) =>
      !!stats?.missionSpotGroup?.some((farm) => farm.spotGroupId === spotGroupId),
    // Undefined where the spot has no farm in this walk, but an empty string where it has one
    // whose fruit has no Korean name. A farm with the key "strawBerry" gives "딸기".
    getFruitsFromSpotGroupId: (spotGroupId?: number) => {
      const farm = farmOf(spotGroupId);
      return farm && getGoodsStrToKorea(farm.missionKey);
    },
    userState,
    isFirstStart: !finished.data,
    /** Until then `userState` is a guess. */
    isStateKnown: missions.data === null || (!!mission && (!isSignedIn || participation.data !== undefined)),
    failure: reads.find(({ data, error }) => data === undefined && error)?.error ?? undefined,
    // Repeats only what failed, so a mission already read isn't asked for again when just the
    // participation is missing.
    retry: () => Promise.all(reads.filter(({ isError }) => isError).map(({ refetch }) => refetch())),
  };
};
