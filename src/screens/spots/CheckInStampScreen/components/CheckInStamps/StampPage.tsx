import { StyleSheet, useWindowDimensions, View } from "react-native";

import type { Reward } from "@/models";

import { Road } from "./Road";
import { Stamp } from "./Stamp";

export const STAMPS_ON_A_PAGE = 10;
export const PAGE_RATIO = 375 / 449;

/** Which stamp lies where, along the road; one that turns takes the room of two. */
const rows = [
  [{ slot: 0 }, { slot: 6, isDouble: true }],
  [{ slot: 1 }, { slot: 5 }, { slot: 7 }],
  [{ slot: 2 }, { slot: 4 }, { slot: 8 }],
  [{ slot: 3, isDouble: true }, { slot: 9 }],
];

type Props = {
  stamps: Reward[];
  /** Of the page on its board. */
  index: number;
  onPressStamp: (reward: Reward) => void;
};

export const StampPage = ({ stamps, index, onPressStamp }: Props) => {
  const { width } = useWindowDimensions();
  const size = Math.max(64, width * 0.215);
  /** The middle page runs upwards, so that the road goes on where the first page ends. */
  const isMirrored = index === 1;
  return (
    <View style={styles.page}>
      <Road isMirrored={isMirrored} />
      {(isMirrored ? [...rows].reverse() : rows).map((row) => (
        <View key={row[0].slot} style={styles.row}>
          {row.map(({ slot, isDouble }) => (
            <View key={slot} style={[styles.cell, isDouble && styles.double]}>
              <Stamp
                reward={stamps[slot]}
                number={index * STAMPS_ON_A_PAGE + slot + 1}
                size={size}
                onPress={onPressStamp}
              />
            </View>
          ))}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { width: "100%", aspectRatio: PAGE_RATIO, padding: 24 },
  row: { flex: 1, flexDirection: "row" },
  cell: { flex: 1, alignItems: "center", justifyContent: "center" },
  double: { flex: 2 },
});
