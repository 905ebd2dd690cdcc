import dayjs from "dayjs";
import { useEffect } from "react";

import { reset } from "@/query";

/** With the day ends what was earned and counted in it: at its last second everything is read anew, once. */
export const useDailyReset = () => {
  useEffect(() => {
    const lastSecond = dayjs().endOf("day").startOf("second");
    // Every entry's key begins with nothing.
    const timer = setTimeout(() => void reset([]), lastSecond.diff(dayjs()));
    return () => clearTimeout(timer);
  }, []);
};
