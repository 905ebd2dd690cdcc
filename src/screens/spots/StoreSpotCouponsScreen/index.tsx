/*
 * Lists a store's coupons, each with a way to download it. The store is fetched only for its name,
 * which every coupon shows, so the list waits until both queries have data. Until then
 * LoadingOrFailure stands in its place. While a download runs, a cover is rendered after the list.
 */
import { FlatList, StyleSheet, View } from "react-native";

import { BusyCover, LoadingOrFailure, RefreshControl, SafeAreaView, StoreCouponView } from "@/components";
import { colors } from "@/constants";
import { useRefreshControl, useStoreCouponDownload } from "@/hooks";
import { useScreenRoute } from "@/navigation";
import { storeCouponsQuery, storeQuery, useServerQuery } from "@/query";

/** Every coupon of one store. */
export default function StoreSpotCouponsScreen() {
  const { spotId } = useScreenRoute<"StoreSpotCoupons">().params;
  const storeAnswer = useServerQuery({ ...storeQuery(spotId), retry: false });
  const couponsAnswer = useServerQuery({ ...storeCouponsQuery(spotId), retry: false });
  const { data: store } = storeAnswer;
  const { data: coupons, refetch } = couponsAnswer;

  // Pulling down fetches the coupons alone, while the retry after a failure asks for the store as
  // well.
  const { refreshing, onRefresh } = useRefreshControl(refetch);
  const { isDownloading, downloadCoupon } = useStoreCouponDownload();

  // The choice goes by data and not by errors. An empty array of coupons is truthy, so a store
  // without any gets an empty list rather than the loading view. If both queries failed, the
  // store's error is the one passed on.
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      {store && coupons ? (
        <FlatList
          data={coupons}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item: coupon }) => (
            <StoreCouponView storeName={store.name} coupon={coupon} onDownload={() => downloadCoupon(coupon, spotId)} />
          )}
          ItemSeparatorComponent={Gap}
          refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
          contentContainerStyle={styles.list}
        />
      ) : (
        <LoadingOrFailure
          failure={storeAnswer.error ?? couponsAnswer.error}
          onRetry={() => Promise.all([storeAnswer.refetch(), refetch()])}
        />
      )}
      {isDownloading && <BusyCover />}
    </SafeAreaView>
  );
}

/**
 * Kept outside the screen so that it stays the same component from render to render; one created
 * inside would be mounted anew each time.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  list: { padding: 20 },
  gap: { height: 12 },
});
