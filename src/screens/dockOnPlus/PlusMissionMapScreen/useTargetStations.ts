import { AppError } from "@/api";
import { useDialog } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { invalidate, queryKeys, targetStationsQuery, useServerQuery } from "@/query";
import { useDockOnPlusActivityStore } from "@/stores";

/** The service has answered, and not with stations. */
const isRefusal = (failure: unknown): boolean => {
  const { statusCode, isUncertain } = AppError.from(failure);
  return statusCode !== undefined && !isUncertain;
};

/** The stations for a kickboard. Whoever has opened one that is no longer wanted is told so, and sent back. */
export const useTargetStations = (targetPmId: number) => {
  const navigation = useScreenNavigation();
  const { alert } = useDialog();
  const progress = useDockOnPlusActivityStore((state) => state.activityStatus);
  const { data, error, refetch } = useServerQuery({
    ...targetStationsQuery(targetPmId, progress),
    retry: false,
    keepPrevious: true,
    onFailed: async (failure) => {
      if (!isRefusal(failure)) return;
      void invalidate(queryKeys.plusMapElements);
      if (!navigation.isFocused()) return;
      await alert("zuva 플러스 대상이 아닙니다", "이용할 수 없습니다.", { dismissable: false });
      navigation.goBack();
    },
  });
  return { stations: data, isBroken: Boolean(error) && !isRefusal(error), refetch };
};
