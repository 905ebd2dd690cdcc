/*
 * Turns the service's rows for store advertisements into typed objects. `build` makes an object
 * from what a class' `fields` returns for the row, and the banner and coupon nested in a store's
 * row go through `build` in turn. StoreWithBannerAd extends Spot, so its table starts with that of
 * Spot and adds what the advertisement needs.
 */
import type { ValueOf } from "@/constants";

import { build, changed, type FieldsOf } from "./model";
import { Spot, type SpotRow, SpotType } from "./places/Spot";
import { type StoreCouponRow, StoreSpot } from "./places/StoreSpot";
import type { Media } from "./records";

/** Where an advertisement of a store shows. */
const Type = {
  HOME: "HOME",
  SPOT_LIST: "SPOT_LIST",
  SPOT_IMAGE: "SPOT_IMAGE",
  SPOT_CHECK_IN: "SPOT_CHECK_IN",
} as const;

type BannerAdRow = { id: number; type: BannerAd.Type; bannerAdMedia?: Media };

export class BannerAd {
  static readonly Type = Type;

  static fields(row: BannerAdRow) {
    return { id: row.id, type: row.type, bannerAdMedia: row.bannerAdMedia };
  }
}

/**
 * Merges with the class of the same name: the fields that `fields` returns become the properties
 * of an instance, with no second list to keep in step.
 */
export interface BannerAd extends FieldsOf<typeof BannerAd> {}

export namespace BannerAd {
  export type Type = ValueOf<typeof Type>;
}

export type StoreWithBannerAdRow = SpotRow & {
  thumbnailMedia?: Media;
  introduction?: string;
  storeNotices?: { description?: string };
  /**
   * One row in spite of the plural name, so `build` makes a single BannerAd of it, or undefined
   * when there is none.
   */
  bannerAds?: BannerAdRow;
  /** Given when the user has bookmarked the store. */
  storeBookmark?: object;
  isOngoingCoupon: boolean;
  coupon?: StoreCouponRow;
};

/** A store together with its advertisement, and the coupon that goes with it. */
export class StoreWithBannerAd extends Spot {
  static override fields(row: StoreWithBannerAdRow) {
    return {
      ...Spot.fields(row),
      media: row.thumbnailMedia,
      introduction: row.introduction,
      storeNotices: row.storeNotices,
      bannerAds: build(BannerAd, row.bannerAds),
      isBookmarked: Boolean(row.storeBookmark),
      isOngoingCoupon: row.isOngoingCoupon,
      coupon: build(StoreSpot.Coupon, row.coupon),
    };
  }

  get type() {
    return SpotType.STORE;
  }

  /**
   * The new value comes from this object, not from what is stored by now: two calls on the same
   * unbookmarked object both give a bookmarked copy.
   */
  toggleBookmarked(): StoreWithBannerAd {
    return changed<StoreWithBannerAd>(this, { isBookmarked: !this.isBookmarked });
  }
}

export interface StoreWithBannerAd extends FieldsOf<typeof StoreWithBannerAd> {}

/** The coupons that go with an advertisement. */
export class CouponAd {
  static readonly Coupon = StoreSpot.Coupon;

  static fields(row: { id: number; coupons?: StoreCouponRow[] }) {
    // The coupons stay plain rows here, and a missing list stays undefined.
    return { id: row.id, coupons: row.coupons };
  }
}

export interface CouponAd extends FieldsOf<typeof CouponAd> {}

/** What an advertisement adds to a check-in at its store. */
export class CheckInAd {
  static fields(row: { id: number; cash: number }) {
    return { id: row.id, cash: row.cash };
  }
}

export interface CheckInAd extends FieldsOf<typeof CheckInAd> {}
