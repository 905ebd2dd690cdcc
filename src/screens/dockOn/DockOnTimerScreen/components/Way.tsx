/*
 * Shows the map from the kickboard to its station in a frame of fixed proportions. A station
 * passed in is used at once; otherwise the nearest one is queried, with loading or a retry in the
 * same frame.
 */
import { StyleSheet, View } from "react-native";

import type { NearestSpotRow } from "@/api";
import { LoadingOrFailure, SectionBoundary } from "@/components";
import { colors } from "@/constants";
import type { MapElements } from "@/models";
import { useServerQuery } from "@/query";

import { WayMap } from "../../components/WayMap";
import { nearestStationQuery } from "../../nearestStation";

type Props = {
  device: MapElements.Device;
  /** Unless it couldn't be read before the walk began. */
  station?: NearestSpotRow;
};

/** The way to the station. The clock runs also where that can't be shown. */
export const Way = ({ device, station: given }: Props) => {
  // The hook has to be called in each render, so enabled is what spares the request when a station
  // was given.
  const { data, error, refetch } = useServerQuery({ ...nearestStationQuery(device), enabled: !given });
  const station = given ?? data?.row;
  return (
    <View style={styles.frame}>
      <SectionBoundary subject={station}>
        {station ? (
          <WayMap device={device} station={station} style={StyleSheet.absoluteFill} />
        ) : (
          <LoadingOrFailure failure={error} onRetry={refetch} />
        )}
      </SectionBoundary>
    </View>
  );
};

/**
 * The proportions hold the frame's size while the map is loading: 335 wide gives 250 high.
 */
const styles = StyleSheet.create({
  frame: {
    justifyContent: "center",
    width: "100%",
    aspectRatio: 67 / 50,
    borderRadius: 16,
    overflow: "hidden",
    backgroundColor: colors.GRAY1,
  },
});
