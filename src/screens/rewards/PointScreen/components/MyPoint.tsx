/*
 * Draws a point balance with two pressable halves under it, one leading to the gift shop and one
 * to the exchangeable badges. The balance is handed in, and navigation is the one thing taken from
 * a hook here.
 */
import { StyleSheet, View } from "react-native";

import { Pressable, Typography } from "@/components";
import { colors, radii, strings } from "@/constants";
import { useScreenNavigation } from "@/navigation";
import { formatCurrency } from "@/utils";

/** The balance, with the ways to spend it. */
export const MyPoint = ({ totalPoint }: { totalPoint?: number }) => {
  const navigation = useScreenNavigation();
  // A missing balance is written as 0, so unlike `PointCard`, which can show a dash, this box
  // doesn't tell "unknown" from "none".
  return (
    <View style={styles.box}>
      <Typography variant="H1_B" color="GRAY11" textAlign="center">
        {`${formatCurrency(totalPoint || 0)}${strings.UNIT_POINT}`}
      </Typography>
      <View style={styles.ways}>
        <Way label={strings.MOBILE_COUPON} onPress={() => navigation.navigate("GiftShop")} />
        <View style={styles.divider} />
        <Way label={strings.EXCHANGE_BADGE} onPress={() => navigation.navigate("ExchangeableBadgeList")} />
      </View>
    </View>
  );
};

const Way = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable onPress={onPress} hitSlop={0} style={styles.way}>
    <Typography variant="H8_M" color="GRAY9">
      {label}
    </Typography>
  </Pressable>
);

/**
 * Both ways have `flex: 1`, so the divider stays in the middle however long either label is.
 */
const styles = StyleSheet.create({
  box: { gap: 12, paddingTop: 24, paddingBottom: 8, borderRadius: radii.md, backgroundColor: colors.GRAY1 },
  ways: { flexDirection: "row", alignItems: "center" },
  way: { flex: 1, alignItems: "center", justifyContent: "center", minHeight: 44 },
  divider: { width: 1, height: 14, backgroundColor: colors.GRAY4 },
});
