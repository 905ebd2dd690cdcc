/*
 * Draws a tick box with its children beside it. It keeps no state: the icon follows `checked`, and
 * a press reports the opposite value to `setChecked`. Until the parent passes that value back, the
 * box looks the same.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { Icon } from "../primitives/Icon";
import { Pressable } from "../primitives/Pressable";

type Props = {
  checked: boolean;
  setChecked?: (checked: boolean) => void;
  disabled?: boolean;
  /** Moves the label down without changing the layout around it. */
  offset?: number;
  style?: StyleProp<ViewStyle>;
  /**
   * The children lie outside the pressable, so the box needs its name from here for screen
   * readers.
   */
  accessibilityLabel?: string;
  children?: ReactNode;
};

/** A tick box with its label. Only the box takes presses. */
export const Checkbox = ({
  checked,
  setChecked,
  disabled = false,
  offset = 0,
  style,
  accessibilityLabel,
  children,
}: Props) => (
  <View style={[styles.row, style]}>
    <Pressable
      disabled={disabled}
      hitSlop={10}
      onPress={() => setChecked?.(!checked)}
      accessibilityRole="checkbox"
      accessibilityState={{ checked, disabled }}
      accessibilityLabel={accessibilityLabel}
    >
      <Icon name={checked ? "ACCEPTED_CHECK" : "CHECK"} />
    </Pressable>
    <View style={[styles.row, styles.label, { transform: [{ translateY: offset }] }]}>{children}</View>
  </View>
);

/**
 * `label` may shrink, so a long text wraps within the row instead of pushing past its end.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  label: { flexShrink: 1 },
});
