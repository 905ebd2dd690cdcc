import { orWhenMissing } from "./page";
import { requestBody } from "./request";

/** A banner on the pages of spots and stations. Its name holds marks: `$[region]`, and `#[…]@[address]` for a link. */
export type SpotBanner = {
  name?: string | null;
  landingPageType?: string | null;
  landingPageReferenceId?: number | string | null;
  spotBannerMedia?: { bufferFullUrl: string } | null;
};

export const requestFetchSpotBanners = async (): Promise<SpotBanner[]> => {
  const { rows } = await orWhenMissing(
    requestBody<{ rows: SpotBanner[] }>({ method: "get", url: "/customers/spot-banners" }),
    { rows: [] },
  );
  return rows;
};
