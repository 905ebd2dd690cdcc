import { CheckInMissionFilter, KickboardMissionFilter } from "./enums";

/** The map's filters with the labels of their chips. */
export const checkInMissionFilters = [
  { key: CheckInMissionFilter.ALL, name: "전체 스팟" },
  { key: CheckInMissionFilter.PERSONAL_SPOT, name: "내 스팟" },
  { key: CheckInMissionFilter.SHARED_SPOT, name: "동네 스팟" },
  { key: CheckInMissionFilter.STORE_SPOT, name: "매장 스팟" },
] as const;

export const kickboardMissionFilters = [
  { key: KickboardMissionFilter.DOCK_ON_PLUS_WITHOUT_RENTAL, name: "zuva 플러스" },
  { key: KickboardMissionFilter.DOCK_ON_WITHOUT_RENTAL, name: "zuva" },
  { key: KickboardMissionFilter.RENTAL, name: "빌려타기" },
  { key: KickboardMissionFilter.DOCK_ON_WITH_RENTAL, name: "타고심기" },
] as const;

/** How the service names each filter, and the kind of place that it leaves. */
export const filterTypeMap = {
  [CheckInMissionFilter.ALL]: "all",
  [CheckInMissionFilter.PERSONAL_SPOT]: "personalSpot",
  [CheckInMissionFilter.SHARED_SPOT]: "spotGroup",
  [CheckInMissionFilter.STORE_SPOT]: "store",
} as const;

export const kickboardMissionQueryFilterMap = {
  [KickboardMissionFilter.DOCK_ON_PLUS_WITHOUT_RENTAL]: "dockOn",
  [KickboardMissionFilter.DOCK_ON_WITHOUT_RENTAL]: "dockOn",
  [KickboardMissionFilter.RENTAL]: "dockOff",
  [KickboardMissionFilter.DOCK_ON_WITH_RENTAL]: "dockOff",
} as const;

/** The filters as the check-in history names them. */
export const filterName = {
  [CheckInMissionFilter.ALL]: "전체",
  [CheckInMissionFilter.PERSONAL_SPOT]: "내 스팟",
  [CheckInMissionFilter.SHARED_SPOT]: "동네 스팟",
  [CheckInMissionFilter.STORE_SPOT]: "매장 스팟",
} as const;

/** What an empty check-in history says. */
export const emptyMessageMap = {
  [CheckInMissionFilter.ALL]: "내 주변 스팟에 방문하여\n체크인 해주세요.",
  [CheckInMissionFilter.PERSONAL_SPOT]: "내 스팟에 방문하여\n체크인 해주세요.",
  [CheckInMissionFilter.SHARED_SPOT]: "동네 스팟에 방문하여\n체크인 해주세요.",
  [CheckInMissionFilter.STORE_SPOT]: "매장 스팟에 방문하여\n체크인 해주세요.",
} as const;
