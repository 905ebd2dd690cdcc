/** "inactive": in sight but not in use, as under the system's own sheets. */
export type AppState = "active" | "inactive" | "background";

export type AppStates = {
  currentAppState: () => AppState;
  /** Told of changes only. */
  onAppState: (listener: (state: AppState) => void) => () => void;
};
