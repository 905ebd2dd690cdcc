/*
 * Draws one star whose colour changes sharply from yellow to grey at a given share of its width,
 * by way of a gradient.
 */
import { useId } from "react";
import Svg, { Defs, LinearGradient, Polygon, Stop } from "react-native-svg";

import { colors } from "@/constants";

const OUTLINE =
  "14.139,0.722 16.861,0.722 21.322,7.101 22.157,7.736 29.339,10.2 30,12.906 25.756,19.313 25.437,20.339 " +
  "25.414,28.242 23.212,29.914 16.016,27.495 14.984,27.495 7.788,29.914 5.586,28.242 5.563,20.339 5.244,19.313 " +
  "0.82,12.906 1.661,10.2 8.843,7.736 9.678,7.101";

/** A star coloured from the left up to `fill` per cent. */
export const Star = ({ fill = 100 }: { fill?: number }) => {
  // Each star needs an id of its own, for its polygon finds the gradient by that id.
  const paint = useId();
  // Both stops stand at this same offset, so the colours meet in a hard edge instead of blending.
  // A fill of 50 gives "50%", half yellow and half grey.
  const edge = `${fill}%`;
  return (
    <Svg width={30} height={30} viewBox="0 0 30 30">
      <Defs>
        <LinearGradient id={paint} x1="0" y1="0" x2="1" y2="0">
          <Stop offset={edge} stopColor={colors.YELLOW5} />
          <Stop offset={edge} stopColor={colors.GRAY3} />
        </LinearGradient>
      </Defs>
      <Polygon points={OUTLINE} fill={`url(#${paint})`} />
    </Svg>
  );
};
