import { useEffect } from "react";
import { Easing, useSharedValue, withTiming } from "react-native-reanimated";

/** Runs from 0 to 1 when its component comes on screen. */
export const useAppearance = () => {
  const appearance = useSharedValue(0);
  useEffect(() => {
    appearance.set(withTiming(1, { duration: 180, easing: Easing.out(Easing.quad) }));
  }, [appearance]);
  return appearance;
};
