/*
 * Shows one bookmarked spot with its address, a star that removes the bookmark and, while the spot
 * still exists, its picture. Name and picture share one press handler, which opens the spot or
 * says that it has closed. Removal goes to the service first and then to the two cached places
 * that know of the bookmark: the favourites and the spot itself.
 */
import { Image, StyleSheet, View } from "react-native";

import { requestRemoveBookmarkSpotGroup } from "@/api";
import { images } from "@/assets";
import { IconButton, Photo, Pressable, Typography } from "@/components";
import { useDialog, useSingleFlight } from "@/hooks";
import { changed, type SharedSpot, type SharedSpotRow } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { changeRow, queryKeys } from "@/query";
import { useSnackBarStore } from "@/stores";

/**
 * Reads the store directly, without a hook, so it can be called from handlers and after an await.
 */
const tell = (label: string) => useSnackBarStore.getState().show({ label, position: "top" });

/**
 * The lot-number address wins; without it the region's parts are joined, and missing ones are
 * dropped so that no double spaces arise. "A", nothing and "C" with the detail "2F" give "A C 2F".
 */
const addressOf = ({ zibun, regionDepth1, regionDepth2, regionDepth3, detail }: SharedSpotRow) => {
  const address = zibun || [regionDepth1, regionDepth2, regionDepth3].filter(Boolean).join(" ");
  // A whole lot-number address may end with the detail already.
  return !detail || address.endsWith(detail) ? address : `${address} ${detail}`;
};

/** A bookmarked spot. One that has gone can only be taken off the list. */
export const FavoriteRow = ({ spot }: { spot: SharedSpotRow }) => {
  const navigation = useScreenNavigation();
  const { tellFailure } = useDialog();
  const isGone = !!spot.deletedAt;
  const remove = useSingleFlight(async () => {
    try {
      // Both cache changes wait for this. If it throws, they are skipped along with the message of
      // success, so the row stays and the failure is told.
      await requestRemoveBookmarkSpotGroup(spot.id);
      changeRow(queryKeys.favoriteSpots, spot.id, () => undefined);
      changeRow<SharedSpot>(queryKeys.spotGroup(spot.id), spot.id, (shown) => changed(shown, { isBookmarked: false }));
      tell(`${spot.name}의 즐겨찾기를 해제했어요`);
    } catch (failure) {
      tellFailure(failure);
    }
  });
  // A spot that is gone isn't navigated to; the user gets a message instead.
  const open = () => {
    if (isGone) tell("운영이 중지된 매장 스팟이에요.");
    else navigation.navigate("SharedSpot", { id: spot.id });
  };
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Pressable hitSlop={0} onPress={open}>
          <Typography variant="H7_M" color={isGone ? "GRAY5" : "GRAY11"} numberOfLines={1}>
            {spot.name}
          </Typography>
          <Typography variant="BODY7" color={isGone ? "GRAY4" : "GRAY7"} numberOfLines={2} mt={2}>
            {addressOf(spot)}
          </Typography>
        </Pressable>
        <View style={styles.star}>
          <IconButton name="STAR_FILL" label={`${spot.name} 즐겨찾기 해제`} onPress={remove} />
        </View>
      </View>
      {!isGone && (
        <Pressable hitSlop={0} accessibilityLabel={`${spot.name} 열기`} onPress={open}>
          {spot.spotGroupMedia?.bufferFullUrl ? (
            <Photo source={spot.spotGroupMedia.bufferFullUrl} style={styles.picture} />
          ) : (
            <Image source={images.EMPTY_SHARED_SPOT} style={styles.picture} />
          )}
        </Pressable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 16, paddingVertical: 10, paddingHorizontal: 20 },
  texts: { flex: 1 },
  star: { alignSelf: "flex-start", marginTop: 10, marginBottom: 6 },
  picture: { width: 64, height: 64, borderRadius: 32 },
});
