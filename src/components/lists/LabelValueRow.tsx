import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { Typography } from "../primitives/Typography";

type Props = {
  label: string;
  value?: string | number;
  style?: StyleProp<ViewStyle>;
  /** Stands in the place of an empty value, or of 0. */
  children?: ReactNode;
};

export const LabelValueRow = ({ label, value, style, children }: Props) => (
  <View style={[styles.row, !value && styles.centred, style]}>
    <Typography variant="BODY5" color="GRAY11" style={styles.label}>
      {label}
    </Typography>
    {value ? (
      <Typography variant="BODY5" color="GRAY11" flex={1} textAlign="right" ml={16}>
        {value}
      </Typography>
    ) : (
      children
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  /** A picture is higher than the label; a long value begins beside it. */
  centred: { alignItems: "center" },
  /** As wide as its words, and never less than four tenths. */
  label: { minWidth: "40%" },
});
