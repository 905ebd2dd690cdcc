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
 * What the time alone changes, such as "3분 전" or the days that are left. Read while drawing, it would stay as it was
 * for as long as its row does; here it is read anew each minute, and drawn anew where it has become something else.
 */
export const useAsOfNow = <Value extends string | number | boolean | undefined>(read: () => Value): Value =>
  useSyncExternalStore(onMinute, read);
