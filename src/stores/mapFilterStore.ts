/*
 * Holds the two filters of the map, each set without touching the other. They live in memory only,
 * so a choice lasts until the app is closed and the next start begins with the defaults below.
 */
import { create } from "zustand";

import { CheckInMissionFilter, KickboardMissionFilter } from "@/constants";

type MapFilterState = {
  checkInMissionFilter: CheckInMissionFilter;
  kickboardMissionFilter: KickboardMissionFilter;
  setCheckInMissionFilter: (checkInMissionFilter: CheckInMissionFilter) => void;
  setKickboardMissionFilter: (kickboardMissionFilter: KickboardMissionFilter) => void;
};

export const useMapFilterStore = create<MapFilterState>()((set) => ({
  checkInMissionFilter: CheckInMissionFilter.ALL,
  kickboardMissionFilter: KickboardMissionFilter.DOCK_ON_PLUS_WITHOUT_RENTAL,
  setCheckInMissionFilter: (checkInMissionFilter) => set({ checkInMissionFilter }),
  setKickboardMissionFilter: (kickboardMissionFilter) => set({ kickboardMissionFilter }),
}));
