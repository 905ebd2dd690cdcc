/*
 * Plays the stores' cards in a carousel by a countdown, then hands the carousel over to the user.
 * The finished check animation sets `isCounting`, which starts `CircleProgress`; each of its ticks
 * scrolls one card on, and its end calls `onSeen`. The parent then turns `isSeen` true, which
 * allows touches, removes the ring and the tip, and lets the cards be swiped. Card heights flow
 * from `AdBanner` through `useCardHeight` back to the carousel.
 */
import { useRef, useState } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";
import { Carousel, type CarouselRef } from "react-native-reanimated-carousel";

import { customSharedSpotEventCategories as events, sendCustomDetailEvent } from "@/analytics";
import { BusyCover, CompleteCard, swipeSideways, Typography, useSafeAreaInsets } from "@/components";
import { colors } from "@/constants";
import { useStoreBookmark, useStoreCouponDownload } from "@/hooks";
import { useScreenNavigation } from "@/navigation";

import type { StoreAdvertising } from "../useStoreAds";
import { AdBanner } from "./AdBanner";
import { CircleProgress } from "./CircleProgress";
import { useCardHeight } from "./useCardHeight";

/**
 * Comes on top of the safe area: with an inset of 47 the bar is 91 high, the tip starts at 95 and
 * the content at 107.
 */
const BAR_HEIGHT = 44;
/** Keeps the tip off the check. */
const TIP_ROOM = 16;

type Props = {
  advertising: StoreAdvertising;
  /** The spot's name, for the analysis. */
  label?: string;
  /** Every advertisement has had its second. */
  isSeen: boolean;
  /**
   * Must lead to `isSeen` being true, or the page stays closed to touches.
   */
  onSeen: () => void;
};

/** The good news, and the stores around the spot: one goes by each second, then they are the user's to turn over. */
export const StoreAds = ({ advertising, label, isSeen, onSeen }: Props) => {
  const { key, stores, setBookmarked, flipBookmark, setCoupon } = advertising;
  // A carousel page is as wide as the window; the margin beside the card is the banner's own
  // padding.
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const navigation = useScreenNavigation();
  const carousel = useRef<CarouselRef>(null);
  // With three stores the ticks leave 2, 1 and 0 seconds, which scroll to index 1, 2 and again 2.
  // The first card has its second before the first tick, and the last tick would point past the
  // end without the `Math.min`.
  const [isCounting, setIsCounting] = useState(false);
  // `follow` gets the carousel's progress and `measure` a card's height; either may change
  // `height`.
  const cards = useCardHeight();
  const toggleBookmark = useStoreBookmark(key, flipBookmark);
  const { isDownloading, downloadCoupon } = useStoreCouponDownload({
    onDownloaded: setCoupon,
    // The hook hands over only the id, so the new state is given here: bookmarked, not flipped.
    onBookmarked: (storeId) => setBookmarked(storeId, true),
  });

  // This `key` is an event's name and hides the outer `key`, which belongs to the advertisements.
  const sendClick = (key: string) => sendCustomDetailEvent({ key, action: "click", label });
  const openStore = (id: number) => {
    sendClick(events.CHECKIN_TOWNSPOT_SUCCESS_AD_BTN);
    navigation.navigate("StoreSpot", { id, previous: "SharedSpotCheckInComplete" });
  };

  return (
    <View style={styles.screen}>
      <ScrollView
        pointerEvents={isSeen ? "auto" : "none"}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingTop: top + BAR_HEIGHT + TIP_ROOM, paddingBottom: 136 }}
      >
        <CompleteCard
          title="체크인 성공!"
          description="체크인 스탬프를 획득했어요!"
          onFinish={() => setIsCounting(true)}
        />
        <Carousel
          ref={carousel}
          data={stores}
          loop={false}
          overscrollEnabled={false}
          scrollEnabled={isSeen && stores.length > 1}
          style={{ width, height: cards.height }}
          onProgressChange={cards.follow}
          onConfigurePanGesture={swipeSideways}
          renderItem={({ item: store, index }) => (
            <AdBanner
              onLayout={({ nativeEvent }) => cards.measure(index, nativeEvent.layout.height)}
              store={store}
              navigateToStore={() => openStore(store.id)}
              toggleBookmark={() => toggleBookmark(store)}
              infoCoupon={() => sendClick(events.CHECKIN_TOWNSPOT_SUCCESS_AD_COUPON_BTN)}
              downloadCoupon={(coupon) => {
                sendClick(events.CHECKIN_TOWNSPOT_SUCCESS_AD_COUPON_DOWN_BTN);
                // The card knows only its coupon, so the store's id is added here.
                downloadCoupon(coupon, store.id);
              }}
            />
          )}
        />
      </ScrollView>
      <View style={[styles.bar, { height: top + BAR_HEIGHT }]}>
        {!isSeen && (
          <Animated.View exiting={FadeOut}>
            <CircleProgress
              duration={stores.length}
              isStarted={isCounting}
              onTimerUpdate={(secondsLeft) =>
                carousel.current?.scrollTo({
                  index: Math.min(stores.length - secondsLeft, stores.length - 1),
                  animated: true,
                })
              }
              onComplete={onSeen}
            />
          </Animated.View>
        )}
      </View>
      {!isSeen && (
        <Animated.View entering={FadeIn} exiting={FadeOut} style={[styles.tip, { top: top + BAR_HEIGHT + 4 }]}>
          <View style={styles.tipPoint} />
          <Typography variant="H11_M" color="WHITE">
            광고 확인후 포인트를 받을 수 있어요
          </Typography>
        </Animated.View>
      )}
      {isDownloading && <BusyCover />}
    </View>
  );
};

/**
 * `tipPoint` is a small turned square that forms the tip's arrow. Its centre lies 20 + 11 + 5 = 36
 * from the right edge, just below the centre of the ring, at 20 + 32 / 2 = 36. Changing the bar's
 * padding or the ring's size moves them apart.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    alignItems: "flex-end",
    justifyContent: "flex-end",
    paddingBottom: 6,
    paddingHorizontal: 20,
    backgroundColor: colors.WHITE,
  },
  tip: {
    position: "absolute",
    right: 20,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: colors.GRAY10,
  },
  tipPoint: {
    position: "absolute",
    top: -4,
    right: 11,
    width: 10,
    height: 10,
    backgroundColor: colors.GRAY10,
    transform: [{ rotate: "45deg" }],
  },
});
