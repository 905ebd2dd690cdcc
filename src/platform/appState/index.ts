import { AppState as SystemState, type AppStateStatus } from "react-native";

import type { AppState, AppStates } from "./types";

export type { AppState } from "./types";

const toAppState = (status: AppStateStatus): AppState =>
  status === "active" || status === "background" ? status : "inactive";

export const currentAppState: AppStates["currentAppState"] = () => toAppState(SystemState.currentState);

export const onAppState: AppStates["onAppState"] = (listener) => {
  const subscription = SystemState.addEventListener("change", (status) => listener(toAppState(status)));
  return () => subscription.remove();
};
