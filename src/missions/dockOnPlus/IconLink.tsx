import { StyleSheet } from "react-native";

import type { IconName } from "@/assets";
import { Icon, Pressable, Typography } from "@/components";

type Props = { icon: IconName; label: string; isAtEnd?: boolean; onPress: () => void };

/** A small way on beside a text: to a guide, or to the clipboard. */
export const IconLink = ({ icon, label, isAtEnd = false, onPress }: Props) => (
  <Pressable hitSlop={4} onPress={onPress} style={[styles.link, isAtEnd && styles.atEnd]}>
    <Icon name={icon} size={16} />
    <Typography variant="H10_M" color="GRAY8">
      {label}
    </Typography>
  </Pressable>
);

const styles = StyleSheet.create({
  link: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", gap: 4, minHeight: 36 },
  // Its room for the thumb reaches into the box's edge, so that the texts keep one distance from it.
  atEnd: { alignSelf: "flex-end", marginBottom: -8 },
});
