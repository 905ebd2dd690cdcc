import { useState } from "react";
import { ScrollView, StyleSheet, useWindowDimensions } from "react-native";
import Animated, { FadeIn } from "react-native-reanimated";

import { sendClick } from "@/analytics";
import type { TutorialCardRow } from "@/api";
import { Indicator, Typography } from "@/components";
import { useScreenNavigation } from "@/navigation";

import { getCustomEventKey } from "../getCustomEventKey";
import { TutorialCard } from "./TutorialCard";

const SIDE = 20;
const GAP = 10;

/** The guides to the app's features, one beside the other. */
export const TutorialCards = ({ cards: all }: { cards: TutorialCardRow[] }) => {
  const navigation = useScreenNavigation();
  const cardWidth = useWindowDimensions().width / 1.5;
  const [page, setPage] = useState(0);
  // Without its words a card tells nothing.
  const cards = all.filter(({ description }) => description);
  const isPointOffered = cards.some(({ isPointAvailable }) => isPointAvailable);

  const open = ({ id, key, isPointAvailable, isSuccess }: TutorialCardRow) => {
    navigation.navigate("TutorialGuide", {
      id,
      tutorialCardKey: key,
      canGetPoint: isPointAvailable && !isSuccess,
      isSuccess,
    });
    const event = getCustomEventKey(key, isPointOffered);
    if (event) sendClick(event);
  };
  if (!cards.length) return null;
  return (
    <Animated.View entering={FadeIn}>
      <Typography variant="H5_B" color="GRAY11" accessibilityRole="header" mx={SIDE}>
        {isPointOffered ? "튜토리얼 완료하고 포인트를 받아요" : "오르베스타 즐기는 방법을 알려드려요"}
      </Typography>
      <ScrollView
        horizontal
        snapToInterval={cardWidth + GAP}
        decelerationRate="fast"
        disableIntervalMomentum
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
          // The last cards stand beside each other at the end of the way.
          const isAtEnd = contentOffset.x + layoutMeasurement.width >= contentSize.width - 1;
          setPage(isAtEnd ? cards.length - 1 : Math.round(contentOffset.x / (cardWidth + GAP)));
        }}
        contentContainerStyle={styles.cards}
      >
        {cards.map((card) => (
          <TutorialCard key={card.id} card={card} width={cardWidth} onPress={() => open(card)} />
        ))}
      </ScrollView>
      <Indicator page={page} totalPage={cards.length} gap={4} style={styles.dots} dotStyle={styles.dot} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  cards: { gap: GAP, paddingHorizontal: SIDE, paddingVertical: 16 },
  dots: { justifyContent: "flex-start", marginLeft: SIDE },
  dot: { width: 6, height: 6 },
});
