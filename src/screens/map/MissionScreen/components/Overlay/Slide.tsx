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

/** Slides its children into view and out of it; once out, nothing can reach them, not even the focus of a keyboard. */
export const Slide = ({ isShown, hiddenAt, style, children }: Props) => {
  const offset = useTransition(isShown ? 0 : hiddenAt);
  const slide = useAnimatedStyle(() => ({
    display: offset.get() === hiddenAt ? "none" : "flex",
    transform: [{ translateY: offset.get() }],
  }));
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
