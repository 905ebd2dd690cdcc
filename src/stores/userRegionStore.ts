import { create } from "zustand";

import { type RegionRow, requestUpdateRegions } from "@/api/addresses";

import { useUserStore } from "./userStore";

type UserRegionState = {
  /**
   * The neighbourhood that the user chose or that was found at the current position: null where the service has none,
   * absent while it isn't known.
   */
  region?: RegionRow | null;
  /** It is known, or can't be found out now. */
  isSettled: boolean;
  setRegion: (region: RegionRow | null) => Promise<void>;
};

export const useUserRegionStore = create<UserRegionState>()((set) => ({
  region: undefined,
  isSettled: false,
  setRegion: async (region) => {
    set({ region, isSettled: true });
    // Whoever needs the service to know tries again.
    await tellRegion().catch(() => {});
  },
}));

/** What the service was told last, and for whom. */
let told: { region: string; saving: Promise<void> } | undefined;

/** Once the service knows a customer's neighbourhood: what it lists for that is for the one on show. */
export const tellRegion = async (): Promise<void> => {
  const { region } = useUserRegionStore.getState();
  const { user, session } = useUserStore.getState();
  if (!region || !user) return;
  const name = `${session}/${region.id}`;
  if (told?.region !== name) {
    // One after the other, so that the service ends up with the last one.
    const last = told?.saving.catch(() => {}) ?? Promise.resolve();
    told = { region: name, saving: last.then(() => requestUpdateRegions([region.id])) };
  }
  const { saving } = told;
  await saving.catch((failure) => {
    if (told?.saving === saving) told = undefined;
    throw failure;
  });
};
