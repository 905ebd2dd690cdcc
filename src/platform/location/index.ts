import * as Location from "expo-location";
import { isMockingLocation } from "react-native-turbo-mock-location-detector";

import { appPlatform } from "../app";
import { notExact, notFound, notPermitted } from "./failures";
import { inTime } from "./inTime";
import { isRough } from "./isRough";
import type { Location as LocationCapability } from "./types";
import { RECENT, recentlyWatched, rememberWatched } from "./watched";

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

/**
 * On Android by the last position that the phone has anyway, as a search for each answer would cost its battery. The
 * detector would end the app there, on Android 10 and older, when the phone's location is switched off while it looks.
 */
export const isLocationSimulated: LocationCapability["isLocationSimulated"] = async () =>
  appPlatform === "android"
    ? !!(await Location.getLastKnownPositionAsync({ maxAge: RECENT }))?.mocked
    : (await isMockingLocation()).isLocationMocked;
