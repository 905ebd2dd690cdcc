/*
 * Keeps the texts, activity types, mission key and map filter of the two histories in two fixed
 * records, from which `familyOf` picks one by the route's filter.
 */
import type { SpotActivityKind } from "@/api";
import type { ImageName } from "@/assets";
import { KickboardMissionFilter, missionKeyType, strings } from "@/constants";

/**
 * Holds what differs between the two histories, so the screen needs no branches of its own.
 */
type Family = {
  /**
   * Sent with the request as they stand. Each type also needs an entry in the `actions` map of the
   * labels, or its row lacks the word for what was done.
   */
  types: SpotActivityKind[];
  title: string;
  /**
   * `picture` is a key of `images`, looked up when the banner is drawn.
   */
  banner: { text: string; picture: ImageName };
  missionKey: string;
  mapFilter: KickboardMissionFilter;
  empty: { text: string; button: string };
};

/** Kickboards brought to a station. */
const planted: Family = {
  types: ["DockOn", "DockOnForPmService"],
  title: strings.ACTION_DEVICE_PLANT,
  banner: { text: strings.MISSION_SAFETY_KICK_PLANT_DESCRIPTION, picture: "MISSION_KICK_PLANT" },
  missionKey: missionKeyType.DOCK_ON,
  mapFilter: KickboardMissionFilter.DOCK_ON_WITHOUT_RENTAL,
  empty: { text: strings.EMPTY_PLANTED_DEVICE_DESCRIPTION, button: strings.ACTION_GO_TO_DEVICE_PLANT },
};

/** Kickboards taken from one. */
const harvested: Family = {
  types: ["DockOut", "DockOutForPmService"],
  title: strings.ACTION_DEVICE_HARVEST,
  banner: { text: strings.MISSION_KICK_HARVEST_AT_STATION_DESCRIPTION, picture: "MISSION_KICK_HARVEST" },
  missionKey: missionKeyType.DOCK_OUT,
  mapFilter: KickboardMissionFilter.DOCK_ON_WITH_RENTAL,
  empty: { text: strings.EMPTY_HARVESTED_DEVICE_DESCRIPTION, button: strings.ACTION_GO_TO_DEVICE_HARVEST },
};

/**
 * KICK_PLANT is the one value that gives the planted record; any other string, and no filter at
 * all, gives the harvested one.
 */
export const familyOf = (filter?: string): Family => (filter === "KICK_PLANT" ? planted : harvested);
