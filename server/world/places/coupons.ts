import type { StoreCouponRow, StoreDownloadedCouponRow, StoreSpot } from "@/models";

import { DAY, now } from "../../clock";
import { Refusal } from "../refusals";
import type { World } from "..";
import type { Customer } from "../customers";
import { newId } from "../ids";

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

export const downloadedCouponRow = ({ id, useStartedAt, useEndedAt, usedAt }: DownloadedCoupon) =>
  ({ id, useStartedAt, useEndedAt, usedAt, isUsed: usedAt !== null }) satisfies StoreDownloadedCouponRow;

export const storeCouponRow = (world: World, coupon: Coupon, customer: Customer | undefined): StoreCouponRow => {
  const copy = world.places.coupons.copyOf(coupon, customer);
  return {
    id: coupon.id,
    couponName: coupon.couponName,
    couponContent: coupon.couponContent,
    description: coupon.description,
    couponTarget: coupon.couponTarget,
    issueEndedAt: coupon.issueEndedAt,
    isDownloaded: copy !== undefined,
    downloadedCoupon: copy ? downloadedCouponRow(copy) : null,
  };
};

export const isStoreClosed = ({ places: { stores } }: World, { storeId }: Coupon): boolean =>
  stores.get(storeId)?.deletedAt !== null;

/** Gives the customer a copy, or refuses with the reason. */
export const downloadCoupon = (world: World, customer: Customer, coupon: Coupon): DownloadedCoupon => {
  const { coupons, stores } = world.places;
  if (coupons.copyOf(coupon, customer)) {
    throw new Refusal(400, "이미 발급받은 쿠폰이에요.", { errorCode: "ALREADY_DOWNLOADED_COUPON" });
  }
  if (isStoreClosed(world, coupon)) throw new Refusal(400, "운영이 중지된 매장의 쿠폰이에요.");
  if (coupon.left === 0 || new Date(coupon.issueEndedAt) < now()) {
    throw new Refusal(400, "쿠폰이 모두 소진되었어요.", { errorCode: "INVALID_DOWNLOAD_COUPON_STATE" });
  }
  if (coupon.couponTarget === "ZZIM" && !stores.get(coupon.storeId)?.bookmarkedBy.has(customer.id)) {
    throw new Refusal(400, "매장을 즐겨찾기한 분만 받을 수 있어요.", { errorCode: "INVALID_COUPON_TARGET" });
  }
  coupon.left -= 1;
  const copy: DownloadedCoupon = {
    id: newId(),
    couponId: coupon.id,
    customerId: customer.id,
    useStartedAt: now().toISOString(),
    useEndedAt: new Date(now().getTime() + coupon.useDays * DAY).toISOString(),
    usedAt: null,
  };
  coupons.downloaded.push(copy);
  return copy;
};
