import { Image, type ImageStyle, type StyleProp } from "react-native";

import { icons } from "@/assets";
import { type ColorName, colors } from "@/constants";

type Props = {
  name: keyof typeof icons;
  size?: number;
  /** Paints the whole picture; without it the picture keeps its own colours. */
  color?: ColorName;
  style?: StyleProp<ImageStyle>;
};

/** A picture that only accompanies a text or a control, and is silent to screen readers. */
export const Icon = ({ name, size = 24, color, style }: Props) => (
  <Image
    source={icons[name]}
    tintColor={color && colors[color]}
    style={[{ width: size, height: size }, style]}
    resizeMode="contain"
    alt=""
    accessible={false}
  />
);
