/*
 * Draws a square tile with a camera icon and a count such as 2/5, and leaves the press to the
 * caller.
 */
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from "react-native";

import { colors } from "@/constants";

import { Icon } from "../primitives/Icon";
import { Typography } from "../primitives/Typography";

type Props = TouchableOpacityProps & {
  /** Photos chosen so far. */
  current: number;
  /**
   * Only shown, never compared with `current`: at 5/5 the tile still takes presses unless the
   * caller passes `disabled`.
   */
  max: number;
};

/**
 * `style` is taken out of the rest so that it adds to the tile's look; the other props come last
 * and replace the defaults, the accessibility label included.
 */
export const AddPhoto = ({ current, max, style, ...props }: Props) => (
  <TouchableOpacity
    activeOpacity={0.5}
    accessibilityRole="button"
    accessibilityLabel={`사진 추가 ${current}/${max}`}
    style={[styles.tile, style]}
    {...props}
  >
    <Icon name="CAMERA" />
    <Typography variant="H12_M" color="GRAY11" mt={2}>
      {`${current}/${max}`}
    </Typography>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  tile: {
    alignItems: "center",
    justifyContent: "center",
    width: 72,
    height: 72,
    borderWidth: 1,
    borderColor: colors.GRAY4,
    borderRadius: 6,
  },
});
