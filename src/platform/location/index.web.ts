import { checkPermission } from "../permissions/index.web";
import { testControls } from "../testControls.web";
import type { Location, Position } from "./types";

export type { Position } from "./types";

const toPosition = ({ coords }: GeolocationPosition): Position => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
  accuracy: coords.accuracy,
  altitude: coords.altitude,
  heading: coords.heading,
  speed: coords.speed,
});

export const getCurrentPosition: Location["getCurrentPosition"] = async () => {
  // The browser would ask; a phone refuses.
  const status = await checkPermission("location");
  if (status !== "granted") throw new Error("Location permission has not been granted");
  return new Promise((resolve, reject) => {
    const fail = ({ message }: GeolocationPositionError) => reject(new Error(message));
    navigator.geolocation.getCurrentPosition((reading) => resolve(toPosition(reading)), fail);
  });
};

export const watchPosition: Location["watchPosition"] = (listener) => {
  const watch = navigator.geolocation.watchPosition(
    (reading) => listener(toPosition(reading)),
    () => {},
    { enableHighAccuracy: true },
  );
  return () => navigator.geolocation.clearWatch(watch);
};

export const isLocationSimulated: Location["isLocationSimulated"] = async () => testControls.isLocationSimulated;
