import { images } from "@/assets";
import { colors, slotStatus, strings, type ValueOf } from "@/constants";

import type { SlotRow, SlotsRow } from "./records";

/** All slots of a station in one list, in the order of its spots. */
export const getSpotSlotList = (station?: SlotsRow): SlotRow[] =>
  station?.spots?.flatMap(({ spotSlots }) => spotSlots ?? []) ?? [];

/** The colours in which a station lights its slots, in the order in which the slot guide explains them. */
export const slotViewStatus = {
  /** A charged kickboard. */
  BLUE: "blue",
  /** A kickboard that is charging. */
  GREEN: "green",
  /** Out of order. */
  RED: "red",
  /** Empty, or a kickboard without a dock-on module. */
  GRAY: "gray",
} as const;
type SlotViewStatus = ValueOf<typeof slotViewStatus>;

/** What can be done with a kickboard that stands in a slot. */
export const deviceViewActivity = {
  RENTAL: "rental",
  ROW_BATTERY_RENTAL: "rowBatteryRental",
  DOCK_OFF: "dockOff",
} as const;
export type DeviceViewActivity = ValueOf<typeof deviceViewActivity>;

export const getSlotViewStatus = (slot: Pick<SlotRow, "slotStatus" | "pmDevice" | "shouldDockOut">): SlotViewStatus => {
  if (slot.slotStatus === slotStatus.DISABLE) return slotViewStatus.RED;
  if (!slot.pmDevice?.rxId) return slotViewStatus.GRAY;
  return slot.shouldDockOut ? slotViewStatus.BLUE : slotViewStatus.GREEN;
};

type SlotViewData = {
  color: string;
  tooltip: string;
  message: string;
  slotImage: typeof images.SLOT_BLUE;
  guide: { title: string; description: string; tip?: string };
  possibleDeviceViewActivities: DeviceViewActivity[];
};

const RENTAL_TIP = "킥보드를 빌려탈 수 있어요.";

/** How a slot of a status is shown, and what can be done with its kickboard. */
export const getSlotViewData = (status: SlotViewStatus, canRental = true): SlotViewData => {
  switch (status) {
    case slotViewStatus.BLUE:
      return {
        color: colors.SLOT_BLUE,
        tooltip: canRental
          ? strings.SLOT_STATUS_CHARGED_COMPLETE_DESCRIPTION
          : strings.SLOT_STATUS_INUSABLE_DEVICE_DESCRIPTION,
        message: "",
        slotImage: images.SLOT_BLUE,
        guide: {
          title: strings.SLOT_BLUE_GUIDE_TITLE,
          description: strings.SLOT_BLUE_GUIDE_DESCRIPTION,
          tip: RENTAL_TIP,
        },
        possibleDeviceViewActivities: canRental
          ? [deviceViewActivity.DOCK_OFF, deviceViewActivity.RENTAL]
          : [deviceViewActivity.DOCK_OFF],
      };
    case slotViewStatus.GREEN:
      return {
        color: colors.SLOT_GREEN,
        tooltip: canRental
          ? strings.SLOT_STATUS_CHARGING_NOW_DESCRIPTION
          : strings.SLOT_STATUS_INUSABLE_DEVICE_DESCRIPTION,
        message: "",
        slotImage: images.SLOT_GREEN,
        guide: {
          title: strings.SLOT_GREEN_GUIDE_TITLE,
          description: strings.SLOT_GREEN_GUIDE_DESCRIPTION,
          tip: RENTAL_TIP,
        },
        possibleDeviceViewActivities: canRental ? [deviceViewActivity.RENTAL] : [],
      };
    case slotViewStatus.RED:
      return {
        color: colors.SLOT_RED,
        tooltip: strings.SLOT_STATUS_INUSABLE_DESCRIPTION,
        message: "",
        slotImage: images.SLOT_RED,
        guide: { title: strings.SLOT_RED_GUIDE_TITLE, description: strings.SLOT_RED_GUIDE_DESCRIPTION },
        possibleDeviceViewActivities: [],
      };
    default:
      return {
        color: colors.GRAY4,
        tooltip: strings.SLOT_STATUS_EMPTY_DESCRIPTION,
        message: strings.SLOT_STATUS_EMPTY_MESSAGE,
        slotImage: images.SLOT_GRAY,
        guide: {
          title: strings.SLOT_GRAY_GUIDE_TITLE,
          description: strings.SLOT_GRAY_GUIDE_DESCRIPTION,
          tip: strings.SLOT_GRAY_GUIDE_TIP,
        },
        possibleDeviceViewActivities: [],
      };
  }
};
