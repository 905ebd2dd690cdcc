import { create } from "zustand";

import { type RegionRow, requestUpdateRegions } from "@/api/addresses";
import { queryKeys, reset } from "@/query";

type UserRegionState = {
  /**
   * The neighbourhood that the user chose or that was found at the current position: null where the service has none,
   * absent while it isn't known.
   */
  region?: RegionRow | null;
  setRegion: (region: RegionRow | null) => Promise<void>;
};

const saveRegion = async (region: RegionRow | null): Promise<boolean> => {
  if (!region) return false;
  try {
    await requestUpdateRegions([region.id]);
    return true;
  } catch {
    return false;
  }
};

let lastSaving = Promise.resolve(false);

export const useUserRegionStore = create<UserRegionState>()((set, get) => ({
  region: undefined,
  setRegion: async (region) => {
    set({ region });
    const isChosen = () => get().region === region;
    // One after the other, so that the service ends up with the last one.
    lastSaving = lastSaving.then(() => isChosen() && saveRegion(region));
    const isSaved = await lastSaving;
    if (!isChosen()) return;
    await reset(isSaved ? queryKeys.neighborhoodSpotGroups : queryKeys.publicNeighborhoodSpotGroups).catch(() => {});
  },
}));
