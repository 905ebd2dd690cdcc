import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";

import { requestFetchPushAlarms } from "@/api";
import { colors } from "@/constants";
import { useEvent } from "@/platform/useEvent";
import { queryKeys, readAnew, useServerQuery } from "@/query";
import { useUserStore } from "@/stores/userStore";

import { Icon } from "../primitives/Icon";
import { Pressable } from "../primitives/Pressable";
import { Typo } from "../primitives/Typo";

const COUNTED_ALARMS = 100;

/** Read anew whenever the tab is opened: what is new comes from elsewhere. */
const useUnreadCount = () => {
  const userId = useUserStore((state) => state.user?.id);
  const isFocused = useIsFocused();
  const { data: alarms = [], refetch } = useServerQuery({
    key: [queryKeys.notifications, userId, COUNTED_ALARMS],
    queryFn: async () => (await requestFetchPushAlarms({ pageSize: COUNTED_ALARMS })).rows,
    enabled: userId !== undefined,
    retry: false,
  });
  const hasOpened = useRef(false);
  const reload = useEvent(() => {
    // At the first visit it has only just been read.
    if (hasOpened.current && userId !== undefined) readAnew(refetch);
    hasOpened.current = true;
  });
  useEffect(() => {
    if (isFocused) reload();
  }, [isFocused, reload]);
  return alarms.filter(({ isRead }) => !isRead).length;
};

/** How far the badge reaches past the bell, and the room beside its text, by the number of digits. */
const badgeStyleFor = (count: number) => {
  if (count < 10) return { right: -2, paddingHorizontal: 6 };
  return { right: count < 100 ? -6 : -10, paddingHorizontal: 4 };
};

/** Tells how many entries of the inbox are new. */
export const NotificationBell = ({ onPress }: { onPress: () => void }) => {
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

const styles = StyleSheet.create({
  badge: {
    position: "absolute",
    top: -6,
    paddingVertical: 2,
    borderRadius: 100,
    backgroundColor: colors.RED5,
  },
  badgeText: { color: colors.WHITE },
});
