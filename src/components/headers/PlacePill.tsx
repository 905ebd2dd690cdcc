/*
 * Draws a rounded label with one line of text and an optional picture before it.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { colors, radii } from "@/constants";

import { Typography } from "../primitives/Typography";

type Props = { text: string; picture?: ReactNode };

/** A place in the header, where a title would stand. */
export const PlacePill = ({ text, picture }: Props) => (
  <View style={styles.pill}>
    {picture}
    <Typography variant="H9_M" color="GRAY11" numberOfLines={1} style={styles.text}>
      {text}
    </Typography>
  </View>
);

/**
 * Of the 220 at most, the padding takes 24 and leaves 196 for picture, gap and text. `flexShrink`
 * makes a long name give way and be cut short instead of running out of the pill.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    maxWidth: 220,
    minHeight: 32,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: radii.full,
    backgroundColor: colors.GRAY2,
  },
  text: { flexShrink: 1 },
});
