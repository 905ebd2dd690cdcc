/*
 * Shows a mission's introduction under a button that slides away while the user reads on. The
 * route's `previous` param decides the contents, the ground colour, the button's label and where a
 * press leads. Scroll events go through followScroll, whose result is kept in two shared values;
 * the bar's animated style reads one of them, so the bar moves without a new React render. The bar
 * lies over the scroll view, which therefore needs extra padding at its end.
 */
import { StyleSheet, View } from "react-native";
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";

import { Button, useBottomSpace } from "@/components";
import { CheckInMissionFilter, colors, missionKeyType, strings, Tab } from "@/constants";
import { useGoAroundTown } from "@/missions/goAroundTown/useGoAroundTown";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { isMember } from "@/stores";

import { CommunityPointRules } from "./components/CommunityPointRules";
import { MissionPictures } from "./components/MissionPictures";
import { PlusPictures } from "./components/PlusPictures";
import { groundOf, picturePageOf } from "./pages";
import { followScroll } from "./slidingButton";

/**
 * The bar's height without the bottom space, written by hand and not measured: it must be kept in
 * step with the bar's 12 of top padding and the button. With a bottom space of 34, the contents
 * get 102 of padding.
 */
const BAR_HEIGHT = 68;

/** Presents a mission in pictures before the user tries it. */
export default function MissionIntroScreen() {
  const params = useScreenRoute<"MissionIntro">().params;
  // May be undefined; the helpers in pages.ts then fall back to the dock-on page and its ground.
  const mission = params?.previous;
  const navigation = useScreenNavigation();
  const bottomSpace = useBottomSpace();
  const { userState } = useGoAroundTown();
  const isPlus = mission === missionKeyType.DOCK_ON_PLUS;
  const isCommunityPoint = mission === missionKeyType.COMMUNITY_POINT;
  // These two pages end with their reading: the button confirms and goes back instead of leading
  // into a mission.
  const isToRead = isPlus || isCommunityPoint;
  const ground = { backgroundColor: groundOf(mission) };

  const label = () => {
    if (mission === missionKeyType.GO_AROUND_TOWN && userState === "NOT_ONGOING")
      return strings.SHOW_DETAIL_DESCRIPTION;
    return isToRead ? "확인했어요" : strings.TRY_MESSAGE;
  };

  const goOn = () => {
    // Comes before every navigation, so without membership a press goes nowhere, not even back
    // from the pages that are only read.
    if (!isMember()) return;
    if (isToRead) return navigation.goBack();
    // Spot harvest skips the guide and goes straight to the check-in tab. The others hand on their
    // own params, from which MissionGuide reads the same `previous`.
    if (mission !== missionKeyType.SPOT_HARVEST) return navigation.navigate("MissionGuide", params);
    navigation.navigate("MainTab", {
      screen: "Mission",
      params: { tab: Tab.CHECK_IN_MISSION, filter: CheckInMissionFilter.ALL, locateToMe: true },
    });
  };

  const lastOffset = useSharedValue(0);
  const isShown = useSharedValue(true);
  const handleScroll = useAnimatedScrollHandler(({ contentOffset, layoutMeasurement, contentSize }) => {
    // Runs as a worklet, so followScroll must remain one too. It gets the offset of the event
    // before this one, which is why the shared values are read here and overwritten only
    // afterwards.
    const next = followScroll({
      offset: contentOffset.y,
      lastOffset: lastOffset.get(),
      isShown: isShown.get(),
      viewHeight: layoutMeasurement.height,
      contentHeight: contentSize.height,
    });
    // Both values go back together, as the next event is judged against them. Near the ends of the
    // page followScroll returns lastOffset unchanged.
    lastOffset.set(next.lastOffset);
    isShown.set(next.isShown);
  });
  // Opacity alone would leave an unseen button that still takes presses; with pointerEvents at
  // "none" touches reach the page below.
  const sliding = useAnimatedStyle(() => ({
    opacity: withTiming(isShown.get() ? 1 : 0, { duration: 300 }),
    transform: [{ translateY: withTiming(isShown.get() ? 0 : 30, { duration: 300 }) }],
    pointerEvents: isShown.get() ? "auto" : "none",
  }));

  return (
    <View style={styles.screen}>
      <Animated.ScrollView
        bounces={false}
        onScroll={handleScroll}
        scrollEventThrottle={16}
        // The last picture stands above the bar.
        contentContainerStyle={[styles.contents, ground, { paddingBottom: BAR_HEIGHT + bottomSpace }]}
      >
        {isPlus ? (
          <PlusPictures />
        ) : isCommunityPoint ? (
          <CommunityPointRules />
        ) : (
          <MissionPictures page={picturePageOf(mission)} />
        )}
      </Animated.ScrollView>
      <Animated.View style={[styles.bar, ground, { paddingBottom: bottomSpace }, sliding]}>
        <Button type={isPlus ? "solid-black" : "solid-purple"} label={label()} onPress={goOn} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  contents: { flexGrow: 1 },
  /** Its ground covers the page down to the edge: else half lines of it would stand below the button. */
  bar: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 12,
    paddingHorizontal: 20,
  },
});
