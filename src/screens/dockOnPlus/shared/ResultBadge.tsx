/*
 * Shows success or failure as a small pill, with word, text colour and background all chosen by
 * the one flag.
 */
import { StyleSheet, View } from "react-native";

import { Typography } from "@/components";
import { colors, radii } from "@/constants";

/** How a ride has ended. */
export const ResultBadge = ({ isSuccess }: { isSuccess: boolean }) => (
  <View style={[styles.pill, isSuccess ? styles.success : styles.failure]}>
    <Typography variant="H11_M" color={isSuccess ? "GREEN6" : "RED6"}>
      {isSuccess ? "성공" : "실패"}
    </Typography>
  </View>
);

/**
 * `alignSelf` keeps the pill as wide as its word instead of stretching it across the parent.
 */
const styles = StyleSheet.create({
  pill: { alignSelf: "flex-start", paddingVertical: 3, paddingHorizontal: 10, borderRadius: radii.full },
  success: { backgroundColor: colors.GREEN1 },
  failure: { backgroundColor: colors.RED7 },
});
