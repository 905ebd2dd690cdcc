import { getAdvertisingId as readId, requestTrackingPermissionsAsync } from "expo-tracking-transparency";

import { appPlatform } from "../app";

/** The question whether the app may follow the user into other apps, which only iOS asks. */
export const requestTracking = async (): Promise<void> => {
  if (appPlatform === "ios") await requestTrackingPermissionsAsync();
};

/** The device's id for advertisers; none while the user doesn't allow tracking. */
export const getAdvertisingId = (): string | null => {
  const id = readId();
  return id && /[^0-]/.test(id) ? id : null;
};
