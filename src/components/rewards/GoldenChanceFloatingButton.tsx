/*
 * Draws a pill centred above the tab bar that calls `onPress`. It doesn't check for a chance
 * itself: the parent mounts and unmounts it, which is also what plays the fades.
 */
import { BottomTabBarHeightContext } from "@react-navigation/bottom-tabs";
import { useContext } from "react";
import { StyleSheet } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";

import { colors } from "@/constants";

import { Icon } from "../primitives/Icon";
import { Pressable } from "../primitives/Pressable";
import { Typography } from "../primitives/Typography";

/** Floats over a tab's screen while the user has a golden chance to play. */
export const GoldenChanceFloatingButton = ({ onPress }: { onPress: () => void }) => {
  // Read from the context directly, since the library's hook throws outside a tab navigator. There
  // the height counts as 0 and the pill sits 20 from the bottom; over a bar of 80 it sits at 100.
  const tabBarHeight = useContext(BottomTabBarHeightContext) ?? 0;
  return (
    <Animated.View
      entering={FadeIn}
      exiting={FadeOut}
      pointerEvents="box-none"
      style={[styles.frame, { bottom: tabBarHeight + 20 }]}
    >
      <Pressable opacity={0.5} onPress={onPress} style={styles.pill}>
        <Icon name="GOLDEN_CHANCE_24X24" />
        <Typography variant="H8_M" color="WHITE" mx={8}>
          랜덤 포인트 기회가 있어요!
        </Typography>
        <Icon name="CHEVRON_RIGHT" size={16} color="WHITE" />
      </Pressable>
    </Animated.View>
  );
};

/**
 * The frame spans the full width to centre the pill; its `box-none` lets touches beside the pill
 * reach the screen below.
 */
const styles = StyleSheet.create({
  frame: { position: "absolute", left: 0, right: 0, alignItems: "center" },
  pill: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 48,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 9999,
    backgroundColor: colors.GRAY11,
  },
});
