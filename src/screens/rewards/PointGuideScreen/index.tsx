/*
 * Lays out the point guide as one scrolling page: a cover that fills the first view, numbered
 * cards for earning, a card for spending, and the payment rules at the end. The contents are fixed
 * lists and strings, so nothing is loaded and no state is kept. Only the cover's height and the
 * space at the bottom depend on the device.
 */
import { useHeaderHeight } from "@react-navigation/elements";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";

import { images, lotties } from "@/assets";
import { PlusBenefitsCaution, Typography, UnorderedListItem, useBottomSpace } from "@/components";
import { colors, strings } from "@/constants";
import { Animation } from "@/platform/animation";

import { GuideCard } from "./components/GuideCard";

/**
 * The order here is the order on the page, and the numbers 1 to 3 come from the position. The text
 * is also the React key, so it has to be unique.
 */
const waysToEarn = [
  {
    text: "킥보드를 ‘zuva’하고\n포인트를 획득할 수 있어요",
    detail: "모듈이 달린 길거리 킥보드를 발견하면\nzuva하여 스테이션에 주차해 주세요.",
    picture: images.POINT_GUIDE4,
  },
  {
    text: "‘황금 킥보드’를 zuva하면\n최대 3,000P를 받을 수 있어요",
    detail: "zuva를 하다보면\n지도에 황금 킥보드가 생성돼요.",
    picture: images.POINT_GUIDE5,
  },
  {
    text: "스팟을 돌아다니며 체크인만 해도\n포인트를 받을 수 있어요",
    detail: "내가 만든 스팟, 동네 스팟을 방문해 보세요.",
    picture: images.POINT_GUIDE1,
  },
];

/**
 * Each rule is its own React key, so two equal strings would clash.
 */
const paymentRules = [
  strings.POINT_PAYMENT_GUIDE_FIRST,
  strings.POINT_PAYMENT_GUIDE_SECOND,
  strings.POINT_PAYMENT_GUIDE_THIRD,
  strings.POINT_PAYMENT_GUIDE_FOURTH,
];

/**
 * The top margin adds to the gap of 16 between the cards, which sets each section clearly apart
 * from the one before.
 */
const Heading = ({ children }: { children: string }) => (
  <Typography variant="H3_B" color="GRAY11" textAlign="center" accessibilityRole="header" mt={60} mb={8}>
    {children}
  </Typography>
);

/** How points are earned, what they buy, and the rules of payment. */
export default function PointGuideScreen() {
  // What remains of the window below the header, so the cover fills exactly the first view and the
  // cards begin beneath it. A window of 800 with a header of 100 gives 700.
  const height = useWindowDimensions().height - useHeaderHeight();
  // This replaces the bottom part of the footer's own padding of 20, so the 20 is added again
  // here: a bottom space of 34 makes 54.
  const paddingBottom = useBottomSpace() + 20;
  return (
    <ScrollView showsVerticalScrollIndicator={false} style={styles.page}>
      <View style={[styles.cover, { height }]}>
        <Animation source={lotties.STACKED_COIN} autoPlay style={styles.coins} />
        <Typography variant="H6_M" color="GRAY8" textAlign="center">
          {strings.PLUS_IN_LIFE}
        </Typography>
        <Typography variant="H2_B" color="GRAY11" textAlign="center" accessibilityRole="header" mt={8}>
          {strings.POINT_GUIDE_TITLE}
        </Typography>
        <Animation source={lotties.SCROLL_DOWN} autoPlay loop style={styles.scrollDown} />
      </View>
      <View style={styles.cards}>
        <Heading>{strings.HOW_TO_GET_POINT_DESCRIPTION}</Heading>
        {waysToEarn.map((way, index) => (
          <GuideCard key={way.text} number={index + 1} {...way} />
        ))}
        <Heading>{strings.POINT_WHERE_TO_USE}</Heading>
        <GuideCard text={strings.POINT_AVAILABLE_FOR_GIFT_OR_BADGE_DESCRIPTION} picture={images.POINT_GUIDE2} />
      </View>
      <PlusBenefitsCaution background="WHITE" />
      <View style={[styles.footer, { paddingBottom }]}>
        <Typography variant="H7_B" color="GRAY8" accessibilityRole="header" mb={4}>
          {strings.POINT_PAYMENT_GUIDE}
        </Typography>
        {paymentRules.map((rule) => (
          <UnorderedListItem key={rule} label={rule} listType="middot" labelStyle={styles.rule} />
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * The cover spreads its children over its height, which puts the scroll hint at the lower edge.
 * The coins are taller than wide: 300 across asks for 360 down, before any shrinking.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.WHITE },
  cover: { alignItems: "center", justifyContent: "space-between", paddingBottom: 20 },
  // Gives way on a low display, so that the title stays in the first view.
  coins: { flexShrink: 1, width: "100%", aspectRatio: 5 / 6 },
  scrollDown: { width: 48, height: 48, marginTop: 12 },
  cards: { gap: 16, paddingHorizontal: 20, paddingBottom: 40 },
  footer: { gap: 4, padding: 20, backgroundColor: colors.GRAY1 },
  rule: { color: colors.GRAY8 },
});
