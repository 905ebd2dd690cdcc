import { useNewDay } from "@/hooks";
import { invalidate, noteDeed, queryKeys } from "@/query";

/**
 * With a new day begins anew what is earned and counted in it, on every screen that is open: the check-in at a place, its
 * pin, the day's missions.
 */
export const useDailyReset = () =>
  useNewDay(() => {
    noteDeed();
    // What is otherwise read once: phones keep an app open for weeks.
    for (const key of [queryKeys.pointConfiguration, queryKeys.popUpEvents, queryKeys.popUpNotices])
      void invalidate(key);
  });
