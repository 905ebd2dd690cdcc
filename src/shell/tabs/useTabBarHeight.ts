import { useSafeAreaInsets } from "@/components";
import { appPlatform } from "@/platform/app";

export const TAB_ROW_HEIGHT = 70;
const ROOM_ON_IOS = 14;

/** The bar without its banner. On Android it keeps clear of the system's own buttons. */
export const useTabBarHeight = () => {
  const { bottom } = useSafeAreaInsets();
  return TAB_ROW_HEIGHT + (appPlatform === "ios" ? ROOM_ON_IOS : bottom);
};
