/*
 * Draws one pressable row with a label and, when selected, a tick. The row keeps no state; the
 * caller decides which choice is selected.
 */
import { StyleSheet, TouchableHighlight, View } from "react-native";

import { colors } from "@/constants";

import { Icon } from "../primitives/Icon";
import { Typography } from "../primitives/Typography";

/**
 * Selection is also told to screen readers, since the tick alone is only seen.
 */
type Props = { label: string; isSelected?: boolean; onPress?: () => void };

/** A choice of a list, ticked when it is the current one. */
export const DropdownItem = ({ label, isSelected = false, onPress }: Props) => (
  <TouchableHighlight
    underlayColor={colors.GRAY2}
    onPress={onPress}
    accessibilityRole="button"
    accessibilityState={{ selected: isSelected }}
  >
    <View style={styles.row}>
      <Typography variant="H5_M" color="GRAY11" style={styles.label}>
        {label}
      </Typography>
      {isSelected && <Icon name="DONE" color="MAIN5" />}
    </View>
  </TouchableHighlight>
);

/**
 * The row grows beyond 50 for a long label, which shrinks and wraps to leave room for the tick.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 50,
    paddingVertical: 12,
    paddingHorizontal: 20,
  },
  label: { flexShrink: 1 },
});
