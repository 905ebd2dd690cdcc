/*
 * Draws the bar above a tab's screen from that tab's navigator options. The left side takes
 * `headerLeft` and either a title drawn by the screen or the plain one; the right side takes
 * `headerRight`, or else the signed-in customer's points and bell. Both of these leave through
 * `navigationRef`, and their clicks are reported on one tab only.
 */
import type { BottomTabHeaderProps } from "@react-navigation/bottom-tabs";
import { Animated, StyleSheet, View } from "react-native";

import { customMoreEventCategories, sendClick } from "@/analytics";
import { Icon, NotificationBell, Pressable, Typo, useSafeAreaInsets } from "@/components";
import { colors } from "@/constants";
import { navigationRef } from "@/navigation/navigationRef";
import { useUserStore } from "@/stores";
import { formatCurrency } from "@/utils";

/** The customer's points, and the bell that leads to the inbox. */
const CustomerControls = ({ totalPoint, isOnMore }: { totalPoint?: number; isOnMore: boolean }) => {
  // Outside the "더 보기" tab nothing is sent, but the press still navigates, as the two are separate
  // calls.
  const report = (key: string) => isOnMore && sendClick(key);
  return (
    <View style={styles.controls}>
      <Pressable
        style={styles.points}
        onPress={() => {
          report(customMoreEventCategories.EXPLORE_POINT_BTN);
          navigationRef.navigate("MainTab", { screen: "Reward" });
        }}
        accessibilityLabel={`보유 포인트 ${formatCurrency(totalPoint)}`}
      >
        <Icon name="POINT_COIN" />
        <Typo type="H7_M" style={styles.title}>
          {formatCurrency(totalPoint) || "-"}
        </Typo>
      </Pressable>
      <NotificationBell
        onPress={() => {
          report(customMoreEventCategories.EXPLORE_NOTIFICATION_BTN);
          navigationRef.navigate("NotificationList");
        }}
      />
    </View>
  );
};

/** The bar at the top of the tabs that draw none of their own. */
export const Header = ({ options }: BottomTabHeaderProps) => {
  // `title` has a second use: it is compared with "더 보기" to decide whether clicks are reported, so
  // renaming that tab means changing the comparison too.
  const { title, headerTitle, headerLeft, headerRight, headerStyle } = options;
  const { top } = useSafeAreaInsets();
  // Undefined for a guest, who gets an empty right side unless the screen brings its own
  // `headerRight`.
  const user = useUserStore((state) => state.user);
  return (
    <Animated.View style={[styles.header, { height: HEIGHT + top, paddingTop: top }, headerStyle]}>
      <View style={styles.left}>
        {headerLeft?.({ canGoBack: false })}
        {typeof headerTitle === "function" ? (
          headerTitle({ children: title ?? "" })
        ) : (
          <Typo type="H5_B" style={styles.title} accessibilityRole="header">
            {title}
          </Typo>
        )}
      </View>
      {headerRight
        ? headerRight({ canGoBack: false })
        : user && <CustomerControls totalPoint={user.totalPoint} isOnMore={title === "더 보기"} />}
    </Animated.View>
  );
};

/**
 * Without the inset of the status bar, which is added on top: with an inset of 47 the bar is 99
 * high, pads 47 and leaves 52 for its contents. It may stand below `Header` because it is read
 * only when that renders.
 */
const HEIGHT = 52;

/**
 * The points stay at least 44 high to be easy to hit, which still fits the 52 of the bar.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 20,
    backgroundColor: colors.WHITE,
  },
  left: { flexDirection: "row", alignItems: "center" },
  title: { color: colors.GRAY11 },
  controls: { flexDirection: "row", alignItems: "center", gap: 14 },
  points: { flexDirection: "row", alignItems: "center", gap: 4, minHeight: 44 },
});
