import { BlurView } from "expo-blur";
import type { RefObject } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { type SharedValue, useAnimatedProps, useAnimatedStyle } from "react-native-reanimated";

import { colors } from "@/constants";
import { appPlatform, systemVersion } from "@/platform/app";

const AnimatedBlurView = Animated.createAnimatedComponent(BlurView);

/** Older phones are too slow to blur what scrolls by. */
const canBlur = appPlatform === "ios" || systemVersion() > 11;

type Props = {
  /** From 0 to 1. */
  opacity: SharedValue<number>;
  behind: RefObject<View | null>;
};

/** The ground of a header under which a page scrolls by. */
export const HeaderBlur = ({ opacity, behind }: Props) => {
  // Faded by its style the blur would never show on phones: that reaches the inner view only, and its frame would stay as
  // transparent as it was at first. An intensity of 0 fails on Android.
  const blur = useAnimatedProps(() => ({ intensity: 1 + 23 * opacity.get() }));
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  if (!canBlur) return <View style={[StyleSheet.absoluteFill, styles.solid]} />;
  return (
    <>
      <AnimatedBlurView
        tint="light"
        animatedProps={blur}
        blurMethod="dimezisBlurViewSdk31Plus"
        blurTarget={behind}
        style={StyleSheet.absoluteFill}
      />
      <Animated.View style={[StyleSheet.absoluteFill, styles.veil, fade]} />
    </>
  );
};

const styles = StyleSheet.create({
  /** Keeps the controls readable, whatever scrolls by. */
  veil: { backgroundColor: "rgba(248, 248, 248, .7)" },
  solid: { backgroundColor: colors.GRAY1 },
});
