/*
 * Draws a bar that glides to its new width when `percentage` changes. The width lives in a shared
 * value, so the animation runs without rendering the component again, while screen readers get the
 * target value at once.
 */
import { useEffect } from "react";
import { type ColorValue, type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

import { colors } from "@/constants";

type Props = {
  /** The filled share, 0 to 100. */
  percentage: number;
  width?: DimensionValue;
  thickness?: number;
  bg?: ColorValue;
  barColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
};

export const Progress = ({
  percentage,
  width = "100%",
  thickness = 6,
  bg = colors.GRAY2,
  barColor = colors.MAIN5,
  style,
}: Props) => {
  // Starts at the first `percentage`, so the bar doesn't grow from zero when it appears.
  const filled = useSharedValue(percentage);
  useEffect(() => {
    filled.set(withTiming(percentage, { duration: 225 }));
  }, [filled, percentage]);
  const barWidth = useAnimatedStyle(() => ({ width: `${filled.get()}%` }));
  return (
    <View
      style={[styles.track, { width, height: thickness, backgroundColor: bg }, style]}
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: 100, now: percentage }}
    >
      <Animated.View style={[styles.bar, { backgroundColor: barColor }, barWidth]} />
    </View>
  );
};

/**
 * The track's `overflow` clips the bar to its rounded ends.
 */
const styles = StyleSheet.create({
  track: { borderRadius: 64, overflow: "hidden" },
  bar: { height: "100%", borderRadius: 64 },
});
