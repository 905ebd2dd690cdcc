/*
 * Draws one push notification as a row: an icon chosen by the payload's type, then title, body and
 * date. Its look depends only on the props, and the press is left to the caller.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import type { PushAlarmRow } from "@/api";
import { Icon, Pressable, Typography } from "@/components";
import { colors } from "@/constants";
import { formatDate } from "@/utils";

import { getNotificationIcon } from "./getNotificationIcon";

type Props = { notification: PushAlarmRow; onPress: () => void; style?: StyleProp<ViewStyle> };

/** An entry that was new when the inbox was opened has a grey ground. */
export const NotificationItem = ({ notification, onPress, style }: Props) => {
  // The payload may be missing; its type is then undefined and the icon lookup gives its fallback.
  const { payload, pushAlarmTitle, pushAlarmBody, createdAt, isRead } = notification;
  // Later styles win: the unread grey has to follow the white of `row`, and the caller's style
  // overrides both. The icon's label says in words what the grey shows, and is left out for
  // entries already read.
  return (
    <Pressable hitSlop={0} onPress={onPress} style={[styles.row, !isRead && styles.unread, style]}>
      <Icon name={getNotificationIcon(payload?.type)} label={isRead ? undefined : "읽지 않음"} />
      <View style={styles.texts}>
        <Typography variant="BODY7" color="GRAY7">
          {pushAlarmTitle}
        </Typography>
        <Typography variant="H6_M" color="GRAY11">
          {pushAlarmBody}
        </Typography>
        <Typography variant="BODY7" color="GRAY8">
          {formatDate(createdAt)}
        </Typography>
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12, paddingVertical: 16, paddingHorizontal: 20, backgroundColor: colors.WHITE },
  unread: { backgroundColor: colors.GRAY2 },
  texts: { flex: 1, gap: 4 },
});
