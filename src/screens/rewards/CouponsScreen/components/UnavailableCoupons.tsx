/*
 * Lists the spent coupons page by page, with the same row and gap as the usable ones but no
 * header.
 */
import { StyleSheet } from "react-native";

import { PagedList, Placeholder } from "@/components";
import { queryKeys, usePagedQuery } from "@/query";

import { fetchCouponPage } from "../couponPages";
import { CouponGap, renderCoupon } from "./CouponRow";

/** What was used or has expired, the latest first. */
export const UnavailableCoupons = () => {
  const query = usePagedQuery({
    key: queryKeys.spentCoupons,
    // The order is fixed here, so the query's key needs no sort options, unlike the one in
    // AvailableCoupons.
    queryFn: (page) => fetchCouponPage({ isUsedOrExpired: true, page, usedAtSortDirection: "DESC" }),
    retry: false,
  });
  return (
    <PagedList
      query={query}
      renderItem={renderCoupon}
      ItemSeparatorComponent={CouponGap}
      empty={<Placeholder replace="사용한 쿠폰이 없어요" />}
      contentContainerStyle={styles.list}
    />
  );
};

const styles = StyleSheet.create({ list: { padding: 20 } });
