/*
 * Stacks a fixed series of pictures edge to edge on a coloured ground, without a cover or waves.
 */
import { StyleSheet, View } from "react-native";

import type { ImageName } from "@/assets";

import { Picture } from "./Picture";

/**
 * The order here is the order on the page. Each height is that on a page 375 wide, from which
 * Picture derives the ratio: 650 gives 375 / 650, so a wider page scales the picture evenly. The
 * names are the keys and must stay unique.
 */
const pictures: [name: ImageName, height: number][] = [
  ["DOCK_ON_PLUS_INFORMATION_1", 650],
  ["DOCK_ON_PLUS_INFORMATION_2", 444],
  ["DOCK_ON_PLUS_INFORMATION_3", 520],
  ["DOCK_ON_PLUS_INFORMATION_4", 755],
  ["DOCK_ON_PLUS_INFORMATION_5", 534],
  ["DOCK_ON_PLUS_INFORMATION_6", 983],
  ["DOCK_ON_PLUS_INFORMATION_7", 834],
  ["DOCK_ON_PLUS_INFORMATION_8", 639],
  ["DOCK_ON_PLUS_INFORMATION_9", 708],
  ["DOCK_ON_PLUS_INFORMATION_10", 756],
  ["DOCK_ON_PLUS_INFORMATION_11", 748],
];

/** Dock-on plus, told in pictures. */
export const PlusPictures = () => (
  <View style={styles.page}>
    {pictures.map(([name, height]) => (
      <Picture key={name} name={name} height={height} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  /** The first picture's own green goes on under the header. */
  page: { paddingTop: 40, backgroundColor: "#69E66E" },
});
