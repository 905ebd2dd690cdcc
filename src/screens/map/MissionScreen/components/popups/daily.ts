import { storage } from "@/platform/storage";
import { koreanDay, now } from "@/utils";

/** Whether a notice hasn't been shown yet on this day. */
export const isDue = async (key: string): Promise<boolean> => {
  const lastShown = await storage.getItem(key);
  return !lastShown || koreanDay(lastShown) < koreanDay();
};

export const markShown = (key: string) => storage.setItem(key, now().toString());
