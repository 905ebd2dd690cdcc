/*
 * Draws a grey box whose opacity swings between 1 and 0.5 for as long as `useWhileInSight` keeps
 * its effect running.
 */
import { type DimensionValue, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from "react-native-reanimated";

import { colors } from "@/constants";
import { useWhileInSight } from "@/hooks/useIsInSight";

type Props = { width?: DimensionValue; height: DimensionValue; style?: StyleProp<ViewStyle> };

/** Stands where something will be once it has loaded, and breathes. */
export const Skeleton = ({ width = "100%", height, style }: Props) => {
  const opacity = useSharedValue(1);
  useWhileInSight(() => {
    // A cancelled animation leaves the opacity wherever it was, so each run first goes back to 1.
    // Then -1 repeats without end and `true` plays every second run backwards: 800 ms down, 800 ms
    // up.
    opacity.set(1);
    opacity.set(withRepeat(withTiming(0.5, { duration: 800 }), -1, true));
    return () => cancelAnimation(opacity);
  });
  const breath = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View style={[styles.box, { width, height }, style, breath]} />;
};

const styles = StyleSheet.create({ box: { borderRadius: 8, backgroundColor: colors.GRAY3 } });
