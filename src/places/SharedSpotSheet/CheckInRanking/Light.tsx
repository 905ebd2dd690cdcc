/*
 * Surrounds a picture with rays that turn and pulse. useShine owns the two shared values and runs
 * them while in sight, and Crowned reads them in animated styles, so the motion needs no React
 * render. The angle turns the whole wheel, while the height stretches each ray.
 */
import { type ReactNode } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import Animated, {
  type AnimatedStyle,
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from "react-native-reanimated";
import Svg, { Defs, LinearGradient, Polygon, Stop } from "react-native-svg";

import { useWhileInSight } from "@/hooks";

/**
 * The rays stand 360 / 7, or about 51.4 degrees, apart.
 */
const RAY_COUNT = 7;
const TURN_TIME = 6000;
const PULSE_TIME = 500;

export const CROWNED_SIZE = 70;

/** One ray, wide and faint at the top. */
const Light = ({ style }: { style: AnimatedStyle<ViewStyle> }) => (
  <Animated.View style={[styles.light, style]}>
    <Svg width={40} height={20} viewBox="0 0 20 10">
      <Defs>
        <LinearGradient id="light" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#FFCC00" stopOpacity="0.01" />
          <Stop offset="1" stopColor="#FFCC00" stopOpacity="0.2" />
        </LinearGradient>
      </Defs>
      <Polygon points="0,0 20,0 14,10 6,10" fill="url(#light)" />
    </Svg>
  </Animated.View>
);

export type Shine = { angle: SharedValue<number>; height: SharedValue<number> };

/** Turns and pulses for as long as the ranking is in sight. */
export const useShine = (): Shine => {
  const angle = useSharedValue(0);
  const height = useSharedValue(1);
  useWhileInSight(() => {
    // Both go back to their start first, because a repeat begins from the current value: after a
    // stop at 200 degrees each turn would run from 200 to 360 and jump.
    angle.set(0);
    height.set(1);
    // At the end of a turn 360 falls back to 0, which looks the same, and the linear easing keeps
    // the speed even across that point.
    angle.set(withRepeat(withTiming(360, { duration: TURN_TIME, easing: Easing.linear }), -1));
    // The last argument reverses every second run, so a whole pulse from 1 to 3 and back takes
    // 1000 milliseconds.
    height.set(withRepeat(withTiming(3, { duration: PULSE_TIME, easing: Easing.inOut(Easing.ease) }), -1, true));
    return () => {
      cancelAnimation(angle);
      cancelAnimation(height);
    };
  });
  return { angle, height };
};

/** Rays all around the picture of the first place. */
export const Crowned = ({ shine: { angle, height }, children }: { shine: Shine; children: ReactNode }) => {
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));
  // Scaling works from the middle of the ray: at 3 its height of 20 becomes 60, with 20 more on
  // either side. The inner part lies behind the children, which are drawn after the rays.
  const pulse = useAnimatedStyle(() => ({ transform: [{ scaleY: height.get() }] }));
  return (
    <View style={styles.frame}>
      <Animated.View style={[StyleSheet.absoluteFill, turn]} pointerEvents="none">
        {Array.from({ length: RAY_COUNT }, (_, index) => (
          <View
            key={index}
            style={[StyleSheet.absoluteFill, { transform: [{ rotate: `${(index * 360) / RAY_COUNT}deg` }] }]}
          >
            <Light style={pulse} />
          </View>
        ))}
      </Animated.View>
      {children}
    </View>
  );
};

/**
 * The left offset is (70 - 40) / 2 = 15, which centres a ray over the frame before its wrapper
 * turns it into place.
 */
const styles = StyleSheet.create({
  frame: { width: CROWNED_SIZE, height: CROWNED_SIZE },
  light: { position: "absolute", top: -20, left: (CROWNED_SIZE - 40) / 2, width: 40, height: 20 },
});
