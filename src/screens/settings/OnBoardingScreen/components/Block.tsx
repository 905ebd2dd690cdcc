import { type ReactNode, useEffect } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from "react-native-reanimated";

const DURATION_MS = 500;
const DELAY_MS = 500;
const RISE = 20;

type Props = {
  /** The blocks of a step come one after the other. */
  order: 0 | 1 | 2;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A part of a step, which fades in while it rises into its place. */
export const Block = ({ order, style, children }: Props) => {
  const visible = useSharedValue(0);
  useEffect(() => {
    visible.set(withDelay(order * DELAY_MS, withTiming(1, { duration: DURATION_MS })));
  }, [order, visible]);
  const entrance = useAnimatedStyle(() => ({
    opacity: visible.get(),
    transform: [{ translateY: RISE * (1 - visible.get()) }],
  }));
  return <Animated.View style={[style, entrance]}>{children}</Animated.View>;
};
