/*
 * Shows the popup items in a modal carousel that moves on by itself, and hands taps, pause and
 * close to the parent together with the item concerned. The carousel's progress sets `page`, from
 * which the shown item, the counter and the reported view follow. Movement stops the page timer,
 * and coming to rest begins a new page time for both the timer and the bar that fills behind the
 * counter.
 */
import { useEffect, useRef, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { Carousel, type CarouselRef } from "react-native-reanimated-carousel";

import { customHomeEventCategories, sendView } from "@/analytics";
import { Modal, pageAt, Photo, Pressable, swipeSideways, Typography } from "@/components";
import { colors, radii } from "@/constants";
import { useSingleFlight } from "@/hooks";

/** How long a page stays. */
const PAGE_TIME = 3500;
/**
 * Limits the modal and the pictures alike, so that they stay equally wide on a large window.
 */
const MAX_WIDTH = 480;

/**
 * `date` must be readable by `Date.parse`, since the list is sorted by it. Without `image` the
 * page still appears, with a null source for its photo.
 */
export type PopupItem = { type: "Event" | "Notice"; id: number; image?: string; date: string };

type Props = {
  items: PopupItem[];
  onPressItem: (item: PopupItem) => void;
  /** The user wants to see none of this for some days. */
  onPause: (shown: PopupItem) => Promise<void>;
  onClose: (shown: PopupItem) => void;
};

/** The news as large pictures that turn over by themselves. */
export const EventPopup = ({ items, onPressItem, onPause, onClose }: Props) => {
  // A window 375 wide gives 335, and one 600 wide gives 480 because of the cap. The height follows
  // at 435 to 335, so these become 435 and about 623 high.
  const width = Math.min(useWindowDimensions().width - 40, MAX_WIDTH);
  const carousel = useRef<CarouselRef>(null);
  const [page, setPage] = useState(0);
  /** Counts the times at which the pictures came to rest; each begins a new page time. */
  const [rests, setRests] = useState(0);
  const [isMoving, setIsMoving] = useState(false);
  const filled = useSharedValue(0);
  const hasMore = items.length > 1;
  // The list can shrink while the popup is open, for instance with another region; a page beyond
  // its end falls back to the first item.
  const shown = items[page] ?? items[0];
  const { type, id } = shown;
  const pause = useSingleFlight(onPause);

  // Depends on the type and id and not on the item, because the parent builds new item objects as
  // it renders, and each would otherwise report another view.
  useEffect(() => {
    sendView(customHomeEventCategories.POPUP_MAIN, { label: `${type}/${id}` });
  }, [type, id]);

  useEffect(() => {
    // Empties the bar before the check, so that it also stands empty during a movement and for a
    // single item, when no timer runs.
    filled.set(0);
    if (!hasMore || isMoving) return;
    filled.set(withTiming(100, { duration: PAGE_TIME, easing: Easing.linear }));
    // Lasts as long as the bar takes to fill, so the page turns when the bar is full. The cleanup
    // drops the timer once a movement starts, which keeps it from turning a page in the user's
    // hand. `rests` starts the effect anew even where `isMoving` ends up unchanged.
    const timer = setTimeout(() => carousel.current?.next(), PAGE_TIME);
    return () => clearTimeout(timer);
  }, [filled, hasMore, isMoving, rests]);
  const fill = useAnimatedStyle(() => ({ width: `${filled.get()}%` }));

  return (
    <Modal visible dismissable={false} maxWidth={MAX_WIDTH} contentContainerStyle={styles.box}>
      <Carousel
        ref={carousel}
        data={items}
        loop={hasMore}
        scrollEnabled={hasMore}
        style={[styles.pictures, { width, height: (width * 435) / 335 }]}
        onConfigurePanGesture={swipeSideways}
        onProgressChange={(progress) => setPage(pageAt(progress, items.length))}
        onScrollStart={() => setIsMoving(true)}
        onSnapToItem={() => {
          setIsMoving(false);
          setRests((count) => count + 1);
        }}
        renderItem={({ item, index }) => (
          <Pressable
            hitSlop={0}
            opacity={0.9}
            onPress={() => onPressItem(item)}
            accessibilityRole="link"
            accessibilityLabel={`${item.type === "Event" ? "이벤트" : "공지사항"} ${index + 1}/${items.length}`}
            style={styles.page}
          >
            <Photo source={item.image ?? null} style={styles.page} />
          </Pressable>
        )}
      />
      <View style={styles.count} pointerEvents="none">
        <Animated.View style={[styles.fill, fill]} />
        <Typography variant="LABEL3" color="WHITE">{`${page + 1}/${items.length}`}</Typography>
      </View>
      <View style={styles.buttons}>
        <TextButton label="3일간 보지 않기" onPress={() => pause(shown)} />
        <View style={styles.divider} />
        <TextButton label="닫기" isStrong onPress={() => onClose(shown)} />
      </View>
    </Modal>
  );
};

const TextButton = ({ label, isStrong, onPress }: { label: string; isStrong?: boolean; onPress: () => void }) => (
  <Pressable hitSlop={0} onPress={onPress} style={styles.button}>
    <Typography variant="BUTTON2" color={isStrong ? "GRAY11" : "GRAY8"}>
      {label}
    </Typography>
  </Pressable>
);

const styles = StyleSheet.create({
  box: { overflow: "hidden" },
  pictures: { backgroundColor: colors.GRAY3 },
  page: { flex: 1 },
  count: {
    position: "absolute",
    top: 14,
    right: 14,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: radii.full,
    overflow: "hidden",
    backgroundColor: "rgba(22, 25, 29, .4)",
  },
  fill: { position: "absolute", top: 0, bottom: 0, left: 0, backgroundColor: "rgba(255, 255, 255, .3)" },
  buttons: { flexDirection: "row", alignItems: "center", height: 56 },
  button: { flex: 1, alignItems: "center", justifyContent: "center", height: "100%" },
  divider: { width: 1, height: 16, backgroundColor: colors.GRAY4 },
});
