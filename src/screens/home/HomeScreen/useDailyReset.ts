import { useNewDay } from "@/hooks";
import { invalidate, noteDeed, queryKeys } from "@/query";

/**
 * With a new day begins anew what is earned and counted in it, on every screen that is open: the check-in at a place, its
 * pin, the day's missions.
 */
export const useDailyReset = () =>
  useNewDay(() => {
    noteDeed();
    void invalidate(queryKeys.pointConfiguration);
  });
