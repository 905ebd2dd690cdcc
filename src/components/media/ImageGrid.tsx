/*
 * Lays out up to four pictures in one box that is pressed as a whole. The number of pictures picks
 * a layout of columns, and each index in a column picks its photo. The label tells the full
 * number, also where more than four exist.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";

import { colors } from "@/constants";
import { type MediaEntry, mediaOf } from "@/models";

import { Photo } from "./Photo";

/** Which pictures stand above each other, column by column, so that four read row by row. */
const columnsOf = (count: number) =>
  [
    [[0]],
    [[0], [1]],
    [[0], [1, 2]],
    [
      [0, 2],
      [1, 3],
    ],
  ][Math.min(count, 4) - 1];

type Props = { images?: readonly MediaEntry[]; onPress?: () => void };

/** The first four pictures in one wide box. */
export const ImageGrid = ({ images, onPress }: Props) => {
  const pictures = mediaOf(images);
  // columnsOf has no layout for 0, since its index would be -1, so an empty list has to end here.
  if (!pictures.length) return null;
  return (
    <TouchableOpacity
      activeOpacity={0.9}
      disabled={!onPress}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={`사진 ${pictures.length}장`}
      style={styles.box}
    >
      {columnsOf(pictures.length).map((column, index) => (
        <View key={index} style={styles.column}>
          {column.map((place) => (
            <Photo key={place} source={pictures[place].largeFullUrl ?? null} style={styles.cell} />
          ))}
        </View>
      ))}
    </TouchableOpacity>
  );
};

/**
 * The columns share the width equally, and the cells share their column's height.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    gap: 2,
    aspectRatio: 67 / 32,
    borderRadius: 8,
    overflow: "hidden",
    backgroundColor: colors.GRAY1,
  },
  column: { flex: 1, gap: 2 },
  cell: { flex: 1 },
});
