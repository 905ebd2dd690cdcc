/*
 * Waits for the outcome of a walk and takes the user to what follows from it. On mount the polling
 * starts; its verdict goes through conclude to tell, which branches into success, failure or
 * another try. The user's own stop runs beside it and shares the walk ref, which decides who comes
 * first: whichever sets it to over ends the walk, and the other backs out. The two state flags
 * carry the same progress to the screen.
 */
import { useEffect, useRef, useState } from "react";

import { customDockOnEventCategories as events, sendClick } from "@/analytics";
import { AppError, type SpotActivityRow } from "@/api";
import { dockOnFailureReferenceCode } from "@/constants";
import { useEvent, useHasGone, useOutcome } from "@/hooks";
import { forgetWalk } from "@/missions/dockOn/runningWalk";
import { changed, type MapElements } from "@/models";
import { navigationRef } from "@/navigation";
import { noteDeed } from "@/query";
import { fetchUserOfSession, openPlace, useDeviceSheetStore, useUserStore } from "@/stores";
import { sleep } from "@/utils";

import { giveUpActivity } from "../activity";
import { kickboardMap } from "../kickboardMap";
import { useStopWalkQuestion } from "../useStopWalkQuestion";
import { Docked } from "./components/Docked";
import { findChancesLeft } from "./failures";
import { type Verdict, waitForVerdict } from "./waitForVerdict";

const { YEONGTONG_LIMIT_EXCEED } = dockOnFailureReferenceCode;
const TOO_LATE = "아쉽지만 제한시간 내 스테이션에 주차되지 않아서 zuva에 실패했어요.";
/** The map has to be in front before its sheet can rise. */
const SHEET_DELAY = 750;

/** With the points that have come in. Where the record can't be read, those are still paid. */
const readCustomer = async () => {
  // A failed fetch becomes undefined and leaves the stored user as it was.
  const user = await fetchUserOfSession().catch(() => undefined);
  if (user) useUserStore.getState().saveUser(user);
  return user;
};

type Options = {
  activityId: number;
  device: MapElements.Device;
  /** The end of the time limit. */
  end: Date;
  /** The verdict is in. */
  onVerdict: () => void;
};

/** Leads from the walk to whatever it ends in; `stop` is the walker's own end. */
export const useVerdict = ({ activityId, device, end, onVerdict }: Options) => {
  const { alert, confirm, openOverTabs, popToTop } = useOutcome();
  const { askToStop, takeDown } = useStopWalkQuestion("zuva를 종료하시겠어요?");
  const hasGone = useHasGone();
  // A ref, because code that resumes after an await needs the present value, not the one of its
  // render. It moves from running to over, directly or by way of stopping, and never back.
  const walk = useRef<"running" | "stopping" | "over">("running");
  const [isStopping, setIsStopping] = useState(false);
  const [isOver, setIsOver] = useState(false);

  const succeed = async (
    { referenceCode, reward, pointHistory }: SpotActivityRow,
    user: ReturnType<typeof readCustomer>,
  ) => {
    // Comes first, since even a successful activity with this code leads to the failure page.
    if (referenceCode === YEONGTONG_LIMIT_EXCEED) {
      return openOverTabs("DockOnFailure", { dockOnFailureCode: YEONGTONG_LIMIT_EXCEED });
    }
    if (reward) {
      // A push may have led there before.
      if (navigationRef.currentRouteName() === "GoldenChanceRandomPoint") return popToTop();
      return openOverTabs("GoldenChanceRandomPoint", { previous: "DockOnTimer" });
    }

    await alert("", <Docked />, { altOK: "다음", dismissable: false });
    sendClick(events.STAND_SUCCESS_POPUP_CONFIRM_BTN);
    // The user is already being fetched while the popup is open, and is awaited here just where
    // there are points. With points of 100 and an unreadable user the type is point and the value
    // 100.
    const hasGoldenChance = pointHistory && (await user)?.hasGoldenChance;
    const rewardType = pointHistory ? (hasGoldenChance ? "goldenChance" : "point") : "none";
    openOverTabs("DockOnComplete", { rewardType, rewardValue: pointHistory?.value });
  };

  const fail = async (title: string, text?: string) => {
    useDeviceSheetStore.getState().sheetRef?.close();
    await alert(title, text, { dismissable: false });
    popToTop();
  };

  const offerAnotherTry = async () => {
    const isWanted = await confirm(
      "제한시간 내 스테이션에 주차되지 않았어요. 다시 zuva 해보세요.",
      "이미 주차한 경우, 분리 후 일정시간 뒤 다시 zuva 할 수 있어요.",
      { altOK: "다시하기", altCancel: "지도로 이동", dismissable: false },
    );
    // Null is neither button, so nobody is led anywhere.
    if (isWanted === null) return;
    navigationRef.navigate("MainTab", kickboardMap(isWanted ? { locateTo: device.location } : {}));
    if (!isWanted) return;
    await sleep(SHEET_DELAY);
    openPlace({ type: "kickboard", device: changed(device, { canDockOn: true }) });
  };

  const endTooLate = async () => {
    const chances = await findChancesLeft(device.id);
    if (chances === "none") return fail(TOO_LATE, "zuva 3회 연속 실패해서 오늘은 zuva 기회가 없어요.");
    if (chances === "others") return fail(TOO_LATE, "다른 킥보드로 zuva를 계속 할 수 있어요.");
    return offerAnotherTry();
  };

  const tell = async (verdict: Verdict) => {
    if (verdict.outcome === "tooLate") return endTooLate();
    if (verdict.outcome !== "success") return fail("zuva를 실패했습니다");
    useDeviceSheetStore.getState().sheetRef?.close();
    noteDeed();
    // Passed on as a promise, so the popup needn't wait for the fetch.
    return succeed(verdict.activity, readCustomer());
  };

  /** The walk is over at once, also behind another page. */
  const conclude = (verdict: Verdict) => {
    // The first verdict wins; a later one, or a poll that ended because the user left, does
    // nothing.
    if (verdict.outcome === "left" || walk.current === "over") return;
    walk.current = "over";
    setIsOver(true);
    onVerdict();
    takeDown();
    void tell(verdict).then(forgetWalk);
  };

  const watch = useEvent(async () => {
    // Polling ends from stopping on, not just from over, so it can't settle the walk while the
    // giving up is under way.
    conclude(await waitForVerdict(activityId, end, () => walk.current !== "running" || hasGone()));
  });
  useEffect(() => void watch(), [watch]);

  /** Once the user is sure of it, `leave` leads on. */
  const stop = async (leave: () => void) => {
    if (walk.current === "over") return leave();
    if (walk.current === "stopping") return;
    const answer = await askToStop();
    if (answer === "goOn") sendClick(events.STAND_STOP_POPUP_KEEPGOING_BTN);
    // The walk may have ended while the question was open, so the ref is read again after the
    // wait.
    if (answer !== "stop" || walk.current !== "running") return;
    walk.current = "stopping";
    setIsStopping(true);
    // A failed request is shown and leaves given undefined; the walk then ends and the user still
    // gets out.
    const given = await giveUpActivity(activityId).catch(async (failure) => {
      const { name, message } = AppError.from(failure);
      await alert(name, message, { type: "Error", dismissable: false });
    });
    setIsStopping(false);
    sendClick(events.STAND_STOP_POPUP_STOP_BTN);
    // The station may have noticed the kickboard a moment before.
    if (given?.row.isSuccess) return conclude({ outcome: "success", activity: given.row });
    walk.current = "over";
    forgetWalk();
    leave();
  };

  return { stop, isStopping, isOver };
};
