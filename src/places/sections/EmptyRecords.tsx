/*
 * Centres a fixed 100 by 100 picture over a line of text. The wording comes from the caller, so
 * the same block serves any list that turns out empty.
 */
import { Image, StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { Typography } from "@/components";

/** Invites the user to write the first entry. */
export const EmptyRecords = ({ text }: { text: string }) => (
  <View style={styles.block}>
    <Image source={images.MAIN_CHARACTER_PLACEHOLDER} style={styles.picture} />
    <Typography variant="BODY6" color="GRAY6" textAlign="center">
      {text}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: "center", gap: 8, paddingVertical: 20 },
  picture: { width: 100, height: 100 },
});
