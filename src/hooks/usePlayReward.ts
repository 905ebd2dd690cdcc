import { type PlayRow, requestFetchRewardList, requestPointHistories, requestReceiveReward } from "@/api";
import { Reward } from "@/models";
import { changeRow, queryKeys } from "@/query";
import { showBalance } from "@/stores";

import { useCreateOnce } from "./useCreateOnce";

/** Plays a chance that the user holds. When the answer is lost, the point history tells what was won. */
export const usePlayReward = (rewardType: Reward.Type) => {
  const createOnce = useCreateOnce<PlayRow>();
  return async (rewardId: number): Promise<PlayRow> => {
    const won = await createOnce({
      contents: rewardId,
      create: async (deed) => {
        const { row } = await requestReceiveReward({ rewardId }, deed);
        // The wheel would turn to nowhere: the history tells what was won.
        if (!row) throw new TypeError("The answer holds no result");
        return row;
      },
      find: async (isNew) => {
        const { rows } = await requestFetchRewardList({ rewardType, rewardStatus: Reward.Status.READY });
        if (rows.some(({ id }) => id === rewardId)) return undefined;
        // Without points from this moment it had run out before, or was played elsewhere.
        const won = (await requestPointHistories({ isValuePositive: true })).rows.find(isNew);
        return won && { point: won.value, totalPoint: won.totalPoint, remainRewardCount: rows.length };
      },
    });
    changeRow(queryKeys.chances, rewardId, () => undefined);
    showBalance(won.totalPoint);
    return won;
  };
};
