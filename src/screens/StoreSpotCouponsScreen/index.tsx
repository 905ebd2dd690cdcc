/*
 * Loads a store and its coupons with two separate queries and shows the list once both have
 * answered. Each failure raises an alert; what happens after it depends on whether that query
 * already had data. Downloading a coupon covers the screen while it runs, then renews both
 * queries. Pulling the list down fetches only the coupons again.
 */
import { ActivityIndicator, FlatList, StyleSheet, View } from "react-native";

import { AppError, requestFetchStore, requestFetchStoreCoupons } from "@/api";
import { BusyCover, RefreshControl, SafeAreaView, StoreCouponView } from "@/components";
import { colors } from "@/constants";
import { useRefreshControl, useStoreCouponDownload } from "@/hooks";
import type { StoreSpot } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { invalidate, queryKeys, useServerQuery } from "@/query";
import { useAlertStore } from "@/stores";

/** Every coupon of one store. Without its first answers the screen has nothing to show, and is left. */
export default function StoreSpotCouponsScreen() {
  const { spotId } = useScreenRoute<"StoreSpotCoupons">().params;
  const navigation = useScreenNavigation();

  // When the failed query has nothing to show, dismissing the alert goes back, since the screen
  // would otherwise keep its spinner. When it has earlier data, the alert just closes and the list
  // stays.
  const tellFailure = (failure: Error, hasContents: boolean) =>
    void useAlertStore.getState().show({
      title: AppError.from(failure).message,
      actions: [{ label: "확인" }],
      onDismiss: hasContents ? undefined : navigation.goBack,
    });

  const { data: store } = useServerQuery<StoreSpot>({
    key: queryKeys.store(spotId),
    queryFn: () => requestFetchStore(spotId),
    retry: false,
    // The store is undefined until a first answer has come, which is what tells a failed first
    // load from a failed refresh. The coupons below are judged by their own data in the same way.
    onFailed: (failure) => tellFailure(failure, !!store),
  });
  const { data: coupons, refetch } = useServerQuery<StoreSpot.Coupon[]>({
    key: [queryKeys.storeCoupons, spotId],
    queryFn: () => requestFetchStoreCoupons(spotId),
    retry: false,
    onFailed: (failure) => tellFailure(failure, !!coupons),
  });

  const { refreshing, onRefresh } = useRefreshControl(refetch);
  const { isDownloading, downloadCoupon } = useStoreCouponDownload({
    // The store is invalidated along with the coupons, so both are renewed after a download. The
    // returned promise covers the two together.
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
      ) : (
        <ActivityIndicator size="large" color={colors.MAIN5} style={styles.loading} />
      )}
      {isDownloading && <BusyCover />}
    </SafeAreaView>
  );
}

/**
 * Defined outside the screen so that its identity is stable; a component created inside would be a
 * new type on each render, and the separators would be mounted again.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  list: { padding: 20 },
  gap: { height: 12 },
  loading: { flex: 1 },
});
