import type { CouponViewRow, DownloadedCouponRow } from "@/models";

import type { ListBody } from "./page";
import type { Deed } from "./client";
import { requestBody, requestList } from "./request";

/** The coupon box: what can still be used, or the rest. One of the sort fields is given. */
export type DownloadedCouponFilters = {
  isUsedOrExpired: boolean;
  page: number;
  pageSize: number;
  idSortDirection?: "ASC" | "DESC";
  useEndedAtSortDirection?: "ASC" | "DESC";
  usedAtSortDirection?: "ASC" | "DESC";
};

export const requestFetchDownloadedCoupons = (
  filters: DownloadedCouponFilters,
): Promise<ListBody<DownloadedCouponRow>> =>
  requestList<DownloadedCouponRow>("/customers/me/downloaded-coupons", filters);

export const requestFetchDownloadedCoupon = (id: number): Promise<{ row: DownloadedCouponRow }> =>
  requestBody({ method: "get", url: `/customers/me/downloaded-coupons/${id}` });

/** Marks a coupon used. The store's staff types the password; a wrong one fails with 401. */
export const requestUseCoupon = (
  { id, couponPassword }: { id: number; couponPassword: string },
  deed?: Deed,
): Promise<{ row: DownloadedCouponRow }> =>
  requestBody({ method: "put", url: `/customers/me/downloaded-coupons/${id}`, requestBody: { couponPassword }, deed });

/** A coupon as its store offers it. */
export const requestFetchCoupon = (id: number): Promise<{ row: CouponViewRow }> =>
  requestBody({ method: "get", url: `/customers/coupons/${id}` });
