/*
 * Counts down the pause after the user's last check-in at a place. Each tick asks the store for
 * that check-in and works out the rest from the clock, so a late tick doesn't add up to an error.
 */
import { useEffect } from "react";

import { useInterval, useStateInSight } from "@/hooks";
import { now } from "@/utils";

import { PAUSE_MINUTES, useCheckInActivitiesStore } from "./useCheckInActivitiesStore";

/** How many seconds the place takes no check-in yet; 0 when it takes one. */
export const useCooldown = (spotGroupId?: number): number => {
  const { activities, getLatestActivityWithin } = useCheckInActivitiesStore();
  const [secondsLeft, setSecondsLeft] = useStateInSight(0);
  const { start, stop } = useInterval((stopTicking) => {
    const latest = spotGroupId === undefined ? undefined : getLatestActivityWithin(spotGroupId);
    // A check-in that ended 100 seconds ago leaves 10 * 60 - 100 = 500.
    setSecondsLeft(latest ? PAUSE_MINUTES * 60 - now().diff(latest.activityEndAt, "second") : 0);
    // Nothing is left to count until the activities or the place change, which starts the interval
    // again through the effect below.
    if (!latest) stopTicking();
  });
  useEffect(() => {
    start(true);
    return stop;
  }, [activities, spotGroupId, start, stop]);
  return secondsLeft;
};
