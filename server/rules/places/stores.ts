/*
 * Builds the rows for stores, from the short record that other rows embed up to the full one with
 * menus, notice and coupons. storeRow makes the full one for a given customer, and publicStoreRow
 * reuses it without one. What a check-in brings is decided in rewardStatusOf, for the full row and
 * the map alike.
 */
import type { Sent } from "@/api/sent";
import type { PlantingStoreRow } from "@/api/spotGroups";
import type { PublicStoreRow } from "@/api/stores";
import type { MapElements, Spot, StoreRecord, StoreSpotRow } from "@/models";

import type { World } from "../../world";
import type { Customer } from "../../world/customers";
import { mediaEntries } from "../../world/media";
import type { Store } from "../../world/places/stores";
import { isPaidForCheckIns } from "../customers";
import { storeCouponRow } from "./coupons";
import { placeFields } from "./place";

const rewardStatusOf = (store: Store, customer: Customer | undefined): Spot.RewardStatus => {
  if (!store.takesCheckIns) return "none";
  const hasBeen = store.visits.hasBeenToday(customer?.id);
  // The kinds with points need both cash on the store and a customer who is paid for check-ins.
  // With 50 in checkInCash such a customer gets yellow_with_point before the day's check-in and
  // gray_with_point after it; others get yellow and gray.
  if (store.checkInCash > 0 && isPaidForCheckIns(customer)) return hasBeen ? "gray_with_point" : "yellow_with_point";
  return hasBeen ? "gray" : "yellow";
};

export const storeRecord = (store: Store): Sent<StoreRecord> => ({
  ...placeFields(store),
  thumbnailMedia: store.media,
});

/**
 * A checkInCash of 0 is shown as 30 points, since || falls back on zero too.
 */
export const plantingStoreRow = (store: Store): Sent<PlantingStoreRow> => ({
  ...storeRecord(store),
  storeType: store.isPremium ? "Premium" : "Normal",
  checkInExpireDay: 7,
  pointAmount: store.checkInCash || 30,
});

export const storeRow = (world: World, store: Store, customer: Customer | undefined): Sent<StoreSpotRow> => ({
  ...placeFields(store),
  thumbnailMedia: store.media,
  storeMedias: mediaEntries(store.medias),
  priceRange: store.priceRange,
  homepageUrl: store.homepageUrl,
  introduction: store.introduction,
  storeNotice: store.notice && { id: store.id, description: store.notice.text, noticeMedia: store.notice.media },
  businessDayString: store.businessDayString,
  dayOffString: store.dayOffString,
  storeMenus: store.menus,
  coupons: world.places.coupons.ofStore(store.id, customer).map((coupon) => storeCouponRow(world, coupon, customer)),
  rewardStatus: rewardStatusOf(store, customer),
  operationalStatus: store.operationalStatus,
  myBookmarkCnt: customer && store.bookmarkedBy.has(customer.id) ? 1 : 0,
  checkInAd: store.checkInCash > 0 ? { cash: store.checkInCash } : null,
});

/**
 * Asks without a customer, so that myBookmarkCnt is 0 whoever calls.
 */
export const publicStoreRow = (world: World, store: Store): Sent<PublicStoreRow> => ({
  ...storeRow(world, store, undefined),
  storeType: store.isPremium ? "Premium" : "Normal",
  notice: store.notice?.text ?? null,
});

export const storeElement = (
  { places }: World,
  store: Store,
  customer: Customer | undefined,
): Sent<MapElements.StoreSpotRow> => {
  // Worked out once, as rewardAvailable is read off the same value: the two yellow kinds are open,
  // while gray and none aren't.
  const rewardStatus = rewardStatusOf(store, customer);
  return {
    ...placeFields(store),
    type: "store",
    rewardStatus,
    rewardAvailable: rewardStatus === "yellow" || rewardStatus === "yellow_with_point",
    storeType: store.isPremium ? "Premium" : "Normal",
    existCoupon: places.coupons.ofStore(store.id, customer).length > 0,
  };
};
