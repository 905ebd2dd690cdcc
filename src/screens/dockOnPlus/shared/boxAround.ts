import type { Location } from "@/utils";

/** A map's padding for pins: they stand on their places, and are wider. */
export const ROOM_FOR_PINS = { top: 72, left: 36, right: 36 };

/** Degrees that stay free around the outermost points. */
const MARGIN = 0.0005;

/** The box that a map has to show so that it holds all points. */
export const boxAround = (points: Location[]): [Location, Location] => {
  const latitudes = points.map(({ latitude }) => latitude);
  const longitudes = points.map(({ longitude }) => longitude);
  return [
    { latitude: Math.min(...latitudes) - MARGIN, longitude: Math.min(...longitudes) - MARGIN },
    { latitude: Math.max(...latitudes) + MARGIN, longitude: Math.max(...longitudes) + MARGIN },
  ];
};
