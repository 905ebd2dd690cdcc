import { useLayoutEffect } from "react";
import { StyleSheet, View } from "react-native";

import { Arrow, Typography } from "@/components";
import { colors, radii } from "@/constants";
import { useEvent } from "@/hooks";
import { navigationRef, useScreenNavigation } from "@/navigation";

/** The header of the dock-on screens: the mission's name, and an arrow that does what the screen says. */
export const useDockOnHeader = (onBack: () => void = navigationRef.goBack) => {
  const { setOptions } = useScreenNavigation();
  const goBack = useEvent(onBack);
  useLayoutEffect(
    () =>
      setOptions({
        headerTitle: () => <Title />,
        headerLeft: () => <Arrow tintColor={colors.GRAY10} onPress={goBack} />,
      }),
    [goBack, setOptions],
  );
};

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
