import { useEffect } from "react";

import { onAppState } from "@/platform/appState";
import { noteDeed } from "@/query";
import { useUserStore } from "@/stores";

/** Who only looks at a message or answers a question of the system comes back to the same state of things. */
const SHORT = 60_000;

/**
 * While the app was behind others points may have come, or answers, and no screen has heard of the pushes that told so:
 * what is in front is read anew when the user comes back. The balance is after any time: it may have grown in another app,
 * as by a kickboard that was rented there.
 */
export const useFreshReturn = () =>
  useEffect(() => {
    let leftAt: number | undefined;
    return onAppState((state) => {
      if (state === "background") leftAt ??= Date.now();
      if (state !== "active" || leftAt === undefined) return;
      const { user, refetchUser } = useUserStore.getState();
      if (Date.now() - leftAt > SHORT) noteDeed();
      else if (user) void refetchUser();
      leftAt = undefined;
    });
  }, []);
