import { useEffect, useRef } from "react";

import { useEvent } from "@/platform/useEvent";
import type { AnimationSource } from "./types";

/** How long after its time a play counts as ended although no player has said so. */
const PATIENCE = 500;

/**
 * Screens wait for the end of an animation, but players don't always tell it: the system may have switched
 * animations off, or the app was in the background. A timer then does.
 */
export const useFinish = ({ fr, ip, op }: AnimationSource, onFinish?: () => void) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const stopWaiting = useEvent(() => {
    clearTimeout(timer.current);
    timer.current = undefined;
  });

  /** The end of the play that was started; a second report of it changes nothing. */
  const finish = useEvent(() => {
    if (timer.current === undefined) return;
    stopWaiting();
    onFinish?.();
  });

  const start = useEvent(() => {
    stopWaiting();
    timer.current = setTimeout(finish, ((op - ip) / fr) * 1000 + PATIENCE);
  });

  useEffect(() => stopWaiting, [stopWaiting]);
  return { start, finish };
};
