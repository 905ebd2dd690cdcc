import {
  AppError,
  requestCreateDockOnSpotActivity,
  requestUpdateSpotActivityReferenceCode,
  type SpotActivityRow,
} from "@/api";
import { spotActivityType } from "@/constants";
import { findRunningWalk, forgetWalk, rememberWalk } from "@/missions/dockOn/runningWalk";
import { newPatience } from "@/missions/newPatience";
import type { MapElements } from "@/models";
import { sleep } from "@/utils";

import { fetchActivity } from "../activity";

const ASK_EVERY = 3000;

const IN_USE = "CANNOT_DOCK_ON_PROCEEDING_SPOT_ACTIVITY";

/**
 * Starts a dock-on. Where the answer was lost it may have begun all the same, and the kickboard then counts as in use:
 * the service is asked for it.
 */
export const startDockOn = async (device: MapElements.Device, isGolden: boolean): Promise<SpotActivityRow> => {
  rememberWalk(device);
  try {
    const { row } = await requestCreateDockOnSpotActivity({
      pmDeviceId: device.id,
      spotActivityType: spotActivityType.DOCK_ON,
      isGoldenActivity: isGolden,
      dynamicPoint: device.dynamicPoint,
    });
    return row;
  } catch (failure) {
    const { errorCode = IN_USE } = AppError.from(failure);
    if (errorCode !== IN_USE) {
      forgetWalk();
      throw failure;
    }
    const running = await findRunningWalk(device.id).catch(() => undefined);
    if (!running) throw failure;
    return running;
  }
};

export type Unlock =
  | { outcome: "unlocked"; activity: SpotActivityRow }
  /** The service has ended the mission before the kickboard moved. */
  | { outcome: "locked" }
  /** It has unlocked, but its time was over before the app noticed. */
  | { outcome: "missed" }
  | { outcome: "left" };

const hasEnded = ({ isSuccess }: SpotActivityRow) => typeof isSuccess === "boolean";

/** Asks until the kickboard has unlocked, and tells the service that the app knows. */
export const waitForUnlock = async (started: SpotActivityRow, isLeft: () => boolean): Promise<Unlock> => {
  let activity = started;
  const patience = newPatience();
  while (!hasEnded(activity)) {
    try {
      activity = await fetchActivity(started.id);
      if (isLeft()) return { outcome: "left" };
      if (activity.activityStartAt) return await acknowledge(activity);
      if (hasEnded(activity)) return { outcome: "locked" };
      patience.hear();
    } catch (failure) {
      if (!AppError.from(failure).isUncertain || patience.isOver()) throw failure;
    }
    await sleep(ASK_EVERY);
    if (isLeft()) return { outcome: "left" };
  }
  return { outcome: "unlocked", activity };
};

const acknowledge = async (activity: SpotActivityRow): Promise<Unlock> => {
  try {
    await requestUpdateSpotActivityReferenceCode(activity.id);
    return { outcome: "unlocked", activity };
  } catch (failure) {
    const { errorCode } = AppError.from(failure);
    if (errorCode !== "CANNOT_DELETE_REFERENCE_CODE_ENDED_SPOT_ACTIVITY") throw failure;
    // Without a connection somebody may have walked it to the station all the same, and has been paid.
    const ended = await fetchActivity(activity.id);
    return ended.isSuccess ? { outcome: "unlocked", activity: ended } : { outcome: "missed" };
  }
};
