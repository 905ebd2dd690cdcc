import { useSyncExternalStore } from "react";

import { onAppState } from "@/platform/appState";

const MINUTE = 60_000;

const listeners = new Set<() => void>();
let stopClock: (() => void) | undefined;

const startClock = () => {
  const tell = () => listeners.forEach((listener) => listener());
  const timer = setInterval(tell, MINUTE);
  // Phones stop the timers of an app that isn't in front.
  const stopListening = onAppState((state) => state === "active" && tell());
  return () => {
    clearInterval(timer);
    stopListening();
  };
};

const onMinute = (listener: () => void) => {
  listeners.add(listener);
  stopClock ??= startClock();
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    stopClock?.();
    stopClock = undefined;
  };
};

/**
 * For what changes with the time alone, such as "3분 전" or the days that are left: it is worked out anew each minute, and the
 * caller is drawn again when it has changed.
 */
export const useAsOfNow = <Value extends string | number | boolean | undefined>(read: () => Value): Value =>
  useSyncExternalStore(onMinute, read);
