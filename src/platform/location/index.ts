import * as Location from "expo-location";
import { isMockingLocation } from "react-native-turbo-mock-location-detector";

import { notFound, notPermitted } from "./failures";
import type { Location as LocationCapability } from "./types";

export type { Position } from "./types";

export const getCurrentPosition: LocationCapability["getCurrentPosition"] = async () => {
  if (!(await Location.getForegroundPermissionsAsync()).granted) throw notPermitted();
  try {
    // By itself the library is content with a hundred metres, within which a check-in has to be.
    return (await Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.High })).coords;
  } catch {
    throw notFound();
  }
};

export const watchPosition: LocationCapability["watchPosition"] = (listener) => {
  const watch = Location.watchPositionAsync({ accuracy: Location.Accuracy.High, distanceInterval: 1 }, ({ coords }) =>
    listener(coords),
  );
  watch.catch(() => {});
  return () => void watch.then((subscription) => subscription.remove()).catch(() => {});
};

export const isLocationSimulated: LocationCapability["isLocationSimulated"] = async () =>
  (await isMockingLocation()).isLocationMocked;
