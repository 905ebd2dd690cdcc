import type { AddressRow } from "@/api/addresses";
import type { Sent } from "@/api/sent";

import { number, text } from "../body";
import { Refusal } from "../http";
import type { World } from "../world";
import type { Position } from "../world/places/geography";

/** What the body of a new or moved place holds of it. */
export const positionFields = {
  lat: number,
  lng: number,
  street: text,
  zibun: text,
  detail: text,
  regionDepth1: text,
  regionDepth2: text,
  regionDepth3: text,
};

/** The position that a body gives to a new or moved place. */
export const positionOf = ({ lat, lng }: Partial<Position>): Position => {
  if (lat === undefined || lng === undefined) throw new Refusal(400, "위치를 선택해 주세요.");
  return { lat, lng };
};

/** The address that came with a position; what is missing in it is looked up. */
export const givenAddress = ({ places }: World, body: Partial<AddressRow>, position: Position): Sent<AddressRow> => {
  const known = places.geography.addressAt(position);
  const isGiven = Boolean(body.street || body.zibun);
  return {
    street: isGiven ? (body.street ?? null) : known.street,
    zibun: isGiven ? (body.zibun ?? null) : known.zibun,
    detail: body.detail ?? null,
    regionDepth1: body.regionDepth1 ?? known.regionDepth1,
    regionDepth2: body.regionDepth2 ?? known.regionDepth2,
    regionDepth3: body.regionDepth3 ?? known.regionDepth3,
  };
};
