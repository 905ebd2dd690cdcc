import type { PlusActivityRow } from "@/api";
import { plusDeviceStatus, plusParkingActivityType } from "@/constants";
import { outcomeSteps } from "@/navigation/outcomes";
import { useUserStore } from "@/stores";

/** The service has given up to unlock the kickboard. The user hasn't. */
export const hasStayedLocked = ({ activeStartAt, deviceStatus, status }: PlusActivityRow): boolean =>
  !activeStartAt &&
  deviceStatus !== plusDeviceStatus.NOT_YET_UNLOCK &&
  status !== plusParkingActivityType.SELF_CANCEL_ACTIVITY;

/** The last ride of which that was told: the screen that waits for it notices, and so does the watch over all rides. */
let toldId: number | undefined;

type Options = {
  activityId: number;
  targetPmId?: number;
  /** The step of the screen that has waited. */
  openOverTabs?: ReturnType<typeof outcomeSteps>["openOverTabs"];
};

/** Tells that a ride can't begin. The stake comes back, so the balance is read. */
export const tellLocked = ({ activityId, targetPmId, openOverTabs = outcomeSteps().openOverTabs }: Options): void => {
  if (activityId === toldId) return;
  toldId = activityId;
  void useUserStore.getState().refetchUser();
  openOverTabs("DockOnPlusUnlockFailure", { targetPmId });
};
