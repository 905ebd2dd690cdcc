/*
 * Centres a picture above a given text.
 */
import { Image, StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { Typography } from "@/components";

/** Stands in place of a list that holds nothing. */
export const Empty = ({ text }: { text: string }) => (
  <View style={styles.block}>
    <Image source={images.EMPTY_LIST} style={styles.picture} />
    <Typography variant="BODY5" color="GRAY7" textAlign="center" mt={12}>
      {text}
    </Typography>
  </View>
);

/**
 * `flex: 1` fills the space the parent leaves, so the block is centred vertically only where the
 * parent has height to give.
 */
const styles = StyleSheet.create({
  block: { flex: 1, alignItems: "center", justifyContent: "center" },
  picture: { width: 100, height: 100 },
});
