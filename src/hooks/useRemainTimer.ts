import dayjs, { type Dayjs } from "dayjs";
import { useRef } from "react";

import { useEvent } from "@/platform/useEvent";
import { now } from "@/utils";

import { useInterval } from "./useInterval";
import { useStateInSight } from "./useIsInSight";

const NOTHING_LEFT = { hours: "00", minutues: "00", seconds: "00", totalRemainSeconds: 0 };

/** The texts of a countdown as a clock shows them; the hours only while there are any. */
export const toClock = ({ hours, minutues, seconds }: Omit<typeof NOTHING_LEFT, "totalRemainSeconds">): string =>
  [...(hours === "00" ? [] : [hours]), minutues, seconds].join(":");

/** A countdown in texts, to the end that was given last. */
export const useRemainTimer = (hasTwoDigits = false, onEnd?: () => void) => {
  const [remainTime, setRemainTime] = useStateInSight(NOTHING_LEFT);
  const end = useRef<Date | Dayjs>(undefined);

  const tick = useEvent((stopTicking: () => void) => {
    const left = Math.max(0, dayjs(end.current).diff(now(), "second"));
    const text = (part: number) => String(part).padStart(hasTwoDigits ? 2 : 1, "0");
    setRemainTime({
      hours: text(Math.floor(left / 3600)),
      minutues: text(Math.floor((left % 3600) / 60)),
      seconds: text(left % 60),
      totalRemainSeconds: left,
    });
    if (left > 0) return;
    stopTicking();
    onEnd?.();
  });
  const { start: startTicking, stop } = useInterval(tick);

  const start = useEvent((newEnd: Date | Dayjs) => {
    stop();
    end.current = newEnd;
    startTicking(true);
  });

  return { remainTime, start, stop };
};
