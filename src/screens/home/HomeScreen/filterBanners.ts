import type { HomeBannerRow } from "@/api";
import type { RegionRecord } from "@/models";
import { readRegionTag } from "@/utils";

/**
 * The banners that people of a neighbourhood see: those for everyone and those tagged with its city or province.
 * A banner without a name waits until a neighbourhood is chosen.
 */
export const filterBanners = (
  banners: HomeBannerRow[],
  region: Pick<RegionRecord, "regionDepth1" | "regionDepth2"> | null,
): HomeBannerRow[] =>
  banners.filter(({ name }) => {
    if (name === undefined) return region !== null;
    const tag = readRegionTag(name);
    return !tag || region?.regionDepth1?.includes(tag.region) || region?.regionDepth2?.includes(tag.region);
  });
