import type { StoreSpot } from "@/models";

import { now } from "../../clock";
import type { Customer } from "../customers";

/** A coupon as a store offers it. */
export type Coupon = {
  id: number;
  storeId: number;
  couponName: string;
  /** What it grants, in a few words. */
  couponContent: string;
  /** The conditions. */
  description: string;
  couponTarget: StoreSpot.CouponTarget;
  issueEndedAt: string;
  /** How many can still be taken. */
  left: number;
  /** How long it can be used once taken. */
  useDays: number;
  /** What the store's staff types in to take it in. */
  password: string;
};

/** A customer's copy. */
export type DownloadedCoupon = {
  id: number;
  couponId: number;
  customerId: number;
  useStartedAt: string;
  useEndedAt: string;
  usedAt: string | null;
};

/** What stores offer, and what customers have taken. */
export class Coupons {
  readonly all: Coupon[] = [];
  readonly downloaded: DownloadedCoupon[] = [];

  byId(id: number): Coupon | undefined {
    return this.all.find((coupon) => coupon.id === id);
  }

  ofStore(storeId: number): Coupon[] {
    return this.all.filter((coupon) => coupon.storeId === storeId && new Date(coupon.issueEndedAt) > now());
  }

  copyOf(coupon: Coupon, customer: Customer | undefined): DownloadedCoupon | undefined {
    return this.downloaded.find((copy) => copy.couponId === coupon.id && copy.customerId === customer?.id);
  }
}
