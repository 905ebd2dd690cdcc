import { useEffect } from "react";
import { interpolate, interpolateColor, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

import { colors } from "@/constants";

const between = (progress: number, closed: number, open: number) => {
  "worklet";
  return interpolate(progress, [0, 1], [closed, open]);
};

/** The write button on its way between a white pill with a plus and a label, and a dark circle with a cross. */
export const useAnimation = ({ isOpened }: { isOpened: boolean }) => {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withTiming(isOpened ? 1 : 0, { duration: 250 }));
  }, [isOpened, progress]);
  return {
    dimOpacity: useAnimatedStyle(() => ({ opacity: between(progress.get(), 0, 0.4) })),
    textOpacity: useAnimatedStyle(() => ({ opacity: between(progress.get(), 1, 0) })),
    textWidth: useAnimatedStyle(() => ({ width: between(progress.get(), 52, 0) })),
    circleSize: useAnimatedStyle(() => ({ height: between(progress.get(), 44, 48) })),
    circleBackgroundColor: useAnimatedStyle(() => ({
      backgroundColor: interpolateColor(progress.get(), [0, 1], [colors.WHITE, colors.GRAY11]),
    })),
    /** Of the white icon over the dark one: an icon's own colour can't be animated everywhere. */
    plusIconColor: useAnimatedStyle(() => ({ opacity: between(progress.get(), 0, 1) })),
    plusIconRotate: useAnimatedStyle(() => ({
      transform: [{ rotate: `${between(progress.get(), 45, 180)}deg` }, { scale: between(progress.get(), 16 / 24, 1) }],
    })),
  };
};
