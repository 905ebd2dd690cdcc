/*
 * Feeds a downloaded coupon into the shared layout and the ticket: store and texts come from the
 * nested coupon, dates and state from the copy around it. Once the copy is used or expired the
 * ticket gets no press handler, so onPressCoupon can't be called from here.
 */
import { CouponView as Ticket } from "@/components";
import type { DownloadedCoupon } from "@/models";

import { CouponLayout } from "./CouponLayout";

/** The user's own copy, to be shown to the store's staff. */
export const DownloadedCouponContents = ({
  data: { coupon, usedAt, expiredAt, dday, isUsed, isExpired },
  onPressCoupon,
}: {
  data: DownloadedCoupon;
  onPressCoupon: () => void;
}) => (
  <CouponLayout store={coupon.store} description={coupon.description}>
    <Ticket
      isWhole
      storeName={coupon.store?.name}
      couponName={coupon.name}
      couponContent={coupon.couponContent}
      usedAt={usedAt}
      expiredAt={expiredAt}
      dday={dday}
      downloaded
      used={isUsed}
      expired={isExpired}
      onPressRight={isUsed || isExpired ? undefined : onPressCoupon}
    />
  </CouponLayout>
);
