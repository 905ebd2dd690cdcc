import { StyleSheet, TouchableOpacity, View } from "react-native";

import { ProfileBadge, Typography } from "@/components";
import { colors } from "@/constants";
import { getStringBeforeNewline } from "@/utils";

type Props = {
  /** The post's subject; without one the post is marked as hot. */
  subject?: { title?: string };
  body?: string;
  onPress: () => void;
};

/** The first line of a post behind a pill. */
export const HotLine = ({ subject, body = "", onPress }: Props) => (
  <TouchableOpacity activeOpacity={0.5} onPress={onPress} accessibilityRole="button" style={styles.row}>
    {subject ? (
      <View style={styles.subject}>
        <ProfileBadge label={subject.title} />
      </View>
    ) : (
      <View style={styles.hot}>
        <Typography variant="BUTTON6" color="WHITE">
          인기
        </Typography>
      </View>
    )}
    <Typography variant="BODY5" color="GRAY10" numberOfLines={1} flex={1}>
      {getStringBeforeNewline(body)}
    </Typography>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 44 },
  // The titles beside them begin at one line.
  subject: { minWidth: 62, alignItems: "flex-start" },
  hot: { paddingVertical: 5, paddingHorizontal: 8, borderRadius: 9999, backgroundColor: colors.MAIN5 },
});
