import type { LocationPermissionResponse } from "expo-location";

/** Both systems let the user keep the exact place from an app: it then gets one that may be kilometres off. */
export const isRough = ({ android, ios }: LocationPermissionResponse) =>
  android?.accuracy === "coarse" || ios?.accuracy === "reduced";
