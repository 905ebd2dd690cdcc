import { AppError, requestFetchPlusActivity } from "@/api";
import { plusParkingActivityType, type PlusParkingActivityType } from "@/constants";
import { hasStayedLocked } from "@/missions/dockOnPlus/tellLocked";
import { newPatience } from "@/missions/newPatience";
import { sleep } from "@/utils";

const ASK_EVERY = 3000;

type Outcome =
  | "unlocked"
  | "locked"
  /** The user has given the ride up. */
  | "cancelled"
  /** It is over before it began, or was so short that the app never saw it run: the watch over the ride tells why. */
  | "ended"
  | "left";

const ends: PlusParkingActivityType[] = [
  plusParkingActivityType.FORCE_CANCEL_ACTIVITY,
  plusParkingActivityType.TIMEOUT_CANCEL_ACTIVITY,
  plusParkingActivityType.FINISHED_ACTIVITY,
];

/** Asks until the kickboard has unlocked, or won't any more. */
export const waitForUnlock = async (activityId: number, isLeft: () => boolean): Promise<Outcome> => {
  const patience = newPatience();
  while (!isLeft()) {
    try {
      const { row } = await requestFetchPlusActivity(activityId);
      patience.hear();
      if (isLeft()) break;
      if (row.status === plusParkingActivityType.SELF_CANCEL_ACTIVITY) return "cancelled";
      if (hasStayedLocked(row)) return "locked";
      if (ends.includes(row.status)) return "ended";
      if (row.activeStartAt) return "unlocked";
    } catch (failure) {
      if (isLeft()) break;
      if (!AppError.from(failure).isUncertain || patience.isOver()) return "locked";
    }
    await sleep(ASK_EVERY);
  }
  return "left";
};
