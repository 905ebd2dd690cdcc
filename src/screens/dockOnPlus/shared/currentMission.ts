import { type PlusParkingStatusRow, requestFetchPlusParkingStatus } from "@/api";
import { useDockOnPlusActivityStore } from "@/stores";

/** The reservation or ride with this kickboard: as it is known, or else as the service says now. */
export const currentMissionWith = async (targetPmId: number): Promise<PlusParkingStatusRow> => {
  const { activity, isPolling } = useDockOnPlusActivityStore.getState();
  if (isPolling && activity?.eventTargetId === targetPmId) return activity;
  return (await requestFetchPlusParkingStatus()).row;
};
