/*
 * Draws two cards side by side that lead to the mission map, each with its own filter. The first
 * card depends on a count of the user's `DOCK_ON` missions, which is fetched only for signed-in
 * users, and opens the introduction instead of the map while that count is 0. `openMap` is the
 * last step of both ways, so they share the tab and the location setting.
 */
import { StyleSheet, View } from "react-native";

import { customDockOnPlusEventCategories, customHomeEventCategories, sendClick } from "@/analytics";
import { lotties } from "@/assets";
import { requestFetchBuiltInMissionsWithCount } from "@/api";
import { Typography } from "@/components";
import { KickboardMissionFilter, Tab } from "@/constants";
import { useAuthCheckNavigation } from "@/hooks";
import { MissionDto } from "@/models";
import { Animation } from "@/platform/animation";
import { useServerQuery } from "@/query";
import { useUserStore } from "@/stores";

import { feedKeys } from "../feed";
import { IconLine } from "./IconLine";
import { Panel } from "./Panel";

/** The two ways to bring a kickboard home: on foot, and riding it for a stake. */
export const KickboardMission = () => {
  const navigation = useAuthCheckNavigation();
  const isSignedIn = useUserStore((state) => !!state.user);
  const { data } = useServerQuery({
    key: [feedKeys.missionCounts, { missionType: "BuiltIn" }],
    queryFn: requestFetchBuiltInMissionsWithCount,
    enabled: isSignedIn,
  });
  // Also 0 while the query loads, after it failed, or when it has no such row, so an unknown count
  // leads to the introduction like a first time.
  const parkingCount = data?.rows.find(({ key }) => key === MissionDto.MissionKey.DOCK_ON)?.count ?? 0;

  const openMap = (filter: KickboardMissionFilter) =>
    navigation.navigate("MainTab", {
      screen: "Mission",
      params: { tab: Tab.KICKBOARD_MISSION, filter, locateToMe: true },
    });

  // `isSignedIn` is checked beside the count because a disabled query can still hand out a count
  // cached earlier. A signed-in user with a count of 2 goes straight to the map.
  const openDockOn = () => {
    sendClick(customHomeEventCategories.HOME_STAND_BTN);
    // Whoever has never done it is told first how it goes.
    if (!isSignedIn || parkingCount === 0) navigation.navigate("MissionIntro", { previous: "dockOn" });
    else openMap(KickboardMissionFilter.DOCK_ON_WITHOUT_RENTAL);
  };
  const openDockOnPlus = () => {
    sendClick(customDockOnPlusEventCategories.HOME_PLUS_BTN);
    openMap(KickboardMissionFilter.DOCK_ON_PLUS_WITHOUT_RENTAL);
  };

  return (
    <View style={styles.row}>
      <Panel onPress={openDockOn} style={styles.panel}>
        <Typography variant="H6_B" color="GRAY11">
          zuva
        </Typography>
        <IconLine icon="POINT_COIN" text="최대 3,000P" />
        <Animation source={lotties.CHARACTER_MOUNT} autoPlay loop style={styles.character} />
      </Panel>
      <Panel onPress={openDockOnPlus} style={styles.panel}>
        <Typography variant="H6_B" color="GRAY11">
          zuva 플러스
        </Typography>
        <IconLine icon="POINT_COIN" text="최소 700P 보장" />
        <Animation source={lotties.CHARACTER_MOUNT_PLUS} autoPlay loop style={styles.rider} />
      </Panel>
    </View>
  );
};

/**
 * The animations are positioned absolutely and add nothing to the panel's height, so `minHeight`
 * makes room for them. Without pointer events, taps on them reach the panel below.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12 },
  panel: { flex: 1, gap: 6, minHeight: 180, paddingTop: 20, paddingHorizontal: 16, overflow: "hidden" },
  character: { position: "absolute", right: 8, bottom: 8, width: 96, pointerEvents: "none" },
  rider: { position: "absolute", right: 20, bottom: 12, width: 50, aspectRatio: 0.575, pointerEvents: "none" },
});
