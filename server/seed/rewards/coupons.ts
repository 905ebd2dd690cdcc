import { ago, DAY, endOfDayIn } from "../../clock";
import type { World } from "../../world";
import type { Customer } from "../../world/customers";
import { newId } from "../../world/ids";
import { couponIds } from "../placeIds";

/**
 * A coupon box with more than a page of usable coupons, the first of which ends soon, one of a store that
 * has closed, and some that were used or have expired. What stores nearby offer is still to be taken.
 */
export const seedCouponBox = (world: World, customer: Customer) => {
  const { coupons } = world.places;
  const nearby: number[] = Object.values(couponIds);
  const elsewhere = coupons.all.filter(({ id }) => !nearby.includes(id)).slice(0, 15);
  const take = (couponId: number, daysAgo: number, daysLeft: number, usedDaysAgo?: number) =>
    coupons.downloaded.push({
      id: newId(),
      couponId,
      customerId: customer.id,
      useStartedAt: ago(daysAgo * DAY).toISOString(),
      useEndedAt: endOfDayIn(daysLeft),
      usedAt: usedDaysAgo === undefined ? null : ago(usedDaysAgo * DAY).toISOString(),
    });

  take(couponIds.closed, 1, 9);
  elsewhere.forEach(({ id }, index) => {
    if (index < 11) take(id, index + 2, index === 0 ? 3 : 8 + index);
    else if (index < 13) take(id, 20 + index, 5, index - 8);
    else take(id, 60, 11 - index);
  });
};
