/*
 * Runs a turn from the press to its result. The chance is first played on the service, and only
 * the amount that comes back decides where the wheel stops. Then follow the turn, the wait for
 * this result's place among other outcomes, and the result itself, after which the wheel returns
 * to zero. The chances object is shared with the screen, so marking an id as played also updates
 * the count shown there.
 */
import { useState } from "react";
import { Easing, useReducedMotion, useSharedValue, withTiming } from "react-native-reanimated";

import { AppError, type PlayRow } from "@/api";
import { showWin } from "@/components";
import { errors, strings } from "@/constants";
import { useDialog, useOutcome, usePlayReward, useSingleFlight, type Win } from "@/hooks";
import { Reward } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { useSnackBarStore } from "@/stores";
import { sleep } from "@/utils";

import { RouletteResultContents } from "./components/RouletteResultContents";
import { getAngle } from "./getAngle";
import type { useChances } from "./useChances";

const TURN_TIME = 5000;
const RESULT_TIME = 2500;
const REFUSED = 400;

/**
 * Rewords only status 400; every other failure passes through unchanged and keeps its own message.
 */
const wordRefusal = (failure: unknown): unknown => {
  const isRefused = AppError.from(failure).statusCode === REFUSED;
  return isRefused ? AppError.of({ message: errors.ROULETTE_UNAVAILABLE }) : failure;
};

/** Plays one chance after the other: the service decides, the wheel shows it. */
export const usePlay = (chances: ReturnType<typeof useChances>) => {
  const navigation = useScreenNavigation();
  const { inTurn } = useOutcome();
  const { tellFailure } = useDialog();
  const { previous, isLowBatt } = useScreenRoute<"Roulette">().params ?? {};
  const playReward = usePlayReward(Reward.Type.SINGLE);
  const isCalm = useReducedMotion();
  const angle = useSharedValue(0);
  const [isTurning, setIsTurning] = useState(false);

  /** Ends by the clock, so that no animation that was cut short keeps the result back. */
  const turnWheel = async (point: number) => {
    // Negative, so the wheel turns against the clock. For 500 points getAngle gives 3600 + 45 -
    // 22.5 = 3622.5, so the wheel ends at -3622.5: ten full turns and 22.5 degrees more.
    const end = -getAngle(point);
    angle.set(withTiming(end, { duration: TURN_TIME, easing: Easing.bezier(0, 0, 0.2, 1) }));
    await sleep(isCalm ? 0 : TURN_TIME);
    angle.set(end);
  };

  const showResult = ({ point, totalPoint }: PlayRow, remainCount?: number) =>
    showWin({
      contents: () => (
        <RouletteResultContents
          point={point}
          totalPoints={totalPoint ?? point}
          remainCount={remainCount}
          isLowBatt={isLowBatt}
          isMount={previous === "DockOnTimer"}
        />
      ),
      time: RESULT_TIME,
      hasCoins: point > 0,
    });

  const play = useSingleFlight(async () => {
    // A press may come before the list is known, so it is read here. If that fails, the failure is
    // told and the turn ends without playing anything.
    const ids = chances.ids ?? (await chances.readAgain().catch(tellFailure));
    if (!ids) return;
    const [rewardId] = ids;
    if (rewardId === undefined) {
      if (previous !== "Reward") useSnackBarStore.getState().show({ label: strings.ROULETTE_EVENT_MESSAGE_NO_CHANCE });
      return;
    }

    let won: Win;
    try {
      won = await playReward(rewardId);
    } catch (failure) {
      // The failure has been told at this point, so one from the reading that follows is dropped
      // rather than shown as a second message.
      tellFailure(wordRefusal(failure));
      // The chance may have been played or have ended elsewhere.
      await chances.readAgain().catch(() => {});
      return;
    }
    // Set only after the service has answered, so a failed request never locks the page.
    setIsTurning(true);
    chances.markPlayed(won.rewardId);
    await turnWheel(won.point);
    // From a station's push only the chances that it brought count.
    const isOwnCount = previous === "Splash" || previous === "DockOnTimer";
    // The ids were taken before the chance was marked as played, so the played one must be removed
    // by hand: from [7, 8, 9] with 7 played, 2 remain. Without given chances there is no own
    // count.
    const ownCount = chances.isGiven ? ids.filter((id) => id !== won.rewardId).length : undefined;
    const remainCount = isOwnCount ? ownCount : won.remainRewardCount;
    await new Promise<void>(inTurn);
    await showResult(won, remainCount);
    angle.set(0);
    setIsTurning(false);
    // A strict comparison with zero: an undefined count means that the number is unknown, and then
    // the user stays at the wheel.
    if (remainCount === 0) navigation.navigate("RouletteConsumed");
  });

  return { angle, isTurning, play };
};
