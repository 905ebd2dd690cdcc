/*
 * Shows a coupon, lists the customer's downloaded copies and redeems a copy with the store's
 * password. A coupon is the shared offer and a copy belongs to one customer, so rows for the inbox
 * join the two. Redeeming sets `usedAt` on the stored copy, which from then on places it among the
 * used or expired ones.
 */
import { Hono } from "hono";

import type { Sent } from "@/api/sent";
import type { CouponRow, CouponViewRow, DownloadedCouponRow } from "@/models";

import { bodyOf, text } from "../body";
import { now } from "../clock";
import {
  answerPage,
  answerRow,
  type Call,
  customerOf,
  flagOf,
  idOf,
  notFound,
  Refusal,
  requireCustomer,
  type ServiceEnv,
} from "../http";
import { downloadedCouponRow, isStoreClosed } from "../rules/places/coupons";
import { storeRecord } from "../rules/places/stores";
import type { World } from "../world";
import { type Coupon, type DownloadedCoupon, isOver } from "../world/places/coupons";

const couponRow = (
  { places }: World,
  { id, storeId, couponName, couponContent, description }: Coupon,
): Sent<CouponRow> => {
  // The store may be gone from the map; the row then goes out with `store` undefined instead of
  // failing.
  const store = places.stores.get(storeId);
  return { id, couponName, couponContent, description, store: store && storeRecord(store) };
};

/**
 * The `!` relies on every downloaded copy pointing to a coupon that still exists, so coupons with
 * copies must not be removed from the store.
 */
const rowInBox = (world: World, copy: DownloadedCoupon): Sent<DownloadedCouponRow> => ({
  ...downloadedCouponRow(copy),
  coupon: couponRow(world, world.places.coupons.byId(copy.couponId)!),
});

/** The caller's own copy that the path names. */
const copyMeant = (call: Call): DownloadedCoupon => {
  const customer = requireCustomer(call);
  const { downloaded } = call.get("world").places.coupons;
  // Matching the owner along with the id means that another customer's copy looks the same as a
  // missing one.
  const copy = downloaded.find(({ id, customerId }) => id === idOf(call) && customerId === customer.id);
  if (!copy) throw notFound("쿠폰을 찾을 수 없습니다");
  return copy;
};

/** The order that the call asks for. Expired coupons count from their end among the used ones. */
const sorted = (call: Call, copies: DownloadedCoupon[]): DownloadedCoupon[] => {
  const { useEndedAtSortDirection, usedAtSortDirection } = call.req.query();
  // Sorts in place, so the caller must pass an array of its own; the list route passes a freshly
  // filtered one. Sending the parameter is what picks this order, with the soonest end first.
  if (useEndedAtSortDirection) return copies.sort((one, other) => one.useEndedAt.localeCompare(other.useEndedAt));
  if (usedAtSortDirection) {
    // A copy used on 3 May sorts by that day even if it was valid until 30 May; one that expired
    // unused sorts by its end. The latest comes first.
    const end = ({ usedAt, useEndedAt }: DownloadedCoupon) => usedAt ?? useEndedAt;
    return copies.sort((one, other) => end(other).localeCompare(end(one)));
  }
  return copies.sort((one, other) => other.useStartedAt.localeCompare(one.useStartedAt));
};

export const coupons = new Hono<ServiceEnv>()
  .get("/customers/coupons/:id", (call) => {
    const world = call.get("world");
    const { coupons } = world.places;
    const coupon = coupons.byId(idOf(call));
    if (!coupon) throw notFound("쿠폰을 찾을 수 없습니다");
    // An existing coupon can still be closed to this caller, which gets its own message.
    if (!coupons.isThereFor(coupon, customerOf(call))) throw notFound("발급 기간이 끝난 쿠폰이에요.");
    const copy = coupons.copyOf(coupon, customerOf(call));
    return answerRow(call, {
      ...couponRow(world, coupon),
      issueEndedAt: coupon.issueEndedAt,
      downloadedCoupon: copy && downloadedCouponRow(copy),
    } satisfies Sent<CouponViewRow>);
  })
  .get("/customers/me/downloaded-coupons", (call) => {
    const customer = requireCustomer(call);
    const world = call.get("world");
    // Without the flag the usable copies are listed, so each call returns one of the two groups,
    // never a mix.
    const wantsOver = flagOf(call, "isUsedOrExpired") ?? false;
    const mine = world.places.coupons.downloaded.filter(
      (copy) => copy.customerId === customer.id && isOver(copy) === wantsOver,
    );
    if (!mine.length) throw notFound();
    return answerPage(call, sorted(call, mine), (copy) => rowInBox(world, copy));
  })
  .get("/customers/me/downloaded-coupons/:id", (call) => answerRow(call, rowInBox(call.get("world"), copyMeant(call))))
  .put("/customers/me/downloaded-coupons/:id", async (call) => {
    const world = call.get("world");
    const copy = copyMeant(call);
    const { couponPassword } = await bodyOf(call, { couponPassword: text });
    const coupon = world.places.coupons.byId(copy.couponId);
    // A spent or expired copy is refused before the password is looked at, so a copy cannot be
    // redeemed twice, even with the right password.
    if (isOver(copy)) throw new Refusal(400, "이미 사용했거나 기간이 지난 쿠폰이에요.");
    if (!coupon || isStoreClosed(world, coupon)) throw new Refusal(400, "운영이 중지된 매장의 쿠폰이에요.");
    if (couponPassword !== coupon.password) {
      throw new Refusal(401, "비밀번호가 올바르지 않습니다.");
    }
    // Set before the row is built, so that the answer already shows the copy as used.
    copy.usedAt = now().toISOString();
    return answerRow(call, rowInBox(world, copy));
  });
