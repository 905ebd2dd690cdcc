import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { Pressable, type PressableProps } from "@/components";
import { colors, shadowPresets } from "@/constants";

/** The white card that most of the feed stands on. With `onPress` all of it is a button. */
export const Panel = ({ style, onPress, ...props }: PressableProps & { style?: StyleProp<ViewStyle> }) =>
  onPress ? (
    <Pressable opacity={0.7} hitSlop={0} onPress={onPress} style={[styles.panel, style]} {...props} />
  ) : (
    <View style={[styles.panel, style]}>{props.children as React.ReactNode}</View>
  );

const styles = StyleSheet.create({
  panel: {
    borderRadius: 20,
    backgroundColor: colors.WHITE,
    shadowColor: colors.GRAY8,
    ...shadowPresets.DP2,
  },
});
