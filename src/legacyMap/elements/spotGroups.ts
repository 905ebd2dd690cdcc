import { slotStatus } from "@/constants";
import { getSpotSlotList, type SlotRow } from "@/models";

import type { GoAroundSpotGroupInfo, MapElementSpotGroup } from "./types";

/** What a place must have to be shown; each condition that is on counts. */
export type SpotGroupConditions = {
  /** A premium store. */
  premiumSpot?: boolean;
  /** A free slot that works. */
  mountableSpot?: boolean;
  /** A charged kickboard that is to be taken out. */
  benefitSpot?: boolean;
  /** A fruit of the walk around town. */
  aroundSpot?: boolean;
};

const hasSlot = (spotGroup: MapElementSpotGroup, isWanted: (slot: SlotRow) => unknown) =>
  getSpotSlotList(spotGroup).some((slot) => slot.slotStatus !== slotStatus.DISABLE && isWanted(slot));

/** The places that meet the conditions, in their order; farms carry what grows there. */
export const filterSpotGroups = (
  spotGroups: MapElementSpotGroup[],
  farms: GoAroundSpotGroupInfo[],
  { premiumSpot, mountableSpot, benefitSpot, aroundSpot }: SpotGroupConditions,
): MapElementSpotGroup[] => {
  const shown = spotGroups.filter(
    (spotGroup) =>
      (!premiumSpot || spotGroup.stores?.some(({ storeType }) => storeType === "Premium")) &&
      (!mountableSpot || hasSlot(spotGroup, ({ pmDevice }) => !pmDevice)) &&
      (!benefitSpot || hasSlot(spotGroup, ({ pmDevice, shouldDockOut }) => pmDevice && shouldDockOut)),
  );
  if (!aroundSpot) return shown;
  return shown.flatMap((spotGroup) => {
    const farm = farms.find(({ id }) => id === spotGroup.id);
    return farm ? { ...spotGroup, ...farm } : [];
  });
};
