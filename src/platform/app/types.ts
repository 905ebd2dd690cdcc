export type AppPlatform = "android" | "ios";

export type App = {
  /** What every branch between the two systems asks; nothing asks the toolkit. */
  appPlatform: AppPlatform;
  /** Ends the process at once. */
  exitApp: () => void;
  /** Starts the app's code anew. */
  reloadApp: () => void;
  bundleId: () => string;
  /** The installed version, as major.minor.patch. */
  appVersion: () => string;
  /** The system's major version, 0 when unknown. */
  systemVersion: () => number;
  isEmulator: () => boolean;
};
