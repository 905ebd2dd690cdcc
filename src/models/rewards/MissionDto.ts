import { missionKeyType, type ValueOf } from "@/constants";

import type { FieldsOf } from "../model";

const Type = { CHECK_IN: "CheckIn" } as const;

const MissionKey = {
  /** Walking a kickboard to a station. */
  DOCK_ON: missionKeyType.DOCK_ON,
  /** Riding one there. */
  DOCK_ON_FOR_PM_SERVICE: "dockOnForPmService",
} as const;

/** The fruits of the go-around-town mission, as the service writes them. */
export type FruitKey = "apple" | "banana" | "strawBerry";

export type MissionRow = {
  id: number;
  key: string;
  /** How often the user has completed it. */
  count?: number;
  missionFromDate?: string;
  missionToDate?: string;
  eventFromDate?: string;
  eventToDate?: string;
  rewardDescription?: string;
  /** The farms of the go-around-town mission, and the fruit of each. */
  missionSpotGroup?: { missionId: number; spotGroupId: number; missionKey: FruitKey }[];
  /** What the user has harvested, wants for and gets in the go-around-town mission. */
  fruitCnt?: number;
  goAroundMissionProgress?: { percentage: number; current: number; requires: number };
  goAroundMissionLeftFruits?: { goods: FruitKey; leftCount: number }[];
  goAroundMissionAdditionalInfos?: {
    missionAcquireGoods: FruitKey;
    acquireNumber: number;
    /** How many fruits more a harvest gives during the event; that of the first entry counts. */
    eventAdditionalAcquisition?: number;
  }[];
  isGoAroundMissionSuccess?: boolean;
  missionAdditionalPoint?: number;
  /** The farms where the user has harvested. */
  spotGroupIdStats?: { spotGroupId: number }[];
  /** Today is the mission's last day. */
  isSameDayOfMissionToDate?: boolean;
  /** How many fruits more a harvest gives at the moment. */
  boostFruits?: number;
};

/** A mission of the service, or how the user stands in it. Its dates are kept as texts. */
export class MissionDto {
  static readonly Type = Type;
  static readonly MissionKey = MissionKey;

  static fields(row: MissionRow) {
    return {
      id: row.id,
      key: row.key,
      count: row.count ?? 0,
      missionFromDate: row.missionFromDate,
      missionToDate: row.missionToDate,
      eventFromDate: row.eventFromDate,
      eventToDate: row.eventToDate,
      rewardDescription: row.rewardDescription,
      missionSpotGroup: row.missionSpotGroup,
      fruitCnt: row.fruitCnt,
      goAroundMissionProgress: row.goAroundMissionProgress,
      goAroundMissionLeftFruits: row.goAroundMissionLeftFruits,
      goAroundMissionAdditionalInfos: row.goAroundMissionAdditionalInfos,
      isGoAroundMissionSuccess: row.isGoAroundMissionSuccess,
      missionAdditionalPoint: row.missionAdditionalPoint,
      spotGroupIdStats: row.spotGroupIdStats,
      isSameDayOfMissionToDate: row.isSameDayOfMissionToDate,
      boostFruits: row.boostFruits,
    };
  }
}

export interface MissionDto extends FieldsOf<typeof MissionDto> {}

export namespace MissionDto {
  export type Type = ValueOf<typeof Type>;
  export type MissionKey = ValueOf<typeof MissionKey>;
}
