/*
 * Counts down whole seconds and draws them inside a ring that empties smoothly. Once `isStarted`
 * turns true, one effect starts both an animation for the ring and an interval for the number. The
 * interval reports each tick to the parent, and at zero it stops and calls `onComplete`.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { Easing, useAnimatedProps, useSharedValue, withTiming } from "react-native-reanimated";
import Svg, { Circle } from "react-native-svg";

import { Typography } from "@/components";
import { colors } from "@/constants";

const SIZE = 32;
/**
 * 32 / 2 - 1 = 15, which leaves room for the stroke within the box.
 */
const RADIUS = SIZE / 2 - 1;
/**
 * The dash is as long as the circle, about 94.2, so an offset of 0 shows the full ring and an
 * offset of `LENGTH` shows none.
 */
const LENGTH = 2 * Math.PI * RADIUS;
const SECOND = 1000;

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

type Props = {
  /** In seconds. */
  duration: number;
  isStarted: boolean;
  /** Each time the seconds left change. */
  onTimerUpdate: (secondsLeft: number) => void;
  onComplete: () => void;
};

/** A ring that empties while the seconds in it count down. */
export const CircleProgress = ({ duration, isStarted, onTimerUpdate, onComplete }: Props) => {
  const [secondsLeft, setSecondsLeft] = useState(duration);
  const elapsed = useSharedValue(0);
  const arc = useAnimatedProps(() => ({ strokeDashoffset: elapsed.get() * LENGTH }));

  // Calls the parent's latest callbacks without making them dependencies, which would restart the
  // countdown on each render.
  const update = useEffectEvent((left: number) => {
    setSecondsLeft(left);
    onTimerUpdate(left);
    if (left === 0) onComplete();
  });

  useEffect(() => {
    if (!isStarted) return;
    elapsed.set(withTiming(1, { duration: duration * SECOND, easing: Easing.linear }));
    const end = Date.now() + duration * SECOND;
    // By the clock, as timers may rest while the app is in the background.
    const timer = setInterval(() => {
      // Rounding absorbs late ticks: with 3 seconds, a tick at 1,020 ms leaves 1.98, shown as 2.
      // After a long rest the result would be negative, so it stops at 0.
      const left = Math.max(0, Math.round((end - Date.now()) / SECOND));
      if (left === 0) clearInterval(timer);
      update(left);
    }, SECOND);
    return () => clearInterval(timer);
  }, [isStarted, duration, elapsed]);

  return (
    <View style={styles.box} accessibilityRole="timer" accessibilityLabel={`${secondsLeft}초`}>
      <Svg width={SIZE} height={SIZE} style={styles.ring}>
        <Circle cx={SIZE / 2} cy={SIZE / 2} r={RADIUS} stroke={colors.GRAY3} strokeWidth={1} fill="none" />
        <AnimatedCircle
          cx={SIZE / 2}
          cy={SIZE / 2}
          r={RADIUS}
          stroke={colors.GRAY11}
          strokeWidth={1}
          fill="none"
          strokeDasharray={LENGTH}
          animatedProps={arc}
        />
      </Svg>
      <Typography variant="H9_B" color="GRAY11">
        {secondsLeft}
      </Typography>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { width: SIZE, height: SIZE, alignItems: "center", justifyContent: "center" },
  ring: { position: "absolute", transform: [{ rotate: "-90deg" }] },
});
