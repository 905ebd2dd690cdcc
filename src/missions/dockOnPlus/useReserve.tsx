/*
 * Takes a user through reserving a kickboard and through giving the reservation up. `reserve` asks
 * the service for today's counts, then the user, and only then makes the reservation, so whoever
 * reaches the limit or declines sends no reservation. It catches nothing itself: the caller is to
 * hand what it throws to `tellWhyNot`, which picks the screen or dialog that fits. Cancelling is
 * split in two: `askToCancel` only reports the user's decision, and `cancelReservation`, which
 * needs no hook, carries it out.
 */
import { Image, StyleSheet, View } from "react-native";

import { customDockOnPlusEventCategories as events, sendClick, sendView } from "@/analytics";
import {
  AppError,
  requestCreatePlusCounting,
  requestFetchPlusParkingStatus,
  requestUpdatePlusReservation,
} from "@/api";
import { LabelValueRow, Typography } from "@/components";
import { colors, plusParkingReservationType } from "@/constants";
import { startReservation, useDialog } from "@/hooks";
import type { PmDeviceDetail } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { invalidate, queryKeys } from "@/query";
import { useSnackBarStore } from "@/stores";
import type { Location } from "@/utils";

import { dayLimitOf } from "./dayLimits";

type Kickboard = Pick<PmDeviceDetail, "pmCompanyName" | "pmCompanyLogo" | "maskedSerial">;

type Wish = {
  targetPmId: number;
  /** Where it has to be parked. */
  station: { id: number; name: string };
  /** What that brings, such as "1,500P". */
  reward: string;
  /**
   * Goes out with the reservation request and is kept out of `Offer`, so the question never shows
   * it.
   */
  position: Location;
  kickboard: Kickboard;
  /** Minutes within which the ride must begin. */
  limitTime: number;
};

/** What the user agrees to; a card on the map may have been passed without being seen. */
type Offer = Pick<Wish, "kickboard" | "station" | "reward" | "limitTime">;

/** Reserving a kickboard and giving it up again, wherever that is offered. */
export const useReserve = () => {
  const navigation = useScreenNavigation();
  const { alert, confirm, tellFailure } = useDialog();

  const ask = async (offer: Offer) => {
    sendView(events.POPUP_PLUS_BOOK);
    const isWanted = await confirm("", <Question {...offer} />, {
      altOK: "예약하기",
      altCancel: "취소하기",
      dismissable: false,
    });
    // `null` is neither a yes nor a no, so no click is recorded for it. `reserve` still stops
    // then, as it goes on only with a truthy answer.
    if (isWanted !== null) sendClick(isWanted ? events.POPUP_PLUS_BOOK_CONFIRM_BTN : events.POPUP_PLUS_BOOK_CANCEL_BTN);
    return isWanted;
  };

  /** Over today's limits and a question to the reservation. What fails is for `tellWhyNot`. */
  const reserve = async ({ targetPmId, position, ...offer }: Wish) => {
    const { message: today } = await requestCreatePlusCounting(targetPmId);
    // Reaching the limit is enough: with a limit of 3, a count of 2 still leads to the question,
    // while 3 opens the screen that explains it.
    if (today.reservationFailCount >= today.reservationFailLimitCount) {
      return navigation.navigate("DockOnPlusDisable", {
        isOverFailCount: false,
        isOverReservationFailCount: true,
        failLimit: today.failLimitCount,
        successLimit: today.successLimitCount,
      });
    }
    if (!(await ask(offer))) return;

    const { latitude, longitude } = position;
    // Has to be awaited before the finish is recorded and told. When it rejects, neither happens
    // and the failure goes on to the caller.
    await startReservation({ targetPmId, spotGroupId: offer.station.id, latitude, longitude });
    sendView(events.POPUP_PLUS_BOOK_FINISH);
    await alert(
      "킥보드가 예약되었습니다",
      `제한 시간 ${offer.limitTime}분 내 예약한 킥보드의 QR코드를 촬영하여 zuva 플러스를 시작해 주세요.`,
    );
    sendClick(events.POPUP_PLUS_BOOK_FINISH_CONFIRM_BTN);
  };

  // The order matters. A day limit has a screen of its own and is looked for first. A failure
  // without a status code, or one that leaves the outcome uncertain, says nothing about the
  // kickboard and gets the general message. Only a definite refusal leads to the advice to take
  // another kickboard.
  const tellWhyNot = (failure: unknown) => {
    const dayLimit = dayLimitOf(failure);
    if (dayLimit) return navigation.navigate("DockOnPlusDisable", dayLimit);
    const { statusCode, isUncertain } = AppError.from(failure);
    if (statusCode === undefined || isUncertain) return tellFailure(failure);
    void alert("이 킥보드는 현재 zuva 플러스를 진행할 수 없는 킥보드예요", "다른 킥보드를 이용해 주세요.");
  };

  const askToCancel = async (): Promise<boolean> => {
    sendClick(events.KICKMAP_PLUS_MODAL_BOOK_CANCEL_BTN);
    // The buttons are turned round: OK keeps the reservation and cancel gives it up. That is why
    // the answer is negated at the end; `true` from this method means "do cancel".
    const isKept = await confirm(
      "이 킥보드의 예약을 취소하시겠습니까?",
      "취소 후에 다시 다른 킥보드를 예약할 수 있어요.",
      { altOK: "계속하기", altCancel: "취소하기", dismissable: false },
    );
    // Closed without an answer, the reservation stays, and neither choice is recorded.
    if (isKept === null) return false;
    sendView(events.POPUP_BOOK_CANCEL_USER);
    sendClick(isKept ? events.POPUP_BOOK_CANCEL_USER_GOON_BTN : events.POPUP_BOOK_CANCEL_USER_BTN);
    return !isKept;
  };

  return { reserve, tellWhyNot, askToCancel };
};

