import { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

/** One turn of a refresh icon for each press. */
export const useRotateAnimation = ({ degree: [from, to] = [0, 360] }: { degree?: [number, number] } = {}) => {
  const angle = useSharedValue(from);
  const style = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.value}deg` }] }));
  const rotate = () => {
    angle.value = from;
    angle.value = withTiming(to, { duration: 600, easing: Easing.out(Easing.cubic) });
  };
  return { rotate, style };
};
