import { useEffect, useRef } from "react";

import { useEvent } from "@/platform/useEvent";

import { useWhileInSight } from "./useIsInSight";

/** A repeating timer. It keeps the callback and the delay that it was started with. */
export const useInterval = (callback: (stop: () => void) => void, delay = 1000) => {
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const tick = useRef<() => void>(undefined);
  const stop = useEvent(() => {
    clearInterval(timer.current);
    timer.current = undefined;
    tick.current = undefined;
  });
  const start = useEvent((ticksAtOnce = false) => {
    if (timer.current !== undefined) return stop;
    tick.current = () => callback(stop);
    timer.current = setInterval(tick.current, delay);
    if (ticksAtOnce) tick.current();
    return stop;
  });
  useEffect(() => stop, [stop]);
  // Phones stop the timers of an app that isn't in front.
  useWhileInSight(() => tick.current?.());
  return { start, stop };
};
