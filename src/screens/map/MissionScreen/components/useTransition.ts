import { useEffect } from "react";
import { Easing, useSharedValue, withTiming } from "react-native-reanimated";

/** Follows a number smoothly, without drawing its component again. */
export const useTransition = (target: number) => {
  const value = useSharedValue(target);
  useEffect(() => {
    value.set(withTiming(target, { duration: 220, easing: Easing.out(Easing.cubic) }));
  }, [value, target]);
  return value;
};
