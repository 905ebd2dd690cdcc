/*
 * Builds the reward page: balance and badges, ways to spend points, a campaign preview, the point
 * missions and a link to the guide. The user comes from a store and the badges and campaigns from
 * queries, and each section is handed its data from here. Coming into focus rereads the user and,
 * if there is one, the golden chance; pulling down rereads the badges and campaigns too. Presses
 * that lead to other screens go through `opening`, which adds the analytics event, except in the
 * campaign preview and the missions, which handle their own.
 */
import { useBottomTabBarHeight } from "@react-navigation/bottom-tabs";
import { useFocusEffect } from "@react-navigation/native";
import { Image, ScrollView, StyleSheet, View } from "react-native";

import { customRewardEventCategories as events, sendClick, sendView } from "@/analytics";
import { requestFetchRewardCampaigns } from "@/api";
import { icons } from "@/assets";
import { GoldenChanceFloatingButton, Icon, Pressable, RefreshControl, Typography } from "@/components";
import { colors, radii } from "@/constants";
import { useEvent, useGoldenChance, useRefreshControl } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { appPlatform } from "@/platform/app";
import { badgesQuery, readAnew, useServerQuery } from "@/query";
import { useUserStore } from "@/stores";

import { PointCard } from "./components/PointCard";
import { PointMissions } from "./components/PointMissions";
import { RewardCampaign } from "./components/RewardCampaign";

/** What the floating button covers at the end of the page. */
const FLOATING_ROOM = 68;

/** Campaigns of some kinds, drawn by lot. */
const useCampaigns = (subType: number[], pageSize: number) =>
  useServerQuery({
    key: ["advertisements", subType.join(",")],
    // The key holds the kinds but not `pageSize`, so two uses with the same kinds have to ask for
    // the same number. Just the rows are kept from the answer, so `data` is a plain list.
    queryFn: async () =>
      (await requestFetchRewardCampaigns({ platform: appPlatform, isRandom: true, subType, pageSize })).rows,
    retry: false,
  });

