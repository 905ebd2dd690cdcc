/*
 * Provides the row and the gap that both lists of the coupon box share. A press on either side of
 * the ticket does the same thing.
 */
import { StyleSheet, View } from "react-native";

import { CouponView } from "@/components";
import type { DownloadedCoupon } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { useSnackBarStore } from "@/stores";

/** A coupon in the box; all of it leads to its page, unless its store is gone. */
const CouponRow = ({ coupon: own }: { coupon: DownloadedCoupon }) => {
  const { id, coupon, usedAt, expiredAt, dday, isUsed, isExpired, isDeletedStore } = own;
  const navigation = useScreenNavigation();
  // The id is that of the user's copy, so isDownloaded has to go with it; CouponScreen would
  // otherwise look up an offer under this id.
  const open = () => {
    if (isDeletedStore) useSnackBarStore.getState().show({ label: "운영이 중지된 매장 스팟이에요.", position: "top" });
    else navigation.navigate("Coupon", { isDownloaded: true, id });
  };
  return (
    <CouponView
      storeName={coupon?.store?.name}
      couponName={coupon?.name}
      couponContent={coupon?.couponContent}
      usedAt={usedAt}
      expiredAt={expiredAt}
      dday={dday}
      downloaded
      used={isUsed}
      expired={isExpired}
      unavailable={isDeletedStore}
      onPressLeft={open}
      onPressRight={open}
    />
  );
};

/**
 * CouponRow uses a hook, so it is rendered as a component and not called as a function. Defined at
 * module level, this keeps one identity across renders.
 */
export const renderCoupon = ({ item }: { item: DownloadedCoupon }) => <CouponRow coupon={item} />;

export const CouponGap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({ gap: { height: 10 } });
