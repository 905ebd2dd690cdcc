/*
 * Draws a pill-shaped button that can stand out as main or as chosen, with an optional icon before
 * its label.
 */
import { StyleSheet } from "react-native";

import type { IconName } from "@/assets";
import { Icon, Pressable, Typography } from "@/components";
import { colors } from "@/constants";

type Props = { label: string; icon?: IconName; isMain?: boolean; isChosen?: boolean; onPress: () => void };

/** Something to put into the post. */
export const Chip = ({ label, icon, isMain = false, isChosen = false, onPress }: Props) => (
  <Pressable
    hitSlop={4}
    accessibilityState={{ selected: isChosen }}
    onPress={onPress}
    style={[styles.chip, isMain && styles.main, isChosen && styles.chosen]}
  >
    {icon && <Icon name={icon} size={16} color="MAIN5" />}
    <Typography variant="H10_M" color={isMain || isChosen ? "MAIN5" : "GRAY8"} numberOfLines={1}>
      {label}
    </Typography>
  </Pressable>
);

/**
 * The styles apply in the order chip, main, chosen, so a chip that is both gets the white
 * background and the border. A radius of 18 is half the height of 36, which rounds the ends fully.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    maxWidth: "100%",
    height: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: colors.GRAY1,
  },
  main: { backgroundColor: colors.PLUS1 },
  chosen: { borderWidth: 1, borderColor: colors.MAIN5, backgroundColor: colors.WHITE },
});
