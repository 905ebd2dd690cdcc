import { StyleSheet } from "react-native";
import Svg, { Path } from "react-native-svg";

import { colors } from "@/constants";

/** From one page to the next: down the left column, up the middle one, down the right one. */
const path = "M-20 75H55Q79 75 79 99V330Q79 375 133 375T188 330V120Q188 75 242 75T297 120V351Q297 375 321 375H395";

/** The way that the stamps lie on. */
export const Road = ({ isMirrored }: { isMirrored: boolean }) => (
  <Svg
    width="100%"
    height="100%"
    viewBox="0 0 375 449"
    style={[StyleSheet.absoluteFill, isMirrored && { transform: [{ scaleY: -1 }] }]}
  >
    <Path d={path} fill="none" stroke={colors.WHITE} strokeWidth={36} strokeLinecap="round" />
    <Path d={path} fill="none" stroke={colors.GRAY4} strokeWidth={2} strokeDasharray="2 8" strokeLinecap="round" />
  </Svg>
);
