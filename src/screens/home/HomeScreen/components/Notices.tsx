/*
 * Rolls the titles of notices and events through a window one line high, and opens the item in
 * view when tapped. `useTickerItems` fetches both lists, filters them by region and sorts them
 * together; `Notices` then shows a skeleton, nothing, or a ticker keyed by the list. Inside the
 * ticker, `position` drives the movement and the tap, while `shown` is the plain state from which
 * the accessibility label is read.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  Easing,
  FadeIn,
  FadeOut,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";

import { customHomeEventCategories, sendClick } from "@/analytics";
import { requestFetchEvents, requestFetchNoticeList } from "@/api";
import { Icon, Pressable, Skeleton, Typography } from "@/components";
import { colors, radii, shadowPresets } from "@/constants";
import { useWhileInSight } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { useServerQuery } from "@/query";
import { useUserRegionStore } from "@/stores";
import { filterDatasByRegion } from "@/utils";

/** How long a title stays, and how long it takes to roll away. */
const INTERVAL = 3000;
/**
 * Has to stay shorter than the interval, so that a roll has ended before the next tick rounds the
 * position.
 */
const SLIDE_TIME = 400;
/**
 * The window, each title and the step of the roll all use this height. If they differed, the roll
 * would come to rest between two titles.
 */
const LINE_HEIGHT = 36;

type TickerItem = { type: "Notice" | "Event"; id: number; title: string; createdAt: string };

/** Read whenever the ticker mounts; nothing is kept for the next time. */
const fresh = { retry: false, staleTime: 0, gcTime: 0 };

/** What is new for the people of the chosen neighbourhood, the newest first. */
const useTickerItems = () => {
  const region = useUserRegionStore((state) => state.region);
  const notices = useServerQuery({
    key: ["requestFetchNoticeList", "bannerViewable=true", "pageParam=1"],
    queryFn: () => requestFetchNoticeList({ bannerViewable: true, pageParam: 1 }),
    ...fresh,
  });
  const events = useServerQuery({
    key: ["requestFetchEvents", "viewalbe=true", "bannerViewable=true"],
    queryFn: () => requestFetchEvents({ bannerViewable: true, viewable: true, presentActivated: true }),
    ...fresh,
  });
  // Brings the rows of both requests into one shape and adds the type, which later serves as the
  // name of the screen to open. Missing rows count as an empty list.
  const itemsOf = (type: TickerItem["type"], rows: Omit<TickerItem, "type">[] = []): TickerItem[] =>
    (filterDatasByRegion(rows, region) ?? []).map(({ id, title, createdAt }) => ({ type, id, title, createdAt }));
  // Loading ends on failure too, so when one request fails the items of the other are still shown.
  return {
    items: [...itemsOf("Notice", notices.data?.rows), ...itemsOf("Event", events.data?.rows)].sort(
      (one, other) => Date.parse(other.createdAt) - Date.parse(one.createdAt),
    ),
    isLoading: notices.isPending || events.isPending,
  };
};

/** One line through which the titles of notices and events roll. */
export const Notices = () => {
  const { items, isLoading } = useTickerItems();
  // The 8 stand for the padding of 4 above and below the row. The skeleton is thus 44 high like
  // the ticker, and what follows doesn't jump when the titles arrive.
  if (isLoading) return <Skeleton height={LINE_HEIGHT + 8} style={styles.skeleton} />;
  if (!items.length) return null;
  // Another list starts again at its first title.
  return <Ticker key={items.map(({ type, id }) => type + id).join()} items={items} />;
};

const Ticker = ({ items }: { items: TickerItem[] }) => {
  const navigation = useScreenNavigation();
  const position = useSharedValue(0);
  // Can't point beyond the list, since a different list mounts a new ticker that starts at 0.
  const [shown, setShown] = useState(0);
  const count = items.length;

  useWhileInSight(() => {
    // A single title has nowhere to roll to, and the extra line at the end is left out for it as
    // well.
    if (count < 2) return;
    const timer = setInterval(() => {
      // The last line shows the first title once more: from there the roll goes on as if it were the first.
      const current = Math.round(position.get()) % count;
      position.set(current);
      setShown((current + 1) % count);
      position.set(withTiming(current + 1, { duration: SLIDE_TIME, easing: Easing.out(Easing.cubic) }));
    }, INTERVAL);
    return () => clearInterval(timer);
  });

  const roll = useAnimatedStyle(() => ({ transform: [{ translateY: -LINE_HEIGHT * position.get() }] }));

  const open = () => {
    const { type, id, title } = items[Math.round(position.get()) % count];
    sendClick(customHomeEventCategories.HOME_BANNER_ROLLING_BTN, { label: title.slice(0, 10) });
    navigation.navigate(type, { id });
  };

  return (
    <Animated.View entering={FadeIn.duration(500)} exiting={FadeOut.duration(500)} style={styles.card}>
      <Pressable hitSlop={0} onPress={open} accessibilityLabel={`새 소식, ${items[shown].title}`} style={styles.row}>
        <Icon name="NOTICE_HORN" size={20} />
        <View style={styles.window}>
          <Animated.View style={roll}>
            {(count < 2 ? items : [...items, items[0]]).map(({ title }, index) => (
              <Typography key={index} variant="BODY7" color="GRAY11" numberOfLines={1} style={styles.line}>
                {title}
              </Typography>
            ))}
          </Animated.View>
        </View>
        <Icon name="CHEVRON_RIGHT" size={18} />
      </Pressable>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  skeleton: { borderRadius: radii.sm },
  card: {
    borderRadius: radii.sm,
    backgroundColor: colors.WHITE,
    shadowColor: colors.GRAY8,
    ...shadowPresets.DP4,
  },
  row: { flexDirection: "row", alignItems: "center", gap: 8, paddingVertical: 4, paddingHorizontal: 14 },
  window: { flex: 1, height: LINE_HEIGHT, overflow: "hidden" },
  line: { height: LINE_HEIGHT, lineHeight: LINE_HEIGHT },
});
