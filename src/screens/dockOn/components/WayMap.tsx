import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

import { markers } from "@/assets";
import type { NearestSpotRow } from "@/api";
import { DeviceMarker } from "@/components";
import { colors, DEFAULT_LOCATION } from "@/constants";
import type { MapElements } from "@/models";
import { MapView, Marker, Path } from "@/platform/map";
import { getCoordDistanceMeter, getLocationFromGeoPoint, type Location } from "@/utils";

/** Metres that are easily told apart at the farthest zoom. */
const SHOWN_WAY = 500;

/** Short ways are seen from nearer, so that the two pins don't hide them. */
const cameraOn = (start: Location, goal: Location) => {
  const nearness = Math.log2(SHOWN_WAY / Math.max(1, getCoordDistanceMeter(start, goal)));
  return {
    latitude: (start.latitude + goal.latitude) / 2,
    longitude: (start.longitude + goal.longitude) / 2,
    zoom: Math.min(17.5, Math.max(14.5, 14.5 + nearness)),
  };
};
type Props = {
  device: MapElements.Device;
  station: NearestSpotRow;
  /** Whether fingers move it. */
  isMovable?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Further markers. */
  children?: ReactNode;
};

/** The way from a kickboard to its station. */
export const WayMap = ({ device, station, isMovable = false, style, children }: Props) => {
  const start = device.location ?? DEFAULT_LOCATION;
  const goal = getLocationFromGeoPoint(station.geoPoint);
  return (
    <MapView initialCamera={cameraOn(start, goal)} isScrollEnabled={isMovable} isZoomEnabled={isMovable} style={style}>
      <Path points={[start, goal]} width={8} color={colors.MAIN5} outlineWidth={2} outlineColor={colors.WHITE} />
      <Marker {...goal} image={markers.STATION_SPOT_BASIC} width={68} height={95} label={station.name} />
      <DeviceMarker device={device} disabled />
      {children}
    </MapView>
  );
};
