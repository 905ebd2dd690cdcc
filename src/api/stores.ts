import type { AxiosResponse } from "axios";

import { build, StoreSpot, type StoreCouponRow, type StoreReviewRow, type StoreSpotRow } from "@/models";

import { AppError } from "./AppError";
import type { Deed } from "./client";
import { type Page, pageUntilEmpty } from "./page";
import { request, requestBody, requestList, requestRemoval } from "./request";

export const requestFetchStore = async (id: number): Promise<StoreSpot> => {
  const { row } = await requestBody<{ row: StoreSpotRow }>({ method: "get", url: `/customers/me/stores/${id}` });
  return build(StoreSpot, row);
};

export const requestFetchStoreCouponRows = async (storeId: number): Promise<StoreCouponRow[]> => {
  const { rows } = await requestList<StoreCouponRow>("/customers/me/store-coupons", { storeId });
  return rows;
};

export const requestFetchStoreCoupons = async (storeId: number) =>
  build(StoreSpot.Coupon, await requestFetchStoreCouponRows(storeId));

/** Fails with one of `COUPON_DOWNLOAD_ERRORS` when the customer can't have the coupon. */
export const requestDownloadCoupon = async (
  couponId: number,
  deed?: Deed,
): Promise<AxiosResponse<{ row: StoreCouponRow }>> => {
  try {
    return await request({ method: "post", url: `/customers/me/coupons/${couponId}`, deed });
  } catch (failure) {
    throw AppError.from(failure);
  }
};

export const requestAddBookmarkStoreSpot = async (id: number): Promise<void> => {
  await requestBody({ method: "post", url: `/customers/me/stores/${id}/store-bookmarks` });
};

export const requestRemoveBookmarkStoreSpot = (id: number): Promise<void> =>
  requestRemoval(`/customers/me/stores/${id}/store-bookmarks`);

const fetchReviews = async (url: string, page: number): Promise<Page<StoreSpot.Comment>> => {
  const answer = requestList<StoreReviewRow>(url, { page });
  const { rows, ...rest } = await pageUntilEmpty(answer, page);
  return { ...rest, rows: build(StoreSpot.Comment, rows) };
};

/** The newest first. */
export const requestFetchStoreReviews = (storeId: number, page: number) =>
  fetchReviews(`/customers/stores/${storeId}/store-reviews`, page);

export const requestFetchMyStoreReviews = (page: number) => fetchReviews("/customers/me/store-reviews", page);

/** Reviews carry a rating that nobody chooses any more. */
const STAR_COUNT = 5;

export const requestCreateStoreComment = async (
  { storeId, body, medias }: { storeId: number; body: string; medias?: number[] },
  deed?: Deed,
): Promise<void> => {
  await requestBody({
    method: "post",
    url: `/customers/stores/${storeId}/store-reviews`,
    requestBody: { starCount: STAR_COUNT, description: body, storeReviewMediaIds: medias },
    deed,
  });
};

export const requestEditStoreComment = async ({
  commentId,
  body,
  medias,
}: {
  commentId: number;
  body: string;
  medias?: number[];
}): Promise<void> => {
  await requestBody({
    method: "put",
    url: `/customers/me/store-reviews/${commentId}`,
    requestBody: { starCount: STAR_COUNT, description: body, storeReviewMediaIds: medias },
  });
};

export const requestDeleteStoreSpotComment = (id: number): Promise<void> =>
  requestRemoval(`/customers/me/store-reviews/${id}`);

export const requestReportStoreSpotComment = async ({
  id,
  ...report
}: {
  id: number;
  reason: string;
  reasonDetail?: string;
}): Promise<void> => {
  await requestBody({
    method: "post",
    url: `/customers/store-reviews/${id}/reports`,
    requestBody: report,
    isInPlace: true,
  });
};

/** A store as everybody sees it. Only "Premium" stores take plantings. */
export type PublicStoreRow = StoreSpotRow & { storeType: "Premium" | "Normal"; notice: string | undefined };

export const requestSpotStore = async (id: number): Promise<PublicStoreRow> =>
  (await requestBody<{ row: PublicStoreRow }>({ method: "get", url: `/stores/${id}` })).row;

export const requestSpotStores = async (ids: number[]): Promise<PublicStoreRow[]> =>
  (await requestList<PublicStoreRow>("/stores", { ids })).rows;

/** Tells the operators what is wrong with a store. */
export const requestReportStoreSpot = async (report: {
  storeId: number;
  reportType: "WRONG_INFO" | "ETC";
  reportDetail: string;
}): Promise<void> => {
  await requestBody({ method: "post", url: "/customers/store-reports", requestBody: report, isInPlace: true });
};
