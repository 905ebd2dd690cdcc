import { useSyncExternalStore } from "react";

import { currentAppState, onAppState } from "@/platform/appState";

/** Whether the app is in front, redrawn when that changes. */
export const useAppState = () => useSyncExternalStore(onAppState, currentAppState);
