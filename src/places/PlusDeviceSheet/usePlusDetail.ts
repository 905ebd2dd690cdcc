import { requestFetchPlusPmDevice } from "@/api";
import { build, PmDetail } from "@/models";
import { getCurrentPosition } from "@/platform/location";
import { queryKeys, useServerQuery } from "@/query";
import { useDockOnPlusActivityStore } from "@/stores";

import { usePlusDeviceSheetStore } from "./usePlusDeviceSheetStore";

/** The kickboard with its recommended station, as seen from where the user is; read anew as the mission with it goes on. */
export const usePlusDetail = (targetPmId: number | undefined) => {
  const { pmDetail, setPmDetail } = usePlusDeviceSheetStore();
  const { activity, activityStatus, stopReason } = useDockOnPlusActivityStore();
  const progress = activity?.eventTargetId === targetPmId ? [{ activityStatus, stopReason }] : [];
  const { error, refetch } = useServerQuery({
    key: [queryKeys.plusDetail, targetPmId, ...progress],
    queryFn: async () => {
      const { latitude, longitude } = await getCurrentPosition();
      return build(PmDetail, await requestFetchPlusPmDevice({ targetPmId: targetPmId as number, latitude, longitude }));
    },
    enabled: targetPmId !== undefined,
    retry: false,
    gcTime: 0,
    onFetched: setPmDetail,
  });
  /** The last one stays while the next is loaded, but for another kickboard. */
  const detail = pmDetail?.pmDevice.targetPmId === targetPmId ? pmDetail : undefined;
  return { detail, error, refetch };
};
