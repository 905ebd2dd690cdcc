import { Image, StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { Button, Typography } from "@/components";
import { colors, radii } from "@/constants";

/** What collected badges are good for. */
export const GoodsBanner = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.banner}>
    <Image source={images.BADGE_EXCHANGE_BACKGROUND} style={styles.picture} />
    <Typography variant="H7_B" color="WHITE">
      {"배지 획득 후 포인트를\n배지 굿즈로 교환하세요"}
    </Typography>
    <Button type="solid-light-purple" size="H_32" label="굿즈로 교환하기" onPress={onPress} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  banner: {
    justifyContent: "space-between",
    aspectRatio: 67 / 23,
    minHeight: 116,
    padding: 16,
    borderRadius: radii.sm,
    // The picture's own, so that the words can be read before it is there.
    backgroundColor: colors.MAIN5,
    overflow: "hidden",
  },
  picture: { ...StyleSheet.absoluteFill, width: "100%", height: "100%" },
  button: { alignSelf: "flex-start" },
});
