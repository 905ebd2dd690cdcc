/*
 * Draws a translucent red area for each outline on a map, plus the user's marker once the location
 * is both permitted and known.
 */
import type { ComponentProps } from "react";

import { DEFAULT_LOCATION } from "@/constants";
import { useLocationPermission } from "@/hooks/useLocationPermission";
import { MapView, Polygon } from "@/platform/map";
import type { Location } from "@/utils";

import { MyLocationMarker } from "../primitives/MyLocationMarker";

/**
 * The remaining map props are spread after the default camera, so a caller's initialCamera wins.
 * Children are excluded because the component fills the map itself.
 */
type Props = Partial<Omit<ComponentProps<typeof MapView>, "children">> & {
  /** The outlines of the zones. */
  polygons: Location[][];
};

/** Where kickboards must not be parked, around the user. */
export const NoParkingZoneMap = ({ polygons, style, ...map }: Props) => {
  const { location, isPermitted } = useLocationPermission();
  return (
    <MapView initialCamera={DEFAULT_LOCATION} style={[{ flex: 1 }, style]} {...map}>
      {isPermitted && location && <MyLocationMarker location={location} radius={50} />}
      {polygons.map((points) => (
        <Polygon key={JSON.stringify(points)} points={points} color="rgba(255, 0, 0, 0.3)" />
      ))}
    </MapView>
  );
};
