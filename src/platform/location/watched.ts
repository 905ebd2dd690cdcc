import type { LocationObject } from "expo-location";

/** How old, in ms, and how rough, in metres, a watched position may be to stand for a new one. */
export const RECENT = 10_000;
const EXACT_ENOUGH = 100;

let watched: LocationObject | undefined;

export const rememberWatched = (reading: LocationObject): void => {
  watched = reading;
};

export const recentlyWatched = () => {
  if (!watched || Math.abs(Date.now() - watched.timestamp) > RECENT) return undefined;
  return (watched.coords.accuracy ?? Infinity) <= EXACT_ENOUGH ? watched.coords : undefined;
};
