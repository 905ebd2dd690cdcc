import { StyleSheet } from "react-native";

import { colors, shadowPresets } from "@/constants";

import { Pressable, type PressableProps } from "./Pressable";

type Props = Omit<PressableProps, "accessibilityLabel"> & {
  /** What a press does, for those who can't see the icon. */
  label: string;
};

/** An icon on a round white ground, over a map. */
export const MapButton = ({ label, style, ...props }: Props) => (
  <Pressable accessibilityLabel={label} style={[styles.button, style]} {...props} />
);

const styles = StyleSheet.create({
  button: {
    alignItems: "center",
    justifyContent: "center",
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: colors.WHITE,
    ...shadowPresets.MAP_DP2,
  },
});
