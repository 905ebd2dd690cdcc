/*
 * Draws a rank number centred in a 26-point circle, grey unless a colour is passed; the caller's
 * style comes last, so it can place the badge or override the circle.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { Typography } from "@/components";
import { colors } from "@/constants";

type Props = { place: number; color?: string; style?: StyleProp<ViewStyle> };

/** A place of the ranking. */
export const PlaceBadge = ({ place, color = colors.GRAY3, style }: Props) => (
  <View style={[styles.circle, { backgroundColor: color }, style]}>
    <Typography variant="H10_B" color="GRAY11">
      {place}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  circle: { alignItems: "center", justifyContent: "center", width: 26, height: 26, borderRadius: 13 },
});
