import { NavigationContext, type NavigationProp, type ParamListBase } from "@react-navigation/native";
import { useContext } from "react";

import { useEvent } from "@/platform/useEvent";
import { afterAlert } from "@/stores";

const take = (step: () => void, screen?: NavigationProp<ParamListBase>): void => {
  if (!screen || screen.isFocused()) return step();
  const stop = screen.addListener("focus", () => {
    stop();
    // The answer to an alert may lead away again.
    afterAlert(() => take(step, screen));
  });
};

/**
 * For what has to be seen or said, however long it took: at once, or when the calling screen is in front again. It goes
 * with the screen. What stands outside of every screen always is in front.
 */
export const useWhenInFront = () => {
  const screen = useContext(NavigationContext);
  return useEvent((step: () => void) => take(step, screen));
};
