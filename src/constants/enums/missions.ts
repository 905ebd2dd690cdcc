import type { ValueOf } from "./valueOf";

export const slotStatus = { ENABLE: "enable", DISABLE: "disable" } as const;
export type SlotStatus = ValueOf<typeof slotStatus>;

export const spotActivityType = {
  DOCK_ON: "DockOn",
  DOCK_OUT: "DockOut",
  DOCK_OUT_FOR_PM_SERVICE: "DockOutForPmService",
} as const;

/** Mission keys: of mission records, and of the sections of the mission guide. */
export const missionKeyType = {
  DOCK_ON: "dockOn",
  DOCK_OUT: "dockOut",
  DOCK_ON_PLUS: "dockOnPlus",
  SPOT_HARVEST: "spotHarvest",
  GO_AROUND_TOWN: "goAroundTown",
  COMMUNITY_POINT: "communityPoint",
} as const;

/** The user's step in the coin exchange event. */
export const hederaEventStatus = {
  UNLINKED: "UNLINKED",
  LINKED: "LINKED",
  EVENT_1_COMPLETED: "EVENT_1_COMPLETED",
  EVENT_2_COMPLETED: "EVENT_2_COMPLETED",
  BONUS_EVENT_COMPLETED: "BONUS_EVENT_COMPLETED",
} as const;
export type HederaEventStatus = ValueOf<typeof hederaEventStatus>;

/** Written into a dock-on that succeeded when its area had used up its count. */
export const dockOnFailureReferenceCode = { YEONGTONG_LIMIT_EXCEED: "YEONGTONG_LIMIT_EXCEED" } as const;

/** Answered when a kickboard that failed today is to be docked on again. */
export const dockOnFailureErrorCode = {
  ALREADY_FAIL_TODAY: "CANNOT_DOCK_ON_BECAUSE_ALREADY_FAIL_TODAY",
} as const;

/** Error codes of a failed coupon download. */
export const COUPON_DOWNLOAD_ERRORS = {
  INVALID_DOWNLOAD_COUPON_STATE: "INVALID_DOWNLOAD_COUPON_STATE",
  INVALID_COUPON_TARGET: "INVALID_COUPON_TARGET",
  ALREADY_DOWNLOADED_COUPON: "ALREADY_DOWNLOADED_COUPON",
} as const;
