import type { ValueOf } from "@/constants";

import { build, type FieldsOf } from "../model";
import { type Media, toLocation } from "../records";
import { Spot } from "./Spot";

const Status = {
  /** Asked for by users, not yet open. */
  REQUEST: "request",
  PERSONAL: "personal",
  SHARED: "shared",
  STORE: "store",
  STATION: "station",
} as const;

type Top4Row = {
  top1Profile?: Media;
  top2Profile?: Media;
  top3Profile?: Media;
  top4Profile?: Media;
};

export type NeighborhoodSharedSpotRow = {
  spotGroupId: number;
  spotGroupName: string;
  lat: number;
  lng: number;
  spotGroupMedia?: Media;
  checkInUserCnt: number;
  rewardAvailable?: boolean;
  rewardStatus?: Spot.RewardStatus;
  ownerNick?: string;
  status: NeighborhoodSharedSpot.Status;
  top4?: Top4Row;
};

/** Pictures of the four most faithful visitors. */
class Top4 {
  static fields(row: Top4Row) {
    return {
      top1Media: row.top1Profile,
      top2Media: row.top2Profile,
      top3Media: row.top3Profile,
      top4Media: row.top4Profile,
    };
  }

  getImageByRank(rank: number): Media | undefined {
    return [this.top1Media, this.top2Media, this.top3Media, this.top4Media][rank - 1];
  }
}

interface Top4 extends FieldsOf<typeof Top4> {}

/** A shared spot as lists show it. It is no `Spot`. */
export class NeighborhoodSharedSpot {
  static readonly Status = Status;
  static readonly Top4 = Top4;

  static fields(row: NeighborhoodSharedSpotRow) {
    return {
      id: row.spotGroupId,
      name: row.spotGroupName,
      location: toLocation(row),
      media: row.spotGroupMedia,
      /** How many users have checked in here. */
      activeUsers: row.checkInUserCnt,
      canGetBenefit: row.rewardAvailable ?? false,
      rewardStatus: row.rewardStatus ?? Spot.RewardStatus.NONE,
      ownerNickname: row.ownerNick,
      status: row.status,
      top4: build(Top4, row.top4),
    };
  }

  /** What stands below the name: the owner, or why there is none. */
  get spotname(): string {
    if (this.status === Status.REQUEST) return "생성예정 스팟";
    return this.ownerNickname || "아직 주인이 없는 스팟이에요";
  }
}

export interface NeighborhoodSharedSpot extends FieldsOf<typeof NeighborhoodSharedSpot> {}

export namespace NeighborhoodSharedSpot {
  export type Status = ValueOf<typeof Status>;
}
