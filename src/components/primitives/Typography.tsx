import type { ReactNode, Ref } from "react";
import { Text, type TextProps, type TextStyle } from "react-native";

import { type ColorName, colors } from "@/constants/colors";
import { type TypoPresetName, typoPresets } from "@/constants/typography";
import { keepTogether } from "@/utils/keepTogether";

type Margins = { mt?: number; mb?: number; ml?: number; mr?: number; mx?: number; my?: number };

export type TypographyProps = TextProps &
  Margins &
  Pick<TextStyle, "textAlign" | "flex" | "fontSize" | "lineHeight"> & {
    ref?: Ref<Text>;
    variant?: TypoPresetName;
    /** For a run inside another text: it keeps that text's style and adds only its own properties. */
    inherit?: boolean;
    color?: ColorName;
    bold?: boolean;
    underline?: boolean;
  };

const keepWordsTogether = (part: ReactNode) => (typeof part === "string" ? keepTogether(part) : part);

/** A text in one of the app's styles. The phone's own font size doesn't change it. */
export const Typography = ({
  variant = "BODY1",
  inherit = false,
  color,
  bold,
  underline,
  textAlign,
  flex,
  fontSize,
  lineHeight,
  mt,
  mb,
  ml,
  mr,
  mx,
  my,
  style,
  children,
  ...props
}: TypographyProps) => (
  <Text
    allowFontScaling={false}
    // Both keep a lone word off the last line; an iPhone's standard also breaks Korean lines only between words.
    lineBreakStrategyIOS="standard"
    textBreakStrategy="balanced"
    style={[
      !inherit && typoPresets[variant],
      color && { color: colors[color] },
      bold && { fontFamily: typoPresets.H1_B.fontFamily },
      underline && { textDecorationLine: "underline" },
      textAlign && { textAlign },
      // In a browser a long address would keep its width, and push what stands beside the text off the screen.
      flex !== undefined && { flex, minWidth: 0 },
      fontSize !== undefined && { fontSize },
      lineHeight !== undefined && { lineHeight },
      {
        marginTop: mt ?? my,
        marginBottom: mb ?? my,
        marginLeft: ml ?? mx,
        marginRight: mr ?? mx,
      },
      style,
    ]}
    {...props}
  >
    {Array.isArray(children) ? children.map(keepWordsTogether) : keepWordsTogether(children)}
  </Text>
);
