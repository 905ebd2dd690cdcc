import type { ValueOf } from "./valueOf";

/** The tabs of the map: spots to check in at, and kickboards with their stations. */
export const Tab = { CHECK_IN_MISSION: 0, KICKBOARD_MISSION: 1 } as const;
export type Tab = ValueOf<typeof Tab>;

/** Spot filter of the check-in tab. `STORE_SPOT` has no chip; only routes lead to it. */
export const CheckInMissionFilter = { ALL: 0, PERSONAL_SPOT: 1, SHARED_SPOT: 2, STORE_SPOT: 3 } as const;
export type CheckInMissionFilter = ValueOf<typeof CheckInMissionFilter>;

/** Mission filter of the kickboard tab. `DOCK_ON_WITH_RENTAL` has no chip; only routes lead to it. */
export const KickboardMissionFilter = {
  DOCK_ON_PLUS_WITHOUT_RENTAL: 0,
  DOCK_ON_WITHOUT_RENTAL: 1,
  RENTAL: 2,
  DOCK_ON_WITH_RENTAL: 3,
} as const;
export type KickboardMissionFilter = ValueOf<typeof KickboardMissionFilter>;
