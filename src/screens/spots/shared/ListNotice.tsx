/*
 * Sets a text in the middle of a grey band that is as wide as its parent and grows with the number
 * of lines.
 */
import { StyleSheet, View } from "react-native";

import { Typography } from "@/components";
import { colors } from "@/constants";

/** The grey band above a list of spots. */
export const ListNotice = ({ text }: { text: string }) => (
  <View style={styles.band}>
    <Typography variant="BODY7" color="GRAY8" textAlign="center">
      {text}
    </Typography>
  </View>
);

/**
 * The padding is inside the band, so the grey reaches the edges while the text keeps 20 away from
 * them.
 */
const styles = StyleSheet.create({
  band: { paddingVertical: 14, paddingHorizontal: 20, backgroundColor: colors.GRAY1 },
});
