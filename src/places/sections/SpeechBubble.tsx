/*
 * Draws a box that fills the rest of a row, with a tail at its top left. The tail takes the same
 * colour as the box, so the two look like one shape.
 */
import type { ReactNode } from "react";
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Svg, { Path } from "react-native-svg";

import { colors } from "@/constants";

type Props = { color?: ColorValue; style?: StyleProp<ViewStyle>; children: ReactNode };

/** Says something for the person whose picture stands at its left. */
export const SpeechBubble = ({ color = colors.GRAY1, style, children }: Props) => (
  <View style={[styles.bubble, { backgroundColor: color }, style]}>
    <Svg width={9} height={28} viewBox="0 0 9 28" style={styles.tail}>
      <Path d="M0 0H9V28C9 14 6 5 0 0Z" fill={color} />
    </Svg>
    {children}
  </View>
);

/**
 * The top left corner stays square because the tail joins there. `left: -9` is the tail's own
 * width, so change it together with the `Svg`.
 */
const styles = StyleSheet.create({
  bubble: { flex: 1, padding: 12, borderRadius: 12, borderTopLeftRadius: 0 },
  tail: { position: "absolute", top: 0, left: -9 },
});
