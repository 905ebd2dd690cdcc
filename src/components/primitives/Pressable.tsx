import type { Ref } from "react";
import {
  Pressable as ToolkitPressable,
  type PressableProps as ToolkitPressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from "react-native";

export type PressableProps = Omit<ToolkitPressableProps, "style"> & {
  ref?: Ref<View>;
  /** The element's opacity while a finger is down. */
  opacity?: number;
  style?: StyleProp<ViewStyle>;
};

export const Pressable = ({ opacity = 0.6, hitSlop = 8, style, ...props }: PressableProps) => (
  <ToolkitPressable
    accessibilityRole="button"
    hitSlop={hitSlop}
    style={({ pressed }) => [pressed && { opacity }, style]}
    {...props}
  />
);
