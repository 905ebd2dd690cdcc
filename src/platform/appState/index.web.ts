import { testControls } from "../testControls.web";
import type { AppState, AppStates } from "./types";

export type { AppState } from "./types";

const listeners = new Set<(state: AppState) => void>();
const stateOfPage = (): AppState => (document.visibilityState === "hidden" ? "background" : "active");
let current = stateOfPage();

const change = (state: AppState) => {
  if (state === current) return;
  current = state;
  listeners.forEach((listener) => listener(state));
};

document.addEventListener("visibilitychange", () => change(stateOfPage()));
testControls.setAppState = change;

export const currentAppState: AppStates["currentAppState"] = () => current;

export const onAppState: AppStates["onAppState"] = (listener) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};
