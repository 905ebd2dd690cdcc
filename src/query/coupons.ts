import { requestFetchCoupon, requestFetchDownloadedCoupon } from "@/api/coupons";
import { build, CouponView, DownloadedCoupon } from "@/models";

/** A coupon as its store offers it. */
export const couponQuery = (id: number) => ({
  key: [`/customers/coupons/${id}`, false],
  queryFn: async () => build(CouponView, (await requestFetchCoupon(id)).row),
});

/** The user's own copy of a coupon. */
export const downloadedCouponQuery = (id?: number) => ({
  key: [`/customers/me/downloaded-coupons/${id}`, true],
  queryFn: async () => build(DownloadedCoupon, (await requestFetchDownloadedCoupon(id as number)).row),
  enabled: id !== undefined,
});
