/*
 * Chooses the guide for the mission named in the route's `previous` param and gives it the action
 * for its button. The actions either open the Mission tab, with or without a kickboard filter, or
 * go back to the screen before. The guides themselves get only a callback and know nothing of the
 * navigation.
 */
import { KickboardMissionFilter, missionKeyType, Tab } from "@/constants";
import { useScreenNavigation, useScreenRoute } from "@/navigation";

import { DockOnGuide } from "./components/DockOnGuide";
import { DockOnPlusGuide } from "./components/DockOnPlusGuide";
import { DockOutGuide } from "./components/DockOutGuide";
import { GoAroundTownGuide } from "./components/GoAroundTownGuide";
import { SpotHarvestGuide } from "./components/SpotHarvestGuide";

/** How a mission is done, and the way into it. */
export default function MissionGuideScreen() {
  // The screen can be opened without params; `previous` is then undefined and the switch ends in
  // its default, the dock-on guide.
  const { previous } = useScreenRoute<"MissionGuide">().params ?? {};
  const navigation = useScreenNavigation();
  const openMap = () => navigation.navigate("MainTab", { screen: "Mission" });
  const showKickboards = (filter: KickboardMissionFilter) =>
    navigation.navigate("MainTab", {
      screen: "Mission",
      params: { tab: Tab.KICKBOARD_MISSION, filter, locateToMe: true },
    });

  switch (previous) {
    case missionKeyType.DOCK_OUT:
      return <DockOutGuide onPress={() => showKickboards(KickboardMissionFilter.DOCK_ON_WITH_RENTAL)} />;
    case missionKeyType.SPOT_HARVEST:
      return <SpotHarvestGuide onPress={openMap} />;
    case missionKeyType.GO_AROUND_TOWN:
      return <GoAroundTownGuide onPress={openMap} />;
    case missionKeyType.DOCK_ON_PLUS:
      // The check comes first because there may be no earlier screen to return to; a press then
      // does nothing.
      return <DockOnPlusGuide onPress={() => navigation.canGoBack() && navigation.goBack()} />;
    default:
      return <DockOnGuide onPress={() => showKickboards(KickboardMissionFilter.DOCK_ON_WITHOUT_RENTAL)} />;
  }
}
