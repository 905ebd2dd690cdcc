/*
 * Draws a pressable bar that floats over its parent, with a text and a search icon. It takes no
 * input itself: a press anywhere on it calls `onPress`, and the caller decides what opens.
 */
import { StyleSheet } from "react-native";

import { colors, shadowPresets } from "@/constants";

import { Icon } from "../primitives/Icon";
import { Pressable } from "../primitives/Pressable";
import { Typography } from "../primitives/Typography";

/** Over the top of a map: looks like a search field, and leads to one. */
export const MapSearchBar = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable onPress={onPress} style={styles.bar}>
    <Typography variant="BODY5" color="GRAY6">
      {label}
    </Typography>
    <Icon name="SEARCH" />
  </Pressable>
);

/**
 * With both `left` and `right` set, the width follows the parent, less 20 on each side.
 */
const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    top: 16,
    left: 20,
    right: 20,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: 52,
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: colors.WHITE,
    ...shadowPresets.MAP_DP2,
  },
});
