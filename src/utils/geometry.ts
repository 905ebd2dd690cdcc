import { SPOT_CHECKIN_BOUNDARY_METER } from "@/constants/limits";

export type Location = { latitude: number; longitude: number };

/** A position as GeoJSON writes it: longitude first. */
type Position = number[];

const EARTH_RADIUS_METERS = 6371000;

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** Whether a position is less exact than a check-in needs: it tells the part of the town, not where somebody stands. */
export const isVague = ({ accuracy }: { accuracy?: number | null }): boolean =>
  (accuracy ?? 0) > SPOT_CHECKIN_BOUNDARY_METER;

/** The distance between two places along the earth's surface, in metres. */
export const getCoordDistanceMeter = (from: Location, to: Location): number => {
  if (from.latitude === to.latitude && from.longitude === to.longitude) return 0;
  const halfLatitude = toRadians(to.latitude - from.latitude) / 2;
  const halfLongitude = toRadians(to.longitude - from.longitude) / 2;
  const a =
    Math.sin(halfLatitude) ** 2 +
    Math.cos(toRadians(from.latitude)) * Math.cos(toRadians(to.latitude)) * Math.sin(halfLongitude) ** 2;
  return EARTH_RADIUS_METERS * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
};

export const getLocationFromSpotGroup = ({ lat, lng }: { lat: string | number; lng: string | number }): Location => ({
  latitude: parseFloat(`${lat}`),
  longitude: parseFloat(`${lng}`),
});

export const getLocationFromDevice = ({
  pmServerDevice: { lat, lng },
}: {
  pmServerDevice: { lat: number; lng: number };
}): Location => ({ latitude: lat, longitude: lng });

export const getLocationFromGeoPoint = ({ coordinates }: { coordinates: Position }): Location => ({
  latitude: coordinates[1],
  longitude: coordinates[0],
});

/** West, south, east, north. */
type Box = [number, number, number, number];

/** The box around the corners of what the map shows. */
export const getBBoxFromBounds = (region: Location[]): Box => {
  const latitudes = region.map(({ latitude }) => latitude);
  const longitudes = region.map(({ longitude }) => longitude);
  return [Math.min(...longitudes), Math.min(...latitudes), Math.max(...longitudes), Math.max(...latitudes)];
};

/** The outline of each zone, ready to be drawn. A zone is one area; further polygons and holes don't count. */
export const convertDataToPolygons = (
  zones: { geoPolygon?: { coordinates: (number | string)[][][][] } }[],
): Location[][] =>
  zones
    .flatMap(({ geoPolygon }) => geoPolygon?.coordinates?.[0]?.slice(0, 1) ?? [])
    .map((outline) =>
      outline.map(([longitude, latitude]) => ({ latitude: Number(latitude), longitude: Number(longitude) })),
    );

const isInRing = ({ latitude, longitude }: Location, ring: Position[]): boolean => {
  let inside = false;
  for (let i = 0, j = ring.length - 1; i < ring.length; j = i++) {
    const [x1, y1] = ring[i];
    const [x2, y2] = ring[j];
    // Each edge that a line from the place to the east crosses changes sides.
    if (y1 > latitude !== y2 > latitude && longitude < ((x2 - x1) * (latitude - y1)) / (y2 - y1) + x1) {
      inside = !inside;
    }
  }
  return inside;
};

/** Whether a place lies in one of the polygons: inside its outline and outside its holes. */
export const isInMultiPolygon = (location: Location, polygons: Position[][][]): boolean =>
  polygons.some(
    ([outline, ...holes]) => isInRing(location, outline) && !holes.some((hole) => isInRing(location, hole)),
  );
