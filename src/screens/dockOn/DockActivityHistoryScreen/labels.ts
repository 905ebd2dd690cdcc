/*
 * Words an activity for its row in the history, as two separate strings: the sort of kickboard and
 * what was done with it.
 */
import type { SpotActivityRow } from "@/api";
import { strings } from "@/constants";

type Kickboard = Pick<SpotActivityRow, "spotActivityType" | "isFirstBenefitTarget" | "isSecondBenefitTarget">;

/**
 * The first benefit counts only for kickboards taken out: a DockOut row with both flags is a
 * fruit, a DockOn row with both a special seed. With neither flag either kind is a plain seed.
 */
export const getStrDeviceStatus = (row: Kickboard): string => {
  const isPlanted = row.spotActivityType.startsWith("DockOn");
  if (!isPlanted && row.isFirstBenefitTarget) return strings.FRUIT_DEVICE;
  return row.isSecondBenefitTarget ? strings.SPECIAL_SEED_DEVICE : strings.SEED_DEVICE;
};

const actions = new Map<string, string>([
  ["DockOn", strings.DOCK_ON_PM_SERVICE],
  ["DockOnForPmService", strings.DOCK_ON],
  ["DockOut", strings.DOCK_OFF],
  ["DockOutForPmService", strings.ACTION_RENTAL],
]);

/**
 * A type without an entry gives an empty string.
 */
export const getStrSpotActivityType = (type: string): string => actions.get(type) ?? "";
