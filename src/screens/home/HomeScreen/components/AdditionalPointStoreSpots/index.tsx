import { useRef, useState } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";

import { requestFetchHomeBannerAd } from "@/api";
import { AdBanner, Indicator, type SheetModalHandle, StoreSpotGuideSheet } from "@/components";
import { colors } from "@/constants";
import { useShowOnMap, useStoreBookmark } from "@/hooks";
import { build, StoreWithBannerAd } from "@/models";
import { queryClient, useServerQuery } from "@/query";
import { useUserRegionStore, useUserStore } from "@/stores";

import { GuideButton } from "../GuideButton";
import { SectionTitle } from "../SectionTitle";

const GAP = 12;

/** The stores that advertise in the chosen neighbourhood; nothing while there are none. Only customers see them. */
export const AdditionalPointStoreSpots = () => {
  const { width } = useWindowDimensions();
  const region = useUserRegionStore((state) => state.region);
  const user = useUserStore((state) => state.user);
  const showOnMap = useShowOnMap();
  const guide = useRef<SheetModalHandle>(null);
  const [page, setPage] = useState(0);

  const key = ["requestFetchHomeBannerAd", region, user];
  const { data: stores = [], isError } = useServerQuery({
    key,
    queryFn: async () => {
      const { regionDepth2 = "", regionDepth3 = "" } = region ?? {};
      return build(StoreWithBannerAd, (await requestFetchHomeBannerAd({ regionDepth2, regionDepth3 })).rows);
    },
    enabled: !!user && !!region?.regionDepth2 && !!region.regionDepth3,
    retry: false,
  });
  const toggleBookmark = useStoreBookmark(key, (id) =>
    queryClient.setQueryData<StoreWithBannerAd[]>(key, (shown) =>
      shown?.map((store) => (store.id === id ? store.toggleBookmarked() : store)),
    ),
  );

  if (!region || isError || !stores.length) return null;
  const hasMore = stores.length > 1;
  // Several show a bit of the next one.
  const cardWidth = width - (hasMore ? 40 + GAP : 40);
  return (
    <View>
      <View style={styles.header}>
        <SectionTitle>{`${region.regionDepth3} 매장 지금 방문해 보세요`}</SectionTitle>
        <GuideButton about="매장 스팟" onPress={() => guide.current?.present()} />
      </View>
      <ScrollView
        horizontal
        scrollEnabled={hasMore}
        bounces={false}
        overScrollMode="never"
        snapToInterval={cardWidth + GAP}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / (cardWidth + GAP)))}
        style={styles.cards}
        contentContainerStyle={styles.row}
      >
        {stores.map((store) => (
          <AdBanner
            key={store.id}
            name={store.name}
            address={store.streetAddress || store.lotNumberAddress}
            media={store.bannerAds?.bannerAdMedia}
            isBookmarked={store.isBookmarked}
            hasCoupon={store.isOngoingCoupon}
            navigateToStore={() => showOnMap({ type: "store", id: store.id, location: store.location }, 1)}
            toggleBookmark={() => toggleBookmark(store)}
            style={{ width: cardWidth }}
          />
        ))}
      </ScrollView>
      {hasMore && <Indicator page={page} totalPage={stores.length} activeColor={colors.GRAY8} style={styles.dots} />}
      <StoreSpotGuideSheet ref={guide} />
    </View>
  );
};

const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", gap: 6 },
  /** From edge to edge, through the feed's own margins. */
  cards: { marginTop: 16, marginHorizontal: -20 },
  row: { gap: GAP, paddingHorizontal: 20 },
  dots: { marginTop: 12 },
});
