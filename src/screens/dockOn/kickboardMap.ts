import { KickboardMissionFilter, Tab } from "@/constants";
import type { RootParams } from "@/navigation";
import type { Location } from "@/utils";

/** The map with the kickboards that can be walked to a station. */
export const kickboardMap = (at: { locateToMe?: true; locateTo?: Location } = {}): RootParams["MainTab"] => ({
  screen: "Mission",
  params: { tab: Tab.KICKBOARD_MISSION, filter: KickboardMissionFilter.DOCK_ON_WITHOUT_RENTAL, ...at },
});
