import { type ReactNode, useEffect } from "react";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { interpolate, useAnimatedStyle } from "react-native-reanimated";

import { colors } from "@/constants";
import { onBackPress } from "@/platform/backPress";
import { FocusTrap } from "@/platform/focusTrap";
import { useEvent } from "@/platform/useEvent";

import { useAppearance } from "./useAppearance";

type Props = {
  /** Closes the dialog; called by a tap beside it and by the back button. Without it only its own controls close it. */
  onClose?: () => void;
  /** Of the box, on a window that has room for it. */
  maxWidth?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** What stays free beside the box. */
const SIDE = 20;

/** A white box in the middle of the dimmed screen. It takes every back press for as long as it stands. */
export const Dialog = ({ onClose, maxWidth = 400, style, children }: Props) => {
  const handleBackPress = useEvent(() => {
    onClose?.();
    return true;
  });
  useEffect(() => onBackPress(handleBackPress), [handleBackPress]);
  const appearance = useAppearance();
  const fade = useAnimatedStyle(() => ({ opacity: appearance.get() }));
  const growth = useAnimatedStyle(() => ({
    opacity: appearance.get(),
    transform: [{ scale: interpolate(appearance.get(), [0, 1], [0.94, 1]) }],
  }));
  return (
    <FocusTrap
      style={styles.screen}
      pointerEvents="box-none"
      backdrop={
        <Animated.View style={[styles.shade, fade]}>
          <Pressable
            style={StyleSheet.absoluteFill}
            onPress={onClose}
            accessibilityRole={onClose && "button"}
            accessibilityLabel={onClose && "닫기"}
            accessible={!!onClose}
            tabIndex={-1}
          />
        </Animated.View>
      }
    >
      <Animated.View style={[styles.frame, { maxWidth: maxWidth + 2 * SIDE }, growth]} pointerEvents="box-none">
        <View style={[styles.box, style]}>{children}</View>
      </Animated.View>
    </FocusTrap>
  );
};

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.4)" },
  frame: { width: "100%", maxHeight: "100%", paddingHorizontal: SIDE },
  box: { maxHeight: "100%", borderRadius: 24, backgroundColor: colors.WHITE },
});
