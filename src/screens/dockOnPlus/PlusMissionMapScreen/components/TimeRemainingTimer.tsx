/*
 * Draws a countdown pill from two sources: the status given for the kickboard on show, and the
 * activity that the hook keeps with its remaining time.
 */
import { StyleSheet, View } from "react-native";

import { Typography } from "@/components";
import { colors, radii } from "@/constants";
import { toClock, useDockOnPlusActivity } from "@/hooks";
import { CustomerDetail } from "@/models";

const { RESERVED, ONGOING } = CustomerDetail.ProgressStatus;

/** What is left of the reservation or of the ride with the kickboard on show. */
export const TimeRemainingTimer = ({ status }: { status?: CustomerDetail.ProgressStatus }) => {
  const { activityStatus, remainTime } = useDockOnPlusActivity();
  const isRunning = status === RESERVED || status === ONGOING;
  // The two must agree, or the time would belong to something else: RESERVED here with a tracked
  // ONGOING draws nothing, as does NORMAL on both sides.
  if (!isRunning || status !== activityStatus) return null;
  return (
    <View style={styles.pill} accessible accessibilityRole="timer">
      <Typography variant="H9_M" color="WHITE">
        {status === RESERVED ? "예약 남은 시간" : "남은 시간"}
      </Typography>
      <Typography variant="H4_B" color="WHITE" style={styles.time}>
        {toClock(remainTime)}
      </Typography>
    </View>
  );
};

/**
 * Digits of equal width keep the pill from changing size as the time runs.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    height: 44,
    paddingHorizontal: 18,
    borderRadius: radii.full,
    backgroundColor: colors.GRAY10,
  },
  time: { fontVariant: ["tabular-nums"] },
});
