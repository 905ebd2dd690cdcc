import dayjs from "dayjs";
import { useEffect } from "react";

import { CustomerDetail } from "@/models";
import { useDockOnPlusActivityStore } from "@/stores";

import { startActivity, startReservation } from "./beginDockOnPlus";
import { useRemainTimer } from "./useRemainTimer";

const { RESERVED, ONGOING } = CustomerDetail.ProgressStatus;

/** The filled share of a bar that stands for `minutes`. */
export const getRemainTimePercent = (minutes: number, remainSeconds: number): number =>
  (remainSeconds / 60 / minutes) * 100;

/**
 * The user's reservation or ride with its countdown, why the last one stopped, and how the next one begins. Whoever shows no
 * countdown reads `useDockOnPlusActivityStore`, which doesn't change each second, and imports the two functions.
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
