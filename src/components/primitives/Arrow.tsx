/*
 * Draws all its arrows from two pictures, with and without a shaft, by rotating them inside a
 * pressable.
 */
import { Image, type StyleProp, type ViewStyle } from "react-native";

import { icons } from "@/assets";

import { Pressable } from "./Pressable";

/**
 * Clockwise turns of a picture that points left, hence 0 for left and 90 for up.
 */
const turns = { left: "0deg", up: "90deg", right: "180deg", down: "270deg" };

type Props = {
  /** With a shaft, or without. */
  arrowType?: "direction" | "chevron";
  direction?: keyof typeof turns;
  size?: number;
  tintColor?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  accessibilityLabel?: string;
};

/**
 * Only the left arrow has a spoken name by default; for other directions the caller has to give
 * one.
 */
export const Arrow = ({
  arrowType = "direction",
  direction = "left",
  size = 32,
  tintColor,
  style,
  onPress,
  accessibilityLabel = direction === "left" ? "뒤로" : undefined,
}: Props) => (
  <Pressable style={style} onPress={onPress} accessibilityLabel={accessibilityLabel}>
    <Image
      source={arrowType === "chevron" ? icons.CHEVRON_LEFT : icons.ARROW_LEFT}
      tintColor={tintColor}
      style={{ width: size, height: size, transform: [{ rotate: turns[direction] }] }}
      accessible={false}
    />
  </Pressable>
);
