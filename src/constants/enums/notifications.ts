import type { ValueOf } from "./valueOf";

/** What a push notification is about (`type` of its data). */
export const notificationType = {
  DEVICE: "device",
  STAMP: "stamp",
  DELIVERY: "delivery",
  ROULETTE: "roulette",
  POINT: "point",
  SETTING: "setting",
  GRAPE: "grape",
  GRAPE_NOTI: "grapeNoti",
  STORE: "store",
  SPOT: "spot",
  SPOT_REGISTRATION: "spotRegistration",
  COMMUNITY_REPORT: "communityReport",
  LIKE: "like",
  DEAD_SPOT: "deadSpot",
  SPOT_NOTI: "spotNoti",
  FLAG: "flag",
  COMMENT: "comment",
  COMMUNITY: "community",
  COMMUNITY_CHECK: "communityCheck",
  COMMUNITY_NOTI: "communityNoti",
  CHANGE_OWNER: "changeOwner",
  OWNER: "owner",
  COUPON: "coupon",
  COUPON_NOTI: "couponNoti",
  PUZZLE: "puzzle",
  GOLDEN_CHANCE: "goldenChance",
  GOLDEN_CHANCE_NOTI: "goldenChanceNoti",
} as const;
export type NotificationType = ValueOf<typeof notificationType>;

/** Where a push notification or an entry of the inbox leads (`linkTo` of its data); `src/incoming` knows the ways. */
export type NotificationTarget =
  | "AttendancePuzzle"
  | "Community"
  | "DockOnPlusResult"
  | "Event"
  | "GoldenChanceRandomPoint"
  | "Mission"
  | "More"
  | "Notice"
  | "PlusMissionMap"
  | "PlusNoParkingZoneGuide"
  | "Point"
  | "PointHistory"
  | "Post"
  | "QrPoint"
  | "Reward"
  | "Roulette"
  | "SharedSpot"
  | "StoreSpot"
  | "Summary";

/** Which event at a station a push notification tells (`key` of its data). */
export const notificationKey = {
  STATION_PARKING_COMPLETE: "stationParkingComplete",
  STATION_DOCK_ON_COMPLETE: "stationDockOnComplete",
  FULL_CHARGE_EQUIPMENT_RENTAL_COMPLETE: "fullChargeEquipmentRentalComplete",
  STATION_PARKING_FIRST_COMPLETE: "stationParkingFirstComplete",
  FULL_CHARGE_EQUIPMENT_RENTAL_FIRST_COMPLETE: "fullChargeEquipmentRentalFirstComplete",
} as const;
