/*
 * Shows a row of pages to swipe through, with an indicator and a start button below that stay in
 * place. Scrolling sets `page`, and that index drives the indicator, the view event and the choice
 * of click event. The button leads to the permission screen, and leaving marks the introduction as
 * seen.
 */
import { useState } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View } from "react-native";

import { customOnboardingCategories, sendClick } from "@/analytics";
import { images } from "@/assets";
import { Button, Indicator, SafeAreaView } from "@/components";
import { colors, strings } from "@/constants";
import { useDimensions, useOnLeave } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { logTutorialComplete } from "@/platform/appAnalytics";
import { useInitializationStore } from "@/stores";

import { CarouselItem } from "./components/CarouselItem";
import { usePageView } from "./usePageView";

/**
 * The order here is the order on screen; the numbers in the image names don't follow it. Titles
 * serve as React keys, so they must differ.
 */
const pages = [
  {
    title: "킥보드를 정리하고\n동네를 깨끗하게 이동은 편리하게",
    description: "돌아다니며 킥보드를 정리하고 길거리를\n깨끗하게 하면 이동도 더욱 편리해져요",
    tall: images.TUTORIAL3,
    wide: images.TUTORIAL3_586_460,
  },
  {
    title: "체크인을 통해\n새롭게 발견하는 우리 동네",
    description: "산책하며 체크인하고\n새로운 동네의 모습을 발견해 보세요",
    tall: images.TUTORIAL1,
    wide: images.TUTORIAL1_586_460,
  },
  {
    title: "스팟을 중심으로\n함께하는 소통 공간",
    description: "체크인하고 발견한 스팟을\n이웃과 함께 나눠 보세요",
    tall: images.TUTORIAL2,
    wide: images.TUTORIAL2_586_460,
  },
  {
    title: "활동하는 만큼\n쌓이는 포인트",
    description: "적립한 포인트는 편의점, 카페 모바일 쿠폰과\n활동 기록 굿즈로 교환할 수 있어요",
    tall: images.TUTORIAL4,
    wide: images.TUTORIAL4_586_460,
  },
];

/**
 * Matched to `pages` by index, as are the events in `usePageView`. A page added or moved needs the
 * same change in all three lists.
 */
const startEvents = [
  customOnboardingCategories.TUTORIAL_FIRST_STARTNOW_BTN,
  customOnboardingCategories.TUTORIAL_SECOND_STARTNOW_BTN,
  customOnboardingCategories.TUTORIAL_THIRD_STARTNOW_BTN,
  customOnboardingCategories.TUTORIAL_FINAL_STARTNOW_BTN,
];

/** A screen wider than this share of its height gets the pictures with room at their sides. */
const WIDE_RATIO = 0.7;

/** Introduces the service on the first start. */
export default function TutorialScreen() {
  const navigation = useScreenNavigation();
  const { window } = useDimensions();
  const [page, setPage] = useState(0);
  // Whole, so that snapping, page width and the index below share one number: 392.7 becomes 393.
  const pageWidth = Math.ceil(window.width);
  // 390 by 844 gives 0.46 and the tall pictures; 800 by 1000 gives 0.8 and the wide ones.
  const isWide = window.width / window.height > WIDE_RATIO;
  usePageView(page);

  useOnLeave(() => {
    // Set before the logging starts, so a failed log, which is ignored, can't keep the
    // introduction from counting as seen.
    useInitializationStore.getState().setTutorialInitialized(true);
    void logTutorialComplete().catch(() => {});
  });

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // The page switches halfway: with a width of 393, an offset of 190 gives 0 and one of 200
    // gives 1.
    const reached = Math.round(nativeEvent.contentOffset.x / pageWidth);
    // Keeps the index within the event lists even if the offset runs past either end. Setting the
    // same page again doesn't repeat the view event.
    setPage(Math.min(pages.length - 1, Math.max(0, reached)));
  };

  const start = () => {
    sendClick(startEvents[page]);
    navigation.navigate("AccessPermission");
  };

  return (
    <SafeAreaView backgroundColor={colors.WHITE} topColor={colors.MAIN1}>
      <ScrollView
        horizontal
        pagingEnabled
        snapToInterval={pageWidth}
        disableIntervalMomentum
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        bounces={false}
        overScrollMode="never"
        scrollEventThrottle={50}
        onScroll={followScroll}
        style={styles.pages}
      >
        {pages.map(({ title, description, tall, wide }) => (
          <CarouselItem
            key={title}
            title={title}
            description={description}
            imageSrc={isWide ? wide : tall}
            carouselWidth={pageWidth}
            isWide={isWide}
          />
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <Indicator page={page} totalPage={pages.length} gap={6} />
        <Button label={strings.START_RIGHT_AWAY} onPress={start} />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  pages: { flex: 1 },
  footer: { gap: 24, paddingHorizontal: 20, paddingBottom: 20 },
});
