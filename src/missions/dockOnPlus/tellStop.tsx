import { StyleSheet, View } from "react-native";

import { customDockOnPlusEventCategories as events, sendClick, sendView } from "@/analytics";
import { type PlusParkingStatusRow, requestFetchPlusActivity } from "@/api";
import { Typo } from "@/components";
import { colors, plusParkingActivityType, plusParkingReservationType } from "@/constants";
import type { RootParams } from "@/navigation";
import { outcomeSteps, tellOutcome } from "@/navigation/outcomes";
import { noteDeed } from "@/query";
import { type AlertRequest, tellAnywhere } from "@/stores";

import { isEndUntold } from "./stopRide";
import { hasStayedLocked, tellLocked } from "./tellLocked";

/** The alert, and the events that tell of it and of its button. */
type ReservationStop = Omit<AlertRequest, "actions"> & { viewed: string; confirmed: string };

const timedOut: ReservationStop = {
  viewed: events.POPUP_BOOK_TIMEOUT,
  confirmed: events.POPUP_BOOK_TIMEOUT_CONFIRM_BTN,
  title: "예약 시간이 종료됐어요",
  description: "제한 시간이 종료되어 예약이 취소됐어요. 다른 킥보드를 찾아 이용해 주세요.",
};

const couponsExhausted: ReservationStop = {
  viewed: events.POPUP_BOOK_CANCEL_NOCOUPON,
  confirmed: events.POPUP_BOOK_CANCEL_NOCOUPON_CONFIRM_BTN,
  dismissable: false,
  contents: () => (
    <Cancellation
      advice="오늘은 더 이상 zuva 플러스를 할 수 없어요."
      reason={"오늘 쿠폰이 모두 소진되어\nzuva 플러스 기회가 없어요."}
    />
  ),
};

const kickboardStopped: ReservationStop = {
  viewed: events.POPUP_BOOK_CANCEL_KICKSTOP,
  confirmed: events.POPUP_BOOK_CANCEL_KICKSTOP_CONFIRM_BTN,
  dismissable: false,
  contents: () => (
    <Cancellation
      advice="다른 킥보드를 찾아 이용해 주세요."
      reason={"해당 킥보드의 이용이\n일시적으로 중단 되었어요."}
    />
  ),
};

const Cancellation = ({ advice, reason }: { advice: string; reason: string }) => (
  <>
    <Typo type="H5_M" style={styles.heading}>
      죄송하지만 예약이 취소됐어요
    </Typo>
    <Typo type="BODY6" style={styles.advice}>
      {advice}
    </Typo>
    <View style={styles.panel}>
      <Typo type="H8_M" style={styles.panelHeading}>
        진행 불가 사유
      </Typo>
      <Typo type="BODY6" style={styles.reason}>
        {reason}
      </Typo>
    </View>
  </>
);

const reservationStopOf = ({ reservationStatus, reason }: PlusParkingStatusRow): ReservationStop | undefined => {
  switch (reservationStatus) {
    case plusParkingReservationType.TIMEOUT_CANCEL_BOOKING:
      return timedOut;
    case plusParkingReservationType.FORCE_CANCEL_BOOKING:
      return reason === "COUPON_EXHAUSTED" ? couponsExhausted : kickboardStopped;
  }
};

const tellReservationStop = ({ viewed, confirmed, ...alert }: ReservationStop) =>
  tellOutcome(() => {
    sendView(viewed);
    tellAnywhere({
      ...alert,
      actions: [{ label: "확인", onPress: () => sendClick(confirmed) }],
    });
  });

/** In place of what lay over the tabs, which belongs to a mission that is over. */
const showResult = (result: RootParams["DockOnPlusResult"]) => outcomeSteps().openOverTabs("DockOnPlusResult", result);

/** Whether a ride has ended because its kickboard didn't unlock; unknown while the service can't be asked. */
const isLocked = async (activityId: number): Promise<boolean | undefined> => {
  const answer = await requestFetchPlusActivity(activityId).catch(() => undefined);
  return answer && hasStayedLocked(answer.row);
};

/** Tells the user, wherever they are, why the reservation or the ride has stopped. `last` is how it stood before. */
export const tellStop = async (row: PlusParkingStatusRow, last?: PlusParkingStatusRow): Promise<void> => {
  noteDeed();

  const { activityStatus } = row;
  const activityId = row.activityId ?? undefined;
  const targetPmId = row.eventTargetId ?? undefined;
  const tellFailed = () => showResult({ targetPmId, activityId, isSuccess: false });
  switch (activityStatus) {
    case null:
    case undefined: {
      const stop = reservationStopOf(row);
      if (stop) return tellReservationStop(stop);
      // One that is new, or ran a moment ago, has gone before it began.
      const hasGone = activityId !== undefined && (activityId !== last?.activityId || !!last.activityStatus);
      if (hasGone && (await isLocked(activityId)) !== false) tellLocked({ activityId, targetPmId });
      return;
    }
    case plusParkingActivityType.FINISHED_ACTIVITY:
      return showResult({ targetPmId, spotGroupId: row.spotGroupId ?? undefined, isSuccess: true });
    case plusParkingActivityType.SELF_CANCEL_ACTIVITY:
      return isEndUntold(activityId) ? tellFailed() : undefined;
    case plusParkingActivityType.FORCE_CANCEL_ACTIVITY:
      return activityId && (await isLocked(activityId)) ? tellLocked({ activityId, targetPmId }) : tellFailed();
    case plusParkingActivityType.TIMEOUT_CANCEL_ACTIVITY:
      return tellFailed();
  }
};

const styles = StyleSheet.create({
  heading: { color: colors.GRAY11 },
  advice: { marginTop: 8, color: colors.GRAY8 },
  panel: { alignItems: "center", gap: 6, marginTop: 16, padding: 16, borderRadius: 12, backgroundColor: colors.GRAY1 },
  panelHeading: { color: colors.GRAY11 },
  reason: { color: colors.GRAY8, textAlign: "center" },
});
