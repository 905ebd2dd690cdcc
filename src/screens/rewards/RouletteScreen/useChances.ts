import { useState } from "react";

import { useRewardQuery } from "@/hooks";
import { Reward } from "@/models";
import { useScreenRoute } from "@/navigation";

const readyChances = { rewardStatus: Reward.Status.READY, rewardType: Reward.Type.SINGLE };

/** The chances of this visit, in the order of play: those that opened the roulette, else all that the user holds. */
export const useChances = () => {
  const { rewardIds } = useScreenRoute<"Roulette">().params ?? {};
  const [playedIds, setPlayedIds] = useState<number[]>([]);
  const { data, isFetchedAfterMount, refetch } = useRewardQuery(readyChances);
  const idsOf = (chances: typeof data) => chances?.rows?.map(({ id }) => id);

  // New chances may have come since the list was last read elsewhere.
  const readyIds = rewardIds && !isFetchedAfterMount ? undefined : idsOf(data);
  const left = (ready?: number[]) =>
    (rewardIds ?? ready)?.filter((id) => !playedIds.includes(id) && (!ready || ready.includes(id)));

  return {
    isGiven: !!rewardIds,
    /** Undefined until it is known. */
    ids: left(readyIds),
    /** The chances that opened the roulette have all been played before. */
    isSpent: !!rewardIds?.length && !!readyIds && !playedIds.length && !left(readyIds)?.length,
    markPlayed: (id: number) => setPlayedIds((ids) => [...ids, id]),
    /** Asks how things stand; fails when that can't be told. */
    readAgain: async () => left(idsOf((await refetch({ throwOnError: true })).data)) ?? [],
  };
};
