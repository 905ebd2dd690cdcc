/*
 * Draws an on/off switch with a sliding knob. It holds no on/off state: a press only calls the
 * handler, and the knob moves once the caller passes a new `isOn`.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

import { colors } from "@/constants";
import { useSingleFlight } from "@/hooks/useSingleFlight";

import { Pressable } from "../primitives/Pressable";

type Props = {
  isOn: boolean;
  disabled?: boolean;
  /** The caller flips its own state. While a promise that it gave is pending, further presses are ignored. */
  onToggle?: () => unknown;
  accessibilityLabel?: string;
};

export const ToggleSwitch = ({ isOn, disabled = false, onToggle, accessibilityLabel }: Props) => {
  // Runs the handler of the latest render, and drops presses while its promise is pending.
  const toggle = useSingleFlight(onToggle);
  // Starts at the off place, so a switch that is on when it first appears slides over.
  const shift = useSharedValue(0);
  // The knob of 27 starts 2 from the left; moved by 20 it ends at 49 of 51, which leaves the same
  // 2 on the right. A disabled switch rests at the left even when it is on, though it is still
  // announced as checked.
  const target = isOn && !disabled ? 20 : 0;
  useEffect(() => {
    shift.set(withTiming(target, { duration: 200, easing: Easing.linear }));
  }, [shift, target]);
  const knobPlace = useAnimatedStyle(() => ({ transform: [{ translateX: shift.get() }] }));
  return (
    <Pressable
      onPress={() => toggle()}
      disabled={disabled}
      accessibilityRole="switch"
      accessibilityState={{ checked: isOn, disabled }}
      accessibilityLabel={accessibilityLabel}
      style={styles.frame}
    >
      <View style={[styles.track, isOn && styles.on, disabled && styles.disabled]}>
        <Animated.View style={[styles.knob, disabled && styles.disabledKnob, knobPlace]} />
      </View>
    </Pressable>
  );
};

/**
 * In the track's style list `disabled` comes after `on`, so its grey wins when both apply.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: 16 },
  track: {
    justifyContent: "center",
    width: 51,
    height: 31,
    paddingLeft: 2,
    borderRadius: 16,
    backgroundColor: colors.GRAY4,
  },
  on: { backgroundColor: colors.MAIN5 },
  disabled: { backgroundColor: colors.GRAY2 },
  knob: { width: 27, height: 27, borderRadius: 14, backgroundColor: colors.WHITE },
  disabledKnob: { backgroundColor: "#D2D2D2" },
});
