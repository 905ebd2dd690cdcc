/*
 * Picks the banners, store advertisements, nearby coupons and greeting that a customer sees.
 * Advertisement routes first gather candidate stores, by region or around a spot, and then pass
 * them through one shared step that filters, caps and answers. Where nothing is left to show, the
 * banner, advertisement and coupon routes refuse instead of sending an empty list.
 */
import { Hono } from "hono";

import type { HomeBannerRow } from "@/api/banners";
import type { Sent } from "@/api/sent";
import type { BannerAd, SharedSpotCouponRow } from "@/models";

import { isPast } from "../clock";
import { answerRow, answerRows, type Call, idOf, notFound, numberOf, requireCustomer, type ServiceEnv } from "../http";
import { storeCouponRow } from "../rules/places/coupons";
import { storesNear } from "../rules/places/sharedSpots";
import { storeRecord } from "../rules/places/stores";
import { advertisingStores } from "../rules/rewards/storeAds";
import { distance } from "../world/places/geography";
import type { Store } from "../world/places/stores";

/** As many advertisements as a check-in can show. */
const ADS_AT_A_SPOT = 3;
/** Stores advertise on their doorstep, so many spots have no advertisement. */
const AD_METRES = 80;

/**
 * The cap comes after `advertisingStores` has chosen, so stores without a fitting advertisement do
 * not use up the three places.
 */
const answerAds = (call: Call, stores: Store[], type: BannerAd.Type) => {
  const ads = advertisingStores(call.get("world"), requireCustomer(call), stores, type).slice(0, ADS_AT_A_SPOT);
  if (!ads.length) throw notFound();
  return answerRows(call, ads);
};

const storesNearSpot = (call: Call, id: number): Store[] => {
  const world = call.get("world");
  const spot = world.places.spotGroups.get(id);
  // An unknown spot yields no stores, which the callers turn into their ordinary "nothing found"
  // refusal.
  return spot ? storesNear(world, spot) : [];
};

const answerSpotAds = (call: Call, type: BannerAd.Type) => {
  const spot = call.get("world").places.spotGroups.get(idOf(call));
  // `storesNear` is narrowed further here: a store 79 metres away stays, one at exactly 80 does
  // not. The test for `spot` also satisfies the type checker, since an unknown spot has no stores
  // to filter.
  const onTheDoorstep = storesNearSpot(call, idOf(call)).filter((store) => spot && distance(store, spot) < AD_METRES);
  return answerAds(call, onTheDoorstep, type);
};

/** The first word ends with "님"; the app highlights it, and counts such as "3회". */
const welcome = (nick: string, stamps: number) =>
  stamps
    ? `${nick}님 지금까지 체크인 ${stamps}회 성공! 오늘도 동네를 걸어볼까요?`
    : `${nick}님 첫 체크인 하고 포인트를 받아보세요!`;

export const banners = new Hono<ServiceEnv>()
  .get("/customers/home-banners", (call) => {
    const { content, rewards } = call.get("world");
    // A banner is hidden when it leads to a known event that has ended. One that names an unknown
    // event, or leads elsewhere, stays.
    const leadsToPastEvent = ({ landingPageType, landingPageReferenceId }: HomeBannerRow) =>
      landingPageType === "Event" &&
      content.events.some((event) => event.id === landingPageReferenceId && isPast(event.endsAt));
    const shown = rewards.homeBanners.filter((banner) => !leadsToPastEvent(banner));
    if (!shown.length) throw notFound();
    return answerRows(call, shown);
  })
  .get("/customers/spot-banners", (call) => {
    const { spotBanners } = call.get("world").rewards;
    if (!spotBanners.length) throw notFound();
    return answerRows(call, spotBanners);
  })
  .get("/customers/home-banner-view", (call) => {
    const { regionDepth2, regionDepth3 } = call.req.query();
    const stores = [...call.get("world").places.stores.values()];
    // Both names must match exactly, since the third-level name alone could occur in more than one
    // district.
    const here = stores.filter((store) => store.regionDepth2 === regionDepth2 && store.regionDepth3 === regionDepth3);
    return answerAds(call, here, "HOME");
  })
  .get("/customers/banner-view/:id", (call) =>
    answerSpotAds(call, (call.req.query("type") ?? "SPOT_IMAGE") as BannerAd.Type),
  )
  .get("/customers/banner-ads/virtual-spot-groups/check-in/:id", (call) => answerSpotAds(call, "SPOT_CHECK_IN"))
  .get("/customers/me/nearby-coupons", (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    // Each store contributes one row per coupon, so a store with two coupons appears twice.
    // Without `spotGroupId` the lookup uses 0.
    const rows = storesNearSpot(call, numberOf(call, "spotGroupId") ?? 0).flatMap((store) =>
      world.places.coupons.ofStore(store.id, customer).map((coupon): Sent<SharedSpotCouponRow> => ({
        ...storeCouponRow(world, coupon, customer),
        store: storeRecord(store),
      })),
    );
    if (!rows.length) throw notFound();
    return answerRows(call, rows);
  })
  .get("/customers/me/welcome-messages", (call) => {
    const customer = requireCustomer(call);
    // The number of stamps picks the text: 0 gives the first-time greeting, 3 gives "3회".
    return answerRow(call, { message: welcome(customer.nick, call.get("world").rewards.stampsOf(customer).length) });
  });
