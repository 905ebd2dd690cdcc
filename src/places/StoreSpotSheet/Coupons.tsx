/*
 * Shows the first few coupons of a store and, when there are more, a link to the page that has
 * them all. A press on a download goes to the download hook together with the store's id. The hook
 * answers through two callbacks: one passes the downloaded coupon to the notifier, the other tells
 * the parent that the store is now bookmarked. A cover is drawn for as long as the hook reports a
 * download.
 */
import { StyleSheet, View } from "react-native";

import { customStoreSpotEventCategories as events, sendClick } from "@/analytics";
import { BusyCover, Pressable, StoreCouponView, Typography } from "@/components";
import { downloadCouponNotifier, useStoreCouponDownload } from "@/hooks";
import type { StoreSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";

import { Divider } from "../sections/Divider";
import { SectionHeader } from "../sections/posts";

/** The others stand on a page of their own. */
const SHOWN_COUNT = 3;

type Props = {
  spot: StoreSpot;
  /**
   * Should not be empty: the divider and the heading are drawn regardless, so Contents leaves the
   * whole section out for an empty list. With 3 coupons all are shown without a link; with 4, the
   * first three and the link.
   */
  coupons: StoreSpot.Coupon[];
  /** The coupon was for those who like the store, and now the user does. */
  onBookmark: () => void;
};

export const Coupons = ({ spot: { id: spotId, name }, coupons, onBookmark }: Props) => {
  const navigation = useScreenNavigation();
  const { isDownloading, downloadCoupon } = useStoreCouponDownload({
    onDownloaded: (_, coupon) => downloadCouponNotifier.notify({ spotId, coupon }),
    onBookmarked: onBookmark,
  });

  return (
    <>
      <Divider />
      <View style={styles.section}>
        <SectionHeader title="쿠폰">
          {coupons.length > SHOWN_COUNT && (
            <Pressable hitSlop={12} onPress={() => navigation.navigate("StoreSpotCoupons", { spotId })}>
              <Typography variant="BUTTON4" color="GRAY6">
                더보기
              </Typography>
            </Pressable>
          )}
        </SectionHeader>
        <View style={styles.coupons}>
          {coupons.slice(0, SHOWN_COUNT).map((coupon) => (
            <StoreCouponView
              key={coupon.id}
              storeName={name}
              coupon={coupon}
              onOpen={() => sendClick(events.STORESPOT_DETAIL_COUPON_BTN, { label: name })}
              onDownload={() => {
                // Sent at the press, before the download has an outcome, so the event counts
                // attempts and not downloaded coupons.
                sendClick(events.STORESPOT_DETAIL_COUPON_DOWN_BTN, { label: name });
                downloadCoupon(coupon, spotId);
              }}
            />
          ))}
        </View>
      </View>
      {isDownloading && <BusyCover />}
    </>
  );
};

const styles = StyleSheet.create({
  section: { paddingVertical: 24, paddingHorizontal: 20 },
  coupons: { gap: 12 },
});
