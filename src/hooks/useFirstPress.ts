import { useRef } from "react";

import { useEvent } from "@/platform/useEvent";

/**
 * Carries out a press, and ignores others for `pause` milliseconds. With `sinceLast` each press begins that pause anew, also
 * one that is ignored.
 */
export const useFirstPress = (handler: () => void, pause: number, sinceLast = false) => {
  const lastPress = useRef(-Infinity);
  return useEvent(() => {
    const now = Date.now();
    const isFirst = now - lastPress.current >= pause;
    if (isFirst || sinceLast) lastPress.current = now;
    if (isFirst) handler();
  });
};
