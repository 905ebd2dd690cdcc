import { create } from "zustand";
import { persist } from "zustand/middleware";

import { storageKey, type VersionState, versionState } from "@/constants";
import { appVersion } from "@/platform/app";
import { storage } from "@/platform/storage";
import { getAppVersionState } from "@/utils";

import { storedState } from "./storedState";

type VersionStoreState = {
  /** The newest version that the service last told of. */
  latestVersion: string;
  /** How far the installed version lies behind it. */
  appVersionState: VersionState;
  saveLatestVersion: (version: string) => void;
};

export const useVersionStore = create<VersionStoreState>()(
  persist(
    (set) => ({
      latestVersion: appVersion(),
      appVersionState: versionState.LATEST,
      saveLatestVersion: (latestVersion) =>
        set({ latestVersion, appVersionState: getAppVersionState(latestVersion, appVersion()) }),
    }),
    {
      name: storageKey.stores.VERSION_STORE,
      storage: storedState(storage),
      // The app may have been updated since the state was stored: it is decided anew.
      merge: (stored, initial) => {
        const { latestVersion: last } = (stored ?? {}) as Partial<VersionStoreState>;
        const latestVersion = typeof last === "string" ? last : initial.latestVersion;
        return { ...initial, latestVersion, appVersionState: getAppVersionState(latestVersion, appVersion()) };
      },
    },
  ),
);
