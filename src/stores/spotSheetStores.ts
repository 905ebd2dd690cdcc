import { create } from "zustand";

import type { MapElements } from "@/models";

/** What an opener may do with a mounted sheet. */
export type SheetHandle = { snapToIndex: (index: number) => void; expand: () => void; close: () => void };

type SpotSheetState = {
  /** Null until the sheet has mounted. */
  sheetRef: SheetHandle | null;
  /** The place on show. */
  spotId?: number;
  /** -1 closed, 0 the lowest open position. */
  sheetIndex: number;
  setSheetRef: (sheetRef: SheetHandle | null) => void;
  setSpotId: (spotId?: number) => void;
  setSheetIndex: (sheetIndex: number) => void;
};

const createSpotSheetStore = () =>
  create<SpotSheetState>()((set) => ({
    sheetRef: null,
    sheetIndex: -1,
    setSheetRef: (sheetRef) => set({ sheetRef }),
    setSpotId: (spotId) => set({ spotId }),
    setSheetIndex: (sheetIndex) => set((state) => (state.sheetIndex === sheetIndex ? state : { sheetIndex })),
  }));

/** The sheets over the tabs are mounted once and opened from anywhere through these. */
export const usePersonalSpotSheetStore = createSpotSheetStore();
export const useSharedSpotSheetStore = createSpotSheetStore();
export const useStoreSpotSheetStore = createSpotSheetStore();
export const useStationSpotSheetStore = createSpotSheetStore();

type DeviceSheetState = {
  sheetRef: SheetHandle | null;
  /** The kickboard on show. */
  device?: MapElements.Device;
  setSheetRef: (sheetRef: SheetHandle | null) => void;
  setDevice: (device?: MapElements.Device) => void;
};

export const useDeviceSheetStore = create<DeviceSheetState>()((set) => ({
  sheetRef: null,
  setSheetRef: (sheetRef) => set({ sheetRef }),
  setDevice: (device) => set({ device }),
}));
