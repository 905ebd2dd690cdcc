/*
 * Loads the point history of one activity and shows its first entry, a load failure or a plain
 * completion. Two more requests run beside it: the activity itself, which the page waits for and
 * whose arrival plays the coins if they are shown, and the stamped missions, which affect just the
 * wording of the reward link. The two buttons and the back press clear the stack first and then
 * choose a tab.
 */
import { useRef } from "react";
import { StyleSheet, View } from "react-native";

import { customEventCategories, sendCustomEvent } from "@/analytics";
import { requestFetchSpotActivity, requestPointHistories, requestSpotActivities } from "@/api";
import { lotties } from "@/assets";
import { BottomBar, Button, Icon, LoadFailure, Loading, Typography, useSafeAreaInsets } from "@/components";
import { spotActivityType, strings } from "@/constants";
import { useScreenBackPress } from "@/hooks";
import { TextLink } from "@/missions/TextLink";
import { navigationRef, useScreenNavigation, useScreenRoute } from "@/navigation";
import { Animation, type AnimationHandle } from "@/platform/animation";
import { queryKeys, useServerQuery } from "@/query";
import { useStationActivityStore } from "@/stores";

import { Done, isSpent, PointChange } from "./results";

/** The points that a kickboard at its station has brought; a push leads here, too. */
export default function QrPointScreen() {
  const { spotActivityId } = useScreenRoute<"QrPoint">().params ?? {};
  const navigation = useScreenNavigation();
  const { top } = useSafeAreaInsets();
  const coins = useRef<AnimationHandle>(null);

  // Has no enabled condition, so it runs without an id too, unlike the two queries below.
  const history = useServerQuery({
    key: ["spotActivityPointHistories", spotActivityId],
    queryFn: () => requestPointHistories({ spotActivityId }),
    retry: false,
    onFetched: ({ rows }) => {
      // Read with getState when the answer arrives, so the event gets the values of that moment
      // and the page doesn't subscribe to the store.
      const { previousSpotGroup, pmDevice } = useStationActivityStore.getState();
      sendCustomEvent({
        key: customEventCategories.KICK_DETACH_DONE,
        attributes: {
          station_id: previousSpotGroup?.spotGroup.id,
          station_name: previousSpotGroup?.spotGroup.name,
          pmCompany_name: pmDevice?.pmCompany?.name,
          point_amount: rows.at(0)?.totalPoint,
        },
      });
    },
  });
  const activity = useServerQuery({
    key: ["requestFetchSpotActivity", spotActivityId],
    // The 0 satisfies the parameter's type; enabled keeps the query from running without an id.
    queryFn: () => requestFetchSpotActivity(spotActivityId ?? 0),
    enabled: Boolean(spotActivityId),
    // The ref is empty until the animation is mounted. An answer that comes before then skips this
    // call, and autoPlay starts the coins instead.
    onFetched: () => coins.current?.play(),
  });
  const { data: stamped } = useServerQuery({
    key: [queryKeys.spotActivities, spotActivityId],
    queryFn: () =>
      requestSpotActivities({
        id: spotActivityId,
        spotActivityTypes: [spotActivityType.DOCK_OUT],
        hasMissionStamp: true,
      }),
    enabled: Boolean(spotActivityId),
    retry: false,
  });

  /** A guest may be here, too: who has to sign in first is asked over the tabs, and not left on this page. */
  const goToTab = (screen: "Mission" | "Reward") => {
    navigation.popToTop();
    navigationRef.navigate("MainTab", { screen });
  };
  const goToMap = () => goToTab("Mission");
  // Returning true marks the press as handled, by the convention of React Native's BackHandler, so
  // that the default step back doesn't follow.
  useScreenBackPress(() => {
    goToMap();
    return true;
  });

  // A disabled query stays pending without loading, so asking isPending of the activity would keep
  // a page without an id at Loading.
  if (history.isPending || activity.isLoading) return <Loading />;
  // An entry at hand wins over an error, so the failure is shown just when there are no points to
  // show. Neither an entry nor an error gives Done.
  const entry = history.data?.rows.at(0);
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.contents}>
        {entry ? (
          <PointChange entry={entry} />
        ) : history.isError ? (
          <LoadFailure failure={history.error} onRetry={history.refetch} />
        ) : (
          <Done />
        )}
      </View>
      {entry && (
        <View style={styles.note}>
          <Icon name="CLAPPING_HANDS" size={20} />
          <Typography variant="BODY8" color="GRAY8" style={styles.noteText}>
            {strings.CHECK_IN_BENEFIT_DESCRIPTION}
          </Typography>
        </View>
      )}
      <BottomBar>
        <Button label={strings.GO_TO_FARM} onPress={goToMap} />
        <TextLink
          label={stamped?.rows.length ? strings.GO_TO_CHECK_POINT_AND_STAMP : strings.GO_TO_CHECK_POINT}
          onPress={() => goToTab("Reward")}
        />
      </BottomBar>
      {entry && !isSpent(entry) && (
        <View style={styles.coins}>
          <Animation ref={coins} source={lotties.COIN} autoPlay />
        </View>
      )}
    </View>
  );
}

/**
 * The coins are stretched over the whole screen, so pointerEvents none is what lets presses
 * through to the buttons beneath them.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  contents: { flex: 1, alignItems: "center", justifyContent: "center", padding: 20 },
  note: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 6, padding: 20, paddingTop: 0 },
  noteText: { flexShrink: 1 },
  coins: { ...StyleSheet.absoluteFill, overflow: "hidden", pointerEvents: "none" },
});
