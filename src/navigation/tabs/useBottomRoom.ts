import { useSafeAreaInsets } from "@/components";
import { appPlatform } from "@/platform/app";

export const TAB_ROW_HEIGHT = 70;

/** Under the tabs: a little for the home indicator of iOS, on Android all that the system's own buttons cover. */
export const useBottomRoom = () => {
  const { bottom } = useSafeAreaInsets();
  return appPlatform === "ios" ? 14 : bottom;
};
