/*
 * Shows a pin and a spot's name on one line as a single pressable.
 */
import { StyleSheet } from "react-native";

import { Icon, Pressable, Typography } from "@/components";

/** The spot that something was written at; a press opens it. */
export const SpotName = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Pressable hitSlop={12} onPress={onPress} style={styles.row}>
    <Icon name="COLORED_PIN" size={20} color="GRAY6" />
    <Typography variant="H7_B" color="GRAY11" numberOfLines={1} style={styles.name}>
      {name}
    </Typography>
  </Pressable>
);

/**
 * `flex-start` keeps the pressable as wide as its content, while `maxWidth` and the name's
 * `flexShrink` make a long name give way instead of pushing past the parent.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", gap: 4, maxWidth: "100%" },
  name: { flexShrink: 1 },
});
