/*
 * Draws the row of tabs with the countdown above it, and reports its measured height to the
 * navigator. Since the bar lies over the screens instead of taking room from them, they depend on
 * that report to keep their last contents visible. A press goes through `open`, which asks
 * `maySee` before it navigates.
 */
import { type BottomTabBarProps, BottomTabBarHeightCallbackContext } from "@react-navigation/bottom-tabs";
import { useContext } from "react";
import { StyleSheet, View } from "react-native";

import type { icons } from "@/assets";
import { Icon, Pressable, Typo } from "@/components";
import { colors } from "@/constants";
import type { TabParams } from "@/navigation/params/tabs";
import { maySee } from "@/navigation/steps";

import { RemainTimeBanner } from "./RemainTimeBanner";
import { TAB_ROW_HEIGHT, useTabBarHeight } from "./useTabBarHeight";

type TabName = keyof TabParams;

/**
 * The `Record` type makes a new tab without an icon a compile error.
 */
const tabIcons: Record<TabName, keyof typeof icons> = {
  Home: "TAB_BAR_HOME",
  Mission: "TAB_BAR_MISSION",
  Community: "TAB_BAR_COMMUNITY",
  Reward: "TAB_BAR_REWARD",
  More: "TAB_BAR_MORE",
};

/** Floats over the bottom of the tab screens, which read its height with `useBottomTabBarHeight`. */
export const TabBar = ({ state, descriptors, navigation }: BottomTabBarProps) => {
  // Undefined outside the provider, hence the optional call below.
  const reportHeight = useContext(BottomTabBarHeightCallbackContext);
  // The part under the row: on iOS 84 - 70 = 14, on Android the bottom inset.
  const bottomRoom = useTabBarHeight() - TAB_ROW_HEIGHT;

  // When `maySee` says no, the tab that is open stays.
  const open = (name: TabName) => {
    if (maySee(name)) navigation.navigate(name, { locateToMe: true });
  };

  // Measured, not computed, because the banner comes and goes: on iOS the bar is 84 high without
  // it and 84 + 56 = 140 with it.
  return (
    <View
      style={[styles.bar, { paddingBottom: bottomRoom }]}
      onLayout={({ nativeEvent }) => reportHeight?.(nativeEvent.layout.height)}
    >
      <RemainTimeBanner />
      <View style={styles.row} accessibilityRole="tablist">
        {state.routes.map(({ key, name }, index) => {
          const isFocused = index === state.index;
          // A name and not a value, as `Icon` takes the key while the label looks it up in
          // `colors`.
          const color = isFocused ? "WHITE" : "GRAY8";
          return (
            <Pressable
              key={key}
              style={styles.tab}
              hitSlop={0}
              onPress={() => open(name as TabName)}
              accessibilityRole="tab"
              aria-selected={isFocused}
            >
              <Icon name={tabIcons[name as TabName]} color={color} />
              <Typo type="H10_M" style={{ color: colors[color] }} numberOfLines={1}>
                {descriptors[key].options.tabBarLabel as string}
              </Typo>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
};

/**
 * `row` has a fixed height, so `TAB_ROW_HEIGHT` must stay the one number used both here and in
 * `useTabBarHeight`.
 */
const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    bottom: 0,
    left: 0,
    right: 0,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: colors.GRAY11,
  },
  row: { flexDirection: "row", height: TAB_ROW_HEIGHT },
  tab: { flex: 1, alignItems: "center", justifyContent: "center", gap: 4 },
});
