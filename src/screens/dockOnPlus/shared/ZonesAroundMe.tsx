/*
 * Loads the no-parking zones, draws them on a map and moves that map to the user. Zones and
 * position arrive independently, so neither waits for the other.
 */
import { useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";

import { requestFetchNoParkingZone } from "@/api";
import { LoadFailure, NoParkingZoneMap } from "@/components";
import { colors } from "@/constants";
import { useLocationPermission } from "@/hooks";
import type { MapHandle } from "@/platform/map";
import { useServerQuery } from "@/query";
import { convertDataToPolygons } from "@/utils";

import { boxAround } from "./boxAround";

/** The zones in which kickboards must not stand, with the user in the middle. They are read once while the app runs. */
export const ZonesAroundMe = ({ onPress }: { onPress?: () => void }) => {
  const map = useRef<MapHandle>(null);
  const { isPermitted, getCurrentLocation } = useLocationPermission({ autoWatch: false });
  const { data, error, refetch } = useServerQuery({
    key: "requestFetchNoParkingZone",
    // Converted inside the query, so the cache holds finished polygons and reopening the map
    // doesn't convert them again.
    queryFn: async () => convertDataToPolygons(await requestFetchNoParkingZone()),
    staleTime: Infinity,
    gcTime: Infinity,
  });
  // Runs again when the permission changes, so a later consent still moves the map. One point
  // gives a box of 0.001 degrees each way; without a position the map stays where it is.
  useEffect(() => {
    getCurrentLocation()
      .then((position) => map.current?.fitBox(...boxAround([position])))
      .catch(() => {});
  }, [isPermitted, getCurrentLocation]);

  return (
    <>
      <NoParkingZoneMap ref={map} polygons={data ?? []} onPress={onPress} />
      {error && (
        <View style={styles.failure}>
          <LoadFailure failure={error} onRetry={refetch} />
        </View>
      )}
    </>
  );
};

/**
 * Covers the whole map, not just a part.
 */
const styles = StyleSheet.create({
  failure: { ...StyleSheet.absoluteFill, justifyContent: "center", backgroundColor: colors.WHITE },
});
