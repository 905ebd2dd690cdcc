/*
 * Draws the number in a small disc whose colour is looked up in two steps: the slot gives a view
 * status, and that status gives the colour.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { getSlotViewData, getSlotViewStatus, type SlotRow } from "@/models";

import { Typography } from "../primitives/Typography";

type Props = { spotSlot: SlotRow; slotNumber: number; style?: StyleProp<ViewStyle> };

/** A slot's number on the colour of its light. */
export const SlotNumber = ({ spotSlot, slotNumber, style }: Props) => (
  <View style={[styles.disc, { backgroundColor: getSlotViewData(getSlotViewStatus(spotSlot)).color }, style]}>
    <Typography variant="H10_M" color="WHITE">
      {slotNumber}
    </Typography>
  </View>
);

/**
 * The radius is half of 20, which makes the square a circle.
 */
const styles = StyleSheet.create({
  disc: { alignItems: "center", justifyContent: "center", width: 20, height: 20, borderRadius: 10 },
});
