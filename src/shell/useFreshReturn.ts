import { useEffect } from "react";

import { onAppState } from "@/platform/appState";
import { noteDeed } from "@/query";

/** Who only looks at a message or answers a question of the system comes back to the same state of things. */
const SHORT = 60_000;

/**
 * While the app was behind others points may have come, or answers, and no screen has heard of the pushes that told so:
 * what is in front is read anew when the user comes back.
 */
export const useFreshReturn = () =>
  useEffect(() => {
    let leftAt: number | undefined;
    return onAppState((state) => {
      if (state === "background") leftAt ??= Date.now();
      if (state !== "active") return;
      if (leftAt !== undefined && Date.now() - leftAt > SHORT) noteDeed();
      leftAt = undefined;
    });
  }, []);
