/*
 * Lays out a fixed congratulation in one centred column, with the reward above the picture and the
 * closing words below it. It takes no props, so the 500P is plain text and follows no value from
 * the server.
 */
import { Image, StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { Typography } from "@/components";

/** Stands in the alert that follows the last of the guides. */
export const AllDoneNotice = () => (
  <View style={styles.column}>
    <Typography variant="H4_B" color="GRAY11" textAlign="center">
      튜토리얼을 모두 완료했어요!
    </Typography>
    <Typography variant="BODY6" color="GRAY8" textAlign="center" mt={8}>
      보상으로 500P를 받았어요.
    </Typography>
    <Image source={images.TUTORIAL_GUIDE_GRAPE7} resizeMode="contain" style={styles.picture} />
    <Typography variant="H7_B" color="GRAY11" textAlign="center">
      오르베스타에 대해 잘 알게 되셨나요?
    </Typography>
    <Typography variant="BODY7" color="GRAY8" textAlign="center" mt={8}>
      튜토리얼로 알게된 다양한 활동으로 오르베스타을 한층 재미있게 즐겨 보세요!
    </Typography>
  </View>
);

/**
 * The vertical margin of the picture is what separates the two groups of text.
 */
const styles = StyleSheet.create({
  column: { alignItems: "center" },
  picture: { width: 180, height: 140, marginVertical: 16 },
});
