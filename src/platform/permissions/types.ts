export type PermissionKind = "location" | "camera" | "gallery" | "push";

/**
 * "limited": granted in part, as iOS allows for photos; "denied": not decided, so asking may still help;
 * "blocked": refused for good, only the system's settings can change it; "unavailable": the device has no such thing.
 */
export type PermissionStatus = "granted" | "limited" | "denied" | "blocked" | "unavailable";

export type Permissions = {
  /** Without asking. */
  checkPermission: (kind: PermissionKind) => Promise<PermissionStatus>;
  /** Shows the system's question while it can still be asked. Ask for several one after the other. */
  requestPermission: (kind: PermissionKind) => Promise<PermissionStatus>;
  /** Opens the app's page in the system's settings. */
  openSettings: () => Promise<void>;
};
