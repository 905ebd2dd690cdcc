import { createJSONStorage, type PersistStorage } from "zustand/middleware";

import type { KeyValueStore } from "@/platform/storage/types";

/** Where a store keeps its state between runs. What is there but can't be read counts as none, and the store begins anew. */
export const storedState = <State>(texts: KeyValueStore): PersistStorage<State> => {
  const states = createJSONStorage<State>(() => texts) as PersistStorage<State>;
  return {
    ...states,
    getItem: async (name) => {
      try {
        return await states.getItem(name);
      } catch {
        return null;
      }
    },
  };
};
