/*
 * Draws the spin button and, below it, an underlined link. It keeps no state and sends no events:
 * both presses go straight to the caller's handlers.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { Button, Pressable, Typography } from "@/components";
import { strings } from "@/constants";

type Props = { onPrimaryPress: () => void; onSecondaryPress: () => void; style?: StyleProp<ViewStyle> };

export const RouletteFooter = ({ onPrimaryPress, onSecondaryPress, style }: Props) => (
  <View style={[styles.footer, style]}>
    <Button label={strings.ACTION_SPIN_ROULETTE} onPress={onPrimaryPress} />
    <Pressable onPress={onSecondaryPress} style={styles.link}>
      <Typography variant="BUTTON4" color="GRAY8" underline>
        {strings.GO_TO_CHECK_POINT}
      </Typography>
    </Pressable>
  </View>
);

/**
 * The link's height of at least 44 gives its small text a touch area that a finger can hit.
 */
const styles = StyleSheet.create({
  footer: { alignSelf: "stretch", gap: 4 },
  link: { alignSelf: "center", justifyContent: "center", minHeight: 44, paddingHorizontal: 12 },
});
