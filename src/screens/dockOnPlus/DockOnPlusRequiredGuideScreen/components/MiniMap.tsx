/*
 * Draws a small map around the goal's kickboard, with a marker for each station and the way to the
 * goal. The camera opens on the kickboard at zoom 14, then an effect fits it around the kickboard,
 * the stations and, once known, the user's position.
 */
import { useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";

import type { TargetStation } from "@/models";
import { type MapHandle, MapView } from "@/platform/map";
import type { Location } from "@/utils";

import { boxAround, ROOM_FOR_PINS } from "../../shared/boxAround";
import { DeviceMarker, StationSpotMarker, Way } from "../../shared/MissionMarkers";

type Props = {
  /** The recommended one first, which stands out. */
  stations: TargetStation[];
  /** To which the way is drawn. */
  goal: TargetStation;
  /**
   * Missing while the user's place isn't known; the map then does without it.
   */
  position?: Location;
};

/** The same as a still picture of the neighbourhood, which lets the page scroll under a finger. */
export const MiniMap = ({ stations, goal, position }: Props) => {
  const map = useRef<MapHandle>(null);
  const device = goal.targetPm;
  // The map's handle is there only after the first render, so the fitting has to wait for an
  // effect. It runs again whenever the stations, the kickboard or the position change.
  useEffect(() => {
    const points = [device.pmLocation, ...stations.map(({ spotGroup }) => spotGroup.location)];
    map.current?.fitBox(...boxAround(position ? [...points, position] : points));
  }, [stations, device, position]);
  return (
    <View style={styles.frame}>
      <MapView
        ref={map}
        initialCamera={{ ...device.pmLocation, zoom: 14 }}
        padding={ROOM_FOR_PINS}
        isScrollEnabled={false}
        isZoomEnabled={false}
        style={styles.map}
      >
        <Way position={position} device={device} station={goal} />
        {stations.map((station, index) => (
          <StationSpotMarker key={station.id} station={station} isSelected={index === 0} />
        ))}
        <DeviceMarker device={device} />
      </MapView>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { aspectRatio: 1.675, marginVertical: 12, borderRadius: 12, overflow: "hidden" },
  map: { flex: 1 },
});
