/*
 * Puts a native text field into a bordered box with a label that rises onto the edge. Focus and
 * typed text are tracked here just for the looks: together with `value` they decide the label's
 * place and size, and focus and `error` decide the colours. The text itself belongs to the parent
 * through `value`, or to the native field when that is left out.
 */
import { type ReactNode, type Ref, useContext, useImperativeHandle, useRef, useState } from "react";
import { type ColorValue, StyleSheet, TextInput, type TextInputProps, View } from "react-native";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";

import { colors, typoPresets } from "@/constants";
import { appPlatform } from "@/platform/app";
import { SheetTextInput } from "@/platform/sheetTextInput";

import { InsideSheetContext } from "../sheets/insideSheet";

export type InputProps = TextInputProps & {
  ref?: Ref<TextInput>;
  /** Stands in the empty field, and on its edge once there is something in it. */
  label?: string;
  error?: boolean;
  disabled?: boolean;
  /**
   * Seen only while the field has neither focus nor an error.
   */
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
  // Inside a sheet the field has to be the sheet's own kind. The two are different components, so
  // a change of this context on a mounted input would replace the field and lose its focus.
  const Field = useContext(InsideSheetContext) ? SheetTextInput : TextInput;
  // The box focuses the field through this ref, so the caller's `ref` is given the same object by
  // the handle instead of being attached directly.
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => field.current as TextInput);
  const [isFocused, setIsFocused] = useState(false);
  // Needed for fields without `value`, whose text is not known otherwise. Starting from
  // `defaultValue` puts the label up from the first render, clear of the prefilled text.
  const [typed, setTyped] = useState(props.defaultValue ?? "");
  // `value` wins even when it is empty, as `??` passes over null and undefined only: with `value`
  // "" and `typed` "abc" the label comes down once focus is gone.
  const isRaised = isFocused || (props.value ?? typed) !== "";
  // An error outranks focus, and focus outranks `outlineColor`. The label shares the first two
  // colours but is grey at rest, whatever the outline.
  const edge = error ? colors.ERROR : isFocused ? colors.MAIN5 : outlineColor;
  const labelColor = error || isFocused ? edge : colors.GRAY6;
  // The label is 22 high, so a top of -11 puts its middle right on the edge. At 16 its middle lies
  // at 27, plus 1 for the border: 28, half of the box's 56.
  const labelPlace = useAnimatedStyle(() => ({ top: withTiming(isRaised ? -11 : 16, { duration: 150 }) }));
  const labelSize = useAnimatedStyle(() => ({ fontSize: withTiming(isRaised ? 12 : 16, { duration: 150 }) }));
  // A labelled field holds its placeholder back until the label has risen, because at rest the two
  // would lie on top of each other.
  return (
    <View
      style={[styles.box, { borderColor: edge }, disabled && styles.disabled]}
      onPointerUp={() => !disabled && field.current?.focus()}
    >
      {!!label && (
        <Animated.View pointerEvents="none" style={[styles.label, labelPlace]}>
          {isRaised && <View style={[styles.gap, disabled && styles.disabled]} />}
          <Animated.Text
            allowFontScaling={false}
            numberOfLines={1}
            style={[styles.labelText, { color: labelColor }, labelSize]}
          >
            {label}
          </Animated.Text>
        </Animated.View>
      )}
      <Field
        ref={field}
        allowFontScaling={false}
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
          // `onFocus`, `onBlur` and `onChangeText` are taken out of `props` for this: left in, the
          // spread at the end would replace these handlers, and label and edge would stop
          // following the field.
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

/**
 * `gap` is 3 high to cover the 1-point border, and turns grey with the disabled box so that it
 * doesn't stand out. `minWidth: 0` lets the field make room for `right`.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 56,
    borderWidth: 1,
    borderRadius: 10,
    backgroundColor: colors.WHITE,
  },
  disabled: { backgroundColor: colors.GRAY2 },
  label: { position: "absolute", left: 12, zIndex: 1, justifyContent: "center", height: 22, paddingHorizontal: 4 },
  labelText: { fontFamily: typoPresets.LABEL1.fontFamily, lineHeight: 22 },
  /** Interrupts the field's edge behind the label. */
  gap: { position: "absolute", left: 0, right: 0, height: 3, backgroundColor: colors.WHITE },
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
