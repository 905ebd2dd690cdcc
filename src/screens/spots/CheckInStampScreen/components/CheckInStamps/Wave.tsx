import { View } from "react-native";
import Svg, { Path } from "react-native-svg";

import { colors } from "@/constants";

/** The board's upper edge, or turned round its lower one. */
export const Wave = ({ isTurned = false }: { isTurned?: boolean }) => (
  <View style={{ aspectRatio: 375 / 36, marginVertical: -1, transform: [{ rotate: isTurned ? "180deg" : "0deg" }] }}>
    <Svg width="100%" height="100%" viewBox="0 0 375 36" preserveAspectRatio="none">
      <Path d="M0 22C62 -4 126 2 188 18S312 38 375 10V37H0Z" fill={colors.GRAY2} />
    </Svg>
  </View>
);
