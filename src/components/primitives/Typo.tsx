import { Text, type TextProps } from "react-native";

import { type TypoPresetName, typoPresets } from "@/constants";

/** A text in one of the app's styles; its colour stands in `style`. */
export const Typo = ({ type, style, ...props }: TextProps & { type?: TypoPresetName }) => (
  <Text lineBreakStrategyIOS="hangul-word" style={[type && typoPresets[type], style]} {...props} />
);
