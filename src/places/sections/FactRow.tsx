/*
 * Puts an icon before a piece of text that takes the rest of the row. The children land inside a
 * `Typography`, so they have to be something that may stand within text.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import type { IconName } from "@/assets";
import { Icon, Typography } from "@/components";

/** One thing to know about a place. */
export const FactRow = ({ icon, children }: { icon: IconName; children: ReactNode }) => (
  <View style={styles.row}>
    <Icon name={icon} />
    <Typography variant="BODY6" color="GRAY10" flex={1}>
      {children}
    </Typography>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center", gap: 8 } });
