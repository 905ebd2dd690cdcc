/*
 * Draws a white pill with a question icon and a label; it holds no state, and the parent decides
 * both the words and what a press opens, so one chip can serve different guides.
 */
import { StyleSheet } from "react-native";

import { Icon, Pressable, Typography } from "@/components";
import { colors, radii, shadowPresets } from "@/constants";

/** Opens the rules for the next step. */
export const GuideChip = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable onPress={onPress} style={styles.chip}>
    <Icon name="QUESTION_CIRCLE" size={16} />
    <Typography variant="H10_M" color="GRAY11">
      {label}
    </Typography>
  </Pressable>
);

const styles = StyleSheet.create({
  chip: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    height: 40,
    paddingHorizontal: 14,
    borderRadius: radii.full,
    backgroundColor: colors.WHITE,
    ...shadowPresets.MAP_DP2,
  },
});
