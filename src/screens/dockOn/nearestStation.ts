import { requestFetchNearestSpot } from "@/api";
import { DEFAULT_LOCATION } from "@/constants";
import type { MapElements } from "@/models";

/** Where a kickboard goes. Read at each visit, and then kept: the way doesn't change under somebody who has set out. */
export const nearestStationQuery = ({ location = DEFAULT_LOCATION }: MapElements.Device) => ({
  key: [
    "/map-elements/simple-spot-groups/nearest-thing",
    { lat: location.latitude, lng: location.longitude, spotGroupType: "stationOnly" },
  ],
  queryFn: () => requestFetchNearestSpot(location, "stationOnly"),
  gcTime: 0,
  staleTime: Infinity,
});
