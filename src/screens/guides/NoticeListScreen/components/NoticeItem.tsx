/*
 * Draws one notice of a list as a row with its title, its date and a chevron; the whole row can be
 * pressed.
 */
import type { ConfigType } from "dayjs";
import { StyleSheet, View } from "react-native";

import { Icon, Pressable, Typography } from "@/components";
import { formatDate } from "@/utils";

type Props = { title: string; createdAt: ConfigType; onPress: () => void };

/**
 * The texts take the width the chevron leaves, so a long title is cut to one line and cannot push
 * it out. With a hitSlop of 0 the touch area ends at the row's own bounds, as other rows adjoin
 * it.
 */
export const NoticeItem = ({ title, createdAt, onPress }: Props) => (
  <Pressable hitSlop={0} onPress={onPress} style={styles.row}>
    <View style={styles.texts}>
      <Typography variant="H5_B" color="GRAY11" numberOfLines={1}>
        {title}
      </Typography>
      <Typography variant="BODY8" color="GRAY7" mt={4}>
        {formatDate(createdAt)}
      </Typography>
    </View>
    <Icon name="CHEVRON_RIGHT" size={28} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 16, paddingLeft: 20, paddingRight: 16 },
  texts: { flex: 1 },
});
