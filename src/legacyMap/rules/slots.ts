/*
 * Derives what the map says about slots: counts for a whole station, and colour, image and text
 * for a single slot. The counts go through the flat list of slots from all spots. The presentation
 * asks in a fixed order, first for the slot's status and then for a kickboard, so a slot out of
 * order looks the same whatever it holds.
 */
import { icons } from "@/assets";
import { colors, slotStatus, strings } from "@/constants";
import { getSpotSlotList as getSlots, type SlotRow, type SlotsRow } from "@/models";

export { getSlots };

const isWorking = (slot: SlotRow) => slot.slotStatus !== slotStatus.DISABLE;

/**
 * One working slot is enough; a station without slots is closed.
 */
export const isOperating = (spotGroup: SlotsRow): boolean => getSlots(spotGroup).some(isWorking);

/** Slots with a kickboard that can be ridden or docked off. */
export const getUseableSlotCount = (spotGroup: SlotsRow): number =>
  getSlots(spotGroup).filter(
    (slot) => isWorking(slot) && slot.pmDevice && (slot.shouldDockOut || slot.pmDevice.activated),
  ).length;

export const getParkableSlotCount = (spotGroup: SlotsRow): number =>
  getSlots(spotGroup).filter((slot) => isWorking(slot) && !slot.pmDevice).length;

export const getSlotColor = (slot: SlotRow): string => {
  if (slot.slotStatus !== slotStatus.ENABLE) return colors.SLOT_RED;
  if (!slot.pmDevice) return colors.GRAY4;
  // Blue stands for a kickboard to be docked out, green for any other.
  return slot.shouldDockOut ? colors.SLOT_BLUE : colors.SLOT_GREEN;
};

export const getSlotImage = (slot: SlotRow) => {
  if (slot.slotStatus !== slotStatus.ENABLE) return icons.SLOT_ERROR;
  return slot.pmDevice?.pmCompany ? icons.PROVIDER_XING_ACTIVE : icons.PROVIDER_NONE;
};

export const getSlotDescription = ({ slotStatus: status, pmDevice, shouldDockOut }: SlotRow): string => {
  if (status !== slotStatus.ENABLE) return strings.SLOT_STATUS_INUSABLE_DESCRIPTION;
  if (!pmDevice) return strings.SLOT_STATUS_EMPTY_DESCRIPTION;
  // A stopped kickboard can't be rented, so its text offers docking off at most.
  if (!pmDevice.activated) {
    return shouldDockOut
      ? strings.SLOT_STATUS_DOCK_OFF_ONLY_DESCRIPTION
      : strings.SLOT_STATUS_INUSABLE_DEVICE_DESCRIPTION;
  }
  return shouldDockOut
    ? strings.SLOT_STATUS_CHARGED_COMPLETE_DESCRIPTION
    : strings.SLOT_STATUS_CHARGING_NOW_DESCRIPTION;
};
