/*
 * Shows the points just gained, zooming in beside a coin, with the user's total from the store
 * below.
 */
import { StyleSheet, View } from "react-native";
import Animated, { ZoomIn } from "react-native-reanimated";

import { Icon, Typography } from "@/components";
import { useUserStore } from "@/stores";
import { formatCurrency, formatAmount } from "@/utils";

/** The points that a check-in brought, and what they add up to. */
export const PointAlert = ({ points }: { points: number }) => {
  // Undefined without a user. The line is left out then and for a total of 0; `!!` matters there,
  // as a bare 0 inside a `View` is an error in React Native.
  const total = useUserStore(({ user }) => user?.totalPoint);
  return (
    <View style={styles.texts}>
      <Typography variant="H6_M" color="GRAY11">
        체크인 포인트 획득!
      </Typography>
      <Animated.View entering={ZoomIn.springify().duration(500)} style={styles.points}>
        <Icon name="POINT_COIN" size={36} />
        <Typography variant="DISPLAY3" color="MAIN5">
          {formatAmount(points, "P")}
        </Typography>
      </Animated.View>
      {!!total && (
        <Typography variant="BODY7" color="GRAY8">
          {`현재 포인트 : ${formatCurrency(total)}P`}
        </Typography>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  texts: { alignItems: "center", paddingBottom: 8 },
  points: { flexDirection: "row", alignItems: "center", gap: 8, marginVertical: 12 },
});
