import type { ValueOf } from "./valueOf";

/** States of a dock-on plus reservation, as the service words them. */
export const plusParkingReservationType = {
  ON_BOOKING: "예약중",
  CONFIRMED_BOOKING: "예약확정",
  FINISHED_BOOKING: "예약종료",
  SELF_CANCEL_BOOKING: "예약취소",
  ACTIVITY_CANCEL_BOOKING: "활동취소",
  FORCE_CANCEL_BOOKING: "강제취소",
  TIMEOUT_CANCEL_BOOKING: "타임아웃",
  ACTIVITY_TIMEOUT_CANCEL_BOOKING: "활동타임아웃",
} as const;
export type PlusParkingReservationType = ValueOf<typeof plusParkingReservationType>;

/** States of a dock-on plus activity. It runs while `ON_ACTIVITY` or `TIME_RUNNING_OUT`. */
export const plusParkingActivityType = {
  ON_ACTIVITY: "활동중",
  FINISHED_ACTIVITY: "활동종료",
  SELF_CANCEL_ACTIVITY: "활동취소",
  FORCE_CANCEL_ACTIVITY: "강제취소",
  TIMEOUT_CANCEL_ACTIVITY: "타임아웃",
  NOT_YET_PARKING: "주차대기",
  TIME_RUNNING_OUT: "마감임박",
  WRONG_PARKING_TO_STATION: "주차실패",
} as const;
export type PlusParkingActivityType = ValueOf<typeof plusParkingActivityType>;

/** Whether the kickboard of an activity is unlocked yet. */
export const plusDeviceStatus = { NOT_YET_UNLOCK: "언락대기", FAIL_UNLOCK: "언락실패" } as const;
export type PlusDeviceStatus = ValueOf<typeof plusDeviceStatus>;
