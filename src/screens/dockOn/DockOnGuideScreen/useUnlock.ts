import { useEffect, useRef, useState } from "react";

import { customDockOnEventCategories as events, sendClick, sendView } from "@/analytics";
import { AppError, type NearestSpotRow, type SpotActivityRow } from "@/api";
import { useDialog, useScreenBackPress } from "@/hooks";
import type { MapElements } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { sleep } from "@/utils";

import { giveUpActivity } from "../activity";
import { useStopQuestion } from "../useStopQuestion";
import { startDockOn, type Unlock, waitForUnlock } from "./unlock";

type Options = { device: MapElements.Device; station?: NearestSpotRow; isGolden: boolean };

/** From the press that starts a dock-on to the unlocked kickboard, or to the reason why it stays locked. */
export const useUnlock = ({ device, station, isGolden }: Options) => {
  const navigation = useScreenNavigation();
  const { alert, confirm } = useDialog();
  const { askToStop, takeDown } = useStopQuestion("zuva 절차를 종료하시겠어요?");
  const [step, setStep] = useState<"ready" | "starting" | "unlocking">("ready");
  const activityId = useRef<number>(undefined);
  const isLeft = useRef(false);
  useEffect(() => {
    isLeft.current = false;
    return () => void (isLeft.current = true);
  }, []);

  const tellNotStarted = async (failure: unknown) => {
    const { errorCode, message } = AppError.from(failure);
    if (errorCode === "NOT_FOUND_GOLDEN_DEVICE_CHANCE") {
      sendView(events.STAND_GUIDE_NOGOLDKICK_POPUP);
      await alert("제한 시간을 초과하여 황금 킥보드가 소멸되었습니다.", undefined, {
        dismissable: false,
        onDismiss: () => sendClick(events.STAND_GUIDE_NOGOLDKICK_POPUP_BTN),
      });
    } else {
      await alert(message, undefined, { dismissable: false });
    }
    navigation.popToTop();
  };

  const offerAnotherScan = async () => {
    const isWanted = await confirm(
      "잠금풀림 화면을 끝까지 유지하지 않아서 zuva가 중단되었어요. 다시 zuva 해보세요.",
      "이미 주차한 경우, 분리 후 일정시간 뒤 다시 zuva 할 수 있어요.",
      { altOK: "다시하기", altCancel: "지도로 이동", dismissable: false },
    );
    if (isWanted) navigation.openOverTabs("QrCamera", { device });
    else navigation.popToTop();
  };

  const goOn = async (unlock: Unlock, goal: NearestSpotRow) => {
    if (unlock.outcome === "left") return;
    takeDown();
    if (unlock.outcome === "locked") return navigation.navigate("DockOnUnlockFailure");
    if (unlock.outcome === "missed") return offerAnotherScan();
    setStep("ready");
    navigation.navigate("DockOnTimer", { activity: unlock.activity, device, station: goal });
  };

  const start = async ({ delay = 0 } = {}) => {
    if (!station || step !== "ready") return;
    setStep("starting");
    sendClick(events.STAND_GUIDE_CONFIRM_BTN);

    let activity: SpotActivityRow;
    try {
      activity = await startDockOn(device, isGolden);
    } catch (failure) {
      if (!isLeft.current) await tellNotStarted(failure);
      return;
    }
    if (isLeft.current) return void giveUpActivity(activity.id).catch(() => {});

    activityId.current = activity.id;
    setStep("unlocking");
    sendView(events.STAND_UNLOCK);
    try {
      await sleep(delay);
      await goOn(await waitForUnlock(activity, () => isLeft.current), station);
    } catch (failure) {
      if (isLeft.current) return;
      takeDown();
      const { name, message } = AppError.from(failure);
      await alert(name, message, { type: "Error", dismissable: false });
      navigation.popToTop();
    }
  };

  const stop = async () => {
    if ((await askToStop()) !== "stop") return;
    isLeft.current = true;
    if (activityId.current !== undefined) void giveUpActivity(activityId.current).catch(() => {});
    navigation.popToTop();
  };
  useScreenBackPress(() => {
    if (step === "unlocking") void stop();
    return step === "unlocking";
  });

  return { step, start, stop };
};
