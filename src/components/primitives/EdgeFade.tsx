import { StyleSheet } from "react-native";

import { colors } from "@/constants";

import { Gradient } from "./Gradient";

/** Lies above the first thing of a bar at the lower edge: what scrolls fades out before it ends there. */
export const EdgeFade = ({ color = colors.WHITE }: { color?: string }) => (
  <Gradient degree={0} colors={[color, `${color}00`]} style={styles.fade} />
);

const HEIGHT = 20;

const styles = StyleSheet.create({
  fade: { position: "absolute", top: -HEIGHT, left: 0, right: 0, height: HEIGHT, pointerEvents: "none" },
});
