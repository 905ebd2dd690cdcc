/*
 * Draws a rounded panel with a fixed caption above whatever text the caller hands in, be it an
 * address or a message about the search for one.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { Typography } from "@/components";
import { colors } from "@/constants";

/**
 * `style` comes after the panel's own, so its values win.
 */
type Props = { text: string; style?: StyleProp<ViewStyle> };

/** Where the user is. */
export const AddressPanel = ({ text, style }: Props) => (
  <View style={[styles.panel, style]}>
    <Typography variant="H9_M" color="GRAY4">
      현재 위치
    </Typography>
    <Typography variant="H3_B" color="WHITE" textAlign="center" mt={8}>
      {text}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  panel: {
    alignItems: "center",
    marginHorizontal: 20,
    paddingVertical: 24,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: colors.GRAY11,
  },
});
