import { AppError } from "@/api";
import { invalidate, queryKeys, targetStationsQuery, useServerQuery } from "@/query";
import { useDockOnPlusActivityStore } from "@/stores";

/** The service has answered, and not with stations. */
const isRefusal = (failure: unknown): boolean => {
  const { statusCode, isUncertain } = AppError.from(failure);
  return statusCode !== undefined && !isUncertain;
};

/** The stations for a kickboard. `onRefused` is told when it takes no part in the mission any more. */
export const useTargetStations = (targetPmId: number, onRefused: (failure: Error) => unknown) => {
  const progress = useDockOnPlusActivityStore((state) => state.activityStatus);
  const { data, error, refetch } = useServerQuery({
    ...targetStationsQuery(targetPmId, progress),
    retry: false,
    keepPrevious: true,
    onFailed: (failure) => {
      if (!isRefusal(failure)) return;
      void invalidate(queryKeys.plusMapElements);
      onRefused(failure);
    },
  });
  return {
    stations: data,
    /** Why they couldn't be read, where another try may help. */
    failure: data || isRefusal(error) ? null : error,
    refetch,
  };
};
