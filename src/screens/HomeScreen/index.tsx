/*
 * Lays out the home feed under a blurred header and keeps its contents current. Focus and
 * pull-to-refresh both run the same refresh, which invalidates the queries listed in feedKeys;
 * focus also fetches the user again. The scroll position drives a shared value that the header
 * reads as its opacity. The banners and the golden chance button are small components with queries
 * of their own, so their loading doesn't hold back the rest of the screen.
 */
import { useBottomTabBarHeight } from "@react-navigation/bottom-tabs";
import { useFocusEffect } from "@react-navigation/native";
import { BlurTargetView } from "expo-blur";
import { useCallback, useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedScrollHandler, useSharedValue } from "react-native-reanimated";

import { customHomeEventCategories, sendCustomDetailEvent } from "@/analytics";
import { type CustomerRow, requestFetchHomeBanners, requestFetchRewardList } from "@/api";
import { GoldenChanceFloatingButton, RefreshControl } from "@/components";
import { colors } from "@/constants";
import { useAuthCheckNavigation, useRefreshControl } from "@/hooks";
import { Reward } from "@/models";
import { invalidate, useServerQuery } from "@/query";
import { useUserRegionStore, useUserStore } from "@/stores";

import { Activities } from "./components/Activities";
import { AdBanners, AdBannersSkeleton } from "./components/AdBanners";
import { AttendanceBanner } from "./components/AttendanceBanner";
import { BlurHeader, useHeaderHeight } from "./components/BlurHeader";
import { CheckInMission } from "./components/CheckInMission";
import { IntroModalManager } from "./components/IntroModalManager";
import { InviteFriend } from "./components/InviteFriend";
import { KickboardMission } from "./components/KickboardMission";
import { Notices } from "./components/Notices";
import { RegionSharedSpots } from "./components/RegionSharedSpots";
import { Spots } from "./components/Spots";
import { WelcomeMessage } from "./components/WelcomeMessage";
import { feedKeys } from "./feedKeys";
import { filterBanners } from "./filterBanners";
import { useDailyReset } from "./useDailyReset";
import { useNotificationRequest } from "./useNotificationRequest";

/** By this offset the header's ground is fully there. */
const HEADER_FADE = 30;

/**
 * Goes through the values of feedKeys, so a feed query whose key is added there is refreshed
 * without a change here. The promise settles once the invalidations have, and is what the
 * pull-to-refresh hook is given to work with.
 */
const refreshFeed = () => Promise.all(Object.values(feedKeys).map(invalidate));

const HomeScreen = () => {
  const user = useUserStore((state) => state.user);
  const feed = useRef<View>(null);
  const headerHeight = useHeaderHeight();
  const tabBarHeight = useBottomTabBarHeight();
  const headerOpacity = useSharedValue(0);
  const handleScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    // Offset 15 gives 0.5, and 30 or more gives 1. The lower bound matters on iOS, where pulling
    // the feed down makes the offset negative.
    headerOpacity.set(Math.min(1, Math.max(0, contentOffset.y / HEADER_FADE)));
  });
  const refreshControl = useRefreshControl(refreshFeed);
  useDailyReset();
  useNotificationRequest();

  // The callback must keep its identity: useFocusEffect runs its effect again when the callback
  // changes, so without useCallback each render of the focused screen would start another refresh.
  useFocusEffect(
    useCallback(() => {
      void refreshFeed();
      // The store is read through getState, so the callback needs no dependency on it.
      void useUserStore.getState().refetchUser();
    }, []),
  );

  // Runs on mount and whenever the user reference changes. Signing in while the screen is mounted
  // therefore sends HOME_LOGIN after the earlier HOME.
  useEffect(() => {
    const { HOME, HOME_LOGIN } = customHomeEventCategories;
    sendCustomDetailEvent({ key: user ? HOME_LOGIN : HOME, action: "view" });
  }, [user]);

  // The header is a sibling of the blur target and comes after it, so it is drawn over the feed
  // that it blurs through the ref. The feed's padding adds the header and tab bar heights, so its
  // first and last items can scroll clear of both. The welcome message and the golden chance are
  // keyed by user id: a change of user mounts them anew, and no component state passes from one
  // customer to the next.
  return (
    <View style={styles.page}>
      <BlurTargetView ref={feed} style={styles.fill}>
        <Animated.ScrollView
          onScroll={handleScroll}
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
          refreshControl={<RefreshControl progressViewOffset={headerHeight} {...refreshControl} />}
          contentContainerStyle={[styles.feed, { paddingTop: headerHeight + 16, paddingBottom: tabBarHeight + 20 }]}
        >
          <Banners />
          <Notices />
          {user && <WelcomeMessage key={user.id} user={user} />}
          <AttendanceBanner />
          <KickboardMission />
          <CheckInMission />
          <View style={styles.sections}>
            <Spots />
            <Activities />
            <RegionSharedSpots />
            <InviteFriend />
          </View>
        </Animated.ScrollView>
      </BlurTargetView>
      <BlurHeader opacity={headerOpacity} feed={feed} />
      <IntroModalManager />
      {user && <GoldenChance key={user.id} user={user} />}
    </View>
  );
};

/** The advertisements for the chosen neighbourhood; their place is kept until the service has answered. */
const Banners = () => {
  const region = useUserRegionStore((state) => state.region);
  // The region isn't part of the key. All banners are fetched once and filtered while rendering,
  // so choosing another neighbourhood changes the selection without a new request.
  const { data, isPending } = useServerQuery({
    key: feedKeys.banners,
    queryFn: requestFetchHomeBanners,
    staleTime: 0,
    gcTime: 0,
  });
  if (isPending) return <AdBannersSkeleton />;
  // After a failed request data is undefined, which counts as no rows; the place then closes up,
  // as it does when the filter leaves nothing.
  const banners = filterBanners(data?.rows ?? [], region);
  return banners.length > 0 && <AdBanners banners={banners} />;
};

/** Leads to the random points while the user has a chance at them. */
const GoldenChance = ({ user }: { user: CustomerRow }) => {
  const navigation = useAuthCheckNavigation();
  const { data } = useServerQuery({
    key: [feedKeys.goldenChances, user],
    // The date is made inside the function, so each fetch asks for chances that haven't expired at
    // that moment, not at the time of the first render.
    queryFn: () =>
      requestFetchRewardList({
        rewardType: Reward.Type.GOLDEN,
        rewardStatus: Reward.Status.READY,
        expiredAtFrom: new Date(),
        idSortDirection: "ASC",
      }),
    retry: false,
    keepPrevious: true,
  });
  // Covers a pending request, a failed one and an empty list alike: the button appears only once a
  // row is known.
  if (!data?.rows.length) return null;
  return (
    <GoldenChanceFloatingButton
      onPress={() => {
        sendCustomDetailEvent({ key: customHomeEventCategories.HOME_GOLDKICK_BTN, action: "click" });
        navigation.navigate("GoldenChanceRandomPoint");
      }}
    />
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.GRAY1 },
  fill: { flex: 1 },
  feed: { gap: 16, paddingHorizontal: 20 },
  sections: { gap: 40, marginTop: 20 },
});

export default HomeScreen;
