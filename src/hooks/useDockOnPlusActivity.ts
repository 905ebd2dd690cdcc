import dayjs from "dayjs";
import { useEffect } from "react";

import {
  AppError,
  type PlusParkingStatusRow,
  requestCreatePlusActivity,
  requestCreatePlusReservation,
  requestFetchPlusParkingStatus,
} from "@/api";
import { plusParkingActivityType, plusParkingReservationType } from "@/constants";
import { CustomerDetail } from "@/models";
import { invalidate, queryKeys } from "@/query";
import { useDockOnPlusActivityStore } from "@/stores";

import { useRemainTimer } from "./useRemainTimer";

const { RESERVED, ONGOING } = CustomerDetail.ProgressStatus;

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

const startReservation = async (wish: Parameters<typeof requestCreatePlusReservation>[0]): Promise<void> => {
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

const startActivity = async (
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

/** The filled share of a bar that stands for `minutes`. */
export const getRemainTimePercent = (minutes: number, remainSeconds: number): number =>
  (remainSeconds / 60 / minutes) * 100;

/**
 * The user's reservation or ride with its countdown, and the two ways to begin one. Whoever needs no
 * countdown reads `useDockOnPlusActivityStore`, which changes less often.
 */
export const useDockOnPlusActivity = () => {
  const activity = useDockOnPlusActivityStore((state) => state.activity);
  const activityStatus = useDockOnPlusActivityStore((state) => state.activityStatus);
  const stopReason = useDockOnPlusActivityStore((state) => state.stopReason);
  const { remainTime, start, stop } = useRemainTimer(true);

  const limits = { [RESERVED]: activity?.reservationLimitAt, [ONGOING]: activity?.activeLimitAt };
  const limitAt = activityStatus in limits ? limits[activityStatus as keyof typeof limits] : undefined;
  useEffect(() => {
    if (!limitAt) return;
    start(dayjs(limitAt));
    return stop;
  }, [limitAt, start, stop]);

  return { activity, activityStatus, remainTime, stopReason, startReservation, startActivity };
};
