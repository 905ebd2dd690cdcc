/*
 * Shows the balance with a button to its history, and below a divider the badge count as a row
 * that can be pressed. It keeps no state: the figures and both press handlers come from the
 * parent, and a balance that formats to nothing is replaced by a dash.
 */
import { StyleSheet, View } from "react-native";

import { Icon, Pressable, Typography } from "@/components";
import { colors, radii, shadowPresets } from "@/constants";
import { formatAmount } from "@/utils";

type Props = {
  /** None once the session has run out. */
  totalPoint?: number;
  /**
   * Written before the slash: 4 of 9 reads "4/9", and with an unknown total "4/-".
   */
  badgeCount: number;
  /** Of the badges there are; a dash when that can't be told. */
  badgeTotal: number | "-";
  onPressHistory: () => void;
  onPressBadges: () => void;
};

/** What the user has: the balance and the special badges. */
export const PointCard = ({ totalPoint, badgeCount, badgeTotal, onPressHistory, onPressBadges }: Props) => (
  <View style={styles.card}>
    <View style={styles.row}>
      <View>
        <Typography variant="BODY7" color="GRAY8">
          내 포인트
        </Typography>
        <Typography variant="H1_B" color="GRAY11">
          {formatAmount(totalPoint, "P") || "-"}
        </Typography>
      </View>
      <Pressable opacity={0.5} onPress={onPressHistory} style={styles.history}>
        <Typography variant="H8_M" color="GRAY9">
          포인트 내역
        </Typography>
      </Pressable>
    </View>
    <View style={styles.divider} />
    <Pressable
      opacity={0.5}
      hitSlop={{ top: 16, bottom: 24, left: 20, right: 20 }}
      onPress={onPressBadges}
      style={[styles.row, styles.badges]}
    >
      <View style={styles.label}>
        <Icon name="BADGE_ICON" />
        <Typography variant="H7_M" color="GRAY11">
          스페셜 배지
        </Typography>
      </View>
      <View style={styles.label}>
        <Typography variant="H7_M" color="GRAY11">
          {`${badgeCount}/${badgeTotal}`}
        </Typography>
        <Icon name="CHEVRON_RIGHT" size={20} color="GRAY6" />
      </View>
    </Pressable>
  </View>
);

/**
 * The badge row is 44 high for the finger, but its margins of -10 above and below make it take up
 * only 24 in the layout. Its side `hitSlop` of 20 equals the card's padding, so presses count out
 * to the card's edges. `flexWrap` lets the history button drop under a long balance instead of
 * squeezing it, with `rowGap` between the two.
 */
const styles = StyleSheet.create({
  card: {
    paddingTop: 20,
    paddingHorizontal: 20,
    paddingBottom: 24,
    borderRadius: radii.md,
    backgroundColor: colors.WHITE,
    shadowColor: colors.GRAY8,
    ...shadowPresets.DP4,
  },
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    alignContent: "center",
    justifyContent: "space-between",
    rowGap: 8,
  },
  history: { paddingVertical: 10, paddingHorizontal: 14, borderRadius: radii.full, backgroundColor: colors.GRAY2 },
  divider: { height: 1, marginVertical: 16, backgroundColor: colors.GRAY3 },
  badges: { minHeight: 44, marginVertical: -10 },
  label: { flexDirection: "row", alignItems: "center", gap: 6 },
});
