import type { ReactNode, Ref } from "react";
import { type StyleProp, StyleSheet, TextInput, type TextInputProps, View, type ViewStyle } from "react-native";

import { colors, typoPresets } from "@/constants";
import { cutText } from "@/utils";

import { Typography } from "../primitives/Typography";
import { SectionTitle } from "./SectionTitle";

type Props = Omit<TextInputProps, "style" | "multiline" | "maxLength"> & {
  ref?: Ref<TextInput>;
  title: string;
  isRequired?: boolean;
  value: string;
  /** The most characters. */
  limit: number;
  /** What becomes of a text that would be longer: its end is left out, or the change isn't taken at all. */
  overflow?: "cut" | "refuse";
  onOverflow?: () => void;
  height?: number;
  style?: StyleProp<ViewStyle>;
  /** Lies over the field. */
  children?: ReactNode;
};

/** The field for a longer text, with its title and its length. */
export const TextBox = ({
  ref,
  title,
  isRequired = true,
  value,
  limit,
  overflow = "cut",
  onOverflow,
  height = 160,
  onChangeText,
  style,
  children,
  ...props
}: Props) => (
  <View style={style}>
    <SectionTitle isRequired={isRequired}>{title}</SectionTitle>
    <View style={[styles.box, { height }]}>
      <TextInput
        ref={ref}
        multiline
        allowFontScaling={false}
        value={value}
        onChangeText={(text) => {
          if (text.length > limit) onOverflow?.();
          if (text.length <= limit || overflow === "cut") onChangeText?.(cutText(text, limit));
        }}
        placeholderTextColor={colors.GRAY6}
        accessibilityLabel={title}
        style={styles.field}
        {...props}
      />
      {children}
    </View>
    <Typography variant="BODY8" color="GRAY6" textAlign="right" mt={6}>
      {`${value.length} / ${limit}`}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: colors.GRAY3, borderRadius: 10 },
  field: {
    flex: 1,
    padding: 16,
    fontFamily: typoPresets.BODY5.fontFamily,
    fontSize: 16,
    lineHeight: 24,
    color: colors.GRAY11,
    textAlignVertical: "top",
  },
});
