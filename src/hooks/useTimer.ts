import type { Dayjs } from "dayjs";
import { useEffect, useState } from "react";

import { useEvent } from "@/platform/useEvent";
import { calculateTimeLeft, now } from "@/utils";

import { useInterval } from "./useInterval";
import { useStateInSight } from "./useIsInSight";

type Timer = {
  endTime?: Date | Dayjs;
  onFailed?: () => void;
  onTimeout?: () => void;
  enabled?: boolean;
};

/** A countdown in numbers. It tells of its end once, at the first tick with less than a second left. */
export const useTimer = ({ endTime = now().add(1, "minute"), onFailed, onTimeout, enabled = true }: Timer) => {
  const [timeLeft, setTimeLeft] = useStateInSight(() => calculateTimeLeft(endTime));
  const [hasEnded, setHasEnded] = useState(false);
  const tellEnd = useEvent(() => {
    onFailed?.();
    onTimeout?.();
  });

  const { start, stop } = useInterval((stopTicking) => {
    const left = calculateTimeLeft(endTime);
    setTimeLeft(left);
    if (left.hours > 0 || left.minutes > 0 || left.seconds > 0) return;
    stopTicking();
    setHasEnded(true);
    tellEnd();
  }, 500);

  useEffect(() => {
    if (!enabled) return;
    // At once, since the end may have passed already.
    start(true);
    return () => {
      stop();
      setHasEnded(false);
    };
  }, [enabled, start, stop]);

  return { timeLeft, isRunning: enabled && !hasEnded, stop };
};
