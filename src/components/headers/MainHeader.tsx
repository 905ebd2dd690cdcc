import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated";

import { requestFetchPushAlarms } from "@/api";
import { colors, typoPresets } from "@/constants";
import { useScreenNavigation } from "@/navigation/navigationRef";
import { queryKeys, useServerQuery } from "@/query";
import { useBottomSheetModalStore, useUserStore } from "@/stores";

import { Icon } from "../primitives/Icon";
import { Pressable } from "../primitives/Pressable";
import { Typography } from "../primitives/Typography";

const fetchNotifications = async () => (await requestFetchPushAlarms({})).rows;

type Props = {
  title?: string;
  /** The page's scroll offset; the title fades in with it. */
  scrollOffset?: SharedValue<number>;
};

/** The bar of a tab-like page, with the bell that leads to the inbox. */
export const MainHeader = ({ title, scrollOffset }: Props) => {
  const navigation = useScreenNavigation();
  const user = useUserStore((state) => state.user);
  const showSignInModal = useBottomSheetModalStore((state) => state.showSignInModal);
  const { data: notifications = [], refetch } = useServerQuery({
    key: queryKeys.notifications,
    queryFn: fetchNotifications,
    retry: false,
    enabled: !!user,
  });
  const userId = user?.id;
  // The focus effect runs anew with every new function.
  useFocusEffect(
    useCallback(() => {
      if (userId !== undefined) void refetch({ cancelRefetch: false });
    }, [userId, refetch]),
  );

  const unread = user ? notifications.filter(({ isRead }) => isRead === false).length : 0;
  const fade = useAnimatedStyle(() => ({
    opacity: scrollOffset ? interpolate(scrollOffset.get(), [0, 16, 60], [0, 0, 1]) : 1,
  }));
  return (
    <View style={styles.bar}>
      {!!title && (
        <Animated.Text allowFontScaling={false} style={[styles.title, fade]}>
          {title}
        </Animated.Text>
      )}
      <Pressable
        style={styles.bell}
        onPress={() => (user ? navigation.navigate("NotificationList") : showSignInModal())}
        accessibilityLabel={unread > 0 ? `알림, 읽지 않음 ${unread}` : "알림"}
      >
        <Icon name="NOTIFICATION" size={28} />
        {unread > 0 && (
          <View style={styles.badge}>
            <Typography variant="BUTTON6" color="WHITE">
              {unread >= 100 ? "+99" : unread}
            </Typography>
          </View>
        )}
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { alignItems: "center", justifyContent: "center", height: 60, paddingHorizontal: 20 },
  title: { ...typoPresets.H6_M, color: colors.GRAY11 },
  bell: { position: "absolute", right: 20, marginLeft: 16 },
  badge: {
    position: "absolute",
    top: -6,
    right: -8,
    alignItems: "center",
    justifyContent: "center",
    minWidth: 18,
    minHeight: 18,
    paddingVertical: 2,
    paddingHorizontal: 4,
    borderRadius: 9999,
    backgroundColor: colors.ERROR,
  },
});
