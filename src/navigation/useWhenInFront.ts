import { NavigationContext } from "@react-navigation/native";
import { useContext } from "react";

import { afterAlert } from "@/stores";
import { useEvent } from "@/platform/useEvent";

/**
 * For what has to be seen or said, however long it took: at once, or when the calling screen is in front again. It goes
 * with the screen. What stands outside of every screen always is in front.
 */
export const useWhenInFront = () => {
  const screen = useContext(NavigationContext);
  return useEvent((step: () => void): void => {
    if (!screen || screen.isFocused()) return step();
    const stop = screen.addListener("focus", () => {
      stop();
      afterAlert(step);
    });
  });
};
