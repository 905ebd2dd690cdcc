/*
 * Draws a round icon button that floats over its parent and hands each press to `onPress`; finding
 * the user and moving the map are left to the caller.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

import { colors, shadowPresets } from "@/constants";

import { Icon } from "../primitives/Icon";
import { Pressable } from "../primitives/Pressable";

/** Over a map: takes it to where the user is. */
export const LocateButton = ({ onPress, style }: { onPress: () => unknown; style: StyleProp<ViewStyle> }) => (
  <Pressable accessibilityLabel="내 위치로" onPress={onPress} style={[styles.button, style]}>
    <Icon name="CURRENT_LOCATION" />
  </Pressable>
);

/**
 * Positioned absolutely but without offsets: the caller's `style`, applied last, decides the
 * place.
 */
const styles = StyleSheet.create({
  button: {
    position: "absolute",
    alignItems: "center",
    justifyContent: "center",
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: colors.WHITE,
    ...shadowPresets.MAP_DP2,
  },
});
