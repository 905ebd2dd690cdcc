/*
 * Fills its parent with a guide's title, description and picture, and one button that hands the
 * press to `onPress`. It keeps no state: the parent takes it away by no longer rendering it, and
 * the exit animation then fades it out over 300 ms.
 */
import { Image, StyleSheet, View } from "react-native";
import Animated, { FadeOut } from "react-native-reanimated";

import { type ImageName, images } from "@/assets";
import { Button, Icon, SafeAreaView, Typography } from "@/components";
import { colors } from "@/constants";

type Props = { title: string; description: string; image: ImageName; onPress: () => void };

/** Lies over a guide until it is begun. */
export const TutorialCover = ({ title, description, image, onPress }: Props) => (
  <Animated.View exiting={FadeOut.duration(300)} style={StyleSheet.absoluteFill}>
    <SafeAreaView backgroundColor={colors.MAIN4} barStyle="light-content">
      <Icon name="APP_TEXT_LOGO" style={styles.logo} />
      <Typography variant="DISPLAY2" color="WHITE" textAlign="center" mt={28}>
        {title}
      </Typography>
      <Typography variant="BODY5" color="WHITE" textAlign="center" mt={12}>
        {description}
      </Typography>
      <View style={styles.middle}>
        <Image source={images[image]} resizeMode="contain" style={styles.picture} />
      </View>
      <Button type="solid-black" label="시작할래요" onPress={onPress} style={styles.button} />
    </SafeAreaView>
  </Animated.View>
);

/**
 * The picture asks for 375 by 360 but yields to the space between the texts and the button. In a
 * middle 320 wide it shrinks to 320, and `contain` keeps the whole image visible.
 */
const styles = StyleSheet.create({
  logo: { width: 120, height: 32, alignSelf: "center", marginTop: 16 },
  middle: { flex: 1, alignItems: "center", justifyContent: "center" },
  picture: { width: 375, height: 360, maxWidth: "100%", maxHeight: "100%" },
  button: { marginHorizontal: 20, marginBottom: 20 },
});
