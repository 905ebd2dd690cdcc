import { type PlayRow, requestFetchRewardList, requestReceiveReward } from "@/api";
import { Reward } from "@/models";
import { fetchUserOfSession, useUserStore } from "@/stores";

import { useCreateOnce } from "./useCreateOnce";

/** Plays a chance that the user holds. When the answer is lost, the balance has grown by what was won. */
export const usePlayReward = (rewardType: Reward.Type) => {
  const createOnce = useCreateOnce<PlayRow>();
  return (rewardId: number): Promise<PlayRow> => {
    const before = useUserStore.getState().user?.totalPoint;
    return createOnce({
      contents: rewardId,
      create: async (deed) => {
        const { row } = await requestReceiveReward({ rewardId }, deed);
        // The wheel would turn to nowhere: the balance tells what was won.
        if (!row) throw new TypeError("The answer holds no result");
        return row;
      },
      find: async () => {
        const { rows } = await requestFetchRewardList({ rewardType, rewardStatus: Reward.Status.READY });
        if (before === undefined || rows.some(({ id }) => id === rewardId)) return undefined;
        const { totalPoint } = await fetchUserOfSession();
        return { point: Math.max(0, totalPoint - before), totalPoint, remainRewardCount: rows.length };
      },
    });
  };
};
