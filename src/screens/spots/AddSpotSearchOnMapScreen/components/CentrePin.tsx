import { Image, type ImageRequireSource, StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";

import { Typography } from "@/components";
import { colors } from "@/constants";

import { PIN_SIZE } from "../../shared/addedSpotKinds";

/** How far the pin's middle lies above the place that its tip shows, and above it in the air. */
const STANDING = 45;
const IN_THE_AIR = 55;

type Props = {
  picture: ImageRequireSource;
  isLifted: boolean;
  /** Until the user has moved the map. */
  hasHint: boolean;
};

/** The pin that stays in the middle while the map moves below it. */
export const CentrePin = ({ picture, isLifted, hasHint }: Props) => {
  const height = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(isLifted ? -IN_THE_AIR : -STANDING, { duration: 150 }) }],
  }));
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(hasHint ? 1 : 0, { duration: 200 }) }));
  return (
    <View style={styles.frame} aria-hidden importantForAccessibility="no-hide-descendants">
      <Animated.View style={height}>
        <Image source={picture} style={PIN_SIZE} alt="" />
      </Animated.View>
      <Animated.View style={[styles.hint, fade]}>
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
  hint: { position: "absolute", bottom: "50%", alignItems: "center", paddingBottom: 85 },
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
