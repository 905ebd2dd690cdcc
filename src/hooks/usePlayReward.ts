import { type PlayRow, requestFetchRewardList, requestReceiveReward } from "@/api";
import { Reward } from "@/models";
import { fetchUserOfSession, useUserStore } from "@/stores";

import { useCreateOnce } from "./useSending";

/** Plays a chance that the user holds. When the answer is lost, the balance has grown by what was won. */
export const usePlayReward = (rewardType: Reward.Type) => {
  const createOnce = useCreateOnce<number | undefined, PlayRow>();
  return (rewardId: number): Promise<PlayRow> =>
    createOnce({
      before: useUserStore.getState().user?.totalPoint,
      create: async (deed) => (await requestReceiveReward({ rewardId }, deed)).row,
      find: async (before) => {
        const { rows } = await requestFetchRewardList({ rewardType, rewardStatus: Reward.Status.READY });
        if (before === undefined || rows.some(({ id }) => id === rewardId)) return undefined;
        const { totalPoint } = await fetchUserOfSession();
        return { point: Math.max(0, totalPoint - before), totalPoint, remainRewardCount: rows.length };
      },
    });
};
