/*
 * Draws a title line, optionally led by the name of a place, with room for an action at the right
 * end. An empty name is left out just like a missing one.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Typography } from "@/components";

type Props = {
  /** Cut when it is long, the title isn't. */
  placeName?: string;
  title: string;
  /** At the right end. */
  children?: ReactNode;
};

/** Whose posts follow. */
export const SectionHeader = ({ placeName, title, children }: Props) => (
  <View style={styles.row}>
    <View style={styles.title} accessibilityRole="header">
      {!!placeName && (
        <Typography variant="H6_B" color="MAIN5" numberOfLines={1} style={styles.name}>
          {placeName}
        </Typography>
      )}
      <Typography variant="H6_B" color="GRAY11" numberOfLines={1} style={styles.whole}>
        {title}
      </Typography>
    </View>
    {children}
  </View>
);

/**
 * When room is short, `title` gives way to the action, and within it only `name` shrinks. With
 * `flexShrink: 0` the title keeps its full width, so it is the name that gets the dots.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12, marginBottom: 20 },
  title: { flexDirection: "row", flexShrink: 1, gap: 5 },
  name: { flexShrink: 1 },
  whole: { flexShrink: 0 },
});
