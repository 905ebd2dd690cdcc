import * as Location from "expo-location";
import { isMockingLocation } from "react-native-turbo-mock-location-detector";

import { notExact, notFound, notPermitted } from "./failures";
import { inTime } from "./inTime";
import { isRough } from "./isRough";
import type { Location as LocationCapability } from "./types";
import { recentlyWatched, rememberWatched } from "./watched";

export type { Position } from "./types";

/**
 * By itself the library is content with a hundred metres, within which a check-in has to be. It would also ask to switch
 * the phone's location on; on Android that question pauses the app, which starts its watch anew and so asks for ever.
 */
const exactly = { accuracy: Location.Accuracy.High, mayShowUserSettingsDialog: false };

export const getCurrentPosition: LocationCapability["getCurrentPosition"] = async () => {
  const permission = await Location.getForegroundPermissionsAsync();
  if (!permission.granted) throw notPermitted();
  if (isRough(permission)) throw notExact();
  try {
    return recentlyWatched() ?? (await inTime(Location.getCurrentPositionAsync(exactly))).coords;
  } catch {
    throw notFound();
  }
};

export const watchPosition: LocationCapability["watchPosition"] = (listener) => {
  const watch = Location.watchPositionAsync({ ...exactly, distanceInterval: 1 }, (reading) => {
    rememberWatched(reading);
    listener(reading.coords);
  });
  watch.catch(() => {});
  return () => void watch.then((subscription) => subscription.remove()).catch(() => {});
};

export const isLocationSimulated: LocationCapability["isLocationSimulated"] = async () =>
  (await isMockingLocation()).isLocationMocked;
