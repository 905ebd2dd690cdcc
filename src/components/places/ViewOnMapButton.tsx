/*
 * Pins a pill-shaped button to the lower edge, over a white gradient that hides what lies behind
 * it. The gradient runs upwards: solid white up to the middle, then fading to white without
 * opacity at the top.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { colors, shadowPresets } from "@/constants";

import { Gradient } from "../primitives/Gradient";
import { Icon } from "../primitives/Icon";
import { Pressable } from "../primitives/Pressable";
import { Typography } from "../primitives/Typography";
import { useSafeAreaInsets } from "../primitives/useSafeAreaInsets";

type Props = { label: string; onPress: () => void; style?: StyleProp<ViewStyle> };

/** Floats over the end of a list, which fades out under it, and leads to the map. */
export const ViewOnMapButton = ({ label, onPress, style }: Props) => {
  // Where the safe area has no bottom inset, 0 falls back to 32; an inset of 34 is used as it is.
  const { bottom } = useSafeAreaInsets();
  // The frame spans the full width but takes no touches itself, and neither does the gradient, so
  // the list can still be scrolled beside the pill.
  return (
    <View style={[styles.frame, { paddingBottom: bottom || 32 }, style]} pointerEvents="box-none">
      <Gradient degree={0} colors={[colors.WHITE, colors.WHITE, "#FFFFFF00"]} style={styles.fade} />
      <Pressable onPress={onPress} style={styles.pill}>
        <Icon name="MAP_POINT" size={16} color="WHITE" />
        <Typography variant="H10_M" color="WHITE">
          {label}
        </Typography>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { position: "absolute", right: 0, bottom: 0, left: 0, zIndex: 10, alignItems: "center", paddingTop: 24 },
  fade: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    minHeight: 44,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 100,
    backgroundColor: colors.MAIN5,
    shadowColor: colors.GRAY8,
    ...shadowPresets.DP2,
    ...shadowPresets.O4R2,
  },
});
