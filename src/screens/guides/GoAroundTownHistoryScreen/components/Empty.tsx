/*
 * Centres a picture and a text in the free space, with a small button below when the caller hands
 * one in.
 */
import { Image, StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { Button, Typography } from "@/components";

/**
 * Both parts of action go straight to the button; without action only the picture and text show.
 */
type Props = { text: string; action?: { label: string; onPress: () => void } };

/** A page without a walk, and the way to one. */
export const Empty = ({ text, action }: Props) => (
  <View style={styles.block}>
    <Image source={images.EMPTY} style={styles.picture} />
    <Typography variant="BODY6" color="GRAY7" textAlign="center">
      {text}
    </Typography>
    {action && <Button type="outline-purple" size="H_32" {...action} />}
  </View>
);

const styles = StyleSheet.create({
  block: { flex: 1, alignItems: "center", justifyContent: "center", gap: 12, padding: 20 },
  picture: { width: 64, height: 64 },
});
