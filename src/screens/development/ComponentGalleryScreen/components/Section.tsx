/*
 * Puts a title over a group of samples, stacked by default or, with `row`, side by side and
 * wrapping. Without `row` the style array holds a falsy entry, which React Native skips.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Typography } from "@/components";

type Props = { title: string; row?: boolean; children: ReactNode };

export const Section = ({ title, row, children }: Props) => (
  <View style={styles.section}>
    <Typography variant="H7_B" color="GRAY11">
      {title}
    </Typography>
    <View style={[styles.contents, row && styles.row]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 16 },
  contents: { gap: 12 },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center" },
});
