/*
 * Draws a spot with the number of its plantings, and folds out the stores where they grow. `Farm`
 * holds the open state and passes it to `Stores`, which is mounted from the start and fetches the
 * spot's details even while folded. Unfolded, it pairs the fetched stores with the plantings that
 * came with the farm.
 */
import { useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import Animated, { FadeIn, LinearTransition } from "react-native-reanimated";

import { requestFetchSpotGroup } from "@/api";
import { Icon, LoadingOrFailure, Photo, Pressable, Typography } from "@/components";
import { colors, strings } from "@/constants";
import { Store } from "@/missions/harvest/Store";
import { useServerQuery } from "@/query";

import type { Farm as FarmWithPlantings } from "../farms";

type Props = { farm: FarmWithPlantings; columns: number };

/** The photo's share of the window. */
const PHOTO_SHARE = 0.112;

/** A shared spot; unfolded, with the stores at which grapes grow for it. */
export const Farm = ({ farm, columns }: Props) => {
  const { name, spotGroupMedia, plantings } = farm;
  const [isOpen, setIsOpen] = useState(false);
  // The share is split among the columns, so the photo shrinks with its cell: a window 800 wide
  // with 2 columns gives 800 × 0.112 / 2 = 44.8, and one 360 wide with 1 column about 40.
  const size = (useWindowDimensions().width * PHOTO_SHARE) / columns;
  return (
    <Animated.View layout={LinearTransition.duration(150)} style={styles.farm}>
      <Pressable
        onPress={() => setIsOpen(!isOpen)}
        accessibilityState={{ expanded: isOpen }}
        hitSlop={0}
        style={styles.head}
      >
        <Photo
          source={spotGroupMedia?.largeFullUrl ?? null}
          style={{ width: size, height: size, borderRadius: size / 2 }}
        />
        <View style={styles.texts}>
          <Typography variant="H7_M" color="GRAY11">
            {name}
          </Typography>
          <Typography variant="BODY8" color="GRAY8">
            {[farm.regionDepth1, farm.regionDepth2, farm.regionDepth3].filter(Boolean).join(" ")}
          </Typography>
          <Typography variant="BODY8" color="GRAY8">
            {`${strings.PLANTED_GRAPES}\u00a0`}
            <Typography inherit color="MAIN5">
              {plantings.length}
            </Typography>
            {strings.SUFFIX_GAE}
          </Typography>
        </View>
        <Icon name={isOpen ? "CHEVRON_UP" : "CHEVRON_DOWN"} />
      </Pressable>
      <Stores farm={farm} isShown={isOpen} />
    </Animated.View>
  );
};

/** Loaded with the spot, so that unfolding it seldom waits. */
const Stores = ({ farm: { id, plantings }, isShown }: { farm: FarmWithPlantings; isShown: boolean }) => {
  // Stands before the early return on purpose: hooks must run on every render, and this way
  // loading begins while the spot is still folded. With no retries, a failure shows up at once and
  // the user can ask again by hand.
  const { data, error, refetch } = useServerQuery({
    key: ["requestFetchSpotGroup", id],
    queryFn: () => requestFetchSpotGroup(id),
    retry: false,
  });
  if (!isShown) return null;
  // Goes through the spot's stores in the order they came and keeps those with a planting; a store
  // with none yields an empty array, which `flatMap` drops. Before the data is there the list is
  // empty, and the loading or failure view stands alone.
  const planted = (data?.row.stores ?? []).flatMap((store) => {
    const activity = plantings.find((planting) => planting.store?.id === store.id);
    return activity ? { store, activity } : [];
  });
  return (
    <Animated.View entering={FadeIn.duration(150)} style={styles.stores}>
      {!data && <LoadingOrFailure failure={error} onRetry={refetch} />}
      {planted.map(({ store, activity }) => (
        <Store key={store.id} spotGroupId={id} store={store} activity={activity} />
      ))}
    </Animated.View>
  );
};

/**
 * The hidden overflow clips the stores to the farm's box while the layout animation changes its
 * height.
 */
const styles = StyleSheet.create({
  farm: { flex: 1, paddingHorizontal: 20, overflow: "hidden" },
  head: { flexDirection: "row", alignItems: "center", gap: 12 },
  texts: { flex: 1, gap: 2 },
  stores: { gap: 24, marginTop: 16, paddingTop: 20, paddingBottom: 8, borderTopWidth: 1, borderColor: colors.GRAY3 },
});
