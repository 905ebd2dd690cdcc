import type { SlotRow, SlotsRow } from "./records";

/** All slots of a station in one list, in the order of its spots. */
export const getSpotSlotList = (station?: SlotsRow | null): SlotRow[] =>
  station?.spots?.flatMap(({ spotSlots }) => spotSlots ?? []) ?? [];
