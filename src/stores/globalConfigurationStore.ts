import { create } from "zustand";

import { requestFetchGlobalConfigurationPoint } from "@/api";

type GlobalConfigurationState = {
  personalSpotCheckInPoint: number;
  spotGroupCheckInPoint: number;
  refetch: () => Promise<void>;
};

/** What a check-in earns, as the service says; 0 until it has, or when it doesn't. */
export const useGlobalConfigurationStore = create<GlobalConfigurationState>()((set) => ({
  personalSpotCheckInPoint: 0,
  spotGroupCheckInPoint: 0,
  refetch: async () => {
    try {
      const { row } = await requestFetchGlobalConfigurationPoint();
      set({ ...row });
    } catch {
      set({ personalSpotCheckInPoint: 0, spotGroupCheckInPoint: 0 });
    }
  },
}));
