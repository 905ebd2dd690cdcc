import type { StoreSpot } from "@/models";

import { isPast } from "../../clock";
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

/** Used, or past its last day. */
export const isOver = ({ usedAt, useEndedAt }: DownloadedCoupon) => usedAt !== null || isPast(useEndedAt);

/** What stores offer, and what customers have taken. */
export class Coupons {
  readonly all: Coupon[] = [];
  readonly downloaded: DownloadedCoupon[] = [];

  byId(id: number): Coupon | undefined {
    return this.all.find((coupon) => coupon.id === id);
  }

  /** What stands at a store: its offers, and what the customer has taken of earlier ones. */
  ofStore(storeId: number, customer: Customer | undefined): Coupon[] {
    return this.all.filter((coupon) => coupon.storeId === storeId && this.isThereFor(coupon, customer));
  }

  /** Once its offer has ended, a coupon is there only for those whose copy is still good. */
  isThereFor(coupon: Coupon, customer: Customer | undefined): boolean {
    if (!isPast(coupon.issueEndedAt)) return true;
    const copy = this.copyOf(coupon, customer);
    return !!copy && !isOver(copy);
  }

  copyOf(coupon: Coupon, customer: Customer | undefined): DownloadedCoupon | undefined {
    return this.downloaded.find((copy) => copy.couponId === coupon.id && copy.customerId === customer?.id);
  }
}
