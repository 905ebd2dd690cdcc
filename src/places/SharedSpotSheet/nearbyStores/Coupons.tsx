/*
 * Shows coupons in a row that scrolls sideways, or a spinner in its place while they are being
 * fetched. Opening and downloading a coupon each send a click event labelled with the spot's name,
 * and a cover lies over the section while a download runs.
 */
import { ActivityIndicator, ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";

import { customSharedSpotEventCategories as events, sendCustomDetailEvent } from "@/analytics";
import { BusyCover, StoreCouponView } from "@/components";
import { colors } from "@/constants";
import { useStoreCouponDownload } from "@/hooks";
import type { SharedSpot, SharedSpotCoupon } from "@/models";

import { SectionHeader } from "../../sections/posts";

/** Of one among several, so that the next one shows. */
const CARD_WIDTH = 303;
/**
 * Part of the snapping step too: 303 + 12 = 315, so each stop brings the next card to where the
 * first one began.
 */
const GAP = 12;

type Props = {
  spot: SharedSpot;
  coupons: SharedSpotCoupon[];
  isAdCouponsFetching: boolean;
};

/** Coupons of the stores around, side by side. */
export const Coupons = ({ spot, coupons, isAdCouponsFetching }: Props) => {
  // A single coupon fills the window less 40, the list's padding of 20 on both sides: 350 on a
  // window 390 wide.
  const { width } = useWindowDimensions();
  const { isDownloading, downloadCoupon } = useStoreCouponDownload();
  const sendClick = (key: string) => sendCustomDetailEvent({ key, action: "click", label: spot.name });
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <SectionHeader title="근처에서 사용할 수 있는 쿠폰" />
      </View>
      {isAdCouponsFetching ? (
        <ActivityIndicator color={colors.MAIN5} style={styles.loading} />
      ) : (
        <ScrollView
          horizontal
          snapToInterval={CARD_WIDTH + GAP}
          decelerationRate="fast"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.coupons}
        >
          {coupons.map((coupon) => (
            <StoreCouponView
              key={coupon.id}
              storeName={coupon.store?.name ?? ""}
              coupon={coupon}
              containerStyle={{ width: coupons.length > 1 ? CARD_WIDTH : width - 40 }}
              onOpen={() => sendClick(events.TOWNSPOT_DETAIL_AD_COUPON_BTN)}
              onDownload={() => {
                sendClick(events.TOWNSPOT_DETAIL_AD_COUPON_DOWN_BTN);
                // The download needs the store's id, so a coupon without a store stops here, after
                // its click has been counted.
                if (coupon.store) downloadCoupon(coupon, coupon.store.id);
              }}
            />
          ))}
        </ScrollView>
      )}
      {isDownloading && <BusyCover />}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { paddingVertical: 24 },
  header: { paddingHorizontal: 20 },
  loading: { height: 100 },
  coupons: { gap: GAP, paddingHorizontal: 20 },
});
