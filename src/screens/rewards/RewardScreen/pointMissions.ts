/*
 * Supplies the ways to earn points as plain data, each entry with its words, picture, event key
 * and press handler. A handler receives the navigation object from its caller, so nothing here
 * needs a hook and the list can be built once, when the module loads. The handlers either open the
 * Mission tab through openMap or go to the InviteFriends screen.
 */
import type { ImageRequireSource } from "react-native";

import { customRewardEventCategories as events } from "@/analytics";
import { CheckInMissionFilter, KickboardMissionFilter, Tab } from "@/constants";
import { SpotType } from "@/models";
import type { ScreenNavigation } from "@/navigation";
import type { MissionParams } from "@/navigation/params/tabs";

import { INVITE_FRIEND, KICKBOARD_MISSION, PERSONAL_SPOT, SHARED_SPOT } from "./assets";

export type PointMission = {
  type: SpotType | "INVITE_FRIENDS";
  /** What to do, and what it brings. */
  do: string;
  reward: string;
  /** The most points that it pays, where that is worth telling. */
  point?: number;
  icon: ImageRequireSource;
  /**
   * Only carried here: the press handlers navigate and send nothing, so sending it is left to the
   * code that shows the entry.
   */
  event: string;
  onPress: (navigation: ScreenNavigation) => void;
};

/**
 * Works in two steps: the outer call fixes tab and filter while the list is built, the inner
 * function runs on a press. It adds locateToMe itself, which is why the params type leaves only
 * tab and filter to the entries.
 */
const openMap = (params: Pick<MissionParams, "tab" | "filter">) => (navigation: ScreenNavigation) =>
  navigation.navigate("MainTab", { screen: "Mission", params: { ...params, locateToMe: true } });

/** What can be done today for points, in the order of the carousel. */
export const POINT_MISSIONS: PointMission[] = [
  {
    type: SpotType.PERSONAL,
    do: "내 스팟 체크인하고",
    reward: "포인트 받기",
    icon: PERSONAL_SPOT,
    event: events.REWARD_BANNER_MYSPOTPOINT_BTN,
    onPress: openMap({ tab: Tab.CHECK_IN_MISSION, filter: CheckInMissionFilter.PERSONAL_SPOT }),
  },
  {
    type: SpotType.SHARED,
    do: "동네 스팟 체크인하고",
    reward: "포인트 받기",
    icon: SHARED_SPOT,
    event: events.REWARD_BANNER_TOWNSPOTPOINT_BTN,
    onPress: openMap({ tab: Tab.CHECK_IN_MISSION, filter: CheckInMissionFilter.SHARED_SPOT }),
  },
  {
    type: SpotType.STATION,
    do: "킥보드 심고",
    reward: "최대 3,000P 받기",
    point: 3000,
    icon: KICKBOARD_MISSION,
    event: events.REWARD_BANNER_KICKPOINT_BTN,
    onPress: openMap({ tab: Tab.KICKBOARD_MISSION, filter: KickboardMissionFilter.DOCK_ON_WITHOUT_RENTAL }),
  },
  {
    type: "INVITE_FRIENDS",
    do: "친구 초대하고",
    reward: "오르베스타 함께하기",
    icon: INVITE_FRIEND,
    event: events.REWARD_BANNER_INVITEPOINT_BTN,
    onPress: (navigation) => navigation.navigate("InviteFriends"),
  },
];
