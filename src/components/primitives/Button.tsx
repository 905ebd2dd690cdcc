/*
 * Combines the look for a type, size and disabled state with a press handler that runs one press
 * at a time. The look is computed elsewhere; here it is spread over the box, the label and the
 * spinner, which borrows the label's colour.
 */
import type { ReactNode } from "react";
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { useSingleFlight } from "@/hooks/useSingleFlight";

import { type ButtonSize, type ButtonType, getButtonStyle, getLabelStyle, getLabelTypo } from "./buttonLooks";
import { Pressable, type PressableProps } from "./Pressable";
import { Typo } from "./Typo";

type Props = Omit<PressableProps, "children" | "onPress"> & {
  type?: ButtonType;
  size?: ButtonSize;
  label?: string;
  /** Covers the label with a spinner; the button stays pressable. */
  isLoading?: boolean;
  contentsStyle?: StyleProp<ViewStyle>;
  /** While a promise that it gave is pending, further presses are ignored. */
  onPress?: () => unknown;
  /** Drawn in place of label and spinner. */
  children?: ReactNode;
};

/**
 * Children replace label and spinner unless they are null or undefined. While loading, the label
 * stays in place under a spinner with the box's own background, so the button keeps its width.
 */
export const Button = ({
  type = "solid-purple",
  size = "H_56",
  disabled,
  label,
  isLoading,
  contentsStyle,
  onPress,
  children,
  ...props
}: Props) => {
  const press = useSingleFlight(onPress);
  const boxStyle = getButtonStyle(type, size, !!disabled);
  const labelStyle = getLabelStyle(type, !!disabled);
  // The handler is called without the press event. The remaining props come last, so a caller's
  // accessibilityLabel wins over the label, and its accessibilityState replaces the whole object,
  // busy included.
  return (
    <Pressable
      disabled={disabled}
      onPress={() => press()}
      accessibilityLabel={label}
      accessibilityState={{ disabled: !!disabled, busy: !!isLoading }}
      {...props}
    >
      <View style={[styles.contents, boxStyle, contentsStyle]}>
        {children ?? (
          <>
            {!!label && (
              <Typo type={getLabelTypo(size)} style={[styles.label, labelStyle]}>
                {label}
              </Typo>
            )}
            {isLoading && (
              <ActivityIndicator
                size="small"
                color={labelStyle.color}
                style={[StyleSheet.absoluteFill, { backgroundColor: boxStyle.backgroundColor }]}
              />
            )}
          </>
        )}
      </View>
    </Pressable>
  );
};

/**
 * Hidden overflow clips the spinner's square background to the box's shape.
 */
const styles = StyleSheet.create({
  contents: { flexDirection: "row", overflow: "hidden" },
  label: { textAlign: "center" },
});
