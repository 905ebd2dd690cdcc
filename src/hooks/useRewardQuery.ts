import { AppError, requestFetchRewardList, type RewardFilters } from "@/api";
import { queryKeys, useServerQuery } from "@/query";
import { endRefusedSession, useUserStore } from "@/stores";

/** The signed-in user's rewards; a refused session is signed out. */
export const useRewardQuery = (filters: RewardFilters, onError?: (error: AppError) => void, enabled = true) => {
  const isSignedIn = useUserStore(({ hasHydrated, user }) => hasHydrated && !!user);
  return useServerQuery({
    key: [queryKeys.chances, filters],
    queryFn: () => requestFetchRewardList(filters),
    enabled: isSignedIn && enabled,
    retry: false,
    onFailed: (failure) => {
      const error = AppError.from(failure);
      if (error.statusCode === 401 || error.statusCode === 403) endRefusedSession(error);
      else if (error.statusCode !== 404) onError?.(error);
    },
  });
};
