/*
 * Turns the detail of a plus kickboard into the actions of its buttons. Each action records its
 * click or asks its question first, then gives its requests to run, which marks the step as
 * running and passes on its failure. Starting and reserving both need a coupon before they go on,
 * and stopping ends by closing the sheet through its store.
 */
import { useState } from "react";

import { customDockOnPlusEventCategories as events, sendClick } from "@/analytics";
import { requestCreatePlusCounting, requestFetchAvailableCoupon } from "@/api";
import { pmCompanyEnum, pmServiceScreenUrl } from "@/constants";
import { useDialog, useOpenAppLink, useSingleFlight } from "@/hooks";
import { dayLimitOf } from "@/missions/dockOnPlus/dayLimits";
import { stopRide } from "@/missions/dockOnPlus/stopRide";
import { useEndQuestion } from "@/missions/dockOnPlus/useEndQuestion";
import { cancelReservation, useReserve } from "@/missions/dockOnPlus/useReserve";
import { CustomerDetail, type PmDetail } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { getCurrentPosition } from "@/platform/location";
import { useSnackBarStore } from "@/stores";

import { usePlusDeviceSheetStore } from "./usePlusDeviceSheetStore";

type Step = "start" | "reserve" | "cancel" | "stop";

/** What the buttons below a kickboard do, one at a time; `running` is the one that is under way. */
export const usePlusActions = ({ pmDevice, spotGroup, customer }: PmDetail) => {
  const navigation = useScreenNavigation();
  const { tellFailure } = useDialog();
  const { openAppLink } = useOpenAppLink();
  const { reserve, tellWhyNot, askToCancel } = useReserve();
  const isGbike = pmDevice.companyEnum === pmCompanyEnum.GBIKE;
  const askToEnd = useEndQuestion(
    isGbike
      ? "종료하시면 zuva 실패 처리됩니다. 지쿠 앱에서 반납처리를 완료해 주세요."
      : "zuva 플러스 참여 후 종료하는 경우에는 zuva 실패 처리돼요.",
  );

  const [running, setRunning] = useState<Step>();
  // The failure is caught before the reset, so running is cleared after a failed step too. A step
  // without a handler of its own uses tellFailure.
  const run = useSingleFlight(
    async (step: Step, act: () => Promise<unknown>, onFailure: (failure: unknown) => void = tellFailure) => {
      setRunning(step);
      await act().catch(onFailure);
      setRunning(undefined);
    },
  );

  /** Without one of the operator's coupons nobody rides today. */
  const hasCoupon = async () => {
    // Any rejection counts as having no coupon. The caller then ends quietly on false, as the
    // coupon page has been opened in place of a failure message.
    try {
      await requestFetchAvailableCoupon();
      return true;
    } catch {
      navigation.navigate("DockOnPlusDisableCoupon");
      return false;
    }
  };

  const start = () => {
    const isReserved = customer.progressStatus === CustomerDetail.ProgressStatus.RESERVED;
    sendClick(isReserved ? events.KICKMAP_PLUS_MODAL_BOOK_QR_BTN : events.KICKMAP_PLUS_MODAL_NOSTAT_QR_BTN);
    const scan = async () => {
      if (!(await hasCoupon())) return;
      // Comes before the camera: if this request fails, the camera stays shut and the handler
      // below gets the failure.
      await requestCreatePlusCounting(pmDevice.targetPmId);
      navigation.navigate("QrCamera", { plusDevice: { pmDevice, spotGroup, customer } });
    };
    run("start", scan, (failure) => {
      // A failure that dayLimitOf recognises opens a page with the limit as its parameters; the
      // others are told in the dialog.
      const dayLimit = dayLimitOf(failure);
      if (dayLimit) navigation.navigate("DockOnPlusDisable", dayLimit);
      else tellFailure(failure);
    });
  };

  const book = () => {
    sendClick(events.KICKMAP_PLUS_MODAL_NOSTAT_BOOK_BTN);
    const steps = async () => {
      if (!(await hasCoupon())) return;
      // The position is awaited while the argument is being built, so without one nothing is
      // reserved and tellWhyNot gets the failure.
      await reserve({
        targetPmId: pmDevice.targetPmId,
        station: spotGroup,
        reward: `${pmDevice.formattedRewardValue}P`,
        position: await getCurrentPosition(),
        kickboard: pmDevice,
        limitTime: customer.limitTime,
      });
    };
    run("reserve", steps, tellWhyNot);
  };

  const cancel = async () => {
    const id = customer.onGoingReservation?.id;
    // The question is asked outside run, so no button shows as loading while it is open. An id of
    // 0 would pass, as only undefined is turned away.
    if (id !== undefined && (await askToCancel())) run("cancel", () => cancelReservation(id));
  };

  const stop = async () => {
    const activityId = customer.onGoingActivity?.id;
    if (activityId === undefined) return;
    sendClick(events.KICKMAP_PLUS_MODAL_PROG_CANCEL_BTN);
    const answer = await askToEnd();
    // Null is neither of the two answers, so it ends here without a second click event.
    if (answer === null) return;
    sendClick(answer === "goOn" ? events.POPUP_PLUS_PROG_STOP_CANCEL_BTN : events.POPUP_PLUS_PROG_STOP_GOON_BTN);
    if (answer === "goOn") return;
    run("stop", async () => {
      await stopRide({ activityId });
      // Reached only when stopRide has succeeded; otherwise the sheet stays open and tellFailure
      // speaks. The operator's app is opened last, after the sheet and the snack bar have been
      // dealt with.
      usePlusDeviceSheetStore.getState().sheetRef?.close();
      useSnackBarStore.getState().show({ label: "zuva 플러스가 종료되었습니다.", position: "top" });
      if (isGbike) await openAppLink({ url: pmServiceScreenUrl.gbike.MAIN });
    });
  };

  // book goes out as reserve, a name that useReserve's own function already takes in here.
  return { start, reserve: book, cancel, stop, running, isGbike };
};
