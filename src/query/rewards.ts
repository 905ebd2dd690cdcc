import { requestFetchCheckInRewards, requestFetchRewardList } from "@/api/rewards";
import { Reward } from "@/models";
import { now } from "@/utils/clock";

import { changeRow } from "./changeRow";
import { queryKeys } from "./keys";
import { queryClient } from "./queryClient";

/** The stamps of the user's check-ins. */
export const checkInRewardsQuery = {
  key: "/customers/me/check-in-rewards",
  queryFn: requestFetchCheckInRewards,
};

/** The draws for random points that the user may play, the oldest first. */
export const goldenChancesQuery = {
  key: [queryKeys.chances, { rewardType: Reward.Type.GOLDEN }],
  queryFn: () =>
    requestFetchRewardList({
      rewardType: Reward.Type.GOLDEN,
      rewardStatus: Reward.Status.READY,
      expiredAtFrom: now().toDate(),
      idSortDirection: "ASC",
    }),
};

/** A new shared spot uses up one of the tickets, which are all alike. */
export const spendSpotTicket = (): void => {
  const lists = queryClient.getQueriesData<Reward[]>({ queryKey: [queryKeys.rewards] });
  const [ticket] = lists.flatMap(([, tickets]) => tickets ?? []);
  if (ticket) changeRow(queryKeys.rewards, ticket.id, () => undefined);
};
