/*
 * Shapes a store's coupon for the places where it is met: in the user's own box, before it is
 * downloaded, and shared together with its store. The box and the shared coupon extend classes of
 * StoreSpot and add one field to the parent's table, while CouponView has a table of its own.
 * Where this code fills the fields itself, the row's `couponName` becomes `name`.
 */
import { build, type FieldsOf, toDate } from "./model";
import { type StoreCouponRow, type StoreDownloadedCouponRow, StoreSpot } from "./places/StoreSpot";
import type { StoreRecord } from "./records";

export type CouponRow = {
  id: number;
  couponName: string;
  description?: string;
  /** The short line that says what the coupon grants. */
  couponContent: string;
  store?: StoreRecord;
  couponAd?: CouponAdRow;
};

type CouponAdRow = { store?: StoreRecord };

export type DownloadedCouponRow = StoreDownloadedCouponRow & { coupon: CouponRow };

export type CouponViewRow = {
  id: number;
  couponName: string;
  description?: string;
  couponContent: string;
  issueEndedAt: string;
  store?: StoreRecord;
  /** The copy that the user has taken. */
  downloadedCoupon?: StoreDownloadedCouponRow;
};

class Coupon {
  static fields(row: CouponRow) {
    return {
      id: row.id,
      name: row.couponName,
      description: row.description,
      couponContent: row.couponContent,
      store: row.store,
      couponAd: row.couponAd,
    };
  }
}

interface Coupon extends FieldsOf<typeof Coupon> {}

/** A coupon in the user's coupon box. */
export class DownloadedCoupon extends StoreSpot.DownloadedCoupon {
  static readonly Coupon = Coupon;

  /**
   * Takes the parent's fields first and then sets `coupon`, so the built Coupon wins over a field
   * of that name from the parent.
   */
  static override fields(row: DownloadedCouponRow) {
    return { ...StoreSpot.DownloadedCoupon.fields(row), coupon: build(Coupon, row.coupon) };
  }

  /** The store has closed; its coupons can't be opened. */
  get isDeletedStore(): boolean {
    const store = this.coupon?.store;
    // A coupon that came without its store counts as deleted too: no store gives true, a store
    // with `deletedAt` gives true, and a store without it gives false.
    return !store || Boolean(store.deletedAt);
  }
}

export interface DownloadedCoupon extends FieldsOf<typeof DownloadedCoupon> {}

export namespace DownloadedCoupon {
  // Lets `DownloadedCoupon.Coupon` be written as a type as well as a value; the class behind it
  // isn't exported by itself.
  export type Coupon = InstanceType<typeof DownloadedCoupon.Coupon>;
}

/** A store's coupon before it is downloaded. */
export class CouponView {
  /**
   * `downloadDueAt` is the end of issuing, not of use. Of the user's copy just the id is kept:
   * `ownId` is undefined as long as the row brings no downloaded coupon.
   */
  static fields(row: CouponViewRow) {
    return {
      id: row.id,
      name: row.couponName,
      description: row.description,
      couponContent: row.couponContent,
      downloadDueAt: toDate(row.issueEndedAt),
      store: row.store,
      ownId: row.downloadedCoupon?.id,
    };
  }
}

export interface CouponView extends FieldsOf<typeof CouponView> {}

export type SharedSpotCouponRow = StoreCouponRow & { store: StoreRecord };

/** A store's coupon together with the store. */
export class SharedSpotCoupon extends StoreSpot.Coupon {
  static override fields(row: SharedSpotCouponRow) {
    return { ...StoreSpot.Coupon.fields(row), store: row.store };
  }
}

export interface SharedSpotCoupon extends FieldsOf<typeof SharedSpotCoupon> {}
