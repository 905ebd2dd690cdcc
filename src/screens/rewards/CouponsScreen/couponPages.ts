/*
 * Fetches coupons ten at a time for both lists of the box and turns the raw rows into
 * DownloadedCoupon models, with the paging fields worked out from the same answer.
 */
import { type DownloadedCouponFilters, lastPage, orWhenMissing, pageOf, requestFetchDownloadedCoupons } from "@/api";
import { build, DownloadedCoupon } from "@/models";

/** A page of the coupon box. */
export const fetchCouponPage = async (filters: Omit<DownloadedCouponFilters, "pageSize">) => {
  const read = async () => {
    const body = await requestFetchDownloadedCoupons({ ...filters, pageSize: 10 });
    return { ...pageOf(body, filters.page), rows: build(DownloadedCoupon, body.rows) };
  };
  return orWhenMissing(read(), { ...lastPage(filters.page), count: 0 });
};
