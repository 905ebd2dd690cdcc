/*
 * Draws a store as one card: its row with address and bookmark, a picture, the owner's notice and
 * the coupons handed in. It keeps no state of its own. Presses go up through the two callbacks,
 * and their effect comes back as new props.
 */
import { StyleSheet } from "react-native";
import Animated, { FadeInDown } from "react-native-reanimated";

import { Photo, StoreCouponView, StoreRow, Typography } from "@/components";
import { colors, radii } from "@/constants";
import type { StoreSpot } from "@/models";

type Props = {
  store: StoreSpot;
  /**
   * Drawn one below the other in the order given; the card neither filters nor limits them.
   */
  coupons: StoreSpot.Coupon[];
  toggleBookmark: () => void;
  downloadCoupon: (coupon: StoreSpot.Coupon) => void;
};

export const StoreCard = ({ store, coupons, toggleBookmark, downloadCoupon }: Props) => {
  // The address falls back with || rather than ??, so an empty street address also gives way to
  // the lot number. Only the first image is drawn, hence the check of the length before images[0]
  // is read. The notice needs a body that isn't empty, or its heading would stand alone.
  const { name, media, images, streetAddress, lotNumberAddress, isBookmarked, notice } = store;
  return (
    <Animated.View entering={FadeInDown} style={styles.card}>
      <StoreRow
        name={name}
        address={streetAddress || lotNumberAddress}
        pictureUrl={media?.bufferFullUrl}
        isBookmarked={isBookmarked}
        onToggleBookmark={toggleBookmark}
      />
      {images.length > 0 && <Photo source={images[0].mediumFullUrl ?? null} style={styles.picture} />}
      {!!notice?.body && (
        <>
          <Typography variant="H9_B" color="GRAY11" mt={16} mx={16}>
            사장님 한마디
          </Typography>
          <Typography variant="BODY7" color="GRAY8" mt={4} mx={16}>
            {notice.body}
          </Typography>
        </>
      )}
      {coupons.map((coupon) => (
        <StoreCouponView
          key={coupon.id}
          storeName={name}
          coupon={coupon}
          dotBackgroundColor="GRAY1"
          containerStyle={styles.coupon}
          onDownload={() => downloadCoupon(coupon)}
        />
      ))}
    </Animated.View>
  );
};

/**
 * The picture takes its height from its width: on a screen 375 wide the margins leave 335, and 335
 * × 44 / 67 is 220.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 20, paddingBottom: 16, borderRadius: radii.md, backgroundColor: colors.GRAY1 },
  picture: { width: "100%", aspectRatio: 67 / 44 },
  coupon: { marginTop: 12, marginHorizontal: 16 },
});
