/*
 * Carries a ride from the press of the button to its unlocked kickboard. The press runs stake,
 * which checks the distance and starts the activity, and then follow, which polls through
 * waitForUnlock and opens what fits the outcome. A ride that turns up later in the activity store
 * enters follow directly. The step tells the screen how far this is, and the activityId ref
 * remembers which ride has been taken up, so that none is followed twice.
 */
import { useEffect, useRef, useState } from "react";

import { AppError, requestFetchTargetStation } from "@/api";
import { MOUNTABLE_DISTANCE_BETWEEN_USER_AND_KICKBOARD } from "@/constants";
import { startActivity, useDialog, useEvent, useOutcome, useSingleFlight } from "@/hooks";
import { dayLimitOf } from "@/missions/dockOnPlus/dayLimits";
import { awaitUnlocking, tellLocked } from "@/missions/dockOnPlus/tellLocked";
import { useStopQuestion } from "@/missions/useStopQuestion";
import { build, CustomerDetail, TargetStation } from "@/models";
import { useHeldScreen, useScreenNavigation } from "@/navigation";
import { getCurrentPosition } from "@/platform/location";
import { invalidate, queryKeys } from "@/query";
import { useDockOnPlusActivityStore, useSnackBarStore, useUserStore } from "@/stores";
import { getCoordDistanceMeter, type Location } from "@/utils";

import { useGiveUpRide } from "../shared/useGiveUpRide";
import { waitForUnlock } from "./waitForUnlock";

/**
 * Reads the store at the moment of the call, not at render, so that the long polling loop notices
 * a sign-out.
 */
const isSignedOut = () => !useUserStore.getState().user;

/** From the press that stakes the points to the unlocked kickboard, or to the reason why it stays locked. */
export const useStart = ({ targetPmId, position }: { targetPmId: number; position?: Location }) => {
  const navigation = useScreenNavigation();
  const { openOverTabs } = useOutcome();
  const giveUpRide = useGiveUpRide();
  const { alert, tellFailure } = useDialog();
  const { askToStop, takeDown } = useStopQuestion(
    "zuva 플러스 절차를 종료하시겠어요?",
    "zuva 플러스 참여 후 종료하는 경우에는 zuva 실패 처리돼요.",
  );
  // Only "ready" lets a ride begin. "over" and "overLimit" are never left again here, so the
  // button stays disabled behind the screen that was opened.
  const [step, setStep] = useState<"ready" | "starting" | "unlocking" | "over" | "overLimit">("ready");
  // A ref and not state: stop and the effect below need the newest id at once, and no render
  // depends on it.
  const activityId = useRef<number>(undefined);

  // The day limit is looked for first, as it has a screen of its own. For other failures the step
  // goes back to "ready" before any dialog, which also lets the effect below take up a ride that
  // was started after all.
  const tellNotStarted = async (failure: unknown) => {
    const dayLimit = dayLimitOf(failure);
    if (dayLimit) {
      setStep("overLimit");
      return navigation.navigate("DockOnPlusDisable", dayLimit);
    }
    setStep("ready");
    const { errorCode, statusCode, isUncertain, name, message } = AppError.from(failure);
    if (errorCode === "OTHER_ERROR_예약중") return tellUnavailable();
    // Without a clear answer from the server the user stays here and can try again; a definite
    // refusal below leads back to the top.
    if (statusCode === undefined || isUncertain) return tellFailure(failure);
    await alert(name, message, { type: "Error", dismissable: false });
    navigation.popToTop();
  };
  const tellUnavailable = () => alert("이 킥보드는 현재 이용할 수 없어요", "다른 킥보드를 이용해 주세요.");

  /** Gives the ride's id; nothing when the user has been told why there is none. */
  const stake = async (): Promise<number | undefined> => {
    // The stations are fetched anew, so that the distance is measured to where the kickboard is
    // now and not to where it was when the page loaded.
    const stations = build(TargetStation, await requestFetchTargetStation(targetPmId));
    const { latitude, longitude } = await getCurrentPosition();
    const device = stations.at(0)?.targetPm;
    if (!device) return void (await tellUnavailable());
    const metres = getCoordDistanceMeter(device.pmLocation, { latitude, longitude });
    // Exactly the allowed distance still passes; only more than that ends the attempt, before any
    // points are staked.
    if (metres > MOUNTABLE_DISTANCE_BETWEEN_USER_AND_KICKBOARD) {
      await alert("킥보드와 너무 멀리 떨어져 있어요", "킥보드와 일정거리 이내 있을 때 시작할 수 있어요!");
      return;
    }
    return (await startActivity({ targetPmId, latitude, longitude })).activityId;
  };

  /** The points are staked: how that ends is told wherever the user is. */
  const follow = useEvent(async (id: number) => {
    // Set before anything is awaited, so that the effect below doesn't follow the same ride a
    // second time and stop knows what to give up.
    activityId.current = id;
    setStep("unlocking");
    awaitUnlocking(id, openOverTabs);
    const outcome = await waitForUnlock(id, isSignedOut);
    // The question whether to stop may still be open when the outcome arrives, and would then be
    // about a ride that is already decided.
    takeDown();
    if (outcome === "unlocked") {
      openOverTabs("PlusMissionMap", { targetPmId });
      setStep("over");
      useSnackBarStore.getState().show({ label: "참여 포인트 1,000P가 차감됐어요", position: "top" });
    } else if (outcome === "locked") {
      tellLocked({ activityId: id, targetPmId });
      setStep("over");
    } else if (outcome === "ended") {
      // No message here, only the way back and a refreshed status: what ended the ride is told
      // elsewhere.
      navigation.goBack();
      void invalidate(queryKeys.plusParkingStatus);
    } else setStep("ready");
  });

  const begin = useSingleFlight(async () => {
    setStep("starting");
    try {
      const id = await stake();
      // No id means that stake has already told the user why, so the button is simply freed again.
      if (id === undefined) setStep("ready");
      else await follow(id);
    } catch (failure) {
      await tellNotStarted(failure);
    }
  });

  /** A start whose answer was lost may have been carried out all the same, also much later. */
  const lateId = useDockOnPlusActivityStore(({ activity, activityStatus }) =>
    activityStatus === CustomerDetail.ProgressStatus.ONGOING && activity?.eventTargetId === targetPmId
      ? activity.activityId
      : undefined,
  );
  useEffect(() => {
    // Waits for "ready", so it can't cut into a running start. If ride 9 was given up and the
    // store still reports 9, the ref also holds 9 and nothing happens; a ride 10 would be
    // followed.
    if (step === "ready" && lateId && lateId !== activityId.current) void follow(lateId);
  }, [step, lateId, follow]);

  const stop = useSingleFlight(async () => {
    // The id is read after the answer. Nothing sets the step afterwards: follow is still polling,
    // sees the cancelled ride and returns to "ready".
    if ((await askToStop()) !== "stop" || activityId.current === undefined) return;
    try {
      await giveUpRide({ activityId: activityId.current, targetPmId, position });
    } catch (failure) {
      tellFailure(failure);
    }
  });
  // Leaving the screen while it unlocks goes through the same question as the overlay's stop
  // button.
  useHeldScreen(step === "unlocking", () => stop());

  return { step, begin, stop };
};
