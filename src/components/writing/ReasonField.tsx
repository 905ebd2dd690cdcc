/*
 * Draws a text box of fixed height for several lines. The caller's props come after the defaults
 * and so replace them, while `style` is kept out by the type.
 */
import { StyleSheet, TextInput, type TextInputProps } from "react-native";

import { colors, strings, typoPresets } from "@/constants";

/** For a reason in the user's own words. */
export const ReasonField = (props: Omit<TextInputProps, "style">) => (
  <TextInput
    multiline
    allowFontScaling={false}
    placeholder={strings.REQUEST_PLEASE_ENTER_REASON}
    placeholderTextColor={colors.GRAY6}
    accessibilityLabel={strings.REQUEST_PLEASE_ENTER_REASON}
    style={styles.field}
    {...props}
  />
);

/**
 * Of 160, padding takes 32 and the border 2; the 126 left show five lines of 24.
 */
const styles = StyleSheet.create({
  field: {
    height: 160,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.GRAY3,
    borderRadius: 10,
    fontFamily: typoPresets.BODY5.fontFamily,
    fontSize: 16,
    lineHeight: 24,
    color: colors.GRAY11,
    textAlignVertical: "top",
  },
});
