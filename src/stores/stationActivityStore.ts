import { create } from "zustand";

import type { PmCompanyRecord, PmDeviceRow } from "@/models";

type StationActivityState = {
  /** The kickboard that is rented although it pays no more points today. */
  pmDeviceId: number | null;
  /** The kickboard that is rented. */
  pmDevice: { device: PmDeviceRow; pmCompany: PmCompanyRecord } | null;
  /** The kickboard that is taken off its slot, and the station. */
  previousSpotGroup: {
    deviceId: number;
    pmId: string;
    rxId: string;
    spotGroup: { id: number; name: string };
  } | null;
  setPmDeviceId: (pmDeviceId: StationActivityState["pmDeviceId"]) => void;
  setPmDevice: (pmDevice: StationActivityState["pmDevice"]) => void;
  setPreviousSpotGroup: (previousSpotGroup: StationActivityState["previousSpotGroup"]) => void;
  resetAll: () => void;
};

const nothing = { pmDeviceId: null, pmDevice: null, previousSpotGroup: null };

/** What was begun at a station's slot, for the screen at its end. */
export const useStationActivityStore = create<StationActivityState>()((set) => ({
  ...nothing,
  setPmDeviceId: (pmDeviceId) => set({ pmDeviceId }),
  setPmDevice: (pmDevice) => set({ pmDevice }),
  setPreviousSpotGroup: (previousSpotGroup) => set({ previousSpotGroup }),
  resetAll: () => set(nothing),
}));
