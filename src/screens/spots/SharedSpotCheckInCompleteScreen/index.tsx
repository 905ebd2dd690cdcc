/*
 * Shows the result of a check-in in one of two layouts: the stores' advertisements when there are
 * some, otherwise a picture that pulling down changes. The buttons appear at once without
 * advertisements, and after `StoreAds` has called `onSeen` with them. Pressing the main button
 * celebrates the points, if any, and then leads to the spot or to the mission tab.
 */
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import Animated, { FadeIn } from "react-native-reanimated";

import { customSharedSpotEventCategories as events, sendCustomDetailEvent } from "@/analytics";
import { CompleteActions, CompleteCard, Loading, RefreshControl, SafeAreaView, useSafeAreaInsets } from "@/components";
import { CheckInMissionFilter, colors, Tab } from "@/constants";
import { useScreenBackPress } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { useWhenInFront } from "@/navigation/useWhenInFront";
import { useTargetStoresStore } from "@/stores";

import { celebratePoints } from "./celebratePoints";
import { PictureCard } from "./components/PictureCard";
import { StoreAds } from "./components/StoreAds";
import { useCardPicture } from "./useCardPicture";
import { useStoreAds } from "./useStoreAds";

/** What a check-in at a shared spot brought. It is left by its own buttons only, which wait for the advertisements. */
export default function SharedSpotCheckInCompleteScreen() {
  const { activity, event } = useScreenRoute<"SharedSpotCheckInComplete">().params;
  const { point, spotGroup } = activity;
  const label = spotGroup?.name;
  const navigation = useScreenNavigation();
  const whenInFront = useWhenInFront();
  const { top } = useSafeAreaInsets();
  const advertising = useStoreAds(activity);
  const setRemindTargetStoreIds = useTargetStoresStore((state) => state.setRemindTargetStoreIds);
  const hasAds = advertising.stores.length > 0;
  // Kept here rather than in `StoreAds`, as the buttons below wait for it, too.
  const [hasSeenAds, setHasSeenAds] = useState(false);
  // Used only in the layout without advertisements, but hooks must run on every render, so it
  // can't move into that branch.
  const picture = useCardPicture(activity, event);

  // Returning true marks the press as handled, so the back button does nothing here.
  useScreenBackPress(() => true);
  useEffect(() => {
    const key = hasAds ? events.CHECKIN_TOWNSPOT_SUCCESS_AD : events.CHECKIN_TOWNSPOT_SUCCESS;
    sendCustomDetailEvent({ key, action: "view", label });
  }, [hasAds, label]);

  const sendClick = (key: string) => {
    // Clicks are sent only from the layout without advertisements; `StoreAds` sends its own for
    // the cards.
    if (!hasAds) sendCustomDetailEvent({ key, action: "click", label });
  };

  /** Back to the spot's page when the check-in was made there. */
  const goToSpot = () => {
    // Keeps the ids of the stores shown here in a shared store, as this screen is about to be
    // left.
    if (hasAds) setRemindTargetStoreIds(advertising.stores.map(({ id }) => id));
    if (spotGroup) {
      navigation.popTo("SharedSpot", { id: spotGroup.id });
    } else {
      // Renamed while unpacking, so that both fit the route's params by shorthand.
      const { CHECK_IN_MISSION: tab } = Tab;
      const { SHARED_SPOT: filter } = CheckInMissionFilter;
      navigation.navigate("MainTab", { screen: "Mission", params: { tab, filter, locateToMe: true } });
    }
  };
  const receive = () => {
    sendClick(events.CHECKIN_TOWNSPOT_SUCCESS_SPOT_BTN);
    // With points, `celebratePoints` waits a second before it calls `leave`, and `whenInFront`
    // gets `goToSpot` then. Without points, or with 0, the way on is immediate.
    return point ? celebratePoints(point, () => whenInFront(goToSpot)) : goToSpot();
  };

  // Until loading ends, `hasAds` can't tell which layout is right, so neither is shown.
  if (advertising.isLoading) {
    return (
      <SafeAreaView backgroundColor={colors.WHITE}>
        <Loading />
      </SafeAreaView>
    );
  }
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      {hasAds ? (
        <StoreAds advertising={advertising} label={label} isSeen={hasSeenAds} onSeen={() => setHasSeenAds(true)} />
      ) : (
        <ScrollView
          showsVerticalScrollIndicator={false}
          refreshControl={<RefreshControl refreshing={false} onRefresh={picture.showNext} />}
          contentContainerStyle={{ flex: 1, paddingTop: top + 8, paddingBottom: 136 }}
        >
          <CompleteCard title="체크인 성공!" description="체크인 스탬프를 획득했어요!" />
          <PictureCard image={picture.image} onPress={picture.open} />
        </ScrollView>
      )}
      {(!hasAds || hasSeenAds) && (
        <Animated.View entering={FadeIn} style={styles.actions}>
          <CompleteActions
            label={point ? `${point}P 받고 스팟으로 이동` : undefined}
            onPress={receive}
            onPressStamps={() => sendClick(events.CHECKIN_TOWNSPOT_SUCCESS_STAMP_BTN)}
          />
        </Animated.View>
      )}
    </SafeAreaView>
  );
}

/**
 * Lies over the content, which is why both layouts keep 136 of padding at their end.
 */
const styles = StyleSheet.create({
  actions: { position: "absolute", left: 0, right: 0, bottom: 0 },
});
