/*
 * Draws the rounded button with an optional icon before its label and optional children after it,
 * coloured by one of four looks.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

import { Pressable, shadowPresets, Typo } from "@/components";
import { colors } from "@/constants";

type Look = "white" | "black" | "purple" | "grey";

const looks: Record<Look, { background: string; text: string }> = {
  white: { background: colors.WHITE, text: colors.GRAY11 },
  black: { background: colors.GRAY11, text: colors.WHITE },
  purple: { background: colors.MAIN5, text: colors.WHITE },
  grey: { background: colors.GRAY2, text: colors.GRAY5 },
};

/**
 * Leaving isSelected out makes the pill a plain button to screen readers; false makes it an
 * unchecked radio button.
 */
type Props = {
  label: string;
  look?: Look;
  /**
   * Takes the place of the look's text colour; left undefined, the look decides.
   */
  textColor?: string;
  /** Before the text. */
  icon?: ReactNode;
  /**
   * Blocks presses and is announced, but doesn't change the colours; callers pass the grey look
   * themselves.
   */
  disabled?: boolean;
  /** For one of several of which one is chosen. */
  isSelected?: boolean;
  onPress: () => void;
  /**
   * Applied last, so it can override the pill's own layout and background.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A round button that floats over the map. */
export const Pill = ({
  label,
  look = "white",
  textColor,
  icon,
  disabled,
  isSelected,
  onPress,
  style,
  children,
}: Props) => (
  <Pressable
    style={[styles.pill, { backgroundColor: looks[look].background }, style]}
    opacity={0.8}
    disabled={disabled}
    onPress={onPress}
    accessibilityLabel={label}
    accessibilityRole={isSelected === undefined ? "button" : "radio"}
    accessibilityState={{ disabled, checked: isSelected }}
  >
    {icon}
    <Typo type="H9_M" style={{ color: textColor ?? looks[look].text }}>
      {label}
    </Typo>
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    paddingHorizontal: 12,
    paddingVertical: 9,
    borderRadius: 999,
    ...shadowPresets.MAP_DP2,
  },
});
