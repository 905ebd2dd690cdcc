import { build, StationSpot, type StationSpotRow } from "@/models";

import { requestBody } from "./request";

/** A station with its slots and the kickboards in them. */
export const requestFetchStation = async (id: number): Promise<StationSpot> => {
  const { row } = await requestBody<{ row: StationSpotRow }>({ method: "get", url: `/customers/me/spot-groups/${id}` });
  return build(StationSpot, row);
};
