import { useEffect, useRef, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { Carousel, type CarouselRef } from "react-native-reanimated-carousel";

import { customCheckInEventCategories as events, sendClick } from "@/analytics";
import { Indicator, type SheetModalHandle, swipeSideways } from "@/components";
import { colors } from "@/constants";
import type { Reward } from "@/models";

import { PAGE_RATIO, STAMPS_ON_A_PAGE, StampPage } from "./StampPage";
import { StampSheet } from "./StampSheet";
import { Wave } from "./Wave";

const STAMPS_ON_A_BOARD = 30;

/** The board that is being filled, cut into its three pages; a full one stays until the next stamp. */
const pagesOf = (rewards: Reward[]): Reward[][] => {
  const boardStart = Math.floor(Math.max(0, rewards.length - 1) / STAMPS_ON_A_BOARD) * STAMPS_ON_A_BOARD;
  return [0, 1, 2].map((page) => {
    const start = boardStart + page * STAMPS_ON_A_PAGE;
    return rewards.slice(start, start + STAMPS_ON_A_PAGE);
  });
};

const lastFilledOf = (pages: Reward[][]) =>
  Math.max(
    0,
    pages.findLastIndex(({ length }) => length > 0),
  );

type Props = {
  /** Every stamp, oldest first. */
  rewards: Reward[];
  /** When they were last read; 0 before the first time. */
  updatedAt: number;
};

export const CheckInStamps = ({ rewards, updatedAt }: Props) => {
  const { width } = useWindowDimensions();
  const carousel = useRef<CarouselRef>(null);
  const sheet = useRef<SheetModalHandle<Reward>>(null);
  const pages = pagesOf(rewards);
  const openingPage = lastFilledOf(pages);
  /** What is known already opens there at once: the pager can't turn round while it moves. */
  const [firstPage] = useState(openingPage);
  const [page, setPage] = useState(firstPage);

  // Each answer leads to the newest stamp.
  useEffect(() => {
    if (updatedAt) carousel.current?.scrollTo({ index: openingPage, animated: true });
  }, [updatedAt, openingPage]);

  return (
    <View>
      <Wave />
      <View style={styles.board}>
        <Carousel
          ref={carousel}
          data={pages}
          loop={false}
          defaultIndex={firstPage}
          style={{ width, height: width / PAGE_RATIO }}
          onConfigurePanGesture={swipeSideways}
          onProgressChange={(progress) => setPage(Math.round(progress) % pages.length)}
          onSnapToItem={() => sendClick(events.checkinmission_swipe_btn)}
          renderItem={({ item: stamps, index }) => (
            <StampPage stamps={stamps} index={index} onPressStamp={(reward) => sheet.current?.present(reward)} />
          )}
        />
        <Indicator page={page} totalPage={pages.length} style={styles.dots} />
      </View>
      <Wave isTurned />
      <StampSheet ref={sheet} />
    </View>
  );
};

const styles = StyleSheet.create({
  board: { backgroundColor: colors.GRAY2 },
  dots: { position: "absolute", left: 0, right: 0, bottom: 8 },
});
