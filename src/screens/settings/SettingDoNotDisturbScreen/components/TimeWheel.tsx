/*
 * Splits an HHmm string over two or three wheels and joins it again. Each wheel builds a whole new
 * time from its own index and the parts it leaves alone, so the owner receives a complete string
 * at every turn. The chosen rows come from the time prop; nothing is stored here.
 */
import { StyleSheet, View } from "react-native";

import { colors } from "@/constants";

import { HALF_DAY_HOURS, type HHmm, HOURS, MERIDIEMS, MINUTES, readTime, toHHmm } from "./time";
import { Wheel } from "./Wheel";

/** Whether the phone counts the hours of each half of the day, as Korean ones do. */
const hasMeridiems = new Intl.DateTimeFormat(undefined, { hour: "numeric" }).resolvedOptions().hour12 !== false;

type Props = { time: HHmm; setTime: (time: HHmm) => void };

export const TimeWheel = ({ time, setTime }: Props) => {
  const { hour, minute } = readTime(time);
  // "2230" gives hour 22 and half 1, so the hour wheel stands at index 10. Turning the half to 0
  // gives 0 * 12 + 10, hence "1030". Index 0 of that wheel reads 12, for midnight as well as noon.
  const half = Math.floor(hour / 12);
  return (
    <View style={styles.wheels}>
      <View style={styles.chosen} />
      {hasMeridiems ? (
        <>
          <Wheel
            label="오전 또는 오후"
            options={MERIDIEMS}
            index={half}
            onChange={(index) => setTime(toHHmm(index * 12 + (hour % 12), minute))}
          />
          <Wheel
            label="시"
            options={HALF_DAY_HOURS}
            index={hour % 12}
            onChange={(index) => setTime(toHHmm(half * 12 + index, minute))}
          />
        </>
      ) : (
        <Wheel label="시" options={HOURS} index={hour} onChange={(index) => setTime(toHHmm(index, minute))} />
      )}
      <Wheel label="분" options={MINUTES} index={minute} onChange={(index) => setTime(toHHmm(hour, index))} />
    </View>
  );
};

/**
 * The band marks the middle row: 88 is two rows of 44. These numbers must change together with
 * ROW_HEIGHT and VISIBLE_ROWS of the wheel.
 */
const styles = StyleSheet.create({
  wheels: { flexDirection: "row" },
  chosen: {
    position: "absolute",
    top: 88,
    left: 0,
    right: 0,
    height: 44,
    borderRadius: 12,
    backgroundColor: colors.GRAY2,
  },
});
