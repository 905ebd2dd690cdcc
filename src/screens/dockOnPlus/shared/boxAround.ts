import type { Location } from "@/utils";

type Room = {
  /** Degrees that stay free around the outermost points. */
  margin: number;
  /** The shares of the map's height that lie under something at its upper and its lower edge. */
  above?: number;
  below?: number;
  /** The share of its width that stays free on either side, since pins are wider than their places. */
  beside?: number;
};

/** The box that a map has to show so that all points lie in its free part. */
export const boxAround = (
  points: Location[],
  { margin, above = 0, below = 0, beside = 0 }: Room,
): [Location, Location] => {
  const latitudes = points.map(({ latitude }) => latitude);
  const longitudes = points.map(({ longitude }) => longitude);
  const south = Math.min(...latitudes) - margin;
  const north = Math.max(...latitudes) + margin;
  const height = (north - south) / (1 - above - below);
  const west = Math.min(...longitudes) - margin;
  const east = Math.max(...longitudes) + margin;
  const side = (beside * (east - west)) / (1 - 2 * beside);
  return [
    { latitude: south - below * height, longitude: west - side },
    { latitude: north + above * height, longitude: east + side },
  ];
};
