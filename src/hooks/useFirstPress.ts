import { useRef } from "react";

import { useEvent } from "@/platform/useEvent";

/** Carries a press out at once, and ignores those that follow until none has come for `pause` milliseconds. */
export const useFirstPress = (handler: () => void, pause: number) => {
  const lastPress = useRef(-Infinity);
  return useEvent(() => {
    const now = Date.now();
    const isFirst = now - lastPress.current >= pause;
    lastPress.current = now;
    if (isFirst) handler();
  });
};
