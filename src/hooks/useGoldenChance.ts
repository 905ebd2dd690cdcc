import { goldenChancesQuery, queryKeys, useServerQuery } from "@/query";
import { useUserStore } from "@/stores";

/** Whether the user may play for random points; asked again for every change of the user's record. */
export const useGoldenChance = () => {
  const user = useUserStore((state) => state.user);
  const { data, refetch } = useServerQuery({
    key: [queryKeys.chances, user],
    queryFn: goldenChancesQuery.queryFn,
    enabled: !!user,
    retry: false,
    keepPrevious: true,
  });
  return { hasGoldenChance: !!user && !!data?.rows?.length, refetchGoldenChance: refetch };
};
