import type { Ref } from "react";
import {
  Pressable as ToolkitPressable,
  type PressableProps as ToolkitPressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from "react-native";

import { rememberPress } from "@/platform/focusTrap";

export type PressableProps = Omit<ToolkitPressableProps, "style"> & {
  ref?: Ref<View>;
  /** The element's opacity while a finger is down. */
  opacity?: number;
  style?: StyleProp<ViewStyle>;
};

export const Pressable = ({
  opacity = 0.6,
  hitSlop = 8,
  style,
  accessible = true,
  onPress,
  accessibilityState: { busy, checked, disabled, expanded, selected } = {},
  ...props
}: PressableProps) => (
  <ToolkitPressable
    accessible={accessible}
    accessibilityRole={accessible ? "button" : "none"}
    // Browsers know nothing of `accessible`.
    tabIndex={accessible ? undefined : -1}
    // Browsers know the states by these names only, phones by both.
    aria-busy={busy}
    aria-checked={checked}
    aria-disabled={disabled}
    aria-expanded={expanded}
    aria-selected={selected}
    hitSlop={hitSlop}
    onPress={
      onPress &&
      ((event) => {
        rememberPress(event);
        onPress(event);
      })
    }
    style={({ pressed }) => [pressed && { opacity }, style]}
    {...props}
  />
);
