import { requestFetchCoupon, requestFetchDownloadedCoupon } from "@/api/coupons";
import { build, changed, CouponView, DownloadedCoupon, type StoreSpot } from "@/models";
import { now } from "@/utils/clock";

import { addRow, changeRow } from "./changeRow";
import { queryKeys } from "./keys";
import { queryClient } from "./queryClient";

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

/** Shows on its page, in the box and at its store that the user's copy of a coupon has been used. */
export const showCouponUsed = (id: number): void => {
  const { key } = downloadedCouponQuery(id);
  changeRow<DownloadedCoupon>(key, id, (coupon) => changed<DownloadedCoupon>(coupon, { isUsed: true, usedAt: now() }));
  changeRow(queryKeys.usableCoupons, id, () => undefined);
  const used = queryClient.getQueryData<DownloadedCoupon>(key);
  if (!used) return;
  addRow(queryKeys.spentCoupons, used);
  changeRow<StoreSpot.Coupon>(queryKeys.storeCoupons, used.coupon.id, (offer) =>
    changed<StoreSpot.Coupon>(offer, { downloadedCoupon: used }),
  );
};
