import { storageKey } from "@/constants";
import { isInSuwon } from "../districts";
import { getCurrentPosition } from "@/platform/location";
import { storage } from "@/platform/storage";
import { koreanDay } from "@/utils";

/** Once a day, wherever the user goes later: the day is spent before the position is known. */
export const isDueOutsideSuwon = async (): Promise<boolean> => {
  const key = storageKey.common.AREA_POPUP(koreanDay());
  if (await storage.getItem(key)) return false;
  await storage.setItem(key, "saw");
  return !(await isInSuwon(await getCurrentPosition()));
};
