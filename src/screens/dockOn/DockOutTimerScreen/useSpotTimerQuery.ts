/*
 * Wraps the polling of one activity in a query that runs while there is an id and isRetry holds. A
 * running activity is answered with an error, and the retries on that error are what makes the
 * polling.
 */
import {
  AppError,
  requestFetchSpotActivity,
  requestUpdateSpotActivity,
  RUNNING_ACTIVITY_STATUS_CODE,
  type SpotActivityRow,
} from "@/api";
import { useServerQuery } from "@/query";

type SpotTimer = {
  id?: number;
  isRetry?: boolean;
  onSuccess?: (activity: SpotActivityRow) => void;
  onError?: (error: AppError) => void;
};

/** Asks for an activity every 3 seconds until it has ended; `mutate` gives it up. */
export const useSpotTimerQuery = ({ id, isRetry = true, onSuccess, onError }: SpotTimer) => {
  const query = useServerQuery({
    key: ["fetchSpotActivity", id, isRetry],
    queryFn: () => requestFetchSpotActivity(id ?? 0),
    enabled: id !== undefined && isRetry,
    retry: isRetry,
    retryDelay: 3000,
    onFetched: ({ row }) => onSuccess?.(row),
    onFailed: (failure) => {
      const error = AppError.from(failure);
      // Still running is the expected answer, so it isn't passed on.
      if (error.statusCode !== RUNNING_ACTIVITY_STATUS_CODE) onError?.(error);
    },
  });
  return { query, mutate: requestUpdateSpotActivity };
};
