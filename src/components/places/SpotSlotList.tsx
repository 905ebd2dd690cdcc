/*
 * Lays a station's slots out in a fixed row while they fit and in a horizontal list once they
 * don't. Both layouts build their cells with the same function, so number, selection and press
 * behave alike.
 */
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import type { SlotRow } from "@/models";

import { SpotSlotItem } from "./SpotSlotItem";

/** As many slots as a row holds without scrolling. */
const ROW_LENGTH = 4;

type Props = {
  /** In the station's order. */
  slotList: SlotRow[];
  onSlotSelect?: (slot: SlotRow, slotNumber: number) => void;
  /**
   * Compared by id, so a freshly loaded copy of the same slot still counts as selected.
   */
  selectedSpotSlot?: SlotRow;
  style?: StyleProp<ViewStyle>;
};

/** All slots of a station, side by side. */
export const SpotSlotList = ({ slotList, onSlotSelect, selectedSpotSlot, style }: Props) => {
  // The number is the position counted from 1, not a field of the slot; reordering or filtering
  // the list would renumber the slots.
  const cellOf = (slot: SlotRow, index: number) => (
    <SpotSlotItem
      key={slot.id}
      spotSlot={slot}
      slotNumber={index + 1}
      onSelect={onSlotSelect}
      selected={slot.id === selectedSpotSlot?.id}
    />
  );
  // From five slots on. The selection isn't part of the data, so extraData has to tell the list to
  // draw its cells again when it changes.
  if (slotList.length > ROW_LENGTH) {
    return (
      <FlatList
        horizontal
        data={slotList}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => cellOf(item, index)}
        extraData={selectedSpotSlot?.id}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.scrolled}
        style={style}
      />
    );
  }
  // Three slots get one filler and four get none. A filler is as wide as a slot's picture, so a
  // short row keeps the spacing of a full one and doesn't spread out. The length can't be
  // negative, as longer lists have returned above.
  return (
    <View style={[styles.row, style]}>
      {slotList.map(cellOf)}
      {Array.from({ length: ROW_LENGTH - slotList.length }, (_, index) => (
        <View key={`empty ${index}`} style={styles.emptyPlace} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  scrolled: { gap: 16, paddingHorizontal: 20 },
  row: { flexDirection: "row", justifyContent: "space-between", paddingHorizontal: 20 },
  emptyPlace: { width: 64 },
});
