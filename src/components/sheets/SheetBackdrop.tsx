import { Pressable, StyleSheet } from "react-native";
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated";

import { colors } from "@/constants";

type Props = {
  /** Where the sheet stands: -1 closed, from 0 on open. */
  position: SharedValue<number>;
  opacity: number;
  /** Without it a tap does nothing, but still doesn't reach the screen behind. */
  onPress?: () => void;
};

export const SheetBackdrop = ({ position, opacity, onPress }: Props) => {
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(position.get(), [-1, 0], [0, opacity], Extrapolation.CLAMP),
  }));
  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, styles.shade, fade]} pointerEvents="none" />
      <Pressable
        style={StyleSheet.absoluteFill}
        onPress={onPress}
        accessible={!!onPress}
        accessibilityRole="button"
        accessibilityLabel="닫기"
        tabIndex={-1}
      />
    </>
  );
};

const styles = StyleSheet.create({ shade: { backgroundColor: colors.BLACK } });
