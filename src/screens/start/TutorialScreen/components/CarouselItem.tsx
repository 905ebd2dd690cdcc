import { Image, type ImageSourcePropType, StyleSheet, View } from "react-native";

import { Typo } from "@/components";
import { colors } from "@/constants";

type Props = {
  title: string;
  description: string;
  imageSrc: ImageSourcePropType;
  carouselWidth: number;
  isWide: boolean;
};

export const CarouselItem = ({ title, description, imageSrc, carouselWidth, isWide }: Props) => (
  <View style={[styles.page, { width: carouselWidth }]}>
    <View style={[styles.stage, { aspectRatio: isWide ? 586 / 460 : 375 / 460 }]}>
      <Image source={imageSrc} style={styles.picture} resizeMode="contain" />
    </View>
    <View style={styles.texts}>
      <Typo type="H2_B" style={styles.title}>
        {title}
      </Typo>
      <Typo type="BODY5" style={styles.description}>
        {description}
      </Typo>
    </View>
  </View>
);

const styles = StyleSheet.create({
  // On short screens the picture gives way to the texts.
  page: { height: "100%" },
  stage: {
    width: "100%",
    minHeight: "45%",
    flexShrink: 1,
    overflow: "hidden",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.MAIN1,
  },
  picture: { width: "100%", height: "auto", aspectRatio: 375 / 460 },
  texts: {
    flexGrow: 1,
    justifyContent: "center",
    gap: 12,
    // On a narrow phone the longest title takes three lines: with that room on every page all pictures are alike.
    minHeight: 194,
    paddingHorizontal: 20,
    paddingVertical: 16,
  },
  title: { textAlign: "center", color: colors.GRAY11 },
  description: { textAlign: "center", color: colors.GRAY8 },
});
