import type { ValueOf } from "@/constants";

import { build, type FieldsOf } from "../model";
import { Place, type PlaceRow } from "../places/Place";
import { Spot as FullSpot } from "../places/Spot";

const Type = {
  PERSONAL: "personalSpot",
  SHARED: "spotGroup",
  STORE: "store",
  /** Never sent: the map draws a store with a paid check-in event as a kind of its own. */
  STORE_WITH_ONGOING_CHECK_IN_AD: "storeWithOngoingCheckInAd",
} as const;

const Status = {
  /** Asked for by users, not yet open. */
  PENDING: "request",
  REGISTED: "visible",
} as const;

type BaseRow = PlaceRow & { rewardAvailable: boolean; rewardStatus: FullSpot.RewardStatus };

export type PersonalSpotRow = BaseRow & { type: "personalSpot" };
export type SharedSpotRow = BaseRow & { type: "spotGroup"; status: SharedSpot.Status };
export type StoreSpotRow = BaseRow & { type: "store"; storeType?: string; existCoupon: boolean };
export type SpotRow = PersonalSpotRow | SharedSpotRow | StoreSpotRow;

/** A place as the map draws and lists it. */
export abstract class Spot extends Place {
  static readonly Type = Type;
  static readonly RewardStatus = FullSpot.RewardStatus;

  static override fields(row: BaseRow & { type: SpotRow["type"] }) {
    return {
      ...Place.fields(row),
      type: row.type,
      /** A check-in here still gives something. */
      canGetBenefit: row.rewardAvailable,
      rewardStatus: row.rewardStatus,
    };
  }

  /** Whether people check in there at all. */
  get isCheckInSpot(): boolean {
    return true;
  }

  /** The lot number as sent, or else the region parts; then the detail. */
  get lotNumberAddress(): string {
    const address = this._lotNumberAddress || [this._regionDepth1, this._regionDepth2, this._regionDepth3].join(" ");
    return address + (this.detail ? ` ${this.detail}` : "");
  }
}

export interface Spot extends FieldsOf<typeof Spot> {}

export namespace Spot {
  export type Type = ValueOf<typeof Type>;
  export type RewardStatus = FullSpot.RewardStatus;
  export type GoldSpot = FullSpot.GoldSpot;
}

export class PersonalSpot extends Spot {}

export interface PersonalSpot {
  readonly type: "personalSpot";
}

export class SharedSpot extends Spot {
  static readonly Status = Status;

  static override fields(row: SharedSpotRow) {
    return { ...Spot.fields(row), status: row.status };
  }

  override get isCheckInSpot(): boolean {
    return this.status !== Status.PENDING;
  }
}

export interface SharedSpot extends FieldsOf<typeof SharedSpot> {
  readonly type: "spotGroup";
}

export namespace SharedSpot {
  export type Status = ValueOf<typeof Status>;
}

export class StoreSpot extends Spot {
  static override fields(row: StoreSpotRow) {
    return { ...Spot.fields(row), isPremium: row.storeType === "Premium", hasCoupon: row.existCoupon };
  }

  get canGetBenefitStore(): boolean {
    return this.rewardStatus === Spot.RewardStatus.YELLOW_WITH_POINT;
  }

  get canGetCheckInOrStampStore(): boolean {
    return this.canGetBenefitStore || this.rewardStatus === Spot.RewardStatus.YELLOW;
  }

  /** Whether the store takes part in check-ins at all. */
  override get isCheckInSpot(): boolean {
    return this.rewardStatus !== Spot.RewardStatus.NONE;
  }
}

export interface StoreSpot extends FieldsOf<typeof StoreSpot> {
  readonly type: "store";
}

/** The places of a map answer, each as an object of its kind; rows of an unknown kind are left out. */
export const buildSpots = (rows: readonly SpotRow[]): (PersonalSpot | SharedSpot | StoreSpot)[] =>
  rows.flatMap((row) => {
    switch (row.type) {
      case Type.PERSONAL:
        return build(PersonalSpot, row);
      case Type.SHARED:
        return build(SharedSpot, row);
      case Type.STORE:
        return build(StoreSpot, row);
      default:
        row satisfies never;
        return [];
    }
  });
