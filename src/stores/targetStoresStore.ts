/*
 * Holds in memory the ids of stores for a later reminder. Setting replaces the whole list instead
 * of adding to it, and clearing empties it.
 */
import { create } from "zustand";

type TargetStoresState = {
  /** The stores to remind about after a check-in. */
  remindTargetStoreIds: number[];
  setRemindTargetStoreIds: (remindTargetStoreIds: number[]) => void;
  clearRemindTargetStoreIds: () => void;
};

export const useTargetStoresStore = create<TargetStoresState>()((set) => ({
  remindTargetStoreIds: [],
  setRemindTargetStoreIds: (remindTargetStoreIds) => set({ remindTargetStoreIds }),
  clearRemindTargetStoreIds: () => set({ remindTargetStoreIds: [] }),
}));
