/*
 * Keeps two independent flags of the first start across runs, stored together under one name. Both
 * are false until the stored ones have been read back, which happens asynchronously, so a false
 * read right at the start doesn't yet prove that a screen is still due.
 */
import { create } from "zustand";
import { persist } from "zustand/middleware";

import { storageKey } from "@/constants";
import { storage } from "@/platform/storage";

import { storedState } from "./storedState";

type InitializationState = {
  tutorialInitialized: boolean;
  permissionInitialized: boolean;
  setTutorialInitialized: (tutorialInitialized: boolean) => void;
  setPermissionInitialized: (permissionInitialized: boolean) => void;
};

/** Which of the first-run screens have been left once. */
export const useInitializationStore = create<InitializationState>()(
  persist(
    (set) => ({
      tutorialInitialized: false,
      permissionInitialized: false,
      setTutorialInitialized: (tutorialInitialized) => set({ tutorialInitialized }),
      setPermissionInitialized: (permissionInitialized) => set({ permissionInitialized }),
    }),
    { name: storageKey.stores.INITIALIZATION_STORE, storage: storedState(storage) },
  ),
);
