import { requestFetchRewardList } from "@/api";
import { build, Reward } from "@/models";
import { queryKeys, useServerQuery } from "@/query";
import { useUserStore } from "@/stores";

const readyTickets = { rewardStatus: Reward.Status.READY, rewardType: Reward.Type.CHECK_IN_STAMP };

/** The user's tickets for opening a shared spot, each earned by a full stamp board. `onFetched` hears every answer. */
export const useSpotTicketsQuery = (onFetched?: (tickets: Reward[]) => void) =>
  useServerQuery({
    key: [queryKeys.rewards, readyTickets],
    queryFn: async () => build(Reward, (await requestFetchRewardList(readyTickets)).rows),
    enabled: useUserStore((state) => !!state.user),
    onFetched,
  });
