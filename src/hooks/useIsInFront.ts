import { NavigationContext } from "@react-navigation/native";
import { useCallback, useContext, useSyncExternalStore } from "react";

/** Whether the screen around the caller is in front. What stands outside of every screen always is. */
export const useIsInFront = (): boolean => {
  const screen = useContext(NavigationContext);
  const subscribe = useCallback(
    (tell: () => void) => {
      const stops = [screen?.addListener("focus", tell), screen?.addListener("blur", tell)];
      return () => stops.forEach((stop) => stop?.());
    },
    [screen],
  );
  return useSyncExternalStore(subscribe, () => screen?.isFocused() ?? true);
};
