/*
 * Holds what the plus sheet and its hooks share: the sheet's handle, the chosen id and the last
 * loaded detail. Setting a new id leaves the old detail in place, so a reader must compare the two
 * ids, as usePlusDetail does.
 */
import { create } from "zustand";

import type { PmDetail } from "@/models";
import type { SheetHandle } from "@/stores";

type PlusDeviceSheetState = {
  sheetRef: SheetHandle | null;
  /** The kickboard on show. */
  targetPmId?: number;
  /** What was last loaded of it. */
  pmDetail?: PmDetail;
  setSheetRef: (sheetRef: SheetHandle | null) => void;
  setTargetPmId: (targetPmId?: number) => void;
  setPmDetail: (pmDetail?: PmDetail) => void;
};

export const usePlusDeviceSheetStore = create<PlusDeviceSheetState>()((set) => ({
  sheetRef: null,
  setSheetRef: (sheetRef) => set({ sheetRef }),
  setTargetPmId: (targetPmId) => set({ targetPmId }),
  setPmDetail: (pmDetail) => set({ pmDetail }),
}));
