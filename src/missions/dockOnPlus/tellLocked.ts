import type { PlusActivityRow } from "@/api";
import { plusDeviceStatus, plusParkingActivityType } from "@/constants";
import { outcomeSteps } from "@/navigation/outcomes";
import { useUserStore } from "@/stores";

/** The service has given up to unlock the kickboard. The user hasn't. */
export const hasStayedLocked = ({ activeStartAt, deviceStatus, status }: PlusActivityRow): boolean =>
  !activeStartAt &&
  deviceStatus !== plusDeviceStatus.NOT_YET_UNLOCK &&
  status !== plusParkingActivityType.SELF_CANCEL_ACTIVITY;

type OpenOverTabs = ReturnType<typeof outcomeSteps>["openOverTabs"];

/** The ride whose kickboard a screen waits for, and that screen's way on: the watch over all rides may notice first. */
let awaited: { activityId: number; openOverTabs: OpenOverTabs } | undefined;
export const awaitUnlocking = (activityId: number, openOverTabs: OpenOverTabs): void => {
  awaited = { activityId, openOverTabs };
};

/** The last ride of which it was told. */
let toldId: number | undefined;

/** Tells that a ride can't begin. The stake comes back, so the balance is read. */
export const tellLocked = ({ activityId, targetPmId }: { activityId: number; targetPmId?: number }): void => {
  if (activityId === toldId) return;
  toldId = activityId;
  void useUserStore.getState().refetchUser();
  const { openOverTabs } = awaited?.activityId === activityId ? awaited : outcomeSteps();
  openOverTabs("DockOnPlusUnlockFailure", { targetPmId });
};
