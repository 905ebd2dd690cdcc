import type { RouteName, ScreenName, TabParams } from "@/navigation";
import {
  CheckInMissionFilter,
  KickboardMissionFilter,
  notificationKey,
  type NotificationTarget,
  Tab,
} from "@/constants";

/** What a push or an entry of the inbox was given along. It comes from outside, so only texts and numbers are read. */
export type Payload = Record<string, unknown>;

/** A screen of the root stack, or one of the tabs as the `screen` of "MainTab". */
export type IncomingRoute = { name: RouteName; screen?: keyof TabParams; params?: Record<string, unknown> };

const textIn = (payload: Payload, name: string): string | undefined => {
  const value = Object.hasOwn(payload, name) ? payload[name] : undefined;
  return typeof value === "string" || typeof value === "number" ? String(value) : undefined;
};

/** An empty text counts as 0; what isn't a number is missing, so that its screen refuses to open without it. */
const numberIn = (payload: Payload, name: string): number | undefined => {
  const text = textIn(payload, name);
  const value = Number(text);
  return text === undefined || Number.isNaN(value) ? undefined : value;
};

/** The value that the payload names, the first one when it names none, and nothing for a name that isn't there. */
const memberIn = (payload: Payload, name: string, members: Record<string, number>, byDefault: number) => {
  const member = textIn(payload, name);
  if (!member) return byDefault;
  return Object.hasOwn(members, member) ? members[member] : undefined;
};

/** The ids of the rewards that were won, written as a JSON list. */
export const getRewardIds = (payload: Payload): number[] | null => {
  try {
    const ids: unknown = JSON.parse(textIn(payload, "rewardIds") ?? "");
    return Array.isArray(ids) ? ids.map(Number).filter((id) => !Number.isNaN(id)) : null;
  } catch {
    return null;
  }
};

/** The spot that a roulette was won at. */
export const getSpotInfo = (payload: Payload) => {
  const names = ["spotGroupId", "latitude", "longitude"];
  const [spotGroupId, latitude, longitude] = names.map((name) => numberIn(payload, name));
  if (!spotGroupId || !latitude || !longitude) return undefined;
  return { spotGroupId: Math.trunc(spotGroupId), latitude, longitude };
};

const tab = (screen: keyof TabParams, params?: IncomingRoute["params"]): IncomingRoute => ({
  name: "MainTab",
  screen,
  params,
});

/** Where a payload leads; one that says nothing known leads to the inbox. */
export const routeOfPayload = (payload: Payload): IncomingRoute => {
  const linkTo = textIn(payload, "linkTo") as NotificationTarget | undefined;
  const numbers = (...names: string[]) => Object.fromEntries(names.map((name) => [name, numberIn(payload, name)]));
  switch (linkTo) {
    case "Point":
    case "Reward":
      return tab("Reward");
    case "Summary":
    case "More":
      return tab("More");
    case "Community":
      return tab("Community");
    case "Mission":
      return tab("Mission", {
        tab: memberIn(payload, "tab", Tab, Tab.CHECK_IN_MISSION),
        filter: memberIn(payload, "filter", KickboardMissionFilter, CheckInMissionFilter.ALL),
        locateToMe: true,
      });
    case "SharedSpot":
      return { name: linkTo, params: { id: numberIn(payload, "spotGroupId") } };
    case "StoreSpot":
      return { name: linkTo, params: { id: numberIn(payload, "storeSpotGroupId") } };
    case "Notice":
    case "Event":
      return textIn(payload, "linkToId") === undefined
        ? { name: `${linkTo}List` }
        : { name: linkTo, params: { id: numberIn(payload, "linkToId") } };
    case "PointHistory":
      return {
        name: linkTo,
        params: { tab: (numberIn(payload, "pointAmount") ?? 1) > 0 ? "EARNED_HISTORY" : "USED_HISTORY" },
      };
    case "Post":
      return {
        name: linkTo,
        params: { id: numberIn(payload, "topPostId"), childPostId: numberIn(payload, "postId") },
      };
    case "PlusMissionMap":
    case "PlusNoParkingZoneGuide":
      return { name: linkTo, params: numbers("targetPmId") };
    case "DockOnPlusResult":
      return { name: linkTo, params: numbers("targetPmId", "activityId") };
    case "QrPoint":
    case "AttendancePuzzle":
    case "GoldenChanceRandomPoint":
      return { name: linkTo };
    // Has a way of its own, below.
    case "Roulette":
    case undefined:
      break;
    default:
      linkTo satisfies never;
  }
  return { name: "NotificationList" };
};

const firstCompletions: unknown[] = [
  notificationKey.STATION_PARKING_FIRST_COMPLETE,
  notificationKey.FULL_CHARGE_EQUIPMENT_RENTAL_FIRST_COMPLETE,
];

/** The first kickboard that somebody parked or rented is rewarded at once, also without an account. */
export const routeOfFirstCompletion = (payload: Payload): IncomingRoute | undefined =>
  firstCompletions.includes(payload.key)
    ? { name: "QrPoint", params: { spotActivityId: numberIn(payload, "spotActivityId") } }
    : undefined;

/** The chance that a station or the day has brought. */
export const routeOfRoulette = (payload: Payload): IncomingRoute | undefined => {
  if (payload.linkTo !== "Roulette") return undefined;
  const isDockedOn = payload.key === notificationKey.STATION_DOCK_ON_COMPLETE;
  const isParked = payload.key === notificationKey.STATION_PARKING_COMPLETE;
  const previous: ScreenName = isDockedOn ? "DockOnTimer" : isParked ? "Splash" : "Reward";
  return {
    name: "Roulette",
    params: {
      isLowBatt: payload.isLowBatt === "Y",
      previous,
      ...((isDockedOn || isParked) && { rewardIds: getRewardIds(payload), spotInfo: getSpotInfo(payload) }),
    },
  };
};
