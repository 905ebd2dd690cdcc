/*
 * Puts home banners, spot banners and store advertisements into a world, each with a designed
 * picture. The banner rows are fixed lists, whereas the advertisements are derived from the stores
 * and coupons already in the world, so those have to be seeded first.
 */
import type { HomeBannerRow, SpotBannerRow } from "@/api/banners";
import { buildValues } from "@/platform/config/buildValues";

import type { World } from "../../world";
import { distance } from "../../world/places/geography";
import { designed } from "../designed";
import { at } from "../geography";
import { storeIds } from "../placeIds";
import { homeBannerPictures, spotBannerPictures, storeAdPicture } from "./bannerPictures";

/** One of each kind: for everybody or for one region, leading into the app, out of it, or to a subject. */
const homeBanners: Omit<HomeBannerRow, "id" | "homeBannerMedia">[] = [
  { name: "황금 킥보드 찾기", landingPageType: "Event", landingPageReferenceId: 207 },
  { name: "강변 스팟 걷기", landingPageType: "Event", landingPageReferenceId: 206 },
  { name: "$[서울]여의도 스테이션", landingPageType: "Notice", landingPageReferenceId: 111 },
  { name: `#[4]@[${buildValues.WEB_SITE_URL}/stories/plogging]토요일 플로깅` },
  { name: "&[해주세요]이웃에게 부탁하기" },
];

const spotBanners: (SpotBannerRow & { design: keyof typeof spotBannerPictures })[] = [
  { name: "출석 퍼즐", landingPageType: "AttendancePuzzle", landingPageReferenceId: 1, design: "puzzle" },
  { name: `#[2]@[${buildValues.WEB_SITE_URL}/stories/neighbours]동네 이야기`, design: "gallery" },
  { name: "$[수원]행궁동 스테이션", landingPageType: "Notice", landingPageReferenceId: 109, design: "suwon" },
];

/** These three show together after a check-in at the subway exit; farther away every second store advertises. */
const advertisersNearby: number[] = [storeIds.cafe, storeIds.florist, storeIds.snackBar];

const seedStoreAds = (world: World) => {
  // `index` counts all stores here, also those nearby. Within 500 of the default position the list
  // decides; from there on, stores at even places are kept.
  const stores = [...world.places.stores.values()].filter((store, index) =>
    distance(store, at(0, 0)) < 500 ? advertisersNearby.includes(store.id) : index % 2 === 0,
  );
  // This index counts the chosen stores instead, so ids run from 700 without gaps and neighbours
  // in the list get different colours.
  stores.forEach((store, index) => {
    // Takes the first coupon, if there is one; otherwise the picture falls back to its general
    // words.
    const [coupon] = world.places.coupons.ofStore(store.id, undefined);
    const media = designed(world, storeAdPicture(store.name, coupon?.couponName, index));
    world.rewards.storeAds.push({ id: 700 + index, storeId: store.id, media });
  });
};

export const seedBanners = (world: World) => {
  // `Object.values` keeps the order in which the keys are written, so the first row gets
  // `goldenKickboard`, the second `riverWalk`. A new row needs its picture at the same place.
  const pictures = Object.values(homeBannerPictures);
  homeBanners.forEach((banner, index) =>
    world.rewards.homeBanners.push({
      ...banner,
      id: index + 1,
      homeBannerMedia: designed(world, pictures[index]),
    }),
  );
  // `design` only picks the picture and is left out of the stored row.
  for (const { design, ...banner } of spotBanners) {
    world.rewards.spotBanners.push({ ...banner, spotBannerMedia: designed(world, spotBannerPictures[design]) });
  }
  seedStoreAds(world);
};
