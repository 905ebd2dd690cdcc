/*
 * Plays a golden chance from the tap to the popup with the points and, after the last one, on to
 * the map. It works on a list fetched at the tap, not on the one the screen shows, and hands on
 * the count from before the draw, since both popup and next step depend on it.
 */
import { useState } from "react";

import { customGoldenChanceEventCategories as events, sendClick, sendView } from "@/analytics";
import type { PlayRow } from "@/api";
import { offerReminder, showWin } from "@/components";
import { useDialog, useOutcome, usePlayReward } from "@/hooks";
import { Reward } from "@/models";
import { useScreenNavigation, useWhenInFront } from "@/navigation";
import { goldenChancesQuery } from "@/query";
import { useUserStore } from "@/stores";

import { kickboardMap } from "../kickboardMap";
import { ResultAlertContents } from "./components/ResultAlertContents";

const RESULT_TIME = 3500;

const showResult = ({ point, totalPoint }: PlayRow, remainCount: number) =>
  showWin({
    contents: () => <ResultAlertContents remainCount={remainCount} point={point} totalPoint={totalPoint} />,
    time: RESULT_TIME,
    dismissable: false,
    onShow: () => sendView(remainCount > 1 ? events.GOLDKICK_RANDOM_MULTI_POPUP : events.GOLDKICK_RANDOM_LAST_POPUP),
  });

/** Plays one golden chance; after the last one the map with its kickboards follows. */
export const usePlay = () => {
  const navigation = useScreenNavigation();
  const whenInFront = useWhenInFront();
  const { tellFailure } = useDialog();
  const { inTurn } = useOutcome();
  const playReward = usePlayReward(Reward.Type.GOLDEN);
  const [isPlaying, setIsPlaying] = useState(false);

  /** The oldest chance that hasn't ended yet, and how many there are. */
  const playOldest = async () => {
    const { rows, count = rows.length } = await goldenChancesQuery.queryFn();
    if (rows.length === 0) return undefined;
    const won = await playReward(rows[0].id);
    // The win may belong to a chance that the list didn't hold; it is then added, so that count
    // still means before the draw. A count of 2 becomes 3.
    return { won, count: rows.some(({ id }) => id === won.rewardId) ? count : count + 1 };
  };

  const play = async () => {
    setIsPlaying(true);
    sendClick(events.GOLDKICK_RANDOM_BTN);
    const played = await playOldest().catch(tellFailure);
    // Not awaited, and also run after a failure.
    void useUserStore.getState().refetchUser();
    setIsPlaying(false);
    if (!played) return;

    // Waits until inTurn calls back before the popup is shown.
    await new Promise<void>(inTurn);
    await showResult(played.won, played.count);
    // With 2 before the draw one is left, so the user stays here to play on.
    if (played.count > 1) return;
    whenInFront(() => {
      navigation.navigate("MainTab", kickboardMap());
      offerReminder("ETC");
    });
  };

  return { isPlaying, play };
};
