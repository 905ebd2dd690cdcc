import type { Location } from "@/utils";

type Room = {
  /** Degrees that stay free around the outermost points. */
  margin: number;
  /** The shares of the map's height that lie under something at its upper and its lower edge. */
  above?: number;
  below?: number;
};

/** The box that a map has to show so that all points lie in its free part. */
export const boxAround = (points: Location[], { margin, above = 0, below = 0 }: Room): [Location, Location] => {
  const latitudes = points.map(({ latitude }) => latitude);
  const longitudes = points.map(({ longitude }) => longitude);
  const south = Math.min(...latitudes) - margin;
  const north = Math.max(...latitudes) + margin;
  const height = (north - south) / (1 - above - below);
  return [
    { latitude: south - below * height, longitude: Math.min(...longitudes) - margin },
    { latitude: north + above * height, longitude: Math.max(...longitudes) + margin },
  ];
};
