/*
 * Shows a centred message in a rounded box, with colours that the caller may replace.
 */
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { colors } from "@/constants";

import { Typo } from "../primitives/Typo";

type Props = { message: string; backgroundColor?: ColorValue; fontColor?: ColorValue; style?: StyleProp<ViewStyle> };

/**
 * `style` comes last in the list, so a background colour in it wins over `backgroundColor`.
 */
export const MessageBanner = ({ message, backgroundColor = colors.GRAY1, fontColor = colors.GRAY11, style }: Props) => (
  <View style={[styles.box, { backgroundColor }, style]}>
    <Typo type="BODY6" style={{ textAlign: "center", color: fontColor }}>
      {message}
    </Typo>
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: "center", paddingVertical: 10, paddingHorizontal: 8, borderRadius: 6 },
});
