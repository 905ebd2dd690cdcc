/*
 * Describes the reads of a shared spot and of a station as key, fetcher and switch.
 */
import { requestFetchSharedSpot, requestFetchStation } from "@/api/spotGroups";

import { type PlaceView, queryKeys } from "./keys";

export const sharedSpotQuery = (id?: number, shownOn?: PlaceView) => ({
  key: [queryKeys.spotGroup(id), "sharedSpot", ...(shownOn ? [shownOn] : [])],
  // The cast leans on `enabled`, which holds automatic reads back until the id is a number.
  queryFn: () => requestFetchSharedSpot(id as number),
  enabled: typeof id === "number",
});

export const stationQuery = (id?: number) => ({
  key: [queryKeys.spotGroup(id), "station"],
  queryFn: () => requestFetchStation(id as number),
  enabled: typeof id === "number",
});
