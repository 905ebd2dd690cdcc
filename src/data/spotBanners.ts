import { readRegionTag } from "@/utils/regionTags";

import { ANSAN_POINTS, INCHEON_POINTS, SEJONG_POINTS, SUWON_POINTS } from "./regionIds";

/** The places whose pages show the banners tagged with a city. A tag of any other city shows nowhere. */
const placesByTag: Record<string, number[][] | undefined> = {
  수원: [SUWON_POINTS.dorvane_spots, SUWON_POINTS.dorvane_stations],
  세종: [SEJONG_POINTS.dorvane_spots, SEJONG_POINTS.dorvane_stations],
  인천: [INCHEON_POINTS.event_spots, INCHEON_POINTS.event_stations],
  안산: [ANSAN_POINTS.event_spots, ANSAN_POINTS.event_stations],
};

/** The banners that one place shows: those for everyone and those tagged with its city. */
export const filterSpotBanners = <Banner extends { name?: string }>(banners: Banner[], spotGroupId: number): Banner[] =>
  banners.filter(({ name }) => {
    const tag = readRegionTag(name);
    return !tag || placesByTag[tag.region]?.some((ids) => ids.includes(spotGroupId));
  });