/** Gives the reservation up, if there still is one, and tells so. */
export const cancelReservation = async (id?: number): Promise<void> => {
  try {
    if (id) await requestUpdatePlusReservation(id);
  } catch (failure) {
    // When the answer was lost it may be cancelled all the same, and a second call is refused.
    const status = await requestFetchPlusParkingStatus().catch(() => undefined);
    // Both the status and the id have to fit. If 12 was to be cancelled and the service reports 11
    // as cancelled by the user, that is an older one and the first failure is thrown on. The same
    // happens when the status can't be read, as `status` is then undefined.
    const isCancelled = status?.row.reservationStatus === plusParkingReservationType.SELF_CANCEL_BOOKING;
    if (!isCancelled || status.row.reservationId !== id) throw failure;
  }
  // Not awaited, so the notice appears without waiting for the status to be read again.
  void invalidate(queryKeys.plusParkingStatus);
  useSnackBarStore.getState().show({ label: "zuva 플러스 예약이 취소되었습니다.", position: "top" });
};

const Question = ({ kickboard, station, reward, limitTime }: Offer) => (
  <>
    <Typography variant="H9_M" color="MAIN5">
      zuva 플러스
    </Typography>
    <Typography variant="H5_B" color="GRAY11" mt={4}>
      킥보드를 예약할까요?
    </Typography>
    <Image source={kickboard.pmCompanyLogo} style={styles.logo} />
    <View style={styles.facts}>
      <LabelValueRow label="킥보드" value={`${kickboard.pmCompanyName} ${kickboard.maskedSerial}`} />
      <LabelValueRow label="스테이션" value={station.name} />
      <LabelValueRow label="리워드" value={reward} />
      <LabelValueRow label="예약 제한 시간" value={`${limitTime}분`} />
    </View>
  </>
);

const styles = StyleSheet.create({
  logo: { alignSelf: "center", width: 72, height: 72, marginVertical: 20 },
  facts: { gap: 8, padding: 16, borderRadius: 12, backgroundColor: colors.GRAY1 },
});
