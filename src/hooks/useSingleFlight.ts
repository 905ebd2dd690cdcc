import { useRef } from "react";

import { useEvent } from "@/platform/useEvent";

/** Runs the handler, and ignores further calls for as long as the promise of the last one is pending. */
export const useSingleFlight = <Arguments extends unknown[]>(handler?: (...values: Arguments) => unknown) => {
  const isRunning = useRef(false);
  return useEvent((...values: Arguments) => {
    if (isRunning.current) return;
    const result = handler?.(...values);
    if (!(result instanceof Promise)) return;
    isRunning.current = true;
    void result.finally(() => {
      isRunning.current = false;
    });
  });
};
