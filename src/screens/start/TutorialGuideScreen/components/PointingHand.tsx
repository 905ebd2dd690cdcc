import type { StyleProp, ViewStyle } from "react-native";

import { lotties } from "@/assets";
import { Animation } from "@/platform/animation";

type Props = { turn?: number; style?: StyleProp<ViewStyle> };

/** Shows where to press; unless turned, it points up. */
export const PointingHand = ({ turn = 0, style }: Props) => (
  <Animation
    source={lotties.POINTING_HAND}
    autoPlay
    loop
    style={[{ width: 40, height: 80, transform: [{ rotate: `${turn}deg` }] }, style]}
  />
);