/** The user's points: how many there are, what they are good for, and how to get more. */
export default function RewardScreen() {
  const navigation = useScreenNavigation();
  const tabBarHeight = useBottomTabBarHeight();
  // Subscribes to the whole user, so the points and the badge count below follow each
  // `refetchUser` that changes it.
  const user = useUserStore((state) => state.user);
  const { hasGoldenChance, refetchGoldenChance } = useGoldenChance();
  const badges = useServerQuery(badgesQuery);
  // The kinds follow the card sizes in `tabs` of the campaign screen: 1, 2 and 5 have large cards
  // there, and 3, 4 and 6 medium ones. One large and three medium campaigns are as many as the
  // skeletons in `RewardCampaign` make room for.
  const largeCampaigns = useCampaigns([1, 2, 5], 1);
  const mediumCampaigns = useCampaigns([3, 4, 6], 3);

  // Taken from the store without subscribing, since only the function is needed here.
  const { refetchUser } = useUserStore.getState();
  // The reads start together, and the joint promise is fulfilled only when all five are. As the
  // campaigns are asked for at random, a pull may also bring other cards.
  const refreshControl = useRefreshControl(() =>
    Promise.all([
      refetchUser(),
      refetchGoldenChance(),
      badges.refetch(),
      largeCampaigns.refetch(),
      mediumCampaigns.refetch(),
    ]),
  );
  // `useFocusEffect` runs its effect again whenever it gets a new function while the screen is
  // focused. An inline callback would therefore send the view event and reread the user after
  // every render, and the reread could cause the next one; `useEvent` is there to prevent that.
  useFocusEffect(
    useEvent(() => {
      sendView(events.REWARD);
      void refetchUser();
      // Reads the store at the moment of focus. The user's reread above isn't waited for, so this
      // goes by the user already held, and without one the golden chance isn't asked for.
      if (useUserStore.getState().user) readAnew(refetchGoldenChance);
    }),
  );

  /** A press that leads to another screen. */
  const opening = (key: string, open: () => void) => () => {
    // The outer call only builds the handler; both steps happen on the press. Navigation goes
    // first, so the new screen doesn't depend on the analytics call.
    open();
    sendClick(key);
  };
  // Counts only badges marked as activated: with 12 badges of which 9 are, the card's total is 9.
  // Before the badges are there this is undefined, which becomes a dash below, while a real 0
  // stays 0.
  const activatedBadges = badges.data?.filter(({ activated }) => activated).length;
  // With a tab bar 50 high the page ends in 70 of padding, or 138 while the floating button is
  // there, so the guide link can be scrolled clear of both. For the card, no user means no balance
  // and thus a dash, while a user without `totalPoint` has 0. The campaign section waits for both
  // queries, so its large and medium cards come in together; if one fails, the other's cards still
  // show.
  return (
    <View style={styles.page}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl {...refreshControl} />}
        contentContainerStyle={{ paddingBottom: tabBarHeight + 20 + (hasGoldenChance ? FLOATING_ROOM : 0) }}
      >
        <View style={styles.top}>
          <PointCard
            totalPoint={user && (user.totalPoint ?? 0)}
            badgeCount={user?.badgeCnt ?? 0}
            badgeTotal={activatedBadges ?? "-"}
            onPressHistory={opening(events.REWARD_POINTHISTORY_BTN, () => navigation.navigate("PointHistory"))}
            onPressBadges={opening(events.REWARD_SPECIALBADGE_BTN, () => navigation.navigate("SpecialBadges"))}
          />
          <View style={styles.exchanges}>
            <Pressable
              opacity={0.5}
              hitSlop={0}
              style={styles.exchange}
              onPress={opening(events.REWARD_COUPON_EXCHANGE_BTN, () => navigation.navigate("GiftShop"))}
            >
              <Icon name="MOBILE_COUPON" size={40} />
              <Typography variant="H8_M" color="GRAY11">
                모바일 쿠폰교환
              </Typography>
            </Pressable>
            <Pressable
              opacity={0.5}
              hitSlop={0}
              style={styles.exchange}
              onPress={opening(events.REWARD_BADGE_EXCHANGE_BTN, () => navigation.navigate("ExchangeableBadgeList"))}
            >
              <Icon name="BADGE_ICON" size={40} />
              <Typography variant="H8_M" color="GRAY11">
                배지 교환
              </Typography>
            </Pressable>
          </View>
          <Pressable
            opacity={0.5}
            hitSlop={0}
            style={styles.banner}
            onPress={opening(events.REWARD_MIDDLE_BANNER_BTN, () =>
              navigation.navigate("MissionIntro", { previous: "dockOn" }),
            )}
          >
            <Typography variant="H7_B" color="GRAY11" style={styles.bannerText}>
              황금 킥보드 찾아 주워심고 최대 3,000P 받기!
            </Typography>
            <Image source={icons.REWARD_POINT_AD_ASSET} style={styles.bannerPicture} />
          </Pressable>
        </View>
        <View style={styles.band} />
        <RewardCampaign
          isLoading={largeCampaigns.isPending || mediumCampaigns.isPending}
          adBanners={largeCampaigns.data}
          adList={mediumCampaigns.data}
        />
        <Typography variant="H4_B" color="GRAY11" accessibilityRole="header" style={styles.heading}>
          놓칠 수 없는 오늘의 포인트
        </Typography>
        <PointMissions />
        <Pressable
          opacity={0.5}
          hitSlop={0}
          style={styles.guide}
          onPress={opening(events.REWARD_HOWTOUSEPOINT_BTN, () => navigation.navigate("PointGuide"))}
        >
          <Typography variant="H7_M" color="GRAY9">
            포인트 이용 방법이 궁금한가요?
          </Typography>
          <Icon name="CHEVRON_RIGHT" size={20} color="GRAY6" />
        </Pressable>
      </ScrollView>
      {hasGoldenChance && (
        <GoldenChanceFloatingButton
          onPress={opening(events.REWARD_GOLDKICK_BTN, () => navigation.navigate("GoldenChanceRandomPoint"))}
        />
      )}
    </View>
  );
}

/**
 * The banner's picture is placed absolutely and takes no room from the text, so the text has a
 * fixed width to stay clear of it. In a window 375 wide the banner is 335: the text ends at 20 +
 * 190 = 210, and the picture starts at 335 - 12 - 90 = 233. A longer line therefore wraps instead
 * of running under the picture.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.WHITE },
  top: { gap: 16, paddingTop: 16, paddingHorizontal: 20, paddingBottom: 32 },
  exchanges: { flexDirection: "row", gap: 12 },
  exchange: {
    flex: 1,
    alignItems: "center",
    gap: 8,
    paddingVertical: 16,
    borderRadius: radii.sm,
    backgroundColor: colors.GRAY1,
  },
  banner: {
    justifyContent: "center",
    height: 88,
    paddingHorizontal: 20,
    borderRadius: radii.sm,
    backgroundColor: colors.YELLOW7,
    overflow: "hidden",
  },
  bannerText: { width: 190 },
  bannerPicture: { position: "absolute", right: 12, bottom: 4, width: 90, height: 72, resizeMode: "contain" },
  band: { height: 10, backgroundColor: colors.GRAY2 },
  heading: { marginTop: 32, marginBottom: 16, marginHorizontal: 20 },
  guide: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 56,
    marginTop: 24,
    marginHorizontal: 20,
    paddingHorizontal: 20,
    borderRadius: radii.sm,
    backgroundColor: colors.GRAY1,
  },
});
