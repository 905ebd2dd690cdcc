/*
 * Builds the customer's page from the user in the store: with a user it shows the profile card and
 * all groups of the menu, for a guest only the help group. The user, the spot tickets and the
 * roulette chances come from queries, and each time the screen gains focus the user is read anew,
 * for a signed-in user the chances too. Most rows go through `open`, which navigates and reports
 * the click together.
 */
import { useBottomTabBarHeight } from "@react-navigation/bottom-tabs";
import { useFocusEffect } from "@react-navigation/native";
import { useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { customMoreEventCategories, sendCustomDetailEvent } from "@/analytics";
import { RefreshControl } from "@/components";
import { colors, rouletteEndedDate, strings } from "@/constants";
import { useDialog, useEvent, useRefreshControl, useRewardQuery, useSpotTicketsQuery, useUserQuery } from "@/hooks";
import { Reward, SpotType } from "@/models";
import { type RootParams, type RouteName, useScreenNavigation } from "@/navigation";
import { copyText } from "@/platform/clipboard";
import { config } from "@/platform/config";
import { readAnew } from "@/query";
import { openChat, useBottomSheetModalStore, useSnackBarStore, useUserStore } from "@/stores";
import { now } from "@/utils";

import { MenuItem } from "./components/MenuItem";
import { ProfileCard } from "./components/ProfileCard";
import { Section } from "./components/Section";

/** Routes that need no parameters. */
type PlainRoute = { [Name in RouteName]: undefined extends RootParams[Name] ? Name : never }[RouteName];

/**
 * Kept outside the component, so the query gets the same object on every render.
 */
const readyChances = { rewardStatus: Reward.Status.READY, rewardType: Reward.Type.SINGLE };

/**
 * `event` has to be a key of the category table, so a misspelled one doesn't compile. Without a
 * second argument it reports a click; only the opening of the page passes "view".
 */
const report = (event: keyof typeof customMoreEventCategories, action: "click" | "view" = "click") =>
  sendCustomDetailEvent({ key: customMoreEventCategories[event], action });

const openConsultation = () => {
  openChat();
  report("EXPLORE_ASK_BTN");
};

/**
 * The snack bar waits for the copying, so it doesn't claim success when that fails.
 */
const copyUserId = async (id: number) => {
  await copyText(String(id));
  useSnackBarStore.getState().show({ label: "복사되었습니다", position: "top" });
};

/** The customer's own page: account, spots, activities, help and settings. */
export default function MoreScreen() {
  const navigation = useScreenNavigation();
  const { alert } = useDialog();
  const tabBarHeight = useBottomTabBarHeight();
  const user = useUserStore((state) => state.user);
  // Read through `getState` and not through the hook, so changes in the modal store don't render
  // this screen again.
  const { showSignInModal, dismissSignInModal } = useBottomSheetModalStore.getState();

  // Only `refetch` is taken from the query; what the page shows is the `user` of the store.
  const { refetch: refetchUser } = useUserQuery({
    onError: ({ statusCode, message }) => {
      // Screens over this one tell of it themselves, and a guest misses no record. Whoever has just been signed out
      // by this answer is still `user` here.
      if (!user || !navigation.isFocused()) return;
      // These two codes mean that the sign-in is missing or isn't enough, so signing in is offered
      // instead of an error text. Any other failure, such as a 500, shows its message in a dialog.
      if (statusCode === 401 || statusCode === 403) showSignInModal();
      else void alert(message);
    },
  });
  const { data: tickets = [] } = useSpotTicketsQuery();
  const { data: chances, refetch: refetchChances } = useRewardQuery(readyChances);
  // Pulling the page down reads only the user again, while gaining focus reads the chances as
  // well.
  const refreshControl = useRefreshControl(refetchUser);

  // One ticket is enough. Until the tickets have come the list counts as empty, so the badge on
  // the row appears only after the answer.
  const canCreateSharedSpot = tickets.length > 0;
  // Needs at least one ready chance and a moment before the end date. It's worked out while
  // rendering, so a page left open past that date keeps the row until its next render.
  const canPlayRoulette = !!chances?.rows.length && now().isBefore(rouletteEndedDate);

  // Runs when the screen is mounted and not when it gains focus, so coming back to the tab isn't
  // counted as another view.
  useEffect(() => report("EXPLORE", "view"), []);

  // Runs at each focus. A sign-in modal left from before is closed first, because the answer to
  // the reading that follows may open it again; closing it afterwards could take away the new one.
  const refresh = useEvent(() => {
    dismissSignInModal();
    readAnew(refetchUser);
    // Chances belong to an account, so for a guest they aren't read anew here.
    if (user) readAnew(refetchChances);
    // Called when the screen loses focus or is unmounted, so the modal doesn't stay open over the
    // next screen.
    return () => dismissSignInModal();
  });
  // `useFocusEffect` runs again whenever it gets a different function while the screen is focused,
  // so passing a new one on each render would start the readings over and over.
  useFocusEffect(refresh);

  // Takes only routes that do without parameters, so a route that requires some can't be opened
  // from here without a compile error.
  const open = (route: PlainRoute, event: keyof typeof customMoreEventCategories) => {
    navigation.navigate(route);
    report(event);
  };

  // Reports before it checks, so taps that end in the dialog are counted too. The row stays
  // tappable without a ticket because the dialog is what explains the condition.
  const createSharedSpot = () => {
    report("EXPLORE_TOWNSPOT_BTN");
    if (canCreateSharedSpot) navigation.navigate("AddSpotSearchOnMap", { type: SpotType.SHARED });
    else void alert("아직 동네 스팟을 만들 수 없어요", "체크인 30회를 완료하면 동네 스팟을 만들 수 있어요!");
  };

  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={{ paddingBottom: tabBarHeight }}
      refreshControl={<RefreshControl {...refreshControl} />}
    >
      {user && (
        <ProfileCard
          nickname={user.nick}
          avatarUrl={user.profileMedia?.largeFullUrl}
          totalCheckIn={user.checkInCnt}
          totalPoint={user.totalPoint}
          totalBadgeCount={user.badgeCnt}
        />
      )}
      <View style={styles.sections}>
        {user && config.ENV === "DEVELOPMENT" && (
          <Section title="DEVELOPMENT">
            <MenuItem label={`USER ID: ${user.id}`} onPress={() => {}} />
            <MenuItem label="COPY USER ID" onPress={() => void copyUserId(user.id)} />
          </Section>
        )}
        {user && (
          <>
            <Section title="스팟 관리">
              <MenuItem label="즐겨찾기 스팟" onPress={() => open("SpotFavorite", "EXPLORE_FAVSPOT_BTN")} />
              <MenuItem
                label="동네 스팟 만들기"
                badgeLabel={canCreateSharedSpot ? "동네 스팟을 만들어 보세요!" : undefined}
                onPress={createSharedSpot}
              />
              <MenuItem label="소멸 스팟 기록" onPress={() => open("ExtinguishedSpot", "EXPLORE_SPOTHISTORY_BTN")} />
            </Section>
            <Section title="활동">
              <MenuItem label="출석 퍼즐" onPress={() => open("AttendancePuzzle", "EXPLORE_PUZZLE_BTN")} />
              <MenuItem label="커뮤니티" onPress={() => open("MyCommunityIntro", "EXPLORE_COMMUNITY_BTN")} />
              {canPlayRoulette && <MenuItem label="룰렛 돌리기" onPress={() => navigation.navigate("Roulette")} />}
            </Section>
          </>
        )}
        <Section title="도움말">
          <MenuItem label={strings.NOTICE} onPress={() => open("NoticeList", "EXPLORE_NOTICE_BTN")} />
          <MenuItem label={strings.EVENT} onPress={() => open("EventList", "EXPLORE_EVENT_BTN")} />
          <MenuItem
            label={strings.ORVESTA_STORY}
            onPress={() => open("OrvestaStoryIntro", "EXPLORE_ORVESTASTORY_BTN")}
          />
          <MenuItem label="문의하기" onPress={openConsultation} />
          <MenuItem label="이용 방법" onPress={() => open("OrvestaGuide", "EXPLORE_HOWTOUSE_BTN")} />
        </Section>
        {user && (
          <Section title={strings.SETTING}>
            <MenuItem
              label={strings.SETTING_NOTIFICATION}
              onPress={() => open("SettingNotification", "EXPLORE_ALARM_BTN")}
            />
            <MenuItem
              label={strings.APP_VERSION_INFORMATION}
              onPress={() => open("AppVersion", "EXPLORE_VERSION_BTN")}
            />
            <MenuItem label={strings.OPEN_SOURCE_LICENSE} onPress={() => open("License", "EXPLORE_LICENSE_BTN")} />
            <MenuItem label={strings.TERMS_AND_AGREEMENT} onPress={() => open("MyTerms", "EXPLORE_TERMS_BTN")} />
          </Section>
        )}
      </View>
    </ScrollView>
  );
}

/**
 * `gap` spaces only the groups that are really drawn, so hidden ones leave no hole on a guest's
 * page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.WHITE },
  sections: { gap: 16, paddingVertical: 16 },
});
