import { Image, type ImageRequireSource, StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";

import { colors } from "@/constants";

import { Typography } from "../primitives/Typography";

/** How much higher the pin is in the air. */
const LIFT = 10;

type Props = {
  picture: ImageRequireSource;
  size: { width: number; height: number };
  /** How far its middle and its upper end lie above the place that its tip shows; pictures have room around them. */
  middle: number;
  top: number;
  isLifted: boolean;
  /** Until the user has moved the map. */
  hasHint: boolean;
};

/** The pin that stays in the middle while the map moves below it. */
export const CentrePin = ({ picture, size, middle, top, isLifted, hasHint }: Props) => {
  const height = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(isLifted ? -middle - LIFT : -middle, { duration: 150 }) }],
  }));
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(hasHint ? 1 : 0, { duration: 200 }) }));
  return (
    <View style={styles.frame} aria-hidden importantForAccessibility="no-hide-descendants">
      <Animated.View style={height}>
        <Image source={picture} style={size} alt="" />
      </Animated.View>
      <Animated.View style={[styles.hint, { paddingBottom: top }, fade]}>
        <View style={styles.bubble}>
          <Typography variant="H9_M" color="WHITE">
            지도를 움직여 위치를 설정해 주세요
          </Typography>
        </View>
        <View style={styles.tip} />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center", pointerEvents: "none" },
  hint: { position: "absolute", bottom: "50%", alignItems: "center" },
  bubble: { paddingVertical: 10, paddingHorizontal: 14, borderRadius: 8, backgroundColor: colors.GRAY9 },
  tip: {
    borderTopWidth: 8,
    borderLeftWidth: 6,
    borderRightWidth: 6,
    borderTopColor: colors.GRAY9,
    borderLeftColor: "transparent",
    borderRightColor: "transparent",
  },
});
