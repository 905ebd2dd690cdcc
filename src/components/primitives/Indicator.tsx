/*
 * Draws a row of `totalPage` dots and gives the one whose index equals `page` the active colour.
 * It keeps no state, so the caller has to pass a new `page` for the dots to change.
 */
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { colors } from "@/constants";

export type IndicatorProps = {
  /** The current page, from 0. */
  page: number;
  totalPage: number;
  gap?: number;
  activeColor?: ColorValue;
  inactiveColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
  /**
   * Applied to each dot after its colour, so a `backgroundColor` here would make the current page
   * look like the others.
   */
  dotStyle?: StyleProp<ViewStyle>;
};

/** The dots that tell which of several pages is on show. */
export const Indicator = ({
  page,
  totalPage,
  gap = 6,
  activeColor = colors.MAIN5,
  inactiveColor = colors.GRAY4,
  style,
  dotStyle,
}: IndicatorProps) => (
  <View style={[styles.row, { gap }, style]}>
    {Array.from({ length: totalPage }, (_, index) => (
      <View
        key={index}
        style={[styles.dot, { backgroundColor: index === page ? activeColor : inactiveColor }, dotStyle]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
