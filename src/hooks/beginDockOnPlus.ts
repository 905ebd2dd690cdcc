import {
  AppError,
  type PlusParkingStatusRow,
  requestCreatePlusActivity,
  requestCreatePlusReservation,
  requestFetchPlusParkingStatus,
} from "@/api";
import { plusParkingActivityType, plusParkingReservationType } from "@/constants";
import { invalidate, queryKeys } from "@/query";
import { useDockOnPlusActivityStore } from "@/stores";

/** So long after a lost answer the service may still carry out what it was asked for. */
const DOUBT = 60_000;

/** Lets the shell's watch follow what has just begun, or may yet begin. */
const beginWatch = ({ isInDoubt = false } = {}) => {
  const { setIsPolling, setIsInDoubtUntil } = useDockOnPlusActivityStore.getState();
  if (isInDoubt) setIsInDoubtUntil(Date.now() + DOUBT);
  setIsPolling(true);
  void invalidate(queryKeys.plusParkingStatus);
};

/**
 * When the answer was lost, it may have begun all the same: the service is asked, and the watch goes on asking. So it is
 * after a refusal, too: a phone sends what it got no answer to once more by itself, and the second time is refused.
 */
const findBegun = async (
  failure: unknown,
  isBegun: (status: PlusParkingStatusRow) => boolean,
): Promise<PlusParkingStatusRow> => {
  const status = (await requestFetchPlusParkingStatus().catch(() => undefined))?.row;
  const hasBegun = status !== undefined && isBegun(status);
  const isInDoubt = !hasBegun && AppError.from(failure).isUncertain;
  if (hasBegun || isInDoubt) beginWatch({ isInDoubt });
  if (!hasBegun) throw failure;
  return status;
};

export const startReservation = async (wish: Parameters<typeof requestCreatePlusReservation>[0]): Promise<void> => {
  try {
    await requestCreatePlusReservation(wish);
    beginWatch();
  } catch (failure) {
    await findBegun(
      failure,
      ({ reservationStatus, eventTargetId }) =>
        reservationStatus === plusParkingReservationType.ON_BOOKING && eventTargetId === wish.targetPmId,
    );
  }
};

export const startActivity = async (
  wish: Parameters<typeof requestCreatePlusActivity>[0],
): Promise<{ activityId: number }> => {
  try {
    const { row } = await requestCreatePlusActivity(wish);
    beginWatch();
    return row;
  } catch (failure) {
    const { activityId } = await findBegun(
      failure,
      ({ activityStatus, activityId: id, eventTargetId }) =>
        activityStatus === plusParkingActivityType.ON_ACTIVITY && !!id && eventTargetId === wish.targetPmId,
    );
    return { activityId: activityId as number };
  }
};
