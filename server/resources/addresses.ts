/*
 * Answers address searches, coordinate lookups, region lists and the customer's chosen regions
 * from the world's geography. Handlers that need a position read `lat` and `lng` through one
 * helper, and the two keyword searches share another. Both helpers throw a refusal instead of
 * returning an unusable value, so the code after them needs no checks of its own.
 */
import { Hono } from "hono";

import { bodyOf, many, whole } from "../body";
import {
  answerDone,
  answerPage,
  answerRow,
  answerRows,
  type Call,
  notFound,
  numberOf,
  requireCustomer,
  type ServiceEnv,
} from "../http";
import type { Position } from "../world/places/geography";

const positionOf = (call: Call): Position => {
  const [lat, lng] = [numberOf(call, "lat"), numberOf(call, "lng")];
  if (!lat || !lng) throw notFound("위치를 찾을 수 없습니다");
  return { lat, lng };
};

/**
 * A missing or blank keyword skips the search and ends in the same refusal as a keyword without
 * matches.
 */
const found = (call: Call) => {
  const keyword = call.req.query("keyword")?.trim();
  const entries = keyword ? call.get("world").places.geography.search(keyword) : [];
  if (!entries.length) throw notFound("검색 결과가 없습니다");
  return entries;
};

export const addresses = new Hono<ServiceEnv>()
  .get("/addresses", (call) => answerPage(call, found(call), ({ building: _building, ...address }) => address))
  /** Buildings, with their names in place of the lots. */
  .get("/keywords", (call) => {
    // Entries without a building are dropped before paging, so page numbers count buildings, not
    // lots.
    const named = found(call).filter(({ building }) => building);
    return answerPage(call, named, ({ building, ...address }) => ({ ...address, detail: building }));
  })
  .get("/coordinate", (call) => {
    const [entry] = call.get("world").places.geography.search(call.req.query("address") ?? "");
    if (!entry) throw notFound("주소를 찾을 수 없습니다");
    return answerRow(call, { lat: entry.lat, lng: entry.lng });
  })
  .get("/coordinate-detail-region", (call) =>
    answerRow(call, call.get("world").places.geography.addressAt(positionOf(call))),
  )
  .get("/regions", (call) => {
    const { geography } = call.get("world").places;
    const keyword = call.req.query("keyword")?.trim();
    // A keyword wins over a position, which then need not be sent. The three names are joined with
    // spaces, so a keyword may span two levels.
    const regions = keyword
      ? geography.regions.filter(({ regionDepth1, regionDepth2, regionDepth3 }) =>
          `${regionDepth1} ${regionDepth2} ${regionDepth3}`.includes(keyword),
        )
      : geography.regionsAround(positionOf(call), numberOf(call, "radiusMeter") ?? 1);
    return answerRows(call, regions);
  })
  .put("/customer-regions/me", async (call) => {
    const { regionIds = [] } = await bodyOf(call, { regionIds: many(whole) });
    // The sent list replaces the old one whole; a body without `regionIds` empties it.
    requireCustomer(call).regionIds = regionIds;
    return answerDone(call);
  })
  .get("/customer-regions/map", (call) => {
    const { geography, stations } = call.get("world").places;
    // The set compares regions by identity, so the `has` below relies on `regionAt` handing out
    // one object per region. Stations outside every region drop out.
    const served = new Set(stations.flatMap((station) => geography.regionAt(station) ?? []));
    const here = geography.regionAt(positionOf(call));
    return call.json({
      isInRegion: !!here && served.has(here),
      regions: [...new Set([...served].flatMap(({ regionDepth2 }) => regionDepth2 ?? []))].map((region) => ({
        region,
      })),
    });
  });
