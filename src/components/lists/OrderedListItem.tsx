import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "@/constants";

import { Typography } from "../primitives/Typography";

type Props = {
  /** What the badge shows: 1, 2, 3 ... */
  order: number | string;
  label?: string;
  /** Draws the line that leads to the next step. */
  isBottomLineVisible?: boolean;
  /** Drawn in place of the label; they keep their own distance to the next step. */
  children?: ReactNode;
};

/** A numbered step of a how-to guide. */
export const OrderedListItem = ({ order, label, isBottomLineVisible = false, children }: Props) => (
  <View style={styles.row}>
    {isBottomLineVisible && <View style={styles.line} />}
    <View style={styles.badge}>
      <Typography variant="H9_M" color="GRAY8">
        {order}
      </Typography>
    </View>
    {children ?? (
      <Typography variant="BODY6" color="GRAY11" style={styles.label}>
        {label}
      </Typography>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start" },
  line: { position: "absolute", left: 13, top: 0, bottom: 0, width: 2, borderRadius: 4, backgroundColor: colors.GRAY2 },
  badge: {
    alignItems: "center",
    justifyContent: "center",
    minWidth: 28,
    minHeight: 28,
    padding: 4,
    marginRight: 8,
    borderRadius: 14,
    backgroundColor: colors.GRAY2,
  },
  label: { flex: 1, paddingVertical: 4, marginBottom: 32 },
});
