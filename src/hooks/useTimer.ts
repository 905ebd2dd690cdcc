import dayjs, { type Dayjs } from "dayjs";
import { useEffect, useState } from "react";

import { calculateTimeLeft } from "@/utils";

import { useInterval } from "./useInterval";

type Timer = {
  endTime?: Date | Dayjs;
  onFailed?: () => void;
  onTimeout?: () => void;
  enabled?: boolean;
};

/** A countdown in numbers. It tells of its end once, at the first tick with less than a second left. */
export const useTimer = ({ endTime = dayjs().add(1, "minute"), onFailed, onTimeout, enabled = true }: Timer) => {
  const [timeLeft, setTimeLeft] = useState(() => calculateTimeLeft(endTime));
  const [isRunning, setIsRunning] = useState(enabled);
  const { start, stop } = useInterval(() => setTimeLeft(calculateTimeLeft(endTime)), 500);
  const { hours, minutes, seconds } = timeLeft;

  useEffect(() => {
    setIsRunning(enabled);
    if (enabled) start();
    else stop();
  }, [enabled, start, stop]);

  useEffect(() => {
    if (!isRunning || hours !== 0 || minutes !== 0 || seconds !== 0) return;
    stop();
    setIsRunning(false);
    onFailed?.();
    onTimeout?.();
  }, [hours, isRunning, minutes, onFailed, onTimeout, seconds, stop]);

  return { timeLeft, isRunning, stop };
};
