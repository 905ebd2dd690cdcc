import { useRef } from "react";

import { useEvent } from "@/platform/useEvent";

/**
 * Carries a press out at once, and ignores those that follow within `pause` milliseconds: of that one, or `sinceLast` of
 * whichever came last.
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
