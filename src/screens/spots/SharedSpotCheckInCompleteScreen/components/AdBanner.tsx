/*
 * Draws one store as a card: its row, then a banner picture, the owner's words and a coupon, each
 * of these three only if the store has it. It holds no state: presses go out through the
 * callbacks, and bookmark or coupon changes come back in a new `store`. The row, the banner and
 * the owner's words all lead to the store by the same callback.
 */
import { StyleSheet, View, type ViewProps } from "react-native";

import { Photo, Pressable, StoreCouponView, StoreRow, Typography } from "@/components";
import { colors, radii } from "@/constants";
import type { StoreSpot, StoreWithBannerAd } from "@/models";

type Props = {
  store: StoreWithBannerAd;
  /**
   * Sits on the outermost view, so the height covers the whole card. `StoreAds` needs it to fit
   * the carousel to the card in view.
   */
  onLayout: ViewProps["onLayout"];
  navigateToStore: () => void;
  toggleBookmark: () => void;
  /**
   * Gets the coupon only; `StoreAds` adds the store's id.
   */
  downloadCoupon: (coupon: StoreSpot.Coupon) => void;
  /** Runs when the coupon's own page opens. */
  infoCoupon: () => void;
};

/** One store's advertisement, as wide as a page. */
export const AdBanner = ({ store, onLayout, navigateToStore, toggleBookmark, downloadCoupon, infoCoupon }: Props) => {
  const { name, media, streetAddress, lotNumberAddress, isBookmarked, bannerAds, storeNotices, coupon } = store;
  // Undefined when any link of the chain is missing, and then no banner is drawn. Likewise an
  // empty `streetAddress` gives way to `lotNumberAddress`.
  const bannerUrl = bannerAds?.bannerAdMedia?.mediumFullUrl;
  return (
    <View style={styles.page} onLayout={onLayout}>
      <View style={styles.card}>
        <StoreRow
          name={name}
          address={streetAddress || lotNumberAddress}
          pictureUrl={media?.mediumFullUrl}
          isBookmarked={isBookmarked}
          onToggleBookmark={toggleBookmark}
          onPress={navigateToStore}
        />
        {bannerUrl && (
          <Pressable hitSlop={0} onPress={navigateToStore} accessibilityRole="button" accessibilityLabel={name}>
            <Photo source={bannerUrl} style={styles.banner} />
          </Pressable>
        )}
        {(storeNotices?.description || coupon) && (
          <View style={styles.offers}>
            {!!storeNotices?.description && (
              <Pressable hitSlop={0} onPress={navigateToStore}>
                <Typography variant="H9_B" color="GRAY11">
                  사장님 한마디
                </Typography>
                <Typography variant="BODY7" color="GRAY8" numberOfLines={3} mt={4}>
                  {storeNotices.description}
                </Typography>
              </Pressable>
            )}
            {coupon && (
              <StoreCouponView
                storeName={name}
                coupon={coupon}
                dotBackgroundColor="GRAY1"
                previous="SharedSpotCheckInComplete"
                onOpen={infoCoupon}
                onDownload={() => downloadCoupon(coupon)}
              />
            )}
          </View>
        )}
      </View>
    </View>
  );
};

/**
 * `overflow` cuts the banner to the card's rounded corners, as the picture has none of its own.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 20 },
  card: { borderRadius: radii.md, backgroundColor: colors.GRAY1, overflow: "hidden" },
  banner: { height: 220 },
  offers: { gap: 16, padding: 16 },
});
