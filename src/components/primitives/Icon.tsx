import { Image, type ImageStyle, type StyleProp } from "react-native";

import { icons } from "@/assets";
import { type ColorName, colors } from "@/constants";

type Props = {
  name: keyof typeof icons;
  size?: number;
  /** Paints the whole picture; without it the picture keeps its own colours. */
  color?: ColorName;
  /** Read out where the picture alone says what a text beside it means. */
  label?: string;
  style?: StyleProp<ImageStyle>;
};

/**
 * A picture that accompanies a text or a control, silent to screen readers unless it has a label. It never has an `alt`,
 * not even an empty one: phones would stop at it.
 */
export const Icon = ({ name, size = 24, color, label, style }: Props) => (
  <Image
    source={icons[name]}
    tintColor={color && colors[color]}
    style={[{ width: size, height: size }, style]}
    resizeMode="contain"
    accessible={false}
    accessibilityLabel={label}
  />
);
