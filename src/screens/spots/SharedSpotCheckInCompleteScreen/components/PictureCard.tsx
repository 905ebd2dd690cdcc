import { Image, StyleSheet } from "react-native";
import Animated, { FadeIn } from "react-native-reanimated";

import { type ImageName, images, imageTexts } from "@/assets";
import { Pressable } from "@/components";

type Props = { image: ImageName; onPress?: () => void };

/** The picture below the good news: a new one fades in over the old. */
export const PictureCard = ({ image, onPress }: Props) => (
  <Pressable
    hitSlop={0}
    disabled={!onPress}
    onPress={onPress}
    accessibilityRole={onPress ? "button" : "image"}
    accessibilityLabel={imageTexts[image]}
    style={styles.box}
  >
    <Animated.View key={image} entering={FadeIn} style={styles.picture}>
      <Image source={images[image]} style={styles.picture} resizeMode="contain" />
    </Animated.View>
  </Pressable>
);

const styles = StyleSheet.create({
  // On a short phone it gives way to the buttons below.
  box: { flexShrink: 1, alignSelf: "center", width: "100%", aspectRatio: 75 / 92 },
  picture: { width: "100%", height: "100%" },
});
