/*
 * Draws one slot as a pressable cell: its number, a round picture and, for the blue view status, a
 * benefit badge. The picture follows from the slot's own status first and then from the
 * kickboard's company and whether it is activated. A press hands back the slot together with its
 * number, so one callback can serve all cells and memo can skip those whose props stayed the same.
 */
import { memo } from "react";
import { Image, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from "react-native";

import { icons } from "@/assets";
import { colors, pmCompanyEnum, slotStatus } from "@/constants";
import { getSlotViewStatus, type SlotRow, slotViewStatus } from "@/models";

import { Icon } from "../primitives/Icon";
import { SlotNumber } from "./SlotNumber";

/**
 * The row's field is renamed here because the imported constant has the same name.
 */
const pictureOf = ({ slotStatus: status, pmDevice }: SlotRow) => {
  // Comes before any look at the kickboard, so a disabled slot shows the error picture even with
  // one in it.
  if (status === slotStatus.DISABLE) return icons.SLOT_ERROR;
  const isActive = !!pmDevice?.activated;
  // A slot without a kickboard or company gives undefined here. If DEER is undefined too, a bare
  // case would match every such slot and show that operator's picture; the fallback "none" sends
  // them on to the default.
  switch (pmDevice?.pmCompany?.pmCompanyEnum) {
    case pmCompanyEnum.XING:
      return isActive ? icons.PROVIDER_XING_ACTIVE : icons.PROVIDER_XING_INACTIVE;
    case pmCompanyEnum.GBIKE:
      return isActive ? icons.PROVIDER_GBIKE_ACTIVE : icons.PROVIDER_GBIKE_INACTIVE;
    // In development only; without a kickboard there is no operator either.
    case pmCompanyEnum.DEER ?? "none":
      return isActive ? icons.PROVIDER_DEER_ACTIVE : icons.PROVIDER_DEER_INACTIVE;
    default:
      return icons.PROVIDER_NONE;
  }
};

type Props = {
  spotSlot: SlotRow;
  slotNumber: number;
  /**
   * Without it the cell is disabled and only displays.
   */
  onSelect?: (slot: SlotRow, slotNumber: number) => void;
  selected?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A slot of a station with the operator of the kickboard in it. */
export const SpotSlotItem = memo(function SpotSlotItem({ spotSlot, slotNumber, onSelect, selected, style }: Props) {
  return (
    <TouchableOpacity
      disabled={!onSelect}
      onPress={() => onSelect?.(spotSlot, slotNumber)}
      accessibilityRole="button"
      accessibilityLabel={`${slotNumber}번 슬롯`}
      accessibilityState={{ selected: !!selected }}
      style={[styles.cell, style]}
    >
      <SlotNumber spotSlot={spotSlot} slotNumber={slotNumber} />
      <View style={[styles.frame, selected && styles.ring]}>
        <Image source={pictureOf(spotSlot)} style={styles.picture} />
      </View>
      {getSlotViewStatus(spotSlot) === slotViewStatus.BLUE && (
        <View style={styles.benefit}>
          <Icon name="BENEFIT" />
        </View>
      )}
    </TouchableOpacity>
  );
});

/**
 * The frame stays 64 wide when selected; the ring is taken from the picture, which shrinks to 64 -
 * 2 * (3 + 3) = 52. So selecting a slot doesn't shift its neighbours.
 */
const styles = StyleSheet.create({
  cell: { alignItems: "center", gap: 12 },
  frame: { width: 64, height: 64, borderRadius: 32 },
  ring: { padding: 3, borderWidth: 3, borderColor: colors.MAIN5 },
  picture: { flex: 1, width: "100%", height: "100%", borderRadius: 32 },
  benefit: {
    position: "absolute",
    right: 0,
    bottom: 0,
    borderRadius: 12,
    backgroundColor: colors.WHITE,
    shadowColor: colors.BLACK,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.1,
    shadowRadius: 2,
    elevation: 2,
  },
});
