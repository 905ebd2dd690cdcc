/*
 * Draws radio buttons that share one selection through a context or, outside a group, each keep
 * their own. A press in a group goes up through the context to the group, which tells its caller
 * and hands the new value back down. A radio is selected when its value is strictly equal to the
 * group's.
 */
import { createContext, type ReactNode, useContext, useEffect, useState } from "react";
import { StyleSheet, TouchableOpacity } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

import { colors } from "@/constants";
import { useEvent } from "@/platform/useEvent";

type SharedValue = { value: unknown; setValue: (value: unknown) => void };

/** Null outside a group, where a radio stands alone. */
const RadioContext = createContext<SharedValue>({ value: null, setValue: () => {} });

type GroupProps<Value> = {
  /** The selected value, when the caller controls it. */
  value?: Value;
  onChange: (value: Value) => void;
  children?: ReactNode;
};

export const RadioGroup = <Value,>({ value: given, onChange, children }: GroupProps<Value>) => {
  // With nothing given the selection starts at 0, so a radio whose value is 0 is selected at
  // first.
  const [value, setOwnValue] = useState<unknown>(given ?? 0);
  const [lastGiven, setLastGiven] = useState(given);
  // Compared while rendering, so the caller's new value shows without a frame of the old one. A
  // change to undefined leaves the present selection.
  if (given !== lastGiven) {
    setLastGiven(given);
    setOwnValue(given ?? value);
  }
  const setValue = useEvent((next: unknown) => {
    onChange(next as Value);
    setOwnValue(next);
  });
  return <RadioContext.Provider value={{ value, setValue }}>{children}</RadioContext.Provider>;
};

export const Radio = ({ value, accessibilityLabel }: { value?: unknown; accessibilityLabel?: string }) => {
  const group = useContext(RadioContext);
  const [isOwnSelected, setIsOwnSelected] = useState(false);
  // Null marks the lack of a group, so it can't serve as a radio's value within one.
  const isInGroup = group.value !== null;
  const isSelected = isInGroup ? group.value === value : isOwnSelected;

  // At 0.4 the dot of 22 shrinks to 8.8 and bares the ring's colour; at 1 it leaves a rim of 1.
  const dot = useSharedValue(isSelected ? 0.4 : 1);
  useEffect(() => {
    dot.set(withTiming(isSelected ? 0.4 : 1, { duration: 200 }));
  }, [dot, isSelected]);
  const dotSize = useAnimatedStyle(() => ({ transform: [{ scale: dot.get() }] }));

  return (
    <TouchableOpacity
      activeOpacity={0.5}
      hitSlop={10}
      onPress={() => (isInGroup ? group.setValue(value) : setIsOwnSelected(!isOwnSelected))}
      accessibilityRole="radio"
      aria-checked={isSelected}
      accessibilityLabel={accessibilityLabel}
      style={[styles.ring, isSelected && styles.selected]}
    >
      <Animated.View style={[styles.dot, dotSize]} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  ring: {
    alignItems: "center",
    justifyContent: "center",
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: colors.GRAY4,
  },
  selected: { backgroundColor: colors.MAIN5 },
  dot: { width: 22, height: 22, borderRadius: 11, backgroundColor: colors.WHITE },
});
