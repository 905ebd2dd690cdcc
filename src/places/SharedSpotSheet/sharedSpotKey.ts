import { queryKeys } from "@/query";

/** Stations are read under the same path, into another model. */
export const sharedSpotKey = (id?: number) => [queryKeys.spotGroup(id), "sharedSpot"];
