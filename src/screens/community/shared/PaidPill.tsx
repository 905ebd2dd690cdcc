/*
 * Draws a rounded pill with a coin and the amount paid, such as "500 지급 완료" for a point of 500.
 */
import { StyleSheet, View } from "react-native";

import { Icon, Typography } from "@/components";
import { colors } from "@/constants";

/** Marks the comment that has got a post's bounty. */
export const PaidPill = ({ point }: { point: number }) => (
  <View style={styles.pill}>
    <Icon name="POINT_COIN" label="포인트" size={16} />
    <Typography variant="H10_M" color="GRAY10">{`${point} 지급 완료`}</Typography>
  </View>
);

/**
 * The radius is half the height, which makes the ends fully round.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: colors.YELLOW7,
  },
});
