import dayjs, { type Dayjs } from "dayjs";
import { useRef, useState } from "react";

import { useEvent } from "@/platform/useEvent";

const NOTHING_LEFT = { hours: "00", minutues: "00", seconds: "00", totalRemainSeconds: 0 };

/** A countdown in texts. Its caller stops it, before a new start and when it leaves the screen. */
export const useRemainTimer = (hasTwoDigits = false, onEnd?: () => void) => {
  const [remainTime, setRemainTime] = useState(NOTHING_LEFT);
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);

  const stop = useEvent(() => {
    clearInterval(timer.current);
    timer.current = undefined;
  });

  const update = useEvent((end: Date | Dayjs) => {
    const left = Math.max(0, dayjs(end).diff(dayjs(), "second"));
    const text = (part: number) => String(part).padStart(hasTwoDigits ? 2 : 1, "0");
    if (left === 0) {
      stop();
      onEnd?.();
    }
    setRemainTime({
      hours: text(Math.floor(left / 3600)),
      minutues: text(Math.floor((left % 3600) / 60)),
      seconds: text(left % 60),
      totalRemainSeconds: left,
    });
    return left;
  });

  const start = useEvent((end: Date | Dayjs) => {
    // An end that has passed is told once; a timer for it would tell it again.
    if (update(end) > 0) timer.current = setInterval(() => update(end), 1000);
  });

  return { remainTime, start, stop };
};
