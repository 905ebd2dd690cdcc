import type { AddressRow } from "@/api/addresses";
import { requestFetchPersonalSpot } from "@/api/personalSpots";
import { changed, type MapElements, type Media, type PersonalSpot } from "@/models";
import type { Location } from "@/utils";

import { changeRow } from "./changeRow";
import { queryKeys } from "./keys";

/** One of the user's own spots. Whoever reads their list anew reaches it too. */
export const personalSpotQuery = (id?: number) => ({
  key: [queryKeys.personalSpots, id],
  queryFn: () => requestFetchPersonalSpot(id as number),
  enabled: typeof id === "number",
});

type Changes = { name?: string; media?: Media; place?: { location: Location; address: AddressRow } };

export const changedPersonalSpot = (spot: PersonalSpot, { place, ...changes }: Changes): PersonalSpot => {
  const { street, zibun, regionDepth1, regionDepth2, regionDepth3, detail } = place?.address ?? {};
  const placeFields = place && {
    location: place.location,
    streetAddress: street ?? "",
    _lotNumberAddress: zibun ?? "",
    _regionDepth1: regionDepth1 ?? undefined,
    _regionDepth2: regionDepth2 ?? undefined,
    _regionDepth3: regionDepth3 ?? undefined,
    detail: detail ?? undefined,
  };
  return changed<PersonalSpot>(spot, { ...changes, ...placeFields });
};

/** Places of every kind, whose ids may be the same. */
const maps = [queryKeys.checkInMapElements, queryKeys.simpleMapElements];

/**
 * Shows what the service has accepted of one of the user's own spots, in the lists, on its page and on the maps. Without any
 * changes it has been taken away.
 */
export const changePersonalSpot = (id: number, changes?: Changes): void => {
  changeRow<PersonalSpot>(queryKeys.personalSpots, id, (spot) => changes && changedPersonalSpot(spot, changes));
  const changeOnMap = (row: MapElements.SpotRow): MapElements.SpotRow | undefined => {
    if (row.type !== "personalSpot") return row;
    if (!changes) return undefined;
    const { name = row.name, place } = changes;
    const placeFields = place && { ...place.address, lat: place.location.latitude, lng: place.location.longitude };
    return { ...row, name, ...placeFields };
  };
  for (const map of maps) changeRow(map, id, changeOnMap);
};
