import { Image, StyleSheet, View } from "react-native";

import { type ImageName, images } from "@/assets";
import { Typography } from "@/components";

/** How a mission stands, beside its picture. */
export const MissionHeadline = ({ picture, children }: { picture: ImageName; children: string }) => (
  <View style={styles.row}>
    <Typography variant="H8_M" color="GRAY11" flex={1}>
      {children}
    </Typography>
    <Image source={images[picture]} style={styles.picture} resizeMode="contain" />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  picture: { width: 65, height: 76 },
});
