/*
 * Picks out the stores that have an ad and shapes each into a row as one customer sees it, keeping
 * the order of the stores. Bookmark and coupon depend on that customer, while the banner's type is
 * simply what the caller passed.
 */
import type { Sent } from "@/api/sent";
import type { BannerAd, StoreWithBannerAdRow } from "@/models";

import type { World } from "../../world";
import type { Customer } from "../../world/customers";
import type { Store } from "../../world/places/stores";
import { storeCouponRow } from "../places/coupons";
import { placeFields } from "../places/place";

/** Those of the stores that advertise, with their banner and the coupon that goes with it. */
export const advertisingStores = (
  world: World,
  customer: Customer,
  stores: Store[],
  type: BannerAd.Type,
): Sent<StoreWithBannerAdRow[]> =>
  stores.flatMap((store) => {
    const ad = world.rewards.storeAds.find(({ storeId }) => storeId === store.id);
    // flatMap drops the empty array, so no gap is left.
    if (!ad) return [];
    // Takes the first coupon alone; an empty list gives false and null below.
    const [coupon] = world.places.coupons.ofStore(store.id, customer);
    return {
      ...placeFields(store),
      thumbnailMedia: store.media,
      introduction: store.introduction,
      storeNotices: store.notice && { description: store.notice.text },
      bannerAds: { id: ad.id, type, bannerAdMedia: ad.media },
      storeBookmark: store.bookmarkedBy.has(customer.id) ? { customerId: customer.id } : null,
      isOngoingCoupon: coupon !== undefined,
      coupon: coupon ? storeCouponRow(world, coupon, customer) : null,
    };
  });
