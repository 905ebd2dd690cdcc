/*
 * Draws a still map with a marker for the kickboard and one for each station it is given.
 * Scrolling and zooming are off, so the user can't reach a pin outside the view; an effect
 * therefore fits the camera to a box around the kickboard and the stations.
 */
import { useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";

import { markers } from "@/assets";
import { kickboardPicturesOf } from "@/components";
import type { ActivityHistoryDetail } from "@/models";
import { type MapHandle, MapView, Marker } from "@/platform/map";

import { boxAround, ROOM_FOR_PINS } from "../shared/boxAround";

type Props = { device: ActivityHistoryDetail.Device; stations: ActivityHistoryDetail.SpotGroup[] };

/** Where the kickboard stood, and the stations that wanted it. */
export const RideMap = ({ device, stations }: Props) => {
  const map = useRef<MapHandle>(null);
  // Runs after mounting, when the map's ref is set, and again when the device or the stations
  // change.
  useEffect(() => {
    // Without stations the box would hold a single point, so the camera stays where it started: at
    // zoom 15 on the kickboard.
    if (!stations.length) return;
    map.current?.fitBox(...boxAround([device.location, ...stations.map(({ location }) => location)]));
  }, [device, stations]);
  return (
    <View style={styles.frame}>
      <MapView
        ref={map}
        initialCamera={{ ...device.location, zoom: 15 }}
        padding={ROOM_FOR_PINS}
        isScrollEnabled={false}
        isZoomEnabled={false}
        style={styles.map}
      >
        {stations.map(({ id, name, location }) => (
          <Marker
            key={id}
            {...location}
            image={markers.STATION_SPOT_BASIC}
            width={68}
            height={95}
            label={name}
            isForceShown
          />
        ))}
        <Marker
          {...device.location}
          image={kickboardPicturesOf(device.pmCompanyEnum).INACTIVE}
          width={48}
          height={60}
          label={`${device.pmCompanyName} 킥보드`}
          isForceShown
        />
      </MapView>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { aspectRatio: 67 / 40, borderRadius: 12, overflow: "hidden" },
  map: { flex: 1 },
});
