/*
 * Runs the whole reservation of a kickboard, from the checks through the question to the
 * confirmation, and its cancelling. Both actions are single flights that record views and clicks
 * around their dialogs and refresh the cached queries after success. Reserving looks at the focus
 * again after slow steps, so that a user who has left is not met by a dialog or another screen.
 * Failures of reserving go through one function that chooses the fitting message.
 */
import { useState } from "react";
import { Image, StyleSheet, View } from "react-native";

import { customDockOnPlusEventCategories as events, sendClick, sendView } from "@/analytics";
import {
  AppError,
  requestCreatePlusCounting,
  requestFetchPlusParkingStatus,
  requestUpdatePlusReservation,
} from "@/api";
import { LabelValueRow, Typography } from "@/components";
import {
  colors,
  plusParkingReservationType,
  RESERVATION_LIMIT_BOUNDARY_METER,
  RESERVATION_LIMIT_TIME,
} from "@/constants";
import { useDialog, useDockOnPlusActivity, useSingleFlight } from "@/hooks";
import { dayLimitOf } from "@/missions/dockOnPlus/dayLimits";
import { useCheckCanDockOnPlus } from "@/missions/dockOnPlus/useCheckCanDockOnPlus";
import type { TargetStation } from "@/models";
import { navigationRef, useScreenNavigation } from "@/navigation";
import { invalidate, queryKeys } from "@/query";
import { tellFailure, useSnackBarStore } from "@/stores";
import { getCoordDistanceMeter, type Location } from "@/utils";

import { currentMissionWith } from "../shared/currentMission";

/** When the answer was lost it may be cancelled all the same, and a second call is refused. */
const cancelReservation = async (id: number): Promise<void> => {
  try {
    await requestUpdatePlusReservation(id);
  } catch (failure) {
    // If this check fails as well, the status is undefined and the first failure is thrown, not
    // the second.
    const status = await requestFetchPlusParkingStatus().catch(() => undefined);
    const isCancelled = status?.row.reservationStatus === plusParkingReservationType.SELF_CANCEL_BOOKING;
    // Both the state and the id must match. For reservation 7, a cancelled 7 counts as success,
    // while a cancelled 5 says nothing about it and the failure goes on.
    if (!isCancelled || status.row.reservationId !== id) throw failure;
  }
};

type Options = { targetPmId: number; station?: TargetStation; position?: Location };

