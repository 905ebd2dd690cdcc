import { checkPermission } from "../permissions/index.web";
import { testControls } from "../testControls.web";
import { notFound, notPermitted } from "./failures";
import { inTime } from "./inTime";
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

const read = (options: PositionOptions) =>
  new Promise<Position>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition((reading) => resolve(toPosition(reading)), reject, options);
  });

/** How long a phone at rest is asked for a new reading. */
const PATIENCE = 2000;
let watchCount = 0;

/** Browsers may answer only once the phone has moved, so the last reading has to do when no new one comes. */
const readNow = async (): Promise<Position> => {
  // A watch keeps the last reading current.
  if (watchCount > 0) return read({ maximumAge: Infinity });
  try {
    return await read({ timeout: PATIENCE });
  } catch (failure) {
    if ((failure as GeolocationPositionError).code !== GeolocationPositionError.TIMEOUT) throw failure;
    return read({ maximumAge: Infinity });
  }
};

export const getCurrentPosition: Location["getCurrentPosition"] = async () => {
  // The browser would ask; a phone refuses.
  const status = await checkPermission("location");
  if (status !== "granted") throw notPermitted();
  try {
    return await inTime(readNow());
  } catch {
    throw notFound();
  }
};

export const watchPosition: Location["watchPosition"] = (listener) => {
  watchCount += 1;
  const watch = navigator.geolocation.watchPosition(
    (reading) => listener(toPosition(reading)),
    () => {},
    { enableHighAccuracy: true },
  );
  return () => {
    watchCount -= 1;
    navigator.geolocation.clearWatch(watch);
  };
};

export const isLocationSimulated: Location["isLocationSimulated"] = async () => testControls.isLocationSimulated;
