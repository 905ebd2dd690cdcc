import { requestBody, requestFetchGoAroundMissionStat, requestFetchMission } from "@/api";
import { missionKeyType } from "@/constants";
import type { MissionRow } from "@/models";
import { type Location, now } from "@/utils";

import { isAnyOn, type KickboardFilter } from "../filters";
import type { GoAroundSpotGroupInfo, MapElementDeviceInfo, MapElementSpotGroup } from "./types";

/** The zoom levels that the service knows. */
const [WIDEST, CLOSEST] = [7, 21];

/** Which kinds of place are wanted: stations are real. */
export type SpotGroupKind = "real" | "virtual" | "both";

const spotGroupTypes: Record<SpotGroupKind, MapElementSpotGroup["spotGroupType"][]> = {
  real: ["stationOnly"],
  virtual: ["virtualSpotOnly"],
  both: [],
};

/** An operator that the switches still know and the service no longer does. */
const PAST_OPERATOR = "playmoby";

/** Which kickboards are asked for. */
export const deviceQueryOf = (rxDeviceOnly: boolean, kickboardFilter: KickboardFilter) => ({
  withDevice: rxDeviceOnly || isAnyOn(kickboardFilter),
  pmCompanyEnums: Object.keys(kickboardFilter).filter(
    (operator) => kickboardFilter[operator] && operator !== PAST_OPERATOR,
  ),
});

type MapElementsRow = { spotGroups: MapElementSpotGroup[]; deviceInfos: MapElementDeviceInfo[] };

export const requestMapElements = async (
  {
    location: { latitude, longitude },
    zoomLevel,
    spotGroupType,
    ...devices
  }: { location: Location; zoomLevel: number; spotGroupType: SpotGroupKind } & ReturnType<typeof deviceQueryOf>,
  signal?: AbortSignal,
): Promise<MapElementsRow> => {
  const { row } = await requestBody<{ row: MapElementsRow }>({
    method: "get",
    url: "/map-elements",
    queryParams: {
      lat: latitude,
      lng: longitude,
      zoomLevel: Math.min(CLOSEST, Math.max(WIDEST, Math.round(zoomLevel))),
      spotGroupTypes: spotGroupTypes[spotGroupType],
      ...devices,
    },
    signal,
  });
  return row;
};

/** The farms of a walk, with what a harvest gives at that time and where the user has harvested. */
export const farmsOf = (mission: MissionRow, stats: MissionRow, now: Date): GoAroundSpotGroupInfo[] => {
  const goals = mission.goAroundMissionAdditionalInfos ?? [];
  const { eventFromDate, eventToDate } = mission;
  const isEventOpen = !!eventFromDate && !!eventToDate && new Date(eventFromDate) < now && now < new Date(eventToDate);
  const bonus = (isEventOpen && goals[0]?.eventAdditionalAcquisition) || 0;
  const requires = goals.map(({ missionAcquireGoods }) => missionAcquireGoods);
  return (stats.missionSpotGroup ?? []).map(({ spotGroupId, missionKey }) => ({
    id: spotGroupId,
    requires,
    fruit: missionKey,
    fruitCount: 1 + bonus,
    clear: !!stats.spotGroupIdStats?.some((harvest) => harvest.spotGroupId === spotGroupId),
  }));
};

/** The farms of the walk around town that is running; none without one. */
export const requestFarms = async (): Promise<GoAroundSpotGroupInfo[]> => {
  const { rows } = await requestFetchMission();
  const mission = rows.find(({ key }) => key === missionKeyType.GO_AROUND_TOWN);
  if (!mission?.goAroundMissionAdditionalInfos?.length) return [];
  const { row } = await requestFetchGoAroundMissionStat(mission.id);
  return farmsOf(mission, row, now().toDate());
};
