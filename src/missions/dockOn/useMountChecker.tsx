import { StyleSheet, View } from "react-native";

import { customQRAlertEventCategories as events, sendCustomDetailEvent, sendView } from "@/analytics";
import { AppError, requestCheckDockOn } from "@/api";
import { Typography } from "@/components";
import { colors } from "@/constants";
import { useDialog, useEvent } from "@/hooks";
import type { MapElements } from "@/models";
import { useScreenNavigation } from "@/navigation";
import type { Location } from "@/utils";

import { passCheck } from "./passCheck";

type Refusal = {
  title: string;
  description?: string;
  /** Below the title in a box, in place of a description. */
  note?: string;
  /** When the alert opens. */
  viewEvent?: string;
  /** When it is left without its button. */
  leaveEvent?: string;
  leaveAction?: "click" | "view";
};

const OTHER_KICKBOARD = "선택한 킥보드와 다른 킥보드의\nQR코드가 촬영되었어요";
const STATION_REACH_NOTE = "킥보드와 스테이션의 거리가 일정 거리 이내일 때 zuva가 가능해요!";

const needsCheck: Refusal = {
  title: "점검이 필요한 기기로 현재 zuva가\n불가합니다.",
  viewEvent: events.QR_STAND_OTHERKICK_CHECK,
  leaveEvent: events.QR_STAND_OTHERKICK_CHECK_BTN,
};

const impossible: Refusal = {
  title: "선택한 킥보드는 zuva 불가능한 기기입니다.",
  viewEvent: events.QR_STAND_OTHERKICK_IMPSS,
  leaveEvent: events.QR_STAND_OTHERKICK_IMPSS_BTN,
};

const refusals: Record<string, Refusal | undefined> = {
  EMPTY_PM_DEVICE: impossible,
  CANNOT_DOCK_ON_BECAUSE_NO_RX_ID: impossible,
  CANNOT_DOCK_ON_PARKING_DEVICE: {
    title: "현재 주차 중인 기기입니다.",
    viewEvent: events.MAP_STAND_QR_OTHERKICK_PARKING,
    leaveEvent: events.MAP_STAND_QR_OTHERKICK_PARKING_BTN,
  },
  CANNOT_DOCK_ON_WITHIN_DOCK_OFF_CHECK_TIME: {
    title: "앗! 스테이션에 있던 킥보드에요.",
    description: "킥보드가 스테이션에서 탈거되고\n일정 시간이 지난 뒤에 zuva 할 수 있어요.",
    viewEvent: events.MAP_STAND_QR_OTHERKICK_UNSATISFIED,
    leaveEvent: events.MAP_STAND_QR_OTHERKICK_UNSATISFIED_BTN,
  },
  CANNOT_DOCK_ON_PROCEEDING_SPOT_ACTIVITY: {
    title: "현재 이용 중인 기기입니다.",
    viewEvent: events.MAP_STAND_QR_OTHERKICK_USED,
    leaveEvent: events.MAP_STAND_QR_OTHERKICK_USED_BTN,
  },
  CANNOT_DOCK_ON_NOT_ACTIVATED_DEVICE: needsCheck,
  CANNOT_DOCK_ON_NO_EXTERNAL_INFO_DEVICE: needsCheck,
  CANNOT_DOCK_ON_BECAUSE_REPLACE_PM_DEVICE: {
    title: "앗! 지금 zuva 가능한 킥보드가 아니에요.",
    viewEvent: events.QR_STAND_OTHERKICK_CHECK,
    leaveEvent: events.MAP_STAND_QR_OTHERKICK_UNSATISFIED_BTN,
  },
  CANNOT_DOCK_ON_BECAUSE_TOO_FAR_SPOT_GROUP: {
    title: "킥보드가 스테이션과\n너무 멀리 떨어져 있어요.",
    note: STATION_REACH_NOTE,
    viewEvent: events.MAP_STAND_QR_OTHERKICK_TOOFAR2,
    leaveEvent: events.MAP_STAND_QR_OTHERKICK_TOOFAR2_BTN,
    leaveAction: "view",
  },
  CANNOT_DOCK_ON_BECAUSE_TOO_FAR_PM_DEVICE: { title: "zuva 불가능한 기기입니다." },
  ALREADY_DOCK_ON_SUCCESS_TODAY: {
    title: "오늘 이미 zuva 한 기기예요. 포인트는 한 기기당 하루에 한 번만 제공돼요.",
  },
};

