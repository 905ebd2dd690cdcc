/*
 * Puts a heading over a group of rows; only the heading is padded here, so the children must bring
 * their own side padding.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Typography } from "@/components";

export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <Typography variant="H9_M" color="GRAY7" accessibilityRole="header" style={styles.title}>
      {title}
    </Typography>
    {children}
  </View>
);

const styles = StyleSheet.create({ title: { paddingHorizontal: 20, paddingVertical: 8 } });
