/*
 * Keeps one flag, whether a sheet was seen, across runs. Reading it back is asynchronous, so it is
 * false at first even when true was stored.
 */
import { create } from "zustand";
import { persist } from "zustand/middleware";

import { storageKey } from "@/constants";
import { storage } from "@/platform/storage";

import { storedState } from "./storedState";

type CanCreateSharedSpotState = { sawSheet: boolean; setSawSheet: (sawSheet: boolean) => void };

export const useCanCreateSharedSpotStore = create<CanCreateSharedSpotState>()(
  persist((set) => ({ sawSheet: false, setSawSheet: (sawSheet) => set({ sawSheet }) }), {
    name: storageKey.stores.CAN_CREATE_SHARED_FARM,
    storage: storedState(storage),
  }),
);
