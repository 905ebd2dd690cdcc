import type { BannerAd, Media, SharedSpotCouponRow, StoreWithBannerAdRow } from "@/models";

import { type ListBody, orWhenMissing } from "./page";
import { requestBody, requestList } from "./request";

/** A banner of the home feed. Marks in its name say where it shows and what a press does. */
export type HomeBannerRow = {
  id: number;
  name?: string;
  landingPageType?: string;
  landingPageReferenceId?: number | string;
  homeBannerMedia?: Media;
};

/** A banner on the pages of shared spots and stations; its name holds the same marks. */
export type SpotBannerRow = {
  name?: string;
  landingPageType?: string;
  landingPageReferenceId?: number | string;
  spotBannerMedia?: Media;
};

const orNone = <Row>(answer: Promise<ListBody<Row>>): Promise<ListBody<Row>> => orWhenMissing(answer, { rows: [] });

export const requestFetchHomeBanners = () => orNone(requestList<HomeBannerRow>("/customers/home-banners"));

export const requestFetchSpotBanners = () => orNone(requestList<SpotBannerRow>("/customers/spot-banners"));

export const requestFetchHomeBannerAd = (region: { regionDepth2: string; regionDepth3: string }) =>
  orNone(requestList<StoreWithBannerAdRow>("/customers/home-banner-view", region));

/** The stores that advertise at a spot. */
export const requestFetchStoreBannerAd = ({
  spotGroupId,
  type,
  storeIds,
}: {
  spotGroupId: number;
  type: BannerAd.Type;
  storeIds?: number[];
}) => orNone(requestList<StoreWithBannerAdRow>(`/customers/banner-view/${spotGroupId}`, { type, storeIds }));

/** The advertisements that a check-in at this spot shows. */
export const requestFetchStoreCheckInBannerAd = (spotGroupId: number) =>
  orNone(requestList<StoreWithBannerAdRow>(`/customers/banner-ads/virtual-spot-groups/check-in/${spotGroupId}`));

/** Coupons of the stores near a spot. */
export const requestFetchStoreCouponAd = ({ spotGroupId }: { spotGroupId: number }) =>
  orNone(requestList<SharedSpotCouponRow>("/customers/me/nearby-coupons", { spotGroupId }));

/** The home screen's greeting. */
export const requestFetchWelcomeMessage = async (): Promise<{ message: string }> => {
  const { row } = await requestBody<{ row: { message: string } }>({
    method: "get",
    url: "/customers/me/welcome-messages",
  });
  return row;
};
