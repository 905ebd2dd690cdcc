import { type PlusParkingStatusRow, requestFetchPlusParkingStatus } from "@/api";
import { CustomerDetail } from "@/models";
import { useDockOnPlusActivityStore } from "@/stores";

/** The reservation or ride with this kickboard: as it is known, or else as the service says now. */
export const currentMissionWith = async (targetPmId: number): Promise<PlusParkingStatusRow> => {
  const { activity, activityStatus } = useDockOnPlusActivityStore.getState();
  if (activityStatus !== CustomerDetail.ProgressStatus.NORMAL && activity?.eventTargetId === targetPmId)
    return activity;
  return (await requestFetchPlusParkingStatus()).row;
};
