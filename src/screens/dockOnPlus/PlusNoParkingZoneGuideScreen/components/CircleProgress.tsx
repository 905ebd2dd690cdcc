/*
 * Draws a ring with the seconds left in its middle and reports when they are over. The parent
 * decides through `isStarted` when time runs; each start sets a new end from the current moment,
 * so a pause doesn't save what was left.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Circle } from "react-native-svg";

import { Typography } from "@/components";
import { colors } from "@/constants";
import { useRemainTimer } from "@/hooks";
import { now } from "@/utils";

const SIZE = 24;
const TRACK = 2;
const RADIUS = (SIZE - TRACK) / 2;
/**
 * The arc's full length, about 69.1 for a radius of 11. One dash of this length is drawn and
 * shifted by the share already gone: with 15 of 30 seconds left by about 34.6, half the ring.
 */
const LENGTH = 2 * Math.PI * RADIUS;

type Props = {
  /** Seconds. */
  duration: number;
  isStarted: boolean;
  onComplete: () => void;
};

/** A small ring that empties while its seconds run down. */
export const CircleProgress = ({ duration, isStarted, onComplete }: Props) => {
  const { remainTime, start, stop } = useRemainTimer(false, onComplete);
  useEffect(() => {
    if (!isStarted) return;
    start(now().add(duration, "second"));
    // Stops the countdown when `isStarted` falls, the duration changes or the ring unmounts.
    return stop;
  }, [isStarted, duration, start, stop]);

  const seconds = remainTime.totalRemainSeconds;
  const ring = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, strokeWidth: TRACK, fill: "none" };
  return (
    <View style={styles.box} accessibilityRole="timer" accessibilityLabel={`${seconds}초`}>
      <Svg width={SIZE} height={SIZE} style={StyleSheet.absoluteFill}>
        <Circle {...ring} stroke="rgba(255, 255, 255, 0.3)" />
        <Circle
          {...ring}
          stroke={colors.WHITE}
          strokeLinecap="round"
          strokeDasharray={LENGTH}
          strokeDashoffset={LENGTH * (1 - seconds / duration)}
          transform={`rotate(-90 ${SIZE / 2} ${SIZE / 2})`}
        />
      </Svg>
      <Typography variant="H12_M" color="WHITE" style={styles.seconds}>
        {seconds}
      </Typography>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { width: SIZE, height: SIZE, alignItems: "center", justifyContent: "center" },
  seconds: { fontVariant: ["tabular-nums"] },
});
