import { AppError, type PlayRow, requestFetchRewardList, requestPointHistories, requestReceiveReward } from "@/api";
import { Reward } from "@/models";
import { changeRow, queryKeys } from "@/query";
import { showBalance } from "@/stores";
import { sleep } from "@/utils";

import { useCreateOnce } from "./useCreateOnce";

/** What was won, and with which chance. */
export type Win = PlayRow & { rewardId: number };

/** Before each further try while the connection is missing, in milliseconds. */
const PAUSES = [2000, 4000];

/**
 * Plays a chance that the user holds. When the answer is lost, the point history tells what was won, if need be at the next
 * press: that plays no other chance then.
 */
export const usePlayReward = (rewardType: Reward.Type) => {
  const createOnce = useCreateOnce<Win>();
  const playOnce = (rewardId: number) =>
    createOnce({
      contents: rewardId,
      create: async (deed) => {
        const { row } = await requestReceiveReward({ rewardId }, deed);
        // The wheel would turn to nowhere: the history tells what was won.
        if (!row) throw new TypeError("The answer holds no result");
        return { ...row, rewardId };
      },
      find: async (isNew) => {
        const [{ rows }, earnings] = await Promise.all([
          requestFetchRewardList({ rewardType, rewardStatus: Reward.Status.READY }),
          requestPointHistories({ isValuePositive: true }),
        ]);
        if (rows.some(({ id }) => id === rewardId)) return undefined;
        // Without points from this moment it had run out before, or was played elsewhere.
        const earned = earnings.rows.find(isNew);
        return (
          earned && { point: earned.value, totalPoint: earned.totalPoint, remainRewardCount: rows.length, rewardId }
        );
      },
      correct: async (earlier) => earlier,
    });
  /** The connection that took the answer takes the look after it, too, and after the last chance there is no next press. */
  const playPatiently = async (rewardId: number, [pause, ...others] = PAUSES): Promise<Win> => {
    try {
      return await playOnce(rewardId);
    } catch (failure) {
      if (pause === undefined || !AppError.from(failure).isPassing) throw failure;
      await sleep(pause);
      return playPatiently(rewardId, others);
    }
  };
  return async (rewardId: number): Promise<Win> => {
    const won = await playPatiently(rewardId);
    changeRow(queryKeys.chances, won.rewardId, () => undefined);
    showBalance(won.totalPoint);
    return won;
  };
};
