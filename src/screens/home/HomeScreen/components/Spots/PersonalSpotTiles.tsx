/*
 * Lays out the user's own spots as a strip of equal tiles that scrolls sideways. The caller passes
 * the spots and whether they are still loading; this code fetches nothing itself. The tile for
 * adding and the tiles for spots are both built on one common tile, which sets the size, the name
 * and the check-in count, while they bring their own picture and press. Adding leads to the search
 * on the map, and a spot's tile shows that spot on the map.
 */
import { type ReactNode } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";

import { customHomeEventCategories, sendClick } from "@/analytics";
import { images } from "@/assets";
import { Icon, PlacePicture, Pressable, Skeleton, Typography } from "@/components";
import { type ColorName, colors, MOST_PERSONAL_SPOTS, radii } from "@/constants";
import { useAuthCheckNavigation, useShowOnMap } from "@/hooks";
import { type PersonalSpot, SpotType } from "@/models";
import { formatAmount } from "@/utils";

/** Three of them and a bit of the fourth fit beside one another. */
const useTileWidth = () => (useWindowDimensions().width - 80) / 3 - 8;

/** The user's own places side by side, after a tile that adds one while there is room. */
export const PersonalSpotTiles = ({ spots, isLoading }: { spots: PersonalSpot[]; isLoading: boolean }) => {
  // Needed here only for the skeletons; a tile works out the same width by itself, so the two
  // match. In a window 392 wide it is (392 - 80) / 3 - 8 = 96, and three tiles with a gap of 8
  // after each take 312.
  const width = useTileWidth();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.tiles}
      contentContainerStyle={styles.row}
    >
      {isLoading ? (
        [0, 1, 2].map((index) => <Skeleton key={index} width={width} height={TILE_HEIGHT} style={styles.skeleton} />)
      ) : (
        <>
          {spots.length < MOST_PERSONAL_SPOTS && <AddTile />}
          {spots.map((spot) => (
            <SpotTile key={spot.id} spot={spot} />
          ))}
        </>
      )}
    </ScrollView>
  );
};

/**
 * The common tile always has a count line, so this one passes 0. Its grey colours the name, the
 * flag and the count alike.
 */
const AddTile = () => {
  const navigation = useAuthCheckNavigation();
  return (
    <Tile
      name="스팟 추가"
      count={0}
      color="GRAY6"
      onPress={() => navigation.navigate("AddSpotSearchOnMap", { type: SpotType.PERSONAL })}
    >
      <View style={styles.plus}>
        <View style={styles.bar} />
        <View style={[styles.bar, styles.upright]} />
      </View>
    </Tile>
  );
};

const SpotTile = ({ spot }: { spot: PersonalSpot }) => {
  const showOnMap = useShowOnMap();
  // Uses the target type for personal spots, where the rows of shared spots use "spotGroup"; the
  // ids of the two kinds aren't interchangeable here.
  const open = () => {
    sendClick(customHomeEventCategories.HOME_MYSPOT_BTN, { label: spot.name });
    showOnMap({ type: "personalSpot", id: spot.id, location: spot.location }, 1);
  };
  return (
    <Tile name={spot.name} count={spot.checkInCount} onPress={open}>
      <PlacePicture url={spot.media?.smallFullUrl} placeholder={images.EMPTY_FARM} rewardStatus={spot.rewardStatus} />
    </Tile>
  );
};

type TileProps = {
  name: string;
  /** Of the check-ins. */
  count: number;
  /** Of everything in it; without one it has its usual colours. */
  color?: ColorName;
  onPress: () => void;
  children: ReactNode;
};

/**
 * Without a colour the name and the count fall back to two different greys, and the flag is left
 * to the icon's own default. The width comes from a hook called inside the JSX; that works because
 * it runs on every render, so it mustn't be moved behind a condition.
 */
const Tile = ({ name, count, color, onPress, children }: TileProps) => (
  <Pressable hitSlop={0} onPress={onPress} style={[styles.tile, { width: useTileWidth() }]}>
    {children}
    <Typography variant="H10_M" color={color ?? "GRAY11"} numberOfLines={1} style={styles.name}>
      {name}
    </Typography>
    <View style={styles.count}>
      <Icon name="CHECK_IN_FLAG" size={14} color={color} />
      <Typography variant="BODY9" color={color ?? "GRAY8"}>
        {formatAmount(count, "회")}
      </Typography>
    </View>
  </Pressable>
);

/**
 * Shared by tile and skeleton, so the strip keeps its height when loading ends.
 */
const TILE_HEIGHT = 124;

/**
 * The plus consists of two bars in the same place, one turned by 90 degrees. Both are absolute, so
 * the circle centres each by itself; in the normal flow they would stand one under the other.
 */
const styles = StyleSheet.create({
  tiles: { marginTop: 12 },
  row: { gap: 8, paddingHorizontal: 20 },
  skeleton: { borderRadius: radii.sm },
  tile: {
    alignItems: "center",
    height: TILE_HEIGHT,
    paddingTop: 14,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: colors.GRAY3,
    borderRadius: radii.sm,
  },
  name: { marginTop: 10 },
  count: { flexDirection: "row", alignItems: "center", gap: 2, marginTop: 2 },
  plus: {
    alignItems: "center",
    justifyContent: "center",
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: colors.GRAY2,
  },
  bar: { position: "absolute", width: 16, height: 2, borderRadius: 1, backgroundColor: colors.GRAY6 },
  upright: { transform: [{ rotate: "90deg" }] },
});
