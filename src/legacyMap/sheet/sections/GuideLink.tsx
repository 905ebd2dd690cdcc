/*
 * A small text link with a question mark; the caller gives the words and decides where it leads.
 */
import { StyleSheet } from "react-native";

import { Icon, Pressable, Typography } from "@/components";

/** Leads to what a mission is about. */
export const GuideLink = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable hitSlop={0} onPress={onPress} accessibilityRole="link" style={styles.link}>
    <Typography variant="BODY7" color="GRAY8">
      {label}
    </Typography>
    <Icon name="QUESTION_CIRCLE" size={20} />
  </Pressable>
);

/**
 * flex-start keeps the pressable area as wide as its contents, and minHeight makes it tall enough
 * for a finger without a hitSlop.
 */
const styles = StyleSheet.create({
  link: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", gap: 4, minHeight: 44 },
});
