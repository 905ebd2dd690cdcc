/*
 * Draws a row for each reason and marks the one whose value equals `chosen`. The choice belongs to
 * the caller: a press only reports a value, and the mark moves once that comes back as `chosen`.
 */
import { StyleSheet, View } from "react-native";

import { Icon } from "../primitives/Icon";
import { Pressable } from "../primitives/Pressable";
import { Typography } from "../primitives/Typography";

type Props<Value extends string> = {
  /**
   * Values serve as keys too, so they must differ.
   */
  reasons: readonly { value: Value; label: string }[];
  /**
   * While undefined, no row is marked.
   */
  chosen?: Value;
  onChoose: (value: Value) => void;
};

/** The reasons of a report, of which one is chosen. */
export const ReasonRadios = <Value extends string>({ reasons, chosen, onChoose }: Props<Value>) => (
  <View accessibilityRole="radiogroup">
    {reasons.map(({ value, label }) => (
      <Pressable
        key={value}
        accessibilityRole="radio"
        accessibilityState={{ checked: value === chosen }}
        hitSlop={0}
        onPress={() => onChoose(value)}
        style={styles.row}
      >
        <Icon name={value === chosen ? "ACCEPTED_RADIO" : "RADIO"} />
        <Typography variant="BODY5" color="GRAY11" flex={1}>
          {label}
        </Typography>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 48 } });
