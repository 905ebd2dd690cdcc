import { useEffect, useState } from "react";

import { AppError, type PlusParkingStatusRow, requestFetchPlusParkingStatus } from "@/api";
import { plusParkingActivityType, plusParkingReservationType } from "@/constants";
import { CustomerDetail } from "@/models";
import { queryKeys, readAnew, useServerQuery } from "@/query";
import { noticeSessionEnd, useDockOnPlusActivityStore, useSnackBarStore, useStatesStore, useUserStore } from "@/stores";
import { now } from "@/utils";

import { reportPositions } from "./reportPositions";
import { tellStop } from "./tellStop";

const POLL_EVERY = 3000;
/** While nobody can tell whether something runs. */
const ASK_AGAIN_AFTER = 5000;

const { NORMAL, RESERVED, ONGOING } = CustomerDetail.ProgressStatus;
const { ON_ACTIVITY, TIME_RUNNING_OUT } = plusParkingActivityType;

const progressOf = ({ reservationStatus, activityStatus }: PlusParkingStatusRow): CustomerDetail.ProgressStatus => {
  if (reservationStatus === plusParkingReservationType.ON_BOOKING) return RESERVED;
  return activityStatus === ON_ACTIVITY || activityStatus === TIME_RUNNING_OUT ? ONGOING : NORMAL;
};

/** Whether a mission has stopped, and not just an old one been read again because a new one might have begun. */
const tellsStop = (row: PlusParkingStatusRow, last: PlusParkingStatusRow | undefined): boolean =>
  (["reservationId", "reservationStatus", "activityId", "activityStatus"] as const).some(
    (field) => row[field] !== last?.[field],
  );

/** So many minutes after its time limit somebody who starts the app again still wants to hear how a mission has ended. */
const NEWS_MINUTES = 30;
const isNews = ({ activeLimitAt, reservationLimitAt }: PlusParkingStatusRow): boolean =>
  now().diff(activeLimitAt ?? reservationLimitAt, "minute") < NEWS_MINUTES;

const follow = (row: PlusParkingStatusRow): void => {
  const { activity: last, activityStatus, isPolling, isInDoubtUntil, ...store } = useDockOnPlusActivityStore.getState();
  const progress = progressOf(row);
  store.setActivity(row);
  store.setActivityStatus(progress);
  store.setIsPolling(progress !== NORMAL || Date.now() < isInDoubtUntil);

  if (progress === ONGOING) {
    if (activityStatus === ONGOING && last?.isBonusTimeGranted === false && row.isBonusTimeGranted) {
      useSnackBarStore.getState().show({ label: "제한시간이 2분으로 늘어났어요!", position: "top" });
    }
    if (row.activityStatus === ON_ACTIVITY) reportPositions();
  }
  if (progress === NORMAL && isPolling && tellsStop(row, last)) {
    const { activityStatus: activityReason, reservationStatus: reservationReason, reason } = row;
    store.setStopReason({ activityReason, reservationReason, reason });
    // Nothing has run since the start: it has ended while the app was closed.
    const hasEndedBefore = activityStatus === NORMAL;
    if (!hasEndedBefore || isNews(row)) void tellStop(row, last);
  }
};

/**
 * The one place that asks how the user's reservation or ride stands: when the app starts, whenever the user's
 * record is read anew, and every few seconds while something runs or may run. A failed question changes nothing.
 */
export const useDockOnPlusWatch = () => {
  const user = useUserStore((state) => state.user);
  const isLaunched = useStatesStore((state) => state.isLaunched);
  const isPolling = useDockOnPlusActivityStore((state) => state.isPolling);
  const [isUnanswered, setIsUnanswered] = useState(false);
  const { refetch } = useServerQuery({
    key: [queryKeys.plusParkingStatus, user?.id],
    queryFn: async () => (await requestFetchPlusParkingStatus()).row,
    enabled: !!user && isLaunched,
    retry: false,
    refetchInterval: isPolling ? POLL_EVERY : isUnanswered && ASK_AGAIN_AFTER,
    onFetched: (row) => {
      setIsUnanswered(false);
      follow(row);
    },
    onFailed: (failure) => {
      // A refusal is an answer: it would be the same every few seconds.
      setIsUnanswered(AppError.from(failure).isUncertain);
      noticeSessionEnd(failure);
    },
  });

  useEffect(() => {
    // Until then nobody knows who starts the app.
    if (!isLaunched) return;
    if (user) {
      const ask = () => readAnew(refetch);
      ask();
      return useUserStore.subscribe(({ userReadings }, last) => userReadings !== last.userReadings && ask());
    }
    const { setActivity, setActivityStatus, setIsPolling } = useDockOnPlusActivityStore.getState();
    setActivity(undefined);
    setActivityStatus(NORMAL);
    setIsPolling(false);
  }, [isLaunched, refetch, user]);
};
