/*
 * Rolls notices and events through a single pill on the map; a press opens the one in view.
 * Notices fetches both lists and joins them, and Banner does the rolling. There a timer advances
 * index, an effect turns index into a spring on position, and position shifts the strip of rows.
 * The strip ends with a copy of its first row, from which it can jump back to the start unseen.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { FadeIn, FadeOut, useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated";

import { requestFetchEvents, requestFetchNoticeList } from "@/api";
import { Icon, Pressable, shadowPresets, Typography } from "@/components";
import { colors } from "@/constants";
import { useWhileInSight } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { useServerQuery } from "@/query";

import { type BannerRow, joinAnnouncements } from "./bannerRows";

/**
 * Height of the window, of each row and of one step of the strip alike; position 2 shifts it by
 * 72. If these differed, rows would come to rest cut off.
 */
const ROW_HEIGHT = 36;
const STEP_TIME = 3000;

/** The announcements that are meant for banners, rolling by one at a time. */
export const Notices = () => {
  const notices = useServerQuery({
    key: ["requestFetchNoticeList", "bannerViewable=true", "pageParam=1"],
    queryFn: () => requestFetchNoticeList({ bannerViewable: true }),
    retry: false,
  });
  // Without retries a failure settles at once, so it doesn't hold back the rows of the other
  // query.
  const events = useServerQuery({
    key: ["requestFetchEvents", "viewable=true", "bannerViewable=true"],
    queryFn: () => requestFetchEvents({ bannerViewable: true, viewable: true, presentActivated: true }),
    retry: false,
  });
  // Waits for both answers, so that the banner doesn't start with one list and then begin again
  // with the joined one. A failed query is no longer pending and simply adds no rows.
  if (notices.isPending || events.isPending) return null;
  const rows = joinAnnouncements(notices.data?.rows ?? [], events.data?.rows ?? []);
  if (!rows.length) return null;
  // The key names the rows in order. Another set of rows mounts a new Banner that starts at 0, so
  // index can't point past a shorter list; a refetch that brings the same rows lets the rolling go
  // on.
  return <Banner key={rows.map(({ type, id }) => `${type}${id}`).join()} rows={rows} />;
};

const Banner = ({ rows }: { rows: BannerRow[] }) => {
  const navigation = useScreenNavigation();
  /** After the last row the first one follows again, so that the way back to the start can't be seen. */
  const [index, setIndex] = useState(0);
  const position = useSharedValue(0);
  const roll = useAnimatedStyle(() => ({ transform: [{ translateY: -ROW_HEIGHT * position.get() }] }));

  useWhileInSight(() => {
    // With three rows index runs 0, 1, 2, 3, 1, 2, 3. Only the start is 0; afterwards 3 stands for
    // the copy of the first row.
    const timer = setInterval(() => setIndex((shown) => (shown % rows.length) + 1), STEP_TIME);
    return () => clearInterval(timer);
  });
  useEffect(() => {
    // On reaching 1 the strip stands at the start or on the copy of the first row, which looks the
    // same. It must be put to 0 before the spring begins, or it would roll backwards through all
    // the rows.
    if (index === 1) position.set(0);
    if (index > 0) position.set(withSpring(index, { damping: 20, stiffness: 120 }));
  }, [index, position]);

  const open = () => {
    // Reads the position rather than index, because the spring may still be on its way and the
    // user means the row in sight. With three rows 2.6 rounds to 3, and 3 % 3 opens the first row.
    const { type, id } = rows[Math.round(position.get()) % rows.length];
    navigation.navigate(type, { id });
  };
  return (
    <Animated.View entering={FadeIn.duration(500)} exiting={FadeOut.duration(500)} style={styles.frame}>
      <Pressable onPress={open} accessibilityLabel={rows[index % rows.length].title} style={styles.pill}>
        <Icon name="NOTICE_HORN" size={20} />
        <View style={styles.window}>
          <Animated.View style={roll}>
            {[...rows, rows[0]].map(({ title }, place) => (
              <View key={place} style={styles.row}>
                <Typography variant="H9_M" color="GRAY11" numberOfLines={1}>
                  {title}
                </Typography>
              </View>
            ))}
          </Animated.View>
        </View>
        <Icon name="CHEVRON_RIGHT" size={16} />
      </Pressable>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  frame: { marginHorizontal: 16, marginTop: 8 },
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 14,
    paddingVertical: 4,
    borderRadius: 22,
    backgroundColor: colors.WHITE,
    ...shadowPresets.MAP_DP2,
  },
  window: { flex: 1, height: ROW_HEIGHT, overflow: "hidden" },
  row: { height: ROW_HEIGHT, justifyContent: "center" },
});
