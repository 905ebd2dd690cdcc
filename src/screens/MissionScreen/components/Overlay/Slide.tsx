import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";

import { useTransition } from "../useTransition";

type Props = {
  isShown: boolean;
  /** Where it waits while it isn't shown: points below its place, or above it. */
  hiddenAt: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Slides its children into view and out of it. */
export const Slide = ({ isShown, hiddenAt, style, children }: Props) => {
  const offset = useTransition(isShown ? 0 : hiddenAt);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return (
    <Animated.View
      style={[style, slide]}
      pointerEvents={isShown ? "box-none" : "none"}
      aria-hidden={!isShown}
      importantForAccessibility={isShown ? "auto" : "no-hide-descendants"}
    >
      {children}
    </Animated.View>
  );
};
