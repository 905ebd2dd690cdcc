/*
 * Lays a turning, pulsing image over a picture, with two shared values as its motion.
 */
import { StyleSheet } from "react-native";
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from "react-native-reanimated";

import { images } from "@/assets";
import { useWhileInSight } from "@/hooks";

import { useScale } from "../useScale";
import { Block } from "./Block";

/** Rays behind something on a picture, which turn and breathe. `top` is counted on a picture 375 wide. */
export const Spotlight = ({ top }: { top: number }) => {
  const scale = useScale();
  const degrees = useSharedValue(0);
  const size = useSharedValue(1.5);
  useWhileInSight(() => {
    // A cancelled animation leaves its value where it stopped, and a repeat starts each round from
    // there: begun at 200, it would turn from 200 to 360 and jump back. Hence the reset.
    degrees.set(0);
    size.set(1.5);
    degrees.set(withRepeat(withTiming(360, { duration: 5000, easing: Easing.linear }), -1));
    // Reversed on every other run, the size goes from 1.5 to 2 and back in 4 seconds. The turn
    // needs no reverse, as 360 degrees looks like 0.
    size.set(withRepeat(withTiming(2, { duration: 2000, easing: Easing.linear }), -1, true));
    return () => {
      cancelAnimation(degrees);
      cancelAnimation(size);
    };
  });
  const motion = useAnimatedStyle(() => ({ transform: [{ rotate: `${degrees.get()}deg` }, { scale: size.get() }] }));
  const side = 80 * scale;
  return (
    <Block order={1} style={[styles.place, { top: top * scale }]}>
      <Animated.Image source={images.ONBOARDING_SPOTLIGHT} style={[{ width: side, height: side }, motion]} />
    </Block>
  );
};

const styles = StyleSheet.create({
  place: { position: "absolute", left: 0, right: 0, alignItems: "center", pointerEvents: "none" },
});
