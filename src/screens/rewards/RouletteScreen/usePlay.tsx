import { useState } from "react";
import { Easing, useReducedMotion, useSharedValue, withTiming } from "react-native-reanimated";

import { AppError, type PlayRow } from "@/api";
import { showWin } from "@/components";
import { errors, strings } from "@/constants";
import { usePlayReward, useSingleFlight } from "@/hooks";
import { Reward } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { invalidate, queryKeys } from "@/query";
import { tellFailure, useSnackBarStore, useUserStore } from "@/stores";
import { sleep } from "@/utils";

import { RouletteResultContents } from "./components/RouletteResultContents";
import { getAngle } from "./getAngle";
import type { useChances } from "./useChances";

const TURN_TIME = 5000;
const RESULT_TIME = 2500;
const REFUSED = 400;

const tellRefusal = (failure: unknown) => {
  const isRefused = AppError.from(failure).statusCode === REFUSED;
  tellFailure(isRefused ? AppError.of({ message: errors.ROULETTE_UNAVAILABLE }) : failure);
};

/** Plays one chance after the other: the service decides, the wheel shows it. */
export const usePlay = (chances: ReturnType<typeof useChances>) => {
  const navigation = useScreenNavigation();
  const { previous, isLowBatt } = useScreenRoute<"Roulette">().params ?? {};
  const playReward = usePlayReward(Reward.Type.SINGLE);
  const isCalm = useReducedMotion();
  const angle = useSharedValue(0);
  const [isTurning, setIsTurning] = useState(false);

  /** Ends by the clock, so that no animation that was cut short keeps the result back. */
  const turnWheel = async (point: number) => {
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

  /** Also after a refusal or without an answer: the chance may be gone all the same, and points may have come. */
  const refresh = () => {
    void useUserStore.getState().refetchUser();
    void invalidate(queryKeys.rewards);
    return chances.readAgain().catch(() => {});
  };

  const play = useSingleFlight(async () => {
    const ids = chances.ids ?? (await chances.readAgain().catch(tellFailure));
    if (!ids) return;
    const [rewardId, ...others] = ids;
    if (rewardId === undefined) {
      if (previous !== "Reward") useSnackBarStore.getState().show({ label: strings.ROULETTE_EVENT_MESSAGE_NO_CHANCE });
      return;
    }

    let won: PlayRow;
    try {
      won = await playReward(rewardId);
    } catch (failure) {
      tellRefusal(failure);
      await refresh();
      return;
    }
    setIsTurning(true);
    chances.markPlayed(rewardId);
    void refresh();
    await turnWheel(won.point);
    // From a station's push only the chances that it brought count.
    const isOwnCount = previous === "Splash" || previous === "DockOnTimer";
    const ownCount = chances.isGiven ? others.length : undefined;
    const remainCount = isOwnCount ? ownCount : won.remainRewardCount;
    if (navigation.isFocused()) await showResult(won, remainCount);
    angle.set(0);
    setIsTurning(false);
    if (remainCount === 0 && navigation.isFocused()) navigation.navigate("RouletteConsumed");
  });

  return { angle, isTurning, play };
};
