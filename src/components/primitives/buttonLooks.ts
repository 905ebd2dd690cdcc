/*
 * Turns a button's type, size and disabled state into styles. Type and state choose the colours,
 * size chooses the padding, corners and label preset, and the two tables don't depend on each
 * other. The box and label functions both go through `lookOf`, so they need the same type and
 * state to match.
 */
import type { TextStyle, ViewStyle } from "react-native";

import { type ColorName, colors, type TypoPresetName } from "@/constants";

/**
 * Colour names, not values. A look without `background` or `border` leaves those properties out of
 * the style altogether.
 */
type Look = { background?: ColorName; border?: ColorName; label: ColorName };

/** The looks of each type: as it is, and disabled. */
const types = {
  "solid-purple": [
    { background: "MAIN5", label: "WHITE" },
    { background: "GRAY4", label: "WHITE" },
  ],
  "solid-black": [
    { background: "GRAY11", label: "WHITE" },
    { background: "GRAY4", label: "WHITE" },
  ],
  "solid-light-purple": [
    { background: "MAIN1", label: "MAIN5" },
    { background: "GRAY2", label: "GRAY4" },
  ],
  "solid-light-gray": [
    { background: "GRAY2", label: "GRAY8" },
    { background: "GRAY2", label: "GRAY4" },
  ],
  "solid-opaque": [{ label: "GRAY8" }, { background: "GRAY2", label: "GRAY4" }],
  "outline-purple": [
    { background: "WHITE", border: "MAIN5", label: "MAIN5" },
    { background: "WHITE", border: "GRAY4", label: "GRAY4" },
  ],
  "outline-black": [
    { background: "WHITE", border: "GRAY4", label: "GRAY8" },
    { background: "WHITE", border: "GRAY4", label: "GRAY4" },
  ],
} satisfies Record<string, [Look, Look]>;

/** Each is named after the height that its padding and its label's line give. */
const sizes = {
  H_56: { box: { borderRadius: 8, paddingVertical: 16, paddingHorizontal: 20 }, label: "BUTTON2" },
  H_48: { box: { borderRadius: 8, paddingVertical: 12, paddingHorizontal: 20 }, label: "BUTTON2" },
  H_32: { box: { borderRadius: 5, paddingVertical: 7, paddingHorizontal: 14 }, label: "BUTTON5" },
  H_26: { box: { borderRadius: 4, paddingVertical: 6, paddingHorizontal: 10 }, label: "BUTTON6" },
} satisfies Record<string, { box: ViewStyle; label: TypoPresetName }>;

/**
 * Taken from the tables' keys, so a new entry there is at once a valid type or size.
 */
export type ButtonType = keyof typeof types;
export type ButtonSize = keyof typeof sizes;

/**
 * Each pair holds the normal look first and the disabled one second; an undefined `disabled`
 * counts as enabled.
 */
const lookOf = (type: ButtonType, disabled?: boolean): Look => types[type][disabled ? 1 : 0];

export const getButtonStyle = (type: ButtonType, size: ButtonSize, disabled?: boolean): ViewStyle => {
  const { background, border } = lookOf(type, disabled);
  // For an enabled "solid-opaque" neither spread adds anything, so the box gets only its
  // alignment, padding and corners. Disabled, the same type gains a GRAY2 ground.
  return {
    alignItems: "center",
    justifyContent: "center",
    ...(background && { backgroundColor: colors[background] }),
    ...(border && { borderWidth: 1, borderColor: colors[border] }),
    ...sizes[size].box,
  };
};

export const getLabelStyle = (type: ButtonType, disabled?: boolean): TextStyle => ({
  color: colors[lookOf(type, disabled).label],
});

/**
 * The preset depends on size alone; the label's colour comes separately from `getLabelStyle`.
 */
export const getLabelTypo = (size: ButtonSize): TypoPresetName => sizes[size].label;
