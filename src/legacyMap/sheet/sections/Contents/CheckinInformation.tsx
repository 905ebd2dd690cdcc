/*
 * Three figures side by side, parted by thin rules: all check-ins at the place, the user's own,
 * and the user's rank. The numbers come ready in the spot group and get only a suffix here, so
 * nothing is counted or rounded.
 */
import { StyleSheet, View } from "react-native";

import type { SpotGroupWithCustomerInfo } from "@/api";
import { Typography } from "@/components";
import { colors, strings } from "@/constants";

/** How often people have checked in here, and how the user stands among them. */
export const CheckinInformation = ({ spotGroup }: { spotGroup: SpotGroupWithCustomerInfo }) => {
  const { totalCheckInCnt, myCheckInCnt, rnk } = spotGroup;
  return (
    <View style={styles.row}>
      <Figure label={strings.COUNT_OF_TOTAL_CHECK_IN} value={`${totalCheckInCnt} ${strings.SUFFIX_TIMES}`} />
      <View style={styles.rule} />
      <Figure label={strings.COUNT_OF_MY_CHECK_IN} value={`${myCheckInCnt} ${strings.SUFFIX_TIMES}`} />
      <View style={styles.rule} />
      <Figure label={strings.MY_RANKING} value={`${rnk} ${strings.SUFFIX_RANK}`} />
    </View>
  );
};

/**
 * One label over its value. The two texts are merged into a single accessible element, so a screen
 * reader says them in one go instead of stopping at each.
 */
const Figure = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.figure} accessible accessibilityLabel={`${label} ${value}`}>
    <Typography variant="BODY8" color="GRAY8">
      {label}
    </Typography>
    <Typography variant="H7_B" color="GRAY11" mt={4}>
      {value}
    </Typography>
  </View>
);

/**
 * With flex 1 the figures share the width left by the two rules equally, whatever the length of
 * their numbers.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingVertical: 16, paddingHorizontal: 20 },
  figure: { flex: 1, alignItems: "center" },
  rule: { width: 1, height: 32, backgroundColor: colors.GRAY3 },
});
