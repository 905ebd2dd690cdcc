import { useSyncExternalStore } from "react";

type StoredStore = { persist: { hasHydrated: () => boolean; onFinishHydration: (listener: () => void) => () => void } };

/** Whether a stored store has been read back, so that its values can be relied on. */
export const useStoreHydrated = ({ persist }: StoredStore): boolean =>
  useSyncExternalStore(persist.onFinishHydration, persist.hasHydrated);
