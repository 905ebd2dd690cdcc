import { useNewDay } from "@/hooks";
import { invalidate } from "@/query";

/**
 * With a new day begins anew what is earned and counted in it, on every screen that is open: the check-in at a place, its
 * pin, the day's missions. Everything is read again. What is on show stays until the answer has come.
 */
export const useDailyReset = () => {
  // Every entry's key begins with nothing.
  useNewDay(() => void invalidate([]));
};
