/*
 * Draws the two tab labels with an underline that slides beneath the current one. It holds no
 * choice of its own: a press calls onChange, and the underline and the label colours move once the
 * parent passes a new value.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { interpolateColor, useAnimatedStyle } from "react-native-reanimated";

import { Pressable, typoPresets, useSafeAreaInsets } from "@/components";
import { colors, Tab as MapTab } from "@/constants";
import { useDimensions } from "@/hooks";

import { useTransition } from "./useTransition";

const MARGIN = 16;

type Props = { value: MapTab; onChange: (tab: MapTab) => void };

/** Switches between the two modes of the map. */
export const Tab = memo(function Tab({ value, onChange }: Props) {
  const { top } = useSafeAreaInsets();
  const { width } = useDimensions().window;
  // Half of what the margins leave, the same as one label's width. For a width of 390: (390 - 32)
  // / 2 = 179.
  const barWidth = (width - 2 * MARGIN) / 2;
  // The underline starts at left: MARGIN, so 0 puts it under the first label and barWidth under
  // the second.
  const offset = useTransition(value === MapTab.CHECK_IN_MISSION ? 0 : barWidth);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  return (
    <View style={[styles.row, { paddingTop: top + MARGIN }]} accessibilityRole="tablist">
      <Label text="체크인" tab={MapTab.CHECK_IN_MISSION} current={value} onPress={onChange} />
      <Label text="킥보드" tab={MapTab.KICKBOARD_MISSION} current={value} onPress={onChange} />
      <Animated.View style={[styles.indicator, { width: barWidth }, slide]} />
    </View>
  );
});

type LabelProps = { text: string; tab: MapTab; current: MapTab; onPress: (tab: MapTab) => void };

const Label = ({ text, tab, current, onPress }: LabelProps) => {
  // Each label has its own transition, so on a change one goes towards GRAY11 while the other goes
  // back to GRAY8.
  const emphasis = useTransition(tab === current ? 1 : 0);
  const color = useAnimatedStyle(() => ({
    color: interpolateColor(emphasis.get(), [0, 1], [colors.GRAY8, colors.GRAY11]),
  }));
  return (
    <Pressable
      style={styles.label}
      opacity={0.5}
      onPress={() => onPress(tab)}
      accessibilityRole="tab"
      accessibilityState={{ selected: tab === current }}
    >
      <Animated.Text allowFontScaling={false} style={[typoPresets.H8_M, color]}>
        {text}
      </Animated.Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", paddingHorizontal: MARGIN, backgroundColor: colors.WHITE },
  label: { flex: 1, alignItems: "center", paddingBottom: 8 },
  indicator: { position: "absolute", left: MARGIN, bottom: 0, height: 2, backgroundColor: colors.GRAY11 },
});
