import { useEffect } from "react";

import { AppError } from "@/api";
import { useStatesStore, useUserStore, watchSession } from "@/stores";
import { sleep } from "@/utils";

import { openRememberedWalk } from "./runningWalk";

const ASK_AGAIN_AFTER = 3000;

/** The walk goes on without a connection, and so do the questions. */
const findBack = async () => {
  const isOver = watchSession();
  while (!isOver()) {
    try {
      return await openRememberedWalk();
    } catch (failure) {
      if (!AppError.from(failure).isUncertain) return;
      await sleep(ASK_AGAIN_AFTER);
    }
  }
};

/** A call, or the system itself, may have ended the app while somebody walked a kickboard to its station. */
export const useWalkAfterStart = () => {
  const isLaunched = useStatesStore((state) => state.isLaunched);
  const isSignedIn = useUserStore((state) => !!state.user);
  useEffect(() => {
    if (isLaunched && isSignedIn) void findBack();
  }, [isLaunched, isSignedIn]);
};
