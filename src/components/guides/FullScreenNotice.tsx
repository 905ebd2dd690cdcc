/*
 * Lays out a title, a description, a picture and one button from top to bottom. The picture's area
 * takes all the height that the rest leaves, which keeps the button at the bottom.
 */
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { Button } from "../primitives/Button";
import { Typography } from "../primitives/Typography";

type Props = {
  title: string;
  description: string;
  logo: ImageSourcePropType;
  button: string;
  onPress: () => unknown;
  /**
   * Applied after the column's own style, so it can override even the flex that fills the screen.
   */
  style?: StyleProp<ViewStyle>;
};

/** A whole screen that says one thing and has one way on. */
export const FullScreenNotice = ({ title, description, logo, button, onPress, style }: Props) => (
  <View style={[styles.column, style]}>
    <Typography variant="H2_M" color="GRAY11" accessibilityRole="header">
      {title}
    </Typography>
    <Typography variant="BODY5" color="GRAY8" mt={12}>
      {description}
    </Typography>
    <View style={styles.middle}>
      <Image source={logo} style={styles.picture} resizeMode="contain" />
    </View>
    <Button label={button} onPress={onPress} style={styles.button} />
  </View>
);

/**
 * The picture's height follows from its width, 250 wide giving 208 high, and is capped by the
 * space in the middle, so a low screen doesn't push the button away.
 */
const styles = StyleSheet.create({
  column: { flex: 1 },
  middle: { flex: 1, justifyContent: "center" },
  picture: { width: "100%", height: "auto", maxHeight: "100%", aspectRatio: 125 / 104 },
  button: { marginTop: 32 },
});
