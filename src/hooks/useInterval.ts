import { useEffect, useRef } from "react";

import { useEvent } from "@/platform/useEvent";

/** A repeating timer. It keeps the callback and the delay that it was started with. */
export const useInterval = (callback: (stop: () => void) => void, delay = 1000) => {
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const stop = useEvent(() => {
    clearInterval(timer.current);
    timer.current = undefined;
  });
  const start = useEvent((ticksAtOnce = false) => {
    if (timer.current !== undefined) return stop;
    timer.current = setInterval(() => callback(stop), delay);
    if (ticksAtOnce) callback(stop);
    return stop;
  });
  useEffect(() => stop, [stop]);
  return { start, stop };
};
