/*
 * Reads, creates, changes and deletes the customer's own spots. A new spot first gets its position
 * from positionOfNewSpot, which may need a request of its own to look up the address, and only
 * then is it posted. Reading and creating give PersonalSpot objects, while changing and deleting
 * give nothing back.
 */
import { build, PersonalSpot, type PersonalSpotRow } from "@/models";
import type { Location } from "@/utils";

import { type AddressRow, requestFetchCoordinate } from "./addresses";
import { AppError } from "./AppError";
import type { Deed } from "./client";
import { orWhenMissing } from "./page";
import { requestBody, requestList, requestRemoval } from "./request";

/** The fields of an address that hold something. */
export const filledFields = (address: AddressRow | undefined): Partial<AddressRow> =>
  Object.fromEntries(Object.entries(address ?? {}).filter(([, value]) => value !== undefined));

/** The position of a new spot; one without a position of its own lies at its address. */
export const positionOfNewSpot = async (
  location: Location | undefined,
  address: AddressRow | undefined,
): Promise<{ lat: number; lng: number }> => {
  // A position of its own wins over the address. A coordinate of 0 counts as missing, so {
  // latitude: 0, longitude: 0 } falls through to the address.
  if (location?.latitude && location.longitude) return { lat: location.latitude, lng: location.longitude };
  if (!address?.zibun) throw new AppError(new Error("A new spot needs a position or an address"));
  // Looks the position up by zibun; any lat and lng that the address row itself holds are not used
  // here.
  const { row } = await requestFetchCoordinate(address.zibun);
  return { lat: row.lat, lng: row.lng };
};

/** The customer's own spots, the newest first. */
export const requestFetchPersonalSpots = async (): Promise<PersonalSpot[]> => {
  const read = requestList<PersonalSpotRow>("/customers/me/personal-spots", { idSortDirection: "DESC" });
  // A 404 becomes an empty array, while other failures are raised.
  return build(PersonalSpot, (await orWhenMissing(read, { rows: [] })).rows);
};

/**
 * Here a 404 is raised, unlike in the list, since there is no spot to build.
 */
export const requestFetchPersonalSpot = async (id: number): Promise<PersonalSpot> => {
  const { row } = await requestBody<{ row: PersonalSpotRow }>({
    method: "get",
    url: `/customers/me/personal-spots/${id}`,
  });
  return build(PersonalSpot, row);
};

type NewPersonalSpot = {
  name: string;
  address?: AddressRow;
  location?: Location;
  personalSpotMediaId?: number;
};

export const requestCreatePersonalSpot = async (
  { name, address, location, personalSpotMediaId }: NewPersonalSpot,
  deed?: Deed,
): Promise<PersonalSpot> => {
  // Awaited before the post, so that a failed lookup creates no spot. In the body it is spread
  // after the address, so its lat and lng replace those of the address.
  const position = await positionOfNewSpot(location, address);
  const { row } = await requestBody<{ row: PersonalSpotRow }>({
    method: "post",
    url: "/customers/me/personal-spots",
    requestBody: { ...filledFields(address), name, ...position, personalSpotMediaId },
    deed,
  });
  return build(PersonalSpot, row);
};

/** Changes only what is given; a `mediaId` of null takes the picture away. */
export const requestModifyPersonalSpot = async ({
  id,
  name,
  mediaId,
  lat,
  lng,
  address,
}: {
  id: number;
  name?: string;
  mediaId?: number | null;
  lat?: number;
  lng?: number;
  address?: AddressRow;
}): Promise<void> => {
  // Called with { id: 7, mediaId: null }, this sends only { personalSpotMediaId: null }, since
  // JSON leaves out the undefined name. Where both an address and lat or lng are given, the
  // separate coordinates win because they are spread last.
  await requestBody({
    method: "put",
    url: `/customers/me/personal-spots/${id}`,
    requestBody: {
      name,
      personalSpotMediaId: mediaId,
      ...filledFields(address),
      // A field given as undefined would hide the address' own.
      ...(lat !== undefined && { lat }),
      ...(lng !== undefined && { lng }),
    },
  });
};

export const requestDeletePersonalSpot = (id: number): Promise<void> =>
  requestRemoval(`/customers/me/personal-spots/${id}`);