/** Reserves the kickboard for the chosen station, and gives the reservation up again. */
export const useReservation = ({ targetPmId, station, position }: Options) => {
  const navigation = useScreenNavigation();
  const { alert, confirm } = useDialog();
  const { checkCanDockOnPlus } = useCheckCanDockOnPlus();
  const { startReservation } = useDockOnPlusActivity();
  const [isReserving, setIsReserving] = useState(false);
  const [isCancelling, setIsCancelling] = useState(false);

  // Gives true, false or null. The caller stops on both false and null, but a closing without an
  // answer records no click.
  const ask = async (device: TargetStation.TargetPm) => {
    sendView(events.POPUP_PLUS_BOOK);
    const isWanted = await confirm("", <Question device={device} />, {
      altOK: "예약하기",
      altCancel: "취소하기",
      dismissable: false,
    });
    if (isWanted !== null) sendClick(isWanted ? events.POPUP_PLUS_BOOK_CONFIRM_BTN : events.POPUP_PLUS_BOOK_CANCEL_BTN);
    return isWanted;
  };

  // The checks on the station and the gate come before those on the position, and the counting
  // request is made only once all of them pass.
  const tryToReserve = async () => {
    if (!station) return alert("유효하지 않은 접근입니다");
    const { callback: openGate } = await checkCanDockOnPlus();
    // Leaving during the wait ends the attempt silently, before the gate or an alert can open over
    // another screen.
    if (!navigation.isFocused()) return;
    if (openGate) return openGate();
    if (!position) {
      return alert("현재 위치 정보를 확인할 수 없어요", "설정에서 위치 권한을 허용해야 예약 가능해요!");
    }
    if (getCoordDistanceMeter(station.targetPm.pmLocation, position) > RESERVATION_LIMIT_BOUNDARY_METER) {
      return alert("킥보드와 너무 멀리 떨어져 있어요", "킥보드와 일정거리 이내 있을 때 예약 가능해요!");
    }

    const { message: today } = await requestCreatePlusCounting(targetPmId);
    if (!navigation.isFocused()) return;
    // Reaching the limit is enough: 3 failures with a limit of 3 lead to the other screen, 2 go on
    // to the question.
    if (today.reservationFailCount >= today.reservationFailLimitCount) {
      return navigation.navigate("DockOnPlusDisable", {
        isOverFailCount: false,
        isOverReservationFailCount: true,
        failLimit: today.failLimitCount,
        successLimit: today.successLimitCount,
      });
    }
    if (!(await ask(station.targetPm))) return;

    const { latitude, longitude } = position;
    // Must succeed before the map data are refreshed and the confirmation appears; a rejection
    // skips both and ends in tellWhyNot.
    await startReservation({ targetPmId, spotGroupId: station.spotGroup.id, latitude, longitude });
    // Not awaited, so the confirmation does not wait for the map to load.
    void invalidate(queryKeys.plusMapElements);
    sendView(events.POPUP_PLUS_BOOK_FINISH);
    // Awaited, so the click is recorded after the alert closes, and the reserve button shows
    // loading until then.
    await alert(
      "킥보드가 예약되었습니다",
      `제한 시간 ${RESERVATION_LIMIT_TIME}분 내 예약한 킥보드의 QR코드를 촬영하여 zuva 플러스를 시작해 주세요.`,
    );
    sendClick(events.POPUP_PLUS_BOOK_FINISH_CONFIRM_BTN);
  };

  // The order decides the message. A day limit has its own screen; a failure without a status
  // code, or one with an uncertain outcome, gets the general message, since it does not prove a
  // refusal. Only what remains is blamed on the kickboard.
  const tellWhyNot = (failure: unknown) => {
    const dayLimit = dayLimitOf(failure);
    if (dayLimit) {
      if (navigation.isFocused()) navigation.navigate("DockOnPlusDisable", dayLimit);
      return;
    }
    const { statusCode, isUncertain } = AppError.from(failure);
    if (statusCode === undefined || isUncertain) return tellFailure(failure);
    void alert("이 킥보드는 현재 zuva 플러스를 진행할 수 없는 킥보드예요", "다른 킥보드를 이용해 주세요.");
  };

  const reserve = useSingleFlight(async () => {
    setIsReserving(true);
    await tryToReserve().catch(tellWhyNot);
    setIsReserving(false);
  });

  const cancel = useSingleFlight(async () => {
    sendClick(events.KICKMAP_PLUS_MODAL_BOOK_CANCEL_BTN);
    // The OK side keeps the reservation and the cancel side gives it up, so true means that
    // nothing is cancelled.
    const isKept = await confirm(
      "이 킥보드의 예약을 취소하시겠습니까?",
      "취소 후에 다시 다른 킥보드를 예약할 수 있어요.",
      { altOK: "계속하기", altCancel: "취소하기", dismissable: false },
    );
    if (isKept === null) return;
    sendView(events.POPUP_BOOK_CANCEL_USER);
    sendClick(isKept ? events.POPUP_BOOK_CANCEL_USER_GOON_BTN : events.POPUP_BOOK_CANCEL_USER_BTN);
    if (isKept) return;

    // Set only after the answer, so the button is not loading while the question is open.
    setIsCancelling(true);
    try {
      const { reservationId } = await currentMissionWith(targetPmId);
      // A null id skips the request, but the refresh, the way back and the message still follow.
      if (reservationId !== null) await cancelReservation(reservationId);
      for (const key of [queryKeys.plusParkingStatus, queryKeys.plusMapElements]) void invalidate(key);
      // Goes through the app-wide reference, and the message through a store, so neither is tied
      // to this screen, which the pop may remove.
      navigationRef.popToTop();
      useSnackBarStore.getState().show({ label: "zuva 플러스 예약이 취소되었습니다.", position: "top" });
    } catch (failure) {
      tellFailure(failure);
    }
    setIsCancelling(false);
  });

  return { reserve, isReserving, cancel, isCancelling };
};

/**
 * Brings its own heading, which is why the dialog is opened with an empty title. The logo's empty
 * alt marks it as decoration, as the company's name stands in the row below.
 */
const Question = ({ device: { pmDevice } }: { device: TargetStation.TargetPm }) => (
  <>
    <Typography variant="H9_M" color="MAIN5">
      zuva 플러스
    </Typography>
    <Typography variant="H5_B" color="GRAY11" mt={4}>
      킥보드를 예약할까요?
    </Typography>
    <Image source={pmDevice.pmCompany.pmCompanyLogo} style={styles.logo} alt="" />
    <View style={styles.facts}>
      <LabelValueRow label="킥보드" value={`${pmDevice.pmCompany.pmCompanyName} ${pmDevice.maskedSerial}`} />
      <LabelValueRow label="예약 제한 시간" value={`${RESERVATION_LIMIT_TIME}분`} />
    </View>
  </>
);

const styles = StyleSheet.create({
  logo: { alignSelf: "center", width: 72, height: 72, marginVertical: 20 },
  facts: { gap: 8, padding: 16, borderRadius: 12, backgroundColor: colors.GRAY1 },
});
