/*
 * Draws a small link with a warning icon, pushed to the right end of its parent by `alignSelf`.
 * What a press does is up to the caller.
 */
import { StyleSheet } from "react-native";

import { Icon, Pressable, Typography } from "@/components";

/** Ends what is told of a place. */
export const ReportLink = ({ onPress }: { onPress: () => void }) => (
  <Pressable onPress={onPress} hitSlop={12} style={styles.link}>
    <Icon name="WARNING" size={20} />
    <Typography variant="BUTTON4" color="GRAY8">
      스팟 신고하기
    </Typography>
  </Pressable>
);

const styles = StyleSheet.create({
  link: { flexDirection: "row", alignItems: "center", alignSelf: "flex-end", gap: 4 },
});
