/*
 * Shows a strip with the time left while an authorized customer has a reservation or a ride.
 * `RemainTimeBanner` decides from the stores whether there is anything to count, and mounts
 * `Countdown` only then, so the hook behind the clock doesn't run here otherwise. The tab bar
 * draws it above its row of tabs.
 */
import { StyleSheet, View } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";

import { Pressable, Progress, Typo } from "@/components";
import { colors } from "@/constants";
import { getRemainTimePercent, toClock, useDockOnPlusActivity } from "@/hooks";
import { CustomerDetail } from "@/models";
import { navigationRef } from "@/navigation/navigationRef";
import { useDockOnPlusActivityStore, useUserStore } from "@/stores";

const { RESERVED, ONGOING } = CustomerDetail.ProgressStatus;

/** Counts down the reservation or the ride, and leads back to its map. */
const Countdown = () => {
  const { activity, activityStatus, remainTime } = useDockOnPlusActivity();
  // Whatever isn't reserved is treated as the ride. That holds because the parent mounts this for
  // RESERVED and ONGOING alone.
  const isReserved = activityStatus === RESERVED;
  const caption = isReserved ? "예약 남은 시간" : "남은 시간";
  const minutes = isReserved ? activity?.reservationLimitTime : activity?.activityLimitTime;
  // With no limit, or one of 0, there is nothing to divide the rest by, so the progress stands
  // full. Values above 100 are cut off where it is drawn.
  const percentage = minutes ? getRemainTimePercent(minutes, remainTime.totalRemainSeconds) : 100;
  const time = toClock(remainTime);
  // May be missing while the activity isn't there; a press then does nothing.
  const targetPmId = activity?.eventTargetId;

  return (
    <Animated.View entering={FadeIn} exiting={FadeOut}>
      <Pressable
        style={styles.banner}
        hitSlop={0}
        onPress={() => targetPmId && navigationRef.navigate("PlusMissionMap", { targetPmId })}
        accessibilityLabel={`${caption} ${time}`}
        accessibilityHint="미션 지도 보기"
      >
        <View style={styles.left}>
          <Typo type="H9_M" style={styles.caption}>
            {caption}
          </Typo>
          <Progress percentage={Math.min(100, percentage)} width={45} bg={colors.GRAY8} barColor={colors.WHITE} />
        </View>
        <Typo type="H3_B" style={styles.time}>
          {time}
        </Typo>
      </Pressable>
    </Animated.View>
  );
};

export const RemainTimeBanner = () => {
  // Reduced to a boolean, so that other changes of the customer, such as new points, don't draw
  // the banner again.
  const isAuthorized = useUserStore((state) => !!state.user?.isAuthorizedCustomer);
  const activityStatus = useDockOnPlusActivityStore((state) => state.activityStatus);
  const isRunning = activityStatus === RESERVED || activityStatus === ONGOING;
  return isAuthorized && isRunning && <Countdown />;
};

/**
 * `tabular-nums` gives all digits one width, else the clock would shift sideways as it counts.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: 56,
    paddingHorizontal: 24,
  },
  left: { flexDirection: "row", alignItems: "center", gap: 12 },
  caption: { color: colors.WHITE },
  time: { color: colors.WHITE, fontVariant: ["tabular-nums"] },
});
