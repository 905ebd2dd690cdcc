/*
 * Loads one store and what the user has planted there, and shows the store's name, region, photos,
 * information and notice. Both queries suspend until they have data, so the code below them can
 * read the store and the plantings without a check. The plantings decide the label of the button
 * at the bottom and whether it can be pressed. A press runs the handler from usePlanting, which
 * sends the request and leaves the page. Pulling down fetches both queries again.
 */
import { ScrollView, StyleSheet, View } from "react-native";

import { requestSpotActivities, requestSpotStore } from "@/api";
import { BottomBar, Button, Photo, RefreshControl, Typography } from "@/components";
import { colors, strings } from "@/constants";
import { useRefreshControl, withSuspense } from "@/hooks";
import { isPlanted } from "@/missions/harvest/planting";
import { useScreenRoute } from "@/navigation";
import { queryKeys, useSuspenseServerQuery } from "@/query";
import { useSnackBarStore, useUserStore } from "@/stores";
import { mediaOf } from "@/models";

import { ImageCarousel } from "./components/ImageCarousel";
import { Information } from "./components/Information";
import { SpotStoreDetailSkeleton } from "./components/SpotStoreDetailSkeleton";
import { usePlanting } from "./usePlanting";

/** A partner store next to a shared spot, at which grapes can be planted. */
const SpotStoreDetailScreen = () => {
  // Only planting needs spotGroupId; both queries go by storeId alone.
  const { spotGroupId, storeId } = useScreenRoute<"SpotStoreDetail">().params;
  const { data: store, refetch } = useSuspenseServerQuery({
    key: ["requestSpotStore", storeId],
    queryFn: () => requestSpotStore(storeId),
    retry: false,
  });
  const isSignedIn = useUserStore(({ user }) => !!user);
  // Whether the user is signed in is part of the key, so the empty list made for a guest isn't
  // taken for a member's: store 7 has one entry ending in false and another ending in true.
  const { data: plantings, refetch: refetchPlantings } = useSuspenseServerQuery({
    key: [queryKeys.spotActivities, storeId, isSignedIn],
    // A guest has planted nothing, and the service refuses to say so.
    queryFn: async () =>
      isSignedIn ? (await requestSpotActivities({ spotActivityType: "StoreHarvesting", storeId })).rows : [],
    retry: false,
  });
  const plant = usePlanting({ spotGroupId, storeId, name: store.name });
  const refreshControl = useRefreshControl(async () => {
    // Failures are read from the answers, so a single snackbar covers one failed request as well
    // as two.
    const answers = await Promise.all([refetch(), refetchPlantings()]);
    if (answers.some(({ isError }) => isError)) {
      useSnackBarStore.getState().show({ label: "새로고침하지 못했어요", position: "top" });
    }
  });

  // Media without a large picture drop out here, since an empty array adds nothing to the result
  // of flatMap: from "a", null and "b" comes ["a", "b"]. When nothing is left, the carousel isn't
  // rendered.
  const photos = mediaOf(store.storeMedias).flatMap(({ largeFullUrl }) => largeFullUrl ?? []);
  const hasPlanted = isPlanted(plantings);
  // Missing parts of the region are filtered out before joining, so they leave no double spaces.
  // The button stands outside the ScrollView and so stays in view while the contents scroll.
  return (
    <View style={styles.screen}>
      <ScrollView
        refreshControl={<RefreshControl {...refreshControl} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.contents}
      >
        <View style={styles.heading}>
          <View style={styles.texts}>
            <Typography variant="H4_B" color="GRAY11" accessibilityRole="header">
              {store.name}
            </Typography>
            <Typography variant="BODY7" color="GRAY8">
              {[store.regionDepth1, store.regionDepth2, store.regionDepth3].filter(Boolean).join(" ")}
            </Typography>
          </View>
          <Photo source={store.thumbnailMedia?.mediumFullUrl ?? null} style={styles.thumbnail} />
        </View>
        {photos.length > 0 && <ImageCarousel images={photos} />}
        <Information store={store} />
        {!!store.notice && (
          <View style={styles.notice}>
            <Typography variant="H6_B" color="GRAY11" accessibilityRole="header">
              {strings.PRESIDENT_ONE_WORD}
            </Typography>
            <Typography variant="BODY6" color="GRAY11">
              {store.notice}
            </Typography>
          </View>
        )}
      </ScrollView>
      {store.storeType === "Premium" && (
        <BottomBar>
          <Button
            label={hasPlanted ? strings.ALREADY_PLANTED : strings.PLANT_GRAPE}
            disabled={hasPlanted}
            onPress={plant}
          />
        </BottomBar>
      )}
    </View>
  );
};

/**
 * A component can't catch its own suspending, so the boundary with the skeleton has to be wrapped
 * around the screen from outside.
 */
export default withSuspense(SpotStoreDetailScreen, SpotStoreDetailSkeleton);

/**
 * The thumbnail's radius of 39 is half its side of 78, which makes it a circle; change the two
 * together.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  contents: { gap: 20, paddingTop: 8, paddingHorizontal: 20, paddingBottom: 32 },
  heading: { flexDirection: "row", alignItems: "center", gap: 16 },
  texts: { flex: 1, gap: 4 },
  thumbnail: { width: 78, height: 78, borderRadius: 39 },
  notice: { gap: 8, marginTop: 12 },
});
