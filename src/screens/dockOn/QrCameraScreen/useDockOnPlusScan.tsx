/*
 * Turns a scanned kickboard id into the next step of the plus mission. A scan first passes
 * checkAndNavigate, then the server compares the scanned id with the picked kickboard's serial;
 * the same one goes on directly, another that has a target id is offered in a dialog. Failures of
 * these steps are caught in one place and end in tellRefusal. The dialogs are awaited, so the scan
 * isn't done before they are.
 */
import { StyleSheet, View } from "react-native";

import { customDockOnPlusEventCategories as events, sendClick, sendView } from "@/analytics";
import { AppError, requestCheckPlusDeviceValidate } from "@/api";
import { Typography } from "@/components";
import { colors } from "@/constants";
import { useCheckCanDockOnPlus } from "@/missions/dockOnPlus/useCheckCanDockOnPlus";
import { useDialog } from "@/hooks";
import type { NewPmDetail } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { getCurrentPosition } from "@/platform/location";

import type { Scan } from "./scan";

const OTHER_PLEASE = "다른 킥보드를 이용해 주세요.";

type Options = {
  /** The kickboard that was picked on the mission's map, and the station to which it is to go. */
  picked?: NewPmDetail;
  targetStationId?: number;
  /** In development: takes every code for the picked kickboard's. */
  isUnchecked: boolean;
};

/** From the scanned kickboard to the rules of riding it to its target station. */
export const useDockOnPlusScan = ({ picked, targetStationId, isUnchecked }: Options): Scan => {
  const navigation = useScreenNavigation();
  const { alert, confirm } = useDialog();
  const { checkAndNavigate } = useCheckCanDockOnPlus();

  // Does nothing without a target id, which is missing when no kickboard was picked.
  const goOn = (targetPmId?: number) => {
    if (targetPmId !== undefined) navigation.navigate("DockOnPlusRequiredGuide", { targetPmId, targetStationId });
  };
  const sendRefusal = (label: string) => sendView(events.POPUP_PLUS_QR, { label });

  const tellUnavailable = async () => {
    sendRefusal("CANNOT_START_ACTIVITY");
    await alert("이 킥보드는 현재 이용할 수 없어요", OTHER_PLEASE);
  };

  const offerOther = async (targetPmId: number) => {
    sendView(events.POPUP_PLUS_QR_OTHERKICK);
    const isWanted = await confirm(
      "선택한 킥보드와 다른 킥보드예요",
      "이 킥보드로 zuva 플러스를 계속 진행하시겠어요?",
      {
        altOK: "계속하기",
        altCancel: "취소하기",
        dismissable: false,
      },
    );
    // Null is neither answer, so no click is reported and the scan ends here.
    if (isWanted === null) return;
    const { POPUP_PLUS_QR_OTHERKICK_GOON_BTN, POPUP_PLUS_QR_OTHERKICK_CANCEL_BTN } = events;
    const key = isWanted ? POPUP_PLUS_QR_OTHERKICK_GOON_BTN : POPUP_PLUS_QR_OTHERKICK_CANCEL_BTN;
    sendClick(key);
    if (isWanted) goOn(targetPmId);
  };

  // Some refusals have words of their own. A failure without a code shows its own name and
  // message, and an unlisted code falls back to the general refusal, reported as
  // CANNOT_START_ACTIVITY and not under its own code.
  const tellRefusal = async (failure: unknown) => {
    const { errorCode, name, message } = AppError.from(failure);
    switch (errorCode) {
      case "DIFFERENT_DEVICE_WITH_RESERVATION":
        sendRefusal(errorCode);
        return alert("예약한 킥보드와 다른 킥보드예요.", "예약한 킥보드를 찾아 이용해 주세요.");
      case "CANNOT_START_ACTIVITY_BECAUSE_OF_PM_COMPANY_ISSUE":
        sendRefusal(errorCode);
        return alert("", <ReservationCancelled />, { dismissable: false });
      case "INSUFFICIENT_POINT":
        return alert("보유 포인트가 부족합니다.", undefined, { dismissable: false });
      case undefined:
        return alert(name, message, { type: "Error", dismissable: false });
      default:
        return tellUnavailable();
    }
  };

  return async ({ pmId }) => {
    if (!pmId) {
      await alert("이 킥보드는 현재 이용할 수 없어요.", OTHER_PLEASE);
      return;
    }
    // Comes before checkAndNavigate and the server request, so whichever id was read, the picked
    // kickboard's target is opened.
    if (isUnchecked) return goOn(picked?.pmDevice?.targetPmId);

    try {
      // A false answer ends the scan without a message from here.
      if (!(await checkAndNavigate())) return;
      const { row } = await requestCheckPlusDeviceValidate({ qrPmId: pmId, pickedPmId: picked?.pmDevice?.serial });
      if (row.isSameDevice) return goOn(picked?.pmDevice?.targetPmId);
      // Another kickboard can't be offered without this id, because the guide is opened with it.
      if (!row.targetPmId) return await tellUnavailable();

      // Who can't be found can't start a ride either.
      const location = await getCurrentPosition().catch(() => undefined);
      // The location decides whether the offer is made; its value isn't passed on.
      if (location) await offerOther(row.targetPmId);
    } catch (failure) {
      await tellRefusal(failure);
    }
  };
};

const ReservationCancelled = () => (
  <>
    <Typography variant="H5_B" color="GRAY11">
      죄송하지만 예약이 취소됐어요
    </Typography>
    <Typography variant="BODY6" color="GRAY8" mt={8}>
      다른 킥보드를 찾아 이용해 주세요.
    </Typography>
    <View style={styles.reason}>
      <Typography variant="H8_M" color="GRAY11" textAlign="center">
        진행 불가 사유
      </Typography>
      <Typography variant="BODY6" color="GRAY8" textAlign="center" mt={6}>
        {"해당 킥보드의 이용이\n일시적으로 중단 되었어요."}
      </Typography>
    </View>
  </>
);

const styles = StyleSheet.create({
  reason: { marginTop: 24, padding: 16, borderRadius: 12, backgroundColor: colors.GRAY1 },
});
