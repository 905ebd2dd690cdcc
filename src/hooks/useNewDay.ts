import { useEffect } from "react";

import { onAppState } from "@/platform/appState";
import { useEvent } from "@/platform/useEvent";
import { koreanDay, now, startOfDay } from "@/utils";

/** The service's clock is known to a second or two. */
const CLOCK_DIFFERENCE = 2000;
/** Within this time each phone picks its own moment: at midnight all of them would ask in the same second. */
const SPREAD = 60_000;

/** Runs once with each new day: soon after midnight, or when the user comes back to the app on a later day. */
export const useNewDay = (step: () => void) => {
  const begin = useEvent(step);
  useEffect(() => {
    let today = koreanDay();
    let timer: ReturnType<typeof setTimeout>;
    const look = () => {
      if (koreanDay() !== today) begin();
      today = koreanDay();
      clearTimeout(timer);
      timer = setTimeout(look, startOfDay(now().add(1, "day")).diff(now()) + CLOCK_DIFFERENCE + Math.random() * SPREAD);
    };
    look();
    // Phones stop the timers of an app that isn't in front.
    const stopListening = onAppState((state) => state === "active" && look());
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, [begin]);
};
