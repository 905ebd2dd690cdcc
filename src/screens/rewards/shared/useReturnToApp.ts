import { useEffect } from "react";

import { useEvent } from "@/hooks";
import { onAppState } from "@/platform/appState";

/** Runs whenever the user comes back to the app. */
export const useReturnToApp = (step: () => void) => {
  const handleReturn = useEvent(step);
  useEffect(() => {
    let wasAway = false;
    return onAppState((state) => {
      if (state === "active" && wasAway) handleReturn();
      wasAway = state !== "active";
    });
  }, [handleReturn]);
};
