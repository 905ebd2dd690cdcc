import { ActivityIndicator, FlatList, StyleSheet, View } from "react-native";

import { requestFetchStore, requestFetchStoreCoupons } from "@/api";
import { BusyCover, LoadFailure, RefreshControl, SafeAreaView, StoreCouponView } from "@/components";
import { colors } from "@/constants";
import { useRefreshControl, useStoreCouponDownload } from "@/hooks";
import { useScreenRoute } from "@/navigation";
import { invalidate, queryKeys, useServerQuery } from "@/query";
import { tellFailure } from "@/stores";

/** Every coupon of one store. */
export default function StoreSpotCouponsScreen() {
  const { spotId } = useScreenRoute<"StoreSpotCoupons">().params;
  const storeQuery = useServerQuery({
    key: queryKeys.store(spotId),
    queryFn: () => requestFetchStore(spotId),
    retry: false,
    onFailed: tellFailure,
  });
  const couponsQuery = useServerQuery({
    key: [queryKeys.storeCoupons, spotId],
    queryFn: () => requestFetchStoreCoupons(spotId),
    retry: false,
    onFailed: tellFailure,
  });
  const { data: store } = storeQuery;
  const { data: coupons, refetch } = couponsQuery;
  const isFetching = storeQuery.isFetching || couponsQuery.isFetching;

  const { refreshing, onRefresh } = useRefreshControl(refetch);
  const { isDownloading, downloadCoupon } = useStoreCouponDownload({
    onDownloaded: () => Promise.all([invalidate(queryKeys.store(spotId)), refetch()]),
  });

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      {store && coupons ? (
        <FlatList
          data={coupons}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item: coupon }) => (
            <StoreCouponView
              storeName={store.name}
              coupon={coupon}
              news={{ invalidateKeys: [queryKeys.store(spotId), queryKeys.storeCoupons] }}
              onDownload={() => downloadCoupon(coupon, spotId)}
            />
          )}
          ItemSeparatorComponent={Gap}
          refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
          contentContainerStyle={styles.list}
        />
      ) : isFetching ? (
        <ActivityIndicator size="large" color={colors.MAIN5} style={styles.loading} />
      ) : (
        <LoadFailure onRetry={() => Promise.all([storeQuery.refetch(), refetch()])} style={styles.failure} />
      )}
      {isDownloading && <BusyCover />}
    </SafeAreaView>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  list: { padding: 20 },
  gap: { height: 12 },
  loading: { flex: 1 },
  failure: { flex: 1, justifyContent: "center" },
});
