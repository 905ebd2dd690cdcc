import { useEffect } from "react";

import { useStatesStore, useUserStore } from "@/stores";

import { openRememberedWalk } from "./runningWalk";

/** A call, or the system itself, may have ended the app while somebody walked a kickboard to its station. */
export const useWalkAfterStart = () => {
  const isReady = useStatesStore((state) => state.splashFinished);
  const isSignedIn = useUserStore((state) => !!state.user);
  useEffect(() => {
    if (isReady && isSignedIn) void openRememberedWalk().catch(() => {});
  }, [isReady, isSignedIn]);
};
