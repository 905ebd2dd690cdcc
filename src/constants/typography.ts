/*
 * Defines the shared text styles as a table of font family, size and line height, built by one
 * small helper. The table's keys also serve as a type, so code that takes a style by name is
 * checked against it.
 */
import type { TextStyle } from "react-native";

/**
 * The weight is part of the family name, so the presets carry no fontWeight of their own.
 */
const BOLD = "SpoqaHanSansNeo-Bold";
const MEDIUM = "SpoqaHanSansNeo-Medium";
const REGULAR = "SpoqaHanSansNeo-Regular";

/**
 * Family and size are required, since React Native's own type leaves them optional; only the line
 * height may be missing.
 */
type TypoPreset = Required<Pick<TextStyle, "fontFamily" | "fontSize">> & Pick<TextStyle, "lineHeight">;

/**
 * Without a line height the key is left out instead of being set to undefined, so spreading such a
 * preset over another style leaves that style's line height alone.
 */
const style = (fontFamily: string, fontSize: number, lineHeight?: number): TypoPreset =>
  lineHeight === undefined ? { fontFamily, fontSize } : { fontFamily, fontSize, lineHeight };

/** The text styles. The labels keep the natural line height of their text. */
export const typoPresets = {
  DISPLAY1: style(BOLD, 48, 68),
  DISPLAY2: style(BOLD, 40, 56),
  DISPLAY3: style(BOLD, 32, 44),

  H1_B: style(BOLD, 28, 40),
  H2_B: style(BOLD, 24, 34),
  H3_B: style(BOLD, 22, 30),
  H4_B: style(BOLD, 20, 28),
  H5_B: style(BOLD, 18, 26),
  H6_B: style(BOLD, 17, 24),
  H7_B: style(BOLD, 16, 22),
  H8_B: style(BOLD, 15, 20),
  H9_B: style(BOLD, 14, 20),
  H10_B: style(BOLD, 13, 18),
  H11_B: style(BOLD, 12, 16),

  H1_M: style(MEDIUM, 28, 40),
  H2_M: style(MEDIUM, 24, 34),
  H3_M: style(MEDIUM, 22, 30),
  H4_M: style(MEDIUM, 20, 28),
  H5_M: style(MEDIUM, 18, 26),
  H6_M: style(MEDIUM, 17, 24),
  H7_M: style(MEDIUM, 16, 22),
  H8_M: style(MEDIUM, 15, 20),
  H9_M: style(MEDIUM, 14, 20),
  H10_M: style(MEDIUM, 13, 18),
  H11_M: style(MEDIUM, 12, 16),
  H12_M: style(MEDIUM, 11, 16),

  BODY1: style(REGULAR, 24, 36),
  BODY2: style(REGULAR, 22, 34),
  BODY3: style(REGULAR, 20, 30),
  BODY4: style(REGULAR, 18, 28),
  BODY5: style(REGULAR, 16, 24),
  BODY6: style(REGULAR, 15, 22),
  BODY7: style(REGULAR, 14, 20),
  BODY8: style(REGULAR, 13, 20),
  BODY9: style(REGULAR, 12, 18),
  BODY10: style(REGULAR, 8, 12),

  BUTTON1: style(MEDIUM, 18, 26),
  BUTTON2: style(MEDIUM, 16, 24),
  BUTTON3: style(MEDIUM, 15, 22),
  BUTTON4: style(MEDIUM, 14, 20),
  BUTTON5: style(MEDIUM, 12, 18),
  BUTTON6: style(MEDIUM, 10, 14),

  LABEL1: style(REGULAR, 16),
  LABEL2: style(REGULAR, 14),
  LABEL3: style(REGULAR, 12),
} as const;

/**
 * Derived from the table: a new preset is accepted at once, and removing one turns its remaining
 * uses into type errors.
 */
export type TypoPresetName = keyof typeof typoPresets;
