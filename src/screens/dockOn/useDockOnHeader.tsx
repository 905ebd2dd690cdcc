/*
 * Sets up a screen's header from inside that screen: the back arrow through useBackArrow, the
 * title through the navigation options. A screen calls the hook while rendering and passes only
 * what differs for its arrow.
 */
import { useLayoutEffect } from "react";
import { StyleSheet, View } from "react-native";

import { type BackArrow, Typography, useBackArrow } from "@/components";
import { colors, radii } from "@/constants";
import { useScreenNavigation } from "@/navigation";

/** The header of the dock-on screens: the mission's name, and an arrow that does what the screen says. */
export const useDockOnHeader = (arrow: Omit<BackArrow, "tintColor"> = {}) => {
  const { setOptions } = useScreenNavigation();
  // The type leaves tintColor out of the argument, so the spread isn't meant to replace the grey
  // set here.
  useBackArrow({ tintColor: colors.GRAY10, ...arrow });
  // A layout effect runs before the screen is painted, so the title is in place without a visible
  // switch.
  useLayoutEffect(() => setOptions({ headerTitle: () => <Title /> }), [setOptions]);
};

/**
 * The outer view is one accessibility element, so a screen reader speaks its label once instead of
 * reading the two texts apart.
 */
const Title = () => (
  <View style={styles.title} accessible accessibilityRole="header" accessibilityLabel="zuva Beta">
    <Typography variant="H6_M" color="GRAY11">
      zuva
    </Typography>
    <View style={styles.pill}>
      <Typography variant="BUTTON6" color="MAIN5">
        Beta
      </Typography>
    </View>
  </View>
);

const styles = StyleSheet.create({
  title: { flexDirection: "row", alignItems: "center", gap: 6 },
  pill: {
    paddingVertical: 1,
    paddingHorizontal: 7,
    borderWidth: 1,
    borderColor: colors.MAIN5,
    borderRadius: radii.full,
  },
});
