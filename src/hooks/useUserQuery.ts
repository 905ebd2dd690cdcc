import { AppError } from "@/api/AppError";
import type { CustomerRow } from "@/api/account";
import { queryKeys, useServerQuery } from "@/query";
import { endRefusedSession, fetchUserOfSession, useUserStore } from "@/stores";

type UserAnswers = { onSuccess?: (user: CustomerRow) => void; onError?: (error: AppError) => void };

/** Reads the customer's record into the session; a refused session is signed out. */
export const useUserQuery = ({ onSuccess, onError }: UserAnswers = {}) => {
  const hasHydrated = useUserStore((state) => state.hasHydrated);
  return useServerQuery({
    key: queryKeys.user,
    queryFn: () => fetchUserOfSession(),
    enabled: hasHydrated,
    retry: false,
    onFetched: (user) => {
      useUserStore.getState().saveUser(user);
      onSuccess?.(user);
    },
    onFailed: (failure) => {
      const error = AppError.from(failure);
      if (error.statusCode === 401 || error.statusCode === 403) endRefusedSession(error);
      onError?.(error);
    },
  });
};
