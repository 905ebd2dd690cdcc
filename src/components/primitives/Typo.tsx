import { Text, type TextProps } from "react-native";

import { type TypoPresetName, typoPresets } from "@/constants";

/** A text in one of the app's styles; its colour stands in `style`. The phone's own font size doesn't change it. */
export const Typo = ({ type, style, ...props }: TextProps & { type?: TypoPresetName }) => (
  <Text
    allowFontScaling={false}
    lineBreakStrategyIOS="hangul-word"
    style={[type && typoPresets[type], style]}
    {...props}
  />
);
