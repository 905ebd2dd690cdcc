import dayjs from "dayjs";

import { storage } from "@/platform/storage";

/** Whether a notice hasn't been shown yet on this day. */
export const isDue = async (key: string): Promise<boolean> => {
  const lastShown = await storage.getItem(key);
  return !lastShown || dayjs(lastShown).isBefore(dayjs(), "day");
};

export const markShown = (key: string) => storage.setItem(key, new Date().toUTCString());
