/*
 * Puts a label and a switch in one row, with an optional description below. The switch's props
 * pass straight through, and the label also serves as its spoken name.
 */
import { StyleSheet, type TextStyle, View } from "react-native";

import { ToggleSwitch } from "../inputs/ToggleSwitch";
import { Typography } from "../primitives/Typography";

type Props = {
  label: string;
  labelStyle?: TextStyle;
  isOn: boolean;
  disabled?: boolean;
  /** The caller flips its own state; see `ToggleSwitch`. */
  onToggle?: () => unknown;
  /** A grey line under the row. */
  description?: string;
};

/**
 * The `!!` turns an empty description into false; a bare empty string would be left outside a text
 * element.
 */
export const LabelToggleSwitchRow = ({ label, labelStyle, description, ...toggle }: Props) => (
  <>
    <View style={styles.row}>
      <Typography variant="H7_M" color="GRAY11" style={[styles.label, labelStyle]}>
        {label}
      </Typography>
      <ToggleSwitch accessibilityLabel={label} {...toggle} />
    </View>
    {!!description && (
      <Typography variant="BODY7" color="GRAY6" mt={6} mb={12}>
        {description}
      </Typography>
    )}
  </>
);

/**
 * The label gives way and wraps, so a long one doesn't push the switch out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  label: { flexShrink: 1, marginRight: 16 },
});
