/*
 * Shows the points a check-in earned and, once loaded, the store with up to three coupons to take.
 * The store and its coupons come from two separate queries, so the card can appear before its
 * coupons do. Which coupons are offered is settled once, by id, while their contents keep
 * following the query. Bookmarking changes the store in the query cache, from which the card is
 * drawn.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { AppError } from "@/api";
import { BusyCover, CompleteActions, CompleteCard, SafeAreaView } from "@/components";
import { colors } from "@/constants";
import { useDialog, useScreenBackPress, useStoreBookmark, useStoreCouponDownload } from "@/hooks";
import { changed, type StoreSpot } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { queryClient, storeCouponsQuery, storeQuery, toQueryKey, useServerQuery } from "@/query";
import { formatCurrency } from "@/utils";

import { StoreCard } from "./components/StoreCard";

const COUPON_COUNT = 3;

/** What a check-in at a store brought, and what the store offers: it is a good moment to take a coupon. */
export default function StoreSpotCheckInCompleteScreen() {
  const navigation = useScreenNavigation();
  const { tellFailure } = useDialog();
  const { activity, spotId } = useScreenRoute<"StoreSpotCheckInComplete">().params;
  // The bookmark update below must write under the same key that the store is read from, or the
  // card wouldn't change.
  const storeKey = storeQuery(spotId).key;

  // Returning true marks the back press as handled, so it doesn't leave the screen; the button at
  // the bottom does, by popping to the top.
  useScreenBackPress(() => true);

  const { data: store } = useServerQuery({
    ...storeQuery(spotId),
    retry: false,
    onFailed: tellFailure,
  });
  const { data: all } = useServerQuery({
    ...storeCouponsQuery(spotId),
    retry: false,
    // A 404 passes without a message: the list stays undefined and the card simply shows no
    // coupons.
    onFailed: (failure) => {
      if (AppError.from(failure).statusCode !== 404) tellFailure(failure);
    },
  });

  /** Those that the user didn't have yet when the screen opened. */
  const [offeredIds, setOfferedIds] = useState<number[]>();
  // Setting state while rendering makes React render again at once, so the check for offeredIds is
  // what prevents an endless loop. An empty array counts as set, so a store with nothing to offer
  // settles too.
  if (all && !offeredIds) {
    const offered = all.filter(({ downloadedCoupon }) => !downloadedCoupon);
    // With coupons 1 to 5, of which 2 was downloaded before, this keeps [1, 3, 4]. A coupon taken
    // here stays on the card, because later renders go by these ids and not by downloadedCoupon.
    setOfferedIds(offered.slice(0, COUPON_COUNT).map(({ id }) => id));
  }
  const coupons = all?.filter(({ id }) => offeredIds?.includes(id)) ?? [];

  const toggleBookmark = useStoreBookmark(storeKey, () => {
    // If the cache holds no store, the updater returns undefined and nothing is written.
    queryClient.setQueryData<StoreSpot>(
      toQueryKey(storeKey),
      (shown) => shown && changed<StoreSpot>(shown, { isBookmarked: !shown.isBookmarked }),
    );
  });
  const { isDownloading, downloadCoupon } = useStoreCouponDownload();

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="bottom">
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.contents}>
        <CompleteCard
          title={`${activity.point ? `${formatCurrency(activity.point)}P ` : ""}획득 성공!`}
          description="체크인한 상점을 직접 이용해 보세요!"
        />
        {store && (
          <StoreCard
            store={store}
            coupons={coupons}
            toggleBookmark={() => toggleBookmark(store)}
            downloadCoupon={(coupon) => downloadCoupon(coupon, spotId)}
          />
        )}
      </ScrollView>
      <View style={styles.actions}>
        <CompleteActions onPress={navigation.popToTop} />
      </View>
      {isDownloading && <BusyCover />}
    </SafeAreaView>
  );
}

/**
 * The actions lie over the end of the scrolled contents; the bottom padding of 136 lets the last
 * coupon be scrolled clear of them.
 */
const styles = StyleSheet.create({
  contents: { paddingTop: 20, paddingBottom: 136 },
  actions: { position: "absolute", left: 0, right: 0, bottom: 0 },
});
