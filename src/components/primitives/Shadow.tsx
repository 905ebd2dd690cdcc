/*
 * Wraps its children in two views: the outer one carries the shadow and `style`, the inner one
 * `contentsStyle`.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

import { colors, type ShadowPresetName, shadowPresets } from "@/constants";

type Props = {
  type?: ShadowPresetName;
  style?: StyleProp<ViewStyle>;
  contentsStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * Later styles win, so a preset or `style` can replace the grey shadow colour.
 */
export const Shadow = ({ type, style, contentsStyle, children }: Props) => (
  <View style={[{ shadowColor: colors.GRAY8 }, type && shadowPresets[type], style]}>
    <View style={contentsStyle}>{children}</View>
  </View>
);
