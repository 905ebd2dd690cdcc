import type { ValueOf } from "@/constants";

import { type FieldsOf, toDate } from "../model";
import { type GoldSpot as GoldSpotRecord, Place, type PlaceRow } from "./Place";

export const SpotType = { PERSONAL: 0, SHARED: 1, STORE: 2, STATION: 3 } as const;
export type SpotType = ValueOf<typeof SpotType>;

/** What a check-in gives the signed-in user. */
const RewardStatus = {
  /** A store whose paid check-in event the user has had. */
  GRAY_WITH_POINT: "gray_with_point",
  /** A store whose paid check-in event still pays. */
  YELLOW_WITH_POINT: "yellow_with_point",
  YELLOW: "yellow",
  GRAY: "gray",
  /** The place gives nothing, and the user has checked in. */
  NONE_GRAY: "none_gray",
  NONE: "none",
} as const;

export type SpotRow = PlaceRow & { createdAt?: string; deletedAt?: string };

/** A place as its own pages and sheets show it. */
export abstract class Spot extends Place {
  static readonly RewardStatus = RewardStatus;

  static override fields(row: SpotRow) {
    return {
      ...Place.fields(row),
      createdAt: toDate(row.createdAt),
      deletedAt: toDate(row.deletedAt),
    };
  }

  abstract get type(): SpotType;

  /** The region parts and the detail. Sejong has no second region part of its own. */
  get lotNumberAddress(): string {
    const regions = this._regionDepth2?.includes("세종시")
      ? [this._regionDepth1, this._regionDepth3]
      : [this._regionDepth1, this._regionDepth2, this._regionDepth3];
    return regions.join(" ") + (this.detail ? ` ${this.detail}` : "");
  }
}

export interface Spot extends FieldsOf<typeof Spot> {}

export namespace Spot {
  export type RewardStatus = ValueOf<typeof RewardStatus>;
  export type GoldSpot = GoldSpotRecord;
}
