/*
 * Draws the seconds left as an arc with a dot at its end and as digits in the middle. All of it is
 * worked out from secondsLeft on each render, with no animation or state here; isRunning just
 * picks the caption.
 */
import { StyleSheet, View } from "react-native";
import Svg, { Circle } from "react-native-svg";

import { Typography } from "@/components";
import { colors, strings } from "@/constants";

const SIZE = 240;
const TRACK = 10;
/** The dot at the end of the arc is twice as wide as the track. */
const RADIUS = SIZE / 2 - TRACK;
/**
 * The circumference, about 691 for a radius of 110. One dash of this length, shifted by the part
 * that is gone, leaves just the remaining arc in sight.
 */
const LENGTH = 2 * Math.PI * RADIUS;

type Props = { secondsLeft: number; isRunning: boolean };

/** The last minute as a ring that empties against the clock. */
export const ProgressCircle = ({ secondsLeft, isRunning }: Props) => {
  // 15 s give 0.25; at 0 both arc and dot are left out, or the dot would stay at the top.
  const share = secondsLeft / 60;
  // Zero lies at the top, and the minus turns against the clock since y grows downwards. At 15 s
  // the angle is -π, which puts the dot at x 10, y 120, the far left.
  const angle = -2 * Math.PI * share - Math.PI / 2;
  const twoDigits = (part: number) => String(part).padStart(2, "0");
  const time = `${twoDigits(Math.floor(secondsLeft / 60))}:${twoDigits(secondsLeft % 60)}`;
  return (
    <View style={styles.box} accessible accessibilityRole="timer" accessibilityLabel={`${strings.TIME_LIMIT} ${time}`}>
      <Svg width={SIZE} height={SIZE} style={StyleSheet.absoluteFill}>
        <Circle cx={SIZE / 2} cy={SIZE / 2} r={RADIUS} stroke={colors.GRAY2} strokeWidth={TRACK} fill="none" />
        {share > 0 && (
          <>
            <Circle
              cx={SIZE / 2}
              cy={SIZE / 2}
              r={RADIUS}
              stroke={colors.MAIN5}
              strokeWidth={TRACK}
              strokeLinecap="round"
              fill="none"
              strokeDasharray={LENGTH}
              strokeDashoffset={LENGTH * (1 - share)}
              // From the top, against the clock.
              transform={`translate(0 ${SIZE}) scale(1 -1) rotate(90 ${SIZE / 2} ${SIZE / 2})`}
            />
            <Circle
              cx={SIZE / 2 + RADIUS * Math.cos(angle)}
              cy={SIZE / 2 + RADIUS * Math.sin(angle)}
              r={TRACK}
              fill={colors.MAIN5}
            />
          </>
        )}
      </Svg>
      <Typography variant="H7_M" color="GRAY8">
        {isRunning ? `${strings.TIME_LIMIT} 1${strings.MINUTES}` : strings.TIMEOUT_EXPIRED_DESCRIPTION}
      </Typography>
      <Typography variant="DISPLAY1" color="MAIN5" style={styles.time}>
        {time}
      </Typography>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { width: SIZE, height: SIZE, alignItems: "center", justifyContent: "center" },
  time: { fontVariant: ["tabular-nums"] },
});
