/*
 * Draws a pencil with a short label as one button. The label has a default, and whether writing is
 * allowed is decided by the caller, who leaves the button out otherwise.
 */
import { StyleSheet } from "react-native";

import { Icon, Pressable, Typography } from "@/components";

/** At the right end of a section's header. */
export const WriteButton = ({ label = "글쓰기", onPress }: { label?: string; onPress: () => void }) => (
  <Pressable onPress={onPress} hitSlop={10} style={styles.row}>
    <Icon name="PENCIL" />
    <Typography variant="BUTTON3" color="GRAY11">
      {label}
    </Typography>
  </Pressable>
);

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center", gap: 4 } });
