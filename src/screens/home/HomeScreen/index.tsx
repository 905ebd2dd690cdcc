/*
 * Puts the home screen together: a scrolling feed of sections under a blurred header, with modals
 * and a floating button above it. Sections get no data from here except the greeting, which takes
 * the user. Pulling down or coming back to the screen outdates the feed's queries by their keys,
 * and the sections that use them follow. The scroll offset reaches the header through a shared
 * value. Boundaries around sections keep an error in one of them from taking the others down.
 */
import { useBottomTabBarHeight } from "@react-navigation/bottom-tabs";
import { useFocusEffect } from "@react-navigation/native";
import { BlurTargetView } from "expo-blur";
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedScrollHandler, useSharedValue } from "react-native-reanimated";

import { customHomeEventCategories, sendClick, sendView } from "@/analytics";
import { ErrorBoundary, GoldenChanceFloatingButton, RefreshControl, SectionBoundary } from "@/components";
import { colors } from "@/constants";
import { useAuthCheckNavigation, useEvent, useGoldenChance, useRefreshControl } from "@/hooks";
import { outdate } from "@/query";
import { useUserStore } from "@/stores";

import { Activities } from "./components/Activities";
import { AttendanceBanner } from "./components/AttendanceBanner";
import { Banners } from "./components/Banners";
import { BlurHeader, useHeaderHeight } from "./components/BlurHeader";
import { CheckInMission } from "./components/CheckInMission";
import { IntroModalManager } from "./components/IntroModalManager";
import { InviteFriend } from "./components/InviteFriend";
import { KickboardMission } from "./components/KickboardMission";
import { Notices } from "./components/Notices";
import { RegionSharedSpots } from "./components/RegionSharedSpots";
import { Spots } from "./components/Spots";
import { WelcomeMessage } from "./components/WelcomeMessage";
import { FEED_GAP, feedKeys } from "./feed";
import { useDailyReset } from "./useDailyReset";
import { useNotificationRequest } from "./useNotificationRequest";

/** By this offset the header's ground is fully there. */
const HEADER_FADE = 30;

/** What the floating button covers at the end of the feed. */
const FLOATING_ROOM = 68;

/**
 * Covers exactly the keys listed in feedKeys, for the pull as well as for the return to the
 * screen. A section whose key is missing there isn't refreshed by either.
 */
const refreshFeed = () => outdate(Object.values(feedKeys));

const HomeScreen = () => {
  const user = useUserStore((state) => state.user);
  const navigation = useAuthCheckNavigation();
  const feed = useRef<View>(null);
  const headerHeight = useHeaderHeight();
  const tabBarHeight = useBottomTabBarHeight();
  // A shared value rather than state, so scrolling fades the header without rendering the whole
  // feed again.
  const headerOpacity = useSharedValue(0);
  const handleScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    // Clamped to 0 and 1: an offset of 15 gives 0.5, 45 gives 1, and the negative offset of a pull
    // beyond the top gives 0.
    headerOpacity.set(Math.min(1, Math.max(0, contentOffset.y / HEADER_FADE)));
  });
  const { hasGoldenChance } = useGoldenChance();
  const refreshControl = useRefreshControl(refreshFeed);
  useDailyReset();
  useNotificationRequest();

  // State rather than a ref, because the effect that reports the view has to run when it changes.
  const [hasOpened, setHasOpened] = useState(false);
  const comeToFront = useEvent(() => {
    // Behind the splash it has only just read everything.
    if (!hasOpened) return setHasOpened(true);
    // Not awaited: a focus effect may return only a cleanup function or nothing, so no promise may
    // get out. The user's record isn't among the feed's keys and is fetched separately below, read
    // from the store at the moment of the call.
    void refreshFeed();
    const { user: customer, refetchUser } = useUserStore.getState();
    if (customer) void refetchUser();
  });
  // A focus effect runs again when its callback changes while the screen is in front. The callback
  // therefore has to keep its identity, or setting hasOpened would at once cause the refresh that
  // the first opening skips.
  useFocusEffect(comeToFront);

  // Reports nothing before the first focus, then again whenever the user changes: signing in turns
  // HOME into HOME_LOGIN.
  useEffect(() => {
    const { HOME, HOME_LOGIN } = customHomeEventCategories;
    if (hasOpened) sendView(user ? HOME_LOGIN : HOME);
  }, [hasOpened, user]);

  const playGoldenChance = () => {
    sendClick(customHomeEventCategories.HOME_GOLDKICK_BTN);
    navigation.navigate("GoldenChanceRandomPoint");
  };

  // Only the scrolling feed lies inside the blur target; the header stands outside and gets its
  // ref. As header and tab bar cover the feed, their heights go into its padding: a tab bar of 80
  // gives 100 at the bottom, or 168 with the floating button. The greeting is keyed by user id so
  // that another customer gets a fresh one, without the message kept from the last.
  return (
    <View style={styles.page}>
      <BlurTargetView ref={feed} style={styles.fill}>
        <Animated.ScrollView
          onScroll={handleScroll}
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
          refreshControl={<RefreshControl progressViewOffset={headerHeight} {...refreshControl} />}
          contentContainerStyle={[
            styles.feed,
            {
              paddingTop: headerHeight + FEED_GAP,
              paddingBottom: tabBarHeight + 20 + (hasGoldenChance ? FLOATING_ROOM : 0),
            },
          ]}
        >
          {/* Nobody misses what only advertises. */}
          <ErrorBoundary fallback={null}>
            <Banners />
          </ErrorBoundary>
          <ErrorBoundary fallback={null}>
            <Notices />
          </ErrorBoundary>
          <SectionBoundary>{user && <WelcomeMessage key={user.id} user={user} />}</SectionBoundary>
          <AttendanceBanner />
          <SectionBoundary>
            <KickboardMission />
          </SectionBoundary>
          <SectionBoundary>
            <CheckInMission />
          </SectionBoundary>
          <View style={styles.sections}>
            <SectionBoundary>
              <Spots />
            </SectionBoundary>
            <SectionBoundary>
              <Activities />
            </SectionBoundary>
            <SectionBoundary>
              <RegionSharedSpots />
            </SectionBoundary>
            <InviteFriend />
          </View>
        </Animated.ScrollView>
      </BlurTargetView>
      <BlurHeader opacity={headerOpacity} feed={feed} />
      <ErrorBoundary fallback={null}>
        <IntroModalManager />
      </ErrorBoundary>
      {hasGoldenChance && <GoldenChanceFloatingButton onPress={playGoldenChance} />}
    </View>
  );
};

/**
 * The sections' top margin adds to the feed's gap, so the first of them starts 16 + 20 = 36 below
 * the missions, and they stand 40 apart.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.GRAY1 },
  fill: { flex: 1 },
  feed: { gap: FEED_GAP, paddingHorizontal: 20 },
  sections: { gap: 40, marginTop: 20 },
});

export default HomeScreen;
