import { requestFetchCheckInRewards, requestFetchRewardList } from "@/api/rewards";
import { Reward } from "@/models";
import { now } from "@/utils/clock";

/** The stamps of the user's check-ins. */
export const checkInRewardsQuery = {
  key: "/customers/me/check-in-rewards",
  queryFn: requestFetchCheckInRewards,
};

/** The draws for random points that the user may play, the oldest first. */
export const goldenChancesQuery = {
  key: ["requestFetchRewardList", { rewardType: Reward.Type.GOLDEN }],
  queryFn: () =>
    requestFetchRewardList({
      rewardType: Reward.Type.GOLDEN,
      rewardStatus: Reward.Status.READY,
      expiredAtFrom: now().toDate(),
      idSortDirection: "ASC",
    }),
};
