import { BottomSheetTextInput } from "@gorhom/bottom-sheet";
import { type ReactNode, type Ref, useContext, useImperativeHandle, useRef, useState } from "react";
import { type ColorValue, StyleSheet, TextInput, type TextInputProps, View } from "react-native";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";

import { colors, typoPresets } from "@/constants";
import { appPlatform } from "@/platform/app";

import { InsideSheetContext } from "../sheets/insideSheet";

export type InputProps = TextInputProps & {
  ref?: Ref<TextInput>;
  /** Stands in the empty field, and on its edge once there is something in it. */
  label?: string;
  error?: boolean;
  disabled?: boolean;
  outlineColor?: ColorValue;
  /** A control at the end of the field. */
  right?: ReactNode;
};

/** The app's text field. */
export const Input = ({
  ref,
  label,
  error,
  disabled,
  outlineColor = colors.GRAY4,
  right,
  placeholder,
  style,
  onFocus,
  onBlur,
  onChangeText,
  ...props
}: InputProps) => {
  const Field = (useContext(InsideSheetContext) ? BottomSheetTextInput : TextInput) as typeof TextInput;
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => field.current as TextInput);
  const [isFocused, setIsFocused] = useState(false);
  const [typed, setTyped] = useState(props.defaultValue ?? "");
  const isRaised = isFocused || (props.value ?? typed) !== "";
  const edge = error ? colors.ERROR : isFocused ? colors.MAIN5 : outlineColor;
  const labelPlace = useAnimatedStyle(() => ({
    top: withTiming(isRaised ? -9 : 18, { duration: 150 }),
    fontSize: withTiming(isRaised ? 12 : 16, { duration: 150 }),
  }));
  return (
    <View
      style={[styles.box, { borderColor: edge }, isFocused && styles.focused, disabled && styles.disabled]}
      onPointerUp={() => !disabled && field.current?.focus()}
    >
      {!!label && (
        <Animated.Text
          numberOfLines={1}
          pointerEvents="none"
          style={[
            styles.label,
            { color: error ? colors.ERROR : isFocused ? colors.MAIN5 : colors.GRAY6 },
            isRaised && !disabled && styles.raisedLabel,
            labelPlace,
          ]}
        >
          {label}
        </Animated.Text>
      )}
      <Field
        ref={field}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="off"
        keyboardType="default"
        underlineColorAndroid="transparent"
        placeholder={label && !isRaised ? undefined : placeholder}
        placeholderTextColor={colors.GRAY6}
        selectionColor={appPlatform === "android" ? colors.ANDROID_SELECTION : undefined}
        editable={!disabled}
        accessibilityLabel={label ?? placeholder}
        aria-invalid={error}
        style={[styles.field, props.multiline && styles.multiline, disabled && styles.disabledField, style]}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
        onChangeText={(text) => {
          setTyped(text);
          onChangeText?.(text);
        }}
        {...props}
      />
      {right}
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 56,
    borderWidth: 1,
    borderRadius: 10,
    backgroundColor: colors.WHITE,
  },
  // The thicker edge grows inwards, so that nothing moves.
  focused: { borderWidth: 2, margin: 0, paddingHorizontal: 0 },
  disabled: { backgroundColor: colors.GRAY2 },
  label: { position: "absolute", left: 12, zIndex: 1, paddingHorizontal: 4, fontFamily: typoPresets.LABEL1.fontFamily },
  raisedLabel: { backgroundColor: colors.WHITE },
  field: {
    flex: 1,
    minWidth: 0,
    alignSelf: "stretch",
    paddingHorizontal: 16,
    fontFamily: typoPresets.LABEL1.fontFamily,
    fontSize: 16,
    lineHeight: 18,
    color: colors.GRAY11,
  },
  multiline: { paddingVertical: 18, textAlignVertical: "top" },
  disabledField: { color: colors.GRAY6 },
});
