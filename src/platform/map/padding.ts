import { useWindowDimensions } from "react-native";

/** Points at the map's edges that lie under something. */
export type MapPadding = { top?: number; right?: number; bottom?: number; left?: number };

/** How much of the height may be covered: in a low window the map still needs a place for what it shows. */
const MOST_COVERED = 0.75;

export const limitPadding = ({ top = 0, right = 0, bottom = 0, left = 0 }: MapPadding, height: number) => {
  const scale = Math.min(1, (MOST_COVERED * height) / (top + bottom || 1));
  return { top: top * scale, right, bottom: bottom * scale, left };
};

export const usePadding = (padding: MapPadding = {}) => limitPadding(padding, useWindowDimensions().height);
