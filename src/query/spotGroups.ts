import { requestFetchSharedSpot, requestFetchStation } from "@/api/spotGroups";

import { queryKeys } from "./keys";

export const sharedSpotQuery = (id?: number) => ({
  key: [queryKeys.spotGroup(id), "sharedSpot"],
  queryFn: () => requestFetchSharedSpot(id as number),
  enabled: typeof id === "number",
});

export const stationQuery = (id?: number) => ({
  key: [queryKeys.spotGroup(id), "station"],
  queryFn: () => requestFetchStation(id as number),
  enabled: typeof id === "number",
});
