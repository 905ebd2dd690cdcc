import { KickboardMissionFilter, Tab } from "@/constants";
import { navigationRef } from "@/navigation";

/** The map of all kickboards that are wanted elsewhere, around the user. */
export const openPlusMap = (): void =>
  navigationRef.navigate("MainTab", {
    screen: "Mission",
    params: {
      tab: Tab.KICKBOARD_MISSION,
      filter: KickboardMissionFilter.DOCK_ON_PLUS_WITHOUT_RENTAL,
      locateToMe: true,
    },
  });
