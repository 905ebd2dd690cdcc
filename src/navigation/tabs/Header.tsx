import type { BottomTabHeaderProps } from "@react-navigation/bottom-tabs";
import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { Animated, StyleSheet, View } from "react-native";

import { customMoreEventCategories, sendCustomDetailEvent } from "@/analytics";
import { requestFetchPushAlarms } from "@/api";
import { Icon, Pressable, Typo, useSafeAreaInsets } from "@/components";
import { colors } from "@/constants";
import { queryKeys, useServerQuery } from "@/query";
import { useUserStore } from "@/stores";
import { formatCurrency } from "@/utils";

import { navigationRef } from "../navigationRef";

const COUNTED_ALARMS = 100;

/** Read anew whenever the tab is opened or left, and whenever the customer's record has changed. */
const useUnreadCount = () => {
  const user = useUserStore((state) => state.user);
  const isFocused = useIsFocused();
  const { data: alarms = [], refetch } = useServerQuery({
    key: [queryKeys.notifications, user?.id, COUNTED_ALARMS],
    queryFn: async () => (await requestFetchPushAlarms({ pageSize: COUNTED_ALARMS })).rows,
    enabled: !!user,
    retry: false,
  });
  useEffect(() => {
    if (user) void refetch({ cancelRefetch: false });
  }, [isFocused, refetch, user]);
  return alarms.filter(({ isRead }) => !isRead).length;
};

/** How far the badge reaches past the bell, and the room beside its text, by the number of digits. */
const badgeStyleFor = (count: number) => {
  if (count < 10) return { right: -2, paddingHorizontal: 6 };
  return { right: count < 100 ? -6 : -10, paddingHorizontal: 4 };
};

const Bell = ({ onPress }: { onPress: () => void }) => {
  const unread = useUnreadCount();
  return (
    <Pressable onPress={onPress} accessibilityLabel={unread > 0 ? `알림, 읽지 않음 ${unread}` : "알림"}>
      <Icon name="NOTIFICATION_BELL_GRAY" size={28} />
      {unread > 0 && (
        <View style={[styles.badge, badgeStyleFor(unread)]}>
          <Typo type="BUTTON6" style={styles.badgeText}>
            {unread >= COUNTED_ALARMS ? "+99" : unread}
          </Typo>
        </View>
      )}
    </Pressable>
  );
};

/** The customer's points, and the bell that leads to the inbox. */
const CustomerControls = ({ totalPoint = 0, isOnMore }: { totalPoint?: number; isOnMore: boolean }) => {
  const report = (key: string) => isOnMore && sendCustomDetailEvent({ key, action: "click" });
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
          {formatCurrency(totalPoint)}
        </Typo>
      </Pressable>
      <Bell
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
  const { title, headerTitle, headerLeft, headerRight, headerStyle } = options;
  const { top } = useSafeAreaInsets();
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

const HEIGHT = 52;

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
  points: { flexDirection: "row", alignItems: "center", gap: 4 },
  badge: {
    position: "absolute",
    top: -6,
    paddingVertical: 2,
    borderRadius: 100,
    backgroundColor: colors.RED5,
  },
  badgeText: { color: colors.WHITE },
});
