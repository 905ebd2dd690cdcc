/*
 * Holds the named corner radii and the colours and fonts handed to React Navigation, drawn from
 * the shared palette and text presets so that a change there reaches both.
 */
import type { Theme } from "@react-navigation/native";

import { colors } from "./colors";
import { typoPresets } from "./typography";

/** Corner radii by name. */
export const radii = {
  none: 0,
  xs: 6,
  sm: 12,
  md: 18,
  lg: 24,
  xl: 30,
  "2xl": 36,
  "3xl": 42,
  full: 9999,
} as const;

/**
 * The const assertion keeps "400" a literal, as the theme's type accepts only certain weights.
 */
const regular = { fontFamily: typoPresets.BODY1.fontFamily, fontWeight: "400" } as const;
const medium = { fontFamily: typoPresets.H1_M.fontFamily, fontWeight: "500" } as const;
const bold = { fontFamily: typoPresets.H1_B.fontFamily, fontWeight: "700" } as const;

const app: Theme = {
  dark: false,
  colors: {
    primary: colors.MAIN5,
    background: colors.WHITE,
    card: colors.WHITE,
    text: colors.GRAY11,
    border: colors.GRAY4,
    notification: colors.MAIN5,
  },
  fonts: { regular, medium, bold, heavy: bold },
};

export const themes = {
  /** The theme of the navigation container. */
  app,
};
