import { Image, ScrollView, StyleSheet, View } from "react-native";

import { type ImageName, images } from "@/assets";
import { Typography } from "@/components";
import { colors, type TypoPresetName } from "@/constants";

type Chapter = {
  heading: string;
  text: string;
  picture: ImageName;
  /** On a page 375 wide. */
  pictureHeight: number;
};

const chapters: Chapter[] = [
  {
    heading: "반가워요! 오르베스타예요",
    text: "킥보드를 스테이션에 정리하고 혜택을 받아요.\n내 주변의 스팟에서 체크인하고\n우리 동네를 새롭게 발견해 보세요.",
    picture: "ORVESTA_STORY1",
    pictureHeight: 256,
  },
  {
    heading: "킥보드가 혜택이 될 수 있어요",
    text: "킥보드를 오르베스타 스테이션에 주차해 주세요.\n킥보드에는 매너를, 나에게는 혜택을!",
    picture: "ORVESTA_STORY9",
    pictureHeight: 256,
  },
  {
    heading: "나만의 체크인 스팟을\n만들고 동네를 다녀 보세요",
    text: "나만 아는 주변의 장소를 스팟으로 만들고\n우리 동네를 새롭게 발견해 보세요.",
    picture: "ORVESTA_STORY2",
    pictureHeight: 256,
  },
  {
    heading: "오르베스타에서 활동하는 만큼\n포인트가 쌓여요",
    text: "포인트는 편의점, 커피 쿠폰으로 교환할 수 있어요.\n교환할 수 있는 브랜드는 계속 늘어날 거예요.",
    picture: "ORVESTA_STORY3",
    pictureHeight: 572,
  },
];

/** What the service is about. */
export default function OrvestaStoryScreen() {
  return (
    <ScrollView>
      {chapters.map(({ heading, text, picture, pictureHeight }, index) => {
        const [headingStyle, textStyle]: TypoPresetName[] = index === 0 ? ["H1_B", "BODY6"] : ["H4_M", "BODY7"];
        return (
          <View key={picture} style={[styles.chapter, index > 0 && styles.nextChapter]}>
            <Typography variant={headingStyle} color="GRAY11" textAlign="center" accessibilityRole="header">
              {heading}
            </Typography>
            <Typography variant={textStyle} color="GRAY8" textAlign="center" mt={8}>
              {text}
            </Typography>
            <Image source={images[picture]} style={[styles.picture, { aspectRatio: 375 / pictureHeight }]} />
          </View>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  chapter: { alignItems: "center", paddingVertical: 60, paddingHorizontal: 20 },
  nextChapter: { borderTopWidth: 10, borderTopColor: colors.GRAY1 },
  picture: { width: "100%", height: "auto", marginTop: 32, borderRadius: 12 },
});
