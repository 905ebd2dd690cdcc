import { CouponView as Ticket } from "@/components";
import type { CouponView } from "@/models";

import { CouponLayout } from "./CouponLayout";

/** A coupon that can be taken. */
export const CouponContents = ({ data, onPressCoupon }: { data: CouponView; onPressCoupon: () => void }) => (
  <CouponLayout store={data.store} description={data.description}>
    <Ticket
      isWhole
      storeName={data.store?.name}
      couponName={data.name}
      couponContent={data.couponContent}
      downloadDueAt={data.downloadDueAt}
      downloaded={false}
      onPressRight={onPressCoupon}
    />
  </CouponLayout>
);
