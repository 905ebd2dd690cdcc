import type { BannerAd, Media, SharedSpotCouponRow, StoreWithBannerAdRow } from "@/models";

import { type ListBody, orWhenMissing } from "./page";
import { requestBody } from "./request";

/** A banner of the home feed. Marks in its name say where it shows and what a press does. */
export type HomeBannerRow = {
  id: number;
  name?: string | null;
  landingPageType?: string | null;
  landingPageReferenceId?: number | string | null;
  homeBannerMedia?: Media | null;
};

/** A banner on the pages of shared spots and stations; its name holds the same marks. */
export type SpotBannerRow = {
  name?: string | null;
  landingPageType?: string | null;
  landingPageReferenceId?: number | string | null;
  spotBannerMedia?: Media | null;
};

const orNone = <Row>(answer: Promise<ListBody<Row>>): Promise<ListBody<Row>> => orWhenMissing(answer, { rows: [] });

export const requestFetchHomeBanners = () =>
  orNone(requestBody<ListBody<HomeBannerRow>>({ method: "get", url: "/customers/home-banners" }));

export const requestFetchSpotBanners = () =>
  orNone(requestBody<ListBody<SpotBannerRow>>({ method: "get", url: "/customers/spot-banners" }));

export const requestFetchHomeBannerAd = (region: { regionDepth2: string; regionDepth3: string }) =>
  orNone(
    requestBody<ListBody<StoreWithBannerAdRow>>({
      method: "get",
      url: "/customers/home-banner-view",
      queryParams: region,
    }),
  );

/** The stores that advertise at a spot. */
export const requestFetchStoreBannerAd = ({
  spotGroupId,
  type,
  storeIds,
}: {
  spotGroupId: number;
  type: BannerAd.Type;
  storeIds?: number[];
}) =>
  orNone(
    requestBody<ListBody<StoreWithBannerAdRow>>({
      method: "get",
      url: `/customers/banner-view/${spotGroupId}`,
      queryParams: { type, storeIds },
    }),
  );

/** Coupons of the stores near a spot. */
export const requestFetchStoreCouponAd = ({ spotGroupId }: { spotGroupId: number }) =>
  orNone(
    requestBody<ListBody<SharedSpotCouponRow>>({
      method: "get",
      url: "/customers/me/nearby-coupons",
      queryParams: { spotGroupId },
    }),
  );

/** The home screen's greeting. */
export const requestFetchWelcomeMessage = async (): Promise<{ message: string }> => {
  const { row } = await requestBody<{ row: { message: string } }>({
    method: "get",
    url: "/customers/me/welcome-messages",
  });
  return row;
};
