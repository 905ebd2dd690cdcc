import type { Coordinates } from "./types";

/** Whether a position is known. Both maps fail as a whole over an overlay without one. */
export const isPlace = ({ latitude, longitude }: Coordinates): boolean =>
  Number.isFinite(latitude) && Number.isFinite(longitude);
