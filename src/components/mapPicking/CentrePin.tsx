import { useState } from "react";
import { Image, type ImageRequireSource, StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";

import { colors } from "@/constants";

import { Typography } from "../primitives/Typography";

/** How much higher the pin is in the air. */
const LIFT = 10;
/** What the hint needs above the pin, below the search bar. */
const ROOM_FOR_HINT = 118;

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
  const [middleOfMap, setMiddleOfMap] = useState(Infinity);
  const isHintBelow = middleOfMap - top < ROOM_FOR_HINT;
  const height = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(isLifted ? -middle - LIFT : -middle, { duration: 150 }) }],
  }));
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(hasHint ? 1 : 0, { duration: 200 }) }));
  return (
    <View
      style={styles.frame}
      onLayout={({ nativeEvent: { layout } }) => setMiddleOfMap(layout.height / 2)}
      aria-hidden
      importantForAccessibility="no-hide-descendants"
    >
      <Animated.View style={height}>
        <Image source={picture} style={size} />
      </Animated.View>
      <Animated.View style={[styles.hint, isHintBelow ? styles.below : { bottom: "50%", paddingBottom: top }, fade]}>
        <View style={styles.bubble}>
          <Typography variant="H9_M" color="WHITE" textAlign="center">
            지도를 움직여 위치를 설정해 주세요
          </Typography>
        </View>
        <View style={[styles.tip, isHintBelow && styles.upwards]} />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center", pointerEvents: "none" },
  hint: { position: "absolute", alignItems: "center" },
  // Between the buttons at the edges.
  below: { top: "50%", flexDirection: "column-reverse", maxWidth: 192, paddingTop: 6 },
  bubble: { paddingVertical: 10, paddingHorizontal: 14, borderRadius: 8, backgroundColor: colors.GRAY9 },
  upwards: { transform: [{ rotate: "180deg" }] },
  tip: {
    borderTopWidth: 8,
    borderLeftWidth: 6,
    borderRightWidth: 6,
    borderTopColor: colors.GRAY9,
    borderLeftColor: "transparent",
    borderRightColor: "transparent",
  },
});