const otherImpossible: Refusal = {
  title: OTHER_KICKBOARD,
  description: "촬영한 킥보드는 zuva 불가능한 기기입니다.",
  viewEvent: events.QR_STAND_OTHERKICK_IMPOSSIBLE,
  leaveEvent: events.QR_STAND_OTHERKICK_IMPOSSIBLE_BTN,
};

/** Where the user had picked a kickboard and then scanned another one, these say so. */
const refusalsOfOther: typeof refusals = {
  EMPTY_PM_DEVICE: otherImpossible,
  CANNOT_DOCK_ON_BECAUSE_NO_RX_ID: otherImpossible,
  CANNOT_DOCK_ON_WITHIN_DOCK_OFF_CHECK_TIME: {
    title: OTHER_KICKBOARD,
    description:
      "촬영한 킥보드는 조금 전까지 스테이션에 있던 킥보드예요. 탈거 후 일정 시간이 지난 뒤에 zuva 할 수 있어요.",
    viewEvent: events.QR_STAND_OTHERKICK_UNSATISFIED,
    leaveEvent: events.QR_STAND_OTHERKICK_UNSATISFIED_BTN,
  },
  CANNOT_DOCK_ON_BECAUSE_TOO_FAR_SPOT_GROUP: {
    title: OTHER_KICKBOARD,
    note: STATION_REACH_NOTE,
    viewEvent: events.QR_STAND_OTHERKICK_TOOFAR2,
    leaveEvent: events.QR_STAND_OTHERKICK_TOOFAR2_BTN,
  },
};

/** The customer has used up today's chances: a screen of its own tells so. */
const FAILURE_SCREEN_CODES = [
  "CANNOT_DOCK_ON_BECAUSE_ALREADY_FAIL_TODAY",
  "CANNOT_DOCK_ON_BECAUSE_CONSECUTIVE_3_FAILURES",
];

type Options = {
  /** `check` tells of its failures itself, and then gives null; else it raises them. */
  autoHandle?: boolean;
  /** The user had picked a kickboard before scanning one. */
  deviceSelected?: boolean;
};

/** Asks whether the customer may dock a kickboard on, and says why not. */
export const useMountChecker = ({ autoHandle = true, deviceSelected = true }: Options = {}) => {
  const dialogs = useDialog();
  const { alert } = dialogs;
  const { navigate } = useScreenNavigation();

  /** Done when the user has read the reason. */
  const handleError = useEvent(async (failure: unknown): Promise<void> => {
    const { errorCode, name, message } = AppError.from(failure);
    if (errorCode === undefined) return void (await alert(name, message));
    if (FAILURE_SCREEN_CODES.includes(errorCode)) {
      navigate("DockOnFailure", { dockOnFailureCode: errorCode });
      return;
    }
    const refusal = (deviceSelected && refusalsOfOther[errorCode]) || refusals[errorCode] || { title: message };
    const { title, description, note, viewEvent, leaveEvent, leaveAction = "click" } = refusal;
    if (viewEvent) sendView(viewEvent);
    await alert(title, note ? <NotedTitle title={title} note={note} /> : description, {
      onDismiss: () => leaveEvent && sendCustomDetailEvent({ key: leaveEvent, action: leaveAction }),
    });
  });

  const check = useEvent(async (asked: Parameters<typeof requestCheckDockOn>[0]) => {
    try {
      return await requestCheckDockOn(asked);
    } catch (failure) {
      if (!autoHandle) throw failure;
      await handleError(failure);
      return null;
    }
  });

  return {
    check,
    handleError,
    passCheck: (device: MapElements.Device, location: Location) => passCheck(device, location, dialogs),
  };
};

const NotedTitle = ({ title, note }: { title: string; note: string }) => (
  <>
    <Typography variant="H5_B" color="GRAY11" textAlign="center">
      {title}
    </Typography>
    <View style={styles.note}>
      <Typography variant="BODY7" color="GRAY8" textAlign="center">
        {note}
      </Typography>
    </View>
  </>
);

const styles = StyleSheet.create({
  note: { marginTop: 16, padding: 16, borderRadius: 12, backgroundColor: colors.GRAY1 },
});
