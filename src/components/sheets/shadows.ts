/*
 * Spreads one white, top-rounded frame into two sheet styles that differ in their shadow.
 */
import type { ViewStyle } from "react-native";

import { colors, shadowPresets } from "@/constants";

const frame: ViewStyle = {
  backgroundColor: colors.WHITE,
  borderTopLeftRadius: 20,
  borderTopRightRadius: 20,
  shadowColor: colors.GRAY8,
};

export const strongSheetShadow: ViewStyle = { ...frame, ...shadowPresets.DP16 };
/**
 * Stands last, so 16 wins over any elevation from the preset.
 */
export const softSheetShadow: ViewStyle = { ...frame, ...shadowPresets.DP4, elevation: 16 };
