/*
 * Runs one dock-on from the press of the button to its outcome and opens the screen that fits. The
 * step goes from "ready" through "starting" to "unlocking", and to "over" when the kickboard stays
 * locked; a dock-on handed in as running begins at "unlocking". start creates the activity and
 * follow waits on it, then goOn acts on the result. Refs hold the activity's id and whether it was
 * given up, because the asynchronous parts must see changes made after they began.
 */
import { useEffect, useRef, useState } from "react";

import { customDockOnEventCategories as events, sendClick, sendView } from "@/analytics";
import { AppError, type NearestSpotRow, type SpotActivityRow } from "@/api";
import { useEvent, useHasGone, useOutcome } from "@/hooks";
import { forgetWalk } from "@/missions/dockOn/runningWalk";
import type { MapElements } from "@/models";
import { navigationRef, useHeldScreen } from "@/navigation";
import { useDeviceSheetStore } from "@/stores";
import { sleep } from "@/utils";

import { giveUpActivity } from "../activity";
import { kickboardMap } from "../kickboardMap";
import { useStopWalkQuestion } from "../useStopWalkQuestion";
import { startDockOn, type Unlock, waitForUnlock } from "./unlock";

type Options = {
  device: MapElements.Device;
  /**
   * May be missing while a running dock-on is followed; start does nothing without it.
   */
  station?: NearestSpotRow;
  isGolden: boolean;
  /** A dock-on that has begun already. */
  running?: SpotActivityRow;
};

/** From the press that starts a dock-on to the unlocked kickboard, or to the reason why it stays locked. */
export const useUnlock = ({ device, station, isGolden, running }: Options) => {
  const { alert, confirm, openOverTabs, popToTop } = useOutcome();
  const { askToStop, takeDown } = useStopWalkQuestion("zuva 절차를 종료하시겠어요?");
  const [step, setStep] = useState<"ready" | "starting" | "unlocking" | "over">(running ? "unlocking" : "ready");
  const activityId = useRef<number>(undefined);
  const hasGone = useHasGone();
  // A ref, not state: the waiting loop calls isOver between its requests and has to see a stop at
  // once, without a render.
  const isGivenUp = useRef(false);
  const isOver = () => isGivenUp.current || hasGone();

  const tellNotStarted = async (failure: unknown) => {
    const { errorCode, message } = AppError.from(failure);
    if (errorCode === "NOT_FOUND_GOLDEN_DEVICE_CHANCE") {
      sendView(events.STAND_GUIDE_NOGOLDKICK_POPUP);
      await alert("제한 시간을 초과하여 황금 킥보드가 소멸되었습니다.", undefined, {
        dismissable: false,
        onDismiss: () => sendClick(events.STAND_GUIDE_NOGOLDKICK_POPUP_BTN),
      });
      // The kickboard's sheet over the map still promises it.
      useDeviceSheetStore.getState().sheetRef?.close();
    } else {
      await alert(message, undefined, { dismissable: false });
    }
    popToTop();
  };

  // Acts on true and on false, and does nothing for any other answer, hence the comparison with
  // false in the second branch.
  const offerAnotherScan = async () => {
    const isWanted = await confirm(
      "잠금풀림 화면을 끝까지 유지하지 않아서 zuva가 중단되었어요. 다시 zuva 해보세요.",
      "이미 주차한 경우, 분리 후 일정시간 뒤 다시 zuva 할 수 있어요.",
      { altOK: "다시하기", altCancel: "지도로 이동", dismissable: false },
    );
    if (isWanted) openOverTabs("QrCamera", { device });
    else if (isWanted === false) navigationRef.navigate("MainTab", kickboardMap());
  };

  /** What comes next takes this page's place: there is no way back to a kickboard that has been asked for. */
  const goOn = useEvent((unlock: Unlock) => {
    // Also who has left while the last answer was on its way.
    if (isOver()) return;
    // The question whether to stop may still be open when the answer comes, and must not stay over
    // what opens next.
    takeDown();
    if (unlock.outcome === "unlocked") {
      openOverTabs("DockOnTimer", { activity: unlock.activity, device, station });
      return;
    }
    // Ends the hold on this screen. The walk is forgotten on these two outcomes, but not after
    // "unlocked", where it has only begun.
    setStep("over");
    forgetWalk();
    if (unlock.outcome === "missed") void offerAnotherScan();
    else openOverTabs("DockOnUnlockFailure");
  });

  // The id is stored before the first pause, so that stop can give the activity up from then on. A
  // delay merely puts off the first question to the service.
  const follow = useEvent(async (activity: SpotActivityRow, delay: number) => {
    activityId.current = activity.id;
    setStep("unlocking");
    sendView(events.STAND_UNLOCK);
    try {
      await sleep(delay);
      goOn(await waitForUnlock(activity, isOver));
    } catch (failure) {
      if (isOver()) return;
      takeDown();
      const { name, message } = AppError.from(failure);
      await alert(name, message, { type: "Error", dismissable: false });
      popToTop();
    }
  });
  // Comparing ids keeps a second loop from starting when the same activity arrives as a new
  // object.
  useEffect(() => {
    if (running && activityId.current !== running.id) void follow(running, 0);
  }, [running, follow]);

  const start = async ({ delay = 0 } = {}) => {
    if (!station || step !== "ready") return;
    setStep("starting");
    sendClick(events.STAND_GUIDE_CONFIRM_BTN);

    let activity: SpotActivityRow;
    try {
      activity = await startDockOn(device, isGolden);
    } catch (failure) {
      takeDown();
      return tellNotStarted(failure);
    }
    // Whoever stopped during "starting" had no id yet for stop to give up, so it is done here once
    // the service has answered. A failure is ignored, as nobody is on the page to be told.
    if (isOver()) return void giveUpActivity(activity.id).catch(() => {});
    await follow(activity, delay);
  };

  const stop = async (leave = popToTop) => {
    if ((await askToStop()) !== "stop") return;
    // Set before leaving, so that an answer still on its way opens no further screen and shows no
    // error.
    isGivenUp.current = true;
    forgetWalk();
    if (activityId.current !== undefined) void giveUpActivity(activityId.current).catch(() => {});
    leave();
  };
  // Going back leads to the first screen through the default of stop; any other way out continues
  // with the leave it was held from. Both ask first.
  useHeldScreen(step === "starting" || step === "unlocking", (leave, isBack) => void stop(isBack ? undefined : leave));

  return { step, start, stop };
};
