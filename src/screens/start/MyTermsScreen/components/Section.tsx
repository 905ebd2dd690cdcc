/*
 * Lays out one titled block of the terms screen: a heading, announced as a header by screen
 * readers, above whatever rows are passed in as children.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Typography } from "@/components";

export const Section = ({ heading, children }: { heading: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Typography variant="BODY8" color="GRAY7" accessibilityRole="header" style={styles.heading}>
      {heading}
    </Typography>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { paddingTop: 20, paddingBottom: 8 },
  heading: { paddingHorizontal: 20, paddingBottom: 4 },
});
