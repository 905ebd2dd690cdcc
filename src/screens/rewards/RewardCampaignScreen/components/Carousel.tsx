/*
 * Lays campaign cards out in a horizontal scroller that snaps card by card, and derives the active
 * dot from the scroll offset. Card width, snap distance and page number all rest on the same
 * `pageWidth`, so they have to change together.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";

import type { CampaignRow } from "@/api";
import { Indicator, ThumbnailAdCard } from "@/components";
import { colors } from "@/constants";

const SIDE = 20;
const GAP = 8;

type Props = {
  data: CampaignRow[];
  onPressCard: (campaign: CampaignRow) => void;
  /** Of a card that isn't alone. */
  width?: number;
};

/** Large cards side by side, with dots for where one is. */
export const Carousel = ({ data, onPressCard, width = 335 }: Props) => {
  const window = useWindowDimensions();
  const [page, setPage] = useState(0);
  const hasMore = data.length > 1;
  const fullWidth = window.width - 2 * SIDE;
  // In a window 375 wide, 335 is left between the sides, and a card takes all of it. At 430 there
  // is room for 390: one of several cards stays at 335 so that the next shows, while a lone card
  // fills the 390.
  const cardWidth = hasMore ? Math.min(width, fullWidth) : fullWidth;
  const pageWidth = cardWidth + GAP;
  // With cards of 335 a page is 343, so an offset of 200 rounds 0.58 up to page 1. The page is
  // capped for the dots because `page` outlives a change of `data` to a shorter list.
  return (
    <View>
      <ScrollView
        horizontal
        scrollEnabled={hasMore}
        snapToInterval={pageWidth}
        disableIntervalMomentum
        decelerationRate="fast"
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / pageWidth))}
        contentContainerStyle={styles.cards}
      >
        {data.map((campaign) => (
          <View key={campaign.campid} style={{ width: cardWidth }}>
            <ThumbnailAdCard data={campaign} type="lg" onPress={() => onPressCard(campaign)} />
          </View>
        ))}
      </ScrollView>
      <Indicator
        page={Math.min(page, data.length - 1)}
        totalPage={data.length}
        activeColor={colors.GRAY8}
        inactiveColor={colors.GRAY4}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  // Below the cards there is room for their shadow.
  cards: { gap: GAP, paddingHorizontal: SIDE, paddingBottom: 20 },
});
