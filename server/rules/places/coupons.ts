/*
 * Turns coupons into the rows that the app gets, and hands out copies of them. A coupon belongs to
 * its store and counts what is left of it, while each copy belongs to one customer and has its own
 * span of use. downloadCoupon makes all its checks first and changes the world only when none has
 * refused.
 */
import type { Sent } from "@/api/sent";
import type { StoreCouponRow, StoreDownloadedCouponRow } from "@/models";

import { endOfDayIn, isPast, now } from "../../clock";
import type { World } from "../../world";
import type { Customer } from "../../world/customers";
import { newId } from "../../world/ids";
import type { Coupon, DownloadedCoupon } from "../../world/places/coupons";
import { Refusal } from "../../world/refusals";

export const downloadedCouponRow = ({ id, useStartedAt, useEndedAt, usedAt }: DownloadedCoupon) =>
  ({ id, useStartedAt, useEndedAt, usedAt, isUsed: usedAt !== null }) satisfies Sent<StoreDownloadedCouponRow>;

export const storeCouponRow = (world: World, coupon: Coupon, customer: Customer | undefined): Sent<StoreCouponRow> => {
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

/**
 * A store that can't be found counts as closed too: the optional chain then gives undefined, which
 * isn't null either.
 */
export const isStoreClosed = ({ places: { stores } }: World, { storeId }: Coupon): boolean =>
  stores.get(storeId)?.deletedAt !== null;

/** Gives the customer a copy, or refuses with the reason. */
export const downloadCoupon = (world: World, customer: Customer, coupon: Coupon): DownloadedCoupon => {
  const { coupons, stores } = world.places;
  if (coupons.copyOf(coupon, customer)) {
    throw new Refusal(400, "이미 발급받은 쿠폰이에요.", { errorCode: "ALREADY_DOWNLOADED_COUPON" });
  }
  if (isStoreClosed(world, coupon)) throw new Refusal(400, "운영이 중지된 매장의 쿠폰이에요.");
  // The copy made below lowers left by one, so that a coupon with one left serves one more
  // customer and then refuses. Running out and ending by date give the same answer.
  if (coupon.left === 0 || isPast(coupon.issueEndedAt)) {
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
    useEndedAt: endOfDayIn(coupon.useDays),
    usedAt: null,
  };
  coupons.downloaded.push(copy);
  return copy;
};
