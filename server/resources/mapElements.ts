/*
 * Answers what a phone's map asks for: spots, stores, stations and free kickboards, as full
 * elements, clusters or short rows. Most handlers turn the call into a box with `boxOf`, filter
 * the world's places through its `holds` and shape what is left into rows. The simple and nearest
 * routes measure distance from a centre instead. The two check-in routes share `spotElements` and
 * answer not found when nothing is left, while the kickboard routes send empty lists.
 */
import { Hono } from "hono";
import Supercluster from "supercluster";

import type { NearestSpotRow, SimpleSpotRow, SpotClusterRow } from "@/api/mapElements";
import type { Sent } from "@/api/sent";
import type { MapElements } from "@/models";

import {
  answerRow,
  answerRows,
  type Call,
  flagOf,
  listOf,
  notFound,
  numberOf,
  requireCustomer,
  type ServiceEnv,
} from "../http";
import { refSpotGroupRow } from "../rules/community/postRows";
import { plusRefusal, underWay } from "../rules/missions/plus";
import { companyRecord, operatedKickboardRow, stationElement } from "../rules/places/kickboards";
import { personalSpotElement, personalSpotsOf } from "../rules/places/personalSpots";
import { sharedSpotElement, storesNear } from "../rules/places/sharedSpots";
import { storeElement } from "../rules/places/stores";
import type { World } from "../world";
import type { Customer } from "../world/customers";
import { distance, nearest, type Position } from "../world/places/geography";
import type { Kickboard, Station } from "../world/places/kickboards";
import type { Place } from "../world/places/place";
import type { SharedSpot } from "../world/places/sharedSpots";

/** How many degrees of longitude a phone shows on either side of the centre. */
const halfWidthAt = (zoomLevel: number) => 540 / 2 ** zoomLevel;

/** From the centre to a corner of a phone's map, for each degree of that half width. */
const CORNER_METRES = 170_000;
/** Around a spot no other may be made; of a spot beyond the map's edge the circle still reaches into it. */
const WIDEST_CIRCLE_METRES = 210;

/**
 * A missing coordinate becomes NaN rather than 0. A box built around NaN has NaN edges, every
 * comparison with them is false, and so `holds` accepts nothing instead of showing the area around
 * 0, 0.
 */
const centreOf = (call: Call): Position => ({ lat: numberOf(call, "lat") ?? NaN, lng: numberOf(call, "lng") ?? NaN });

/** Whether something lies in the part of the map that the call shows. */
const boxOf = (call: Call) => {
  // Missing corners count as 0, so a call that sends none has equal corners and takes the branch
  // below.
  let north = numberOf(call, "northEastLat") ?? 0;
  let east = numberOf(call, "northEastLng") ?? 0;
  let south = numberOf(call, "southWestLat") ?? 0;
  let west = numberOf(call, "southWestLng") ?? 0;
  if (north === south && east === west) {
    // The app asks before its map has been drawn: it knows the centre and the zoom alone.
    const { lat, lng } = centreOf(call);
    // Each zoom step halves the width: at 16 it is 540 / 65536, about 0.0082 degrees.
    const half = halfWidthAt(numberOf(call, "zoomLevel") ?? 16);
    // The box is taller than it is wide: at zoom 16 it reaches about 0.0132 degrees north and
    // south, but 0.0082 east and west.
    [north, south, east, west] = [lat + half * 1.6, lat - half * 1.6, lng + half, lng - half];
  }
  // `bounds` keeps the order west, south, east, north that Supercluster's `getClusters` expects;
  // `holds` counts places on the edge as inside.
  return {
    bounds: [west, south, east, north] as [number, number, number, number],
    holds: ({ lat, lng }: Position) => lat <= north && lat >= south && lng <= east && lng >= west,
  };
};

/**
 * Joins the customer's personal spots, the shared spots and the stores, in that order. Where a
 * place must lie is left to `isWanted`, so the same gathering serves both the plain and the
 * clustered route.
 */
const spotElements = (
  world: World,
  customer: Customer,
  filterType: string | undefined,
  isWanted: (place: Place) => boolean,
): Sent<MapElements.SpotRow[]> => {
  // Holds for all three kinds; on top of it shared spots must not be "extinct" and stores must be
  // operating as "Normal".
  const isOpen = (place: Place) => !place.deletedAt && isWanted(place);
  // No filter, an empty one and "all" let each kind through. A value that names none of the kinds
  // leaves the list empty, which the callers answer as not found.
  const wants = (type: MapElements.SpotRow["type"]) => !filterType || filterType === "all" || filterType === type;
  const { places } = world;
  return [
    ...(wants("personalSpot")
      ? personalSpotsOf(world, customer)
          .filter(isOpen)
          .map((spot) => personalSpotElement(spot, customer))
      : []),
    ...(wants("spotGroup")
      ? places.sharedSpots
          .filter((spot) => isOpen(spot) && spot.status !== "extinct")
          .map((spot) => sharedSpotElement(spot, customer))
      : []),
    ...(wants("store")
      ? [...places.stores.values()]
          .filter((store) => isOpen(store) && store.operationalStatus === "Normal")
          .map((store) => storeElement(world, store, customer))
      : []),
  ];
};

/** Stores that pay for check-ins gather among themselves. */
const clusterTypeOf = (
  { places }: World,
  { id, type }: Pick<MapElements.SpotRow, "id" | "type">,
): SpotClusterRow["type"] =>
  type === "store" && places.stores.get(id)?.checkInCash ? "storeWithOngoingCheckInAd" : type;

/** Places of one kind that stand close together become one; the others stay themselves. */
const clustersOf = (call: Call, elements: Sent<MapElements.SpotRow[]>): Sent<SpotClusterRow[]> => {
  // The type is settled before grouping, so a store with `checkInCash` is never merged with one
  // that has none.
  const typed = elements.map((element) => ({ element, type: clusterTypeOf(call.get("world"), element) }));
  // Each type gets an index of its own, built anew for the call. A Set keeps the order of first
  // appearance, so rows come out type by type.
  return [...new Set(typed.map(({ type }) => type))].flatMap((type) => {
    // The radius is in screen pixels, not metres, so the same places merge at a low zoom and part
    // at a higher one. Beyond zoom 20 nothing is merged.
    const index = new Supercluster<Sent<MapElements.SpotRow>>({ radius: 90, maxZoom: 20 }).load(
      typed
        .filter((one) => one.type === type)
        .map(({ element }) => ({
          type: "Feature",
          properties: element,
          geometry: { type: "Point", coordinates: [element.lng, element.lat] },
        })),
    );
    // The cut to the visible box happens here, after clustering, so a cluster near the edge can
    // count places that lie outside the view.
    return index.getClusters(boxOf(call).bounds, numberOf(call, "zoomLevel") ?? 14).map(({ properties, geometry }) => {
      const [lng, lat] = geometry.coordinates;
      // Supercluster puts `cluster` only on merged points. Three shared spots close together
      // become one row with count 3 at their common centre; a lone place keeps its whole row, its
      // own `type` included, with count 1.
      return "cluster" in properties ? { type, lat, lng, count: properties.point_count } : { ...properties, count: 1 };
    });
  });
};

/**
 * Builds the set once and returns a test for single kickboards. An empty list matches no operator,
 * so a caller that wants "none named" to mean "all" must check for that itself, as `/map-elements`
 * does.
 */
const operatorsWanted = (call: Call) => {
  const wanted = new Set(listOf(call, "pmCompanyEnums"));
  return ({ company }: Kickboard) => wanted.has(company);
};

/** Kickboards that stand free in the street, by operator. */
const deviceInfos = (world: World, boards: Kickboard[]) =>
  [...new Set(boards.map(({ company }) => company))].map((company) => ({
    pmCompany: companyRecord(company),
    devices: boards.filter((board) => board.company === company).map((board) => operatedKickboardRow(world, board)),
  }));

/**
 * A board docked at a station, under a rider or not activated does not count as free.
 */
const isFree = ({ stationId, isRidden, isActivated }: Kickboard) => stationId === null && !isRidden && isActivated;

/**
 * Picks the fields one by one, so whatever else a place carries stays out of the answer.
 */
const simpleRow = (place: Place, type: SimpleSpotRow["type"]): Sent<SimpleSpotRow> => ({
  id: place.id,
  name: place.name,
  lat: place.lat,
  lng: place.lng,
  regionDepth3: place.regionDepth3,
  type,
});

/**
 * `type` comes after the spread so that it wins over a `type` the shared row may bring.
 */
const simpleGroupRow = (world: World, place: SharedSpot | Station): Sent<SimpleSpotRow> => ({
  ...refSpotGroupRow(world, place),
  type: place.kind === "station" ? "station" : "spotGroup",
});

/**
 * The same words are what `/map-elements` compares with the `spotGroupTypes` of the call, so they
 * must match what the app sends.
 */
const spotGroupTypeOf = ({ kind }: SharedSpot | Station) => (kind === "station" ? "stationOnly" : "virtualSpotOnly");

/** Neither gone nor only proposed. */
const isStanding = (place: SharedSpot | Station) =>
  !place.deletedAt && (place.kind === "station" || place.status === "visible" || place.status === "extinctSoon");

/** A shared spot or a station as the earlier map draws it, with the stores at which grapes can be planted for it. */
const spotGroupElement = (world: World, place: SharedSpot | Station) =>
  place.kind === "station"
    ? { ...stationElement(world, place), stores: [] }
    : {
        id: place.id,
        name: place.name,
        lat: place.lat,
        lng: place.lng,
        spotGroupType: spotGroupTypeOf(place),
        spots: [],
        stores: storesNear(world, place).map(({ id, isPremium }) => ({
          id,
          storeType: isPremium ? "Premium" : "Normal",
        })),
      };

export const mapElements = new Hono<ServiceEnv>()
  .get("/customers/me/map-elements/by-check-in-mission", (call) => {
    const { holds } = boxOf(call);
    const rows = spotElements(call.get("world"), requireCustomer(call), call.req.query("filterType"), holds);
    if (!rows.length) throw notFound();
    return answerRows(call, rows);
  })
  .get("/customers/me/clustered-map-elements/by-check-in-mission", (call) => {
    // Nothing is cut to the box yet: clustering needs the neighbours beyond the edge, or clusters
    // would change as the map moves.
    const elements = spotElements(call.get("world"), requireCustomer(call), call.req.query("filterType"), () => true);
    const rows = clustersOf(call, elements);
    if (!rows.length) throw notFound();
    return answerRows(call, rows);
  })
  .get("/map-elements/by-device-mission", (call) => {
    const world = call.get("world");
    const { holds } = boxOf(call);
    const isWanted = operatorsWanted(call);
    const wantsDockOn = call.req.query("filterType") === "dockOn";
    // Only the filter "dockOn" asks for an `rxId`; with any other value boards without one stay
    // in.
    const boards = [...world.places.kickboards.values()].filter(
      (board) => isFree(board) && isWanted(board) && (!wantsDockOn || board.rxId !== null) && holds(board),
    );
    // The operator and dock filters narrow the kickboards alone; stations depend only on the box.
    // Devices are left out when `withDevice` reads as false, not when it is missing.
    return answerRow(call, {
      spotGroups: world.places.stations.filter(holds).map((station) => stationElement(world, station)),
      deviceInfos: flagOf(call, "withDevice") === false ? [] : deviceInfos(world, boards),
      clusteredData: { stationOnly: [], virtualOnly: [] },
    });
  })
  .get("/rozode-vuzed-plus/me/new-map", (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    const { holds } = boxOf(call);
    const isWanted = operatorsWanted(call);
    // Either may be absent; the optional chaining below then gives undefined, which equals no
    // target id, so both flags are false.
    const { reservation, ride } = underWay(world, customer);
    const devices = [...world.missions.plusTargets.values()].flatMap((target): MapElements.PlusDeviceRow[] => {
      // Relies on every plus target naming a kickboard that is in `places.kickboards`; the
      // operator test reads its company without checking.
      const board = world.places.kickboards.get(target.kickboardId)!;
      const onActivity = ride?.targetId === target.id;
      const isReservation = reservation?.targetId === target.id;
      // A board being ridden is not free, so without the `onActivity` exception customers would
      // lose their own ride from the map. The operator and box tests still apply to it.
      if (!isWanted(board) || !holds(board) || (!isFree(board) && !onActivity)) return [];
      // A target refused to this customer is dropped silently; the reason is not sent.
      if (plusRefusal(world, customer, target)) return [];
      // Both ids are the target's, while the board itself is known by its serial in `pmDevice`.
      // With station rewards of 300, 500 and 200 the row shows 500.
      return [
        {
          id: target.id,
          targetPmId: target.id,
          pmLat: board.lat,
          pmLng: board.lng,
          pmDevice: { pmId: board.serial, pmCompany: companyRecord(board.company) },
          maxRewardValue: Math.max(...target.stations.map(({ rewardValue }) => rewardValue)),
          isReservation,
          onActivity,
        },
      ];
    });
    return answerRow(call, {
      spotGroups: world.places.stations.filter(holds).map((station) => stationElement(world, station)),
      deviceInfos: flagOf(call, "withDevice") === false ? [] : devices,
    });
  })
  .get("/customers/simple-map-elements", (call) => {
    const world = call.get("world");
    const { places } = world;
    const filterType = call.req.query("filterType");
    const centre = centreOf(call);
    // At zoom 16 this is about 0.00824 * 170,000 + 210, or some 1,611 metres.
    const reach = halfWidthAt(numberOf(call, "zoomLevel") ?? 16) * CORNER_METRES + WIDEST_CIRCLE_METRES;
    const wantedId = numberOf(call, "spotGroupId");
    // An id replaces the distance test, so that spot is found however far away it is, and no
    // centre is needed.
    const isMeant = (place: Place) =>
      !place.deletedAt && (wantedId === undefined ? distance(place, centre) <= reach : place.id === wantedId);
    // Only personal spots need a signed-in customer. Stations join only for
    // "spotGroupWithStation"; every other value gives shared spots alone. Any status but "extinct"
    // passes, which is wider than `isStanding`.
    const rows =
      filterType === "personalSpot"
        ? personalSpotsOf(world, requireCustomer(call))
            .filter(isMeant)
            .map((spot) => simpleRow(spot, "personalSpot"))
        : [
            ...places.sharedSpots
              .filter((spot) => spot.status !== "extinct" && isMeant(spot))
              .map((spot) => simpleGroupRow(world, spot)),
            ...(filterType === "spotGroupWithStation"
              ? places.stations.filter(isMeant).map((station) => simpleGroupRow(world, station))
              : []),
          ];
    return answerRows(call, rows);
  })
  .get("/map-elements/simple-spot-groups/nearest-thing", (call) => {
    const { places } = call.get("world");
    const centre = centreOf(call);
    // Any value other than "stationOnly", or none, searches the shared spots.
    const candidates = call.req.query("spotGroupType") === "stationOnly" ? places.stations : places.sharedSpots;
    const found = nearest<Place>(candidates, centre);
    if (!found) throw notFound("가까운 스테이션이 없어요.");
    // GeoJSON order puts longitude first, the reverse of how positions are written elsewhere here.
    // Exactly 100 metres still counts as within.
    return answerRow(call, {
      id: found.id,
      name: found.name,
      geoPoint: { type: "Point", coordinates: [found.lng, found.lat] },
      isWithin100Meters: distance(found, centre) <= 100,
    } satisfies NearestSpotRow);
  })
  .get("/map-elements", (call) => {
    const world = call.get("world");
    const { holds } = boxOf(call);
    const kinds = listOf(call, "spotGroupTypes");
    // `spotGroups` holds shared spots and stations together, so the kind is tested here; no kinds
    // named means both.
    const isWanted = (place: SharedSpot | Station) =>
      holds(place) && isStanding(place) && (!kinds.length || kinds.includes(spotGroupTypeOf(place)));
    const companies = listOf(call, "pmCompanyEnums");
    // No operators named means all of them here, unlike the mission routes, where an empty list
    // matches none.
    const boards = [...world.places.kickboards.values()].filter(
      (board) => isFree(board) && holds(board) && (!companies.length || operatorsWanted(call)(board)),
    );
    return answerRow(call, {
      spotGroups: [...world.places.spotGroups.values()].filter(isWanted).map((place) => spotGroupElement(world, place)),
      deviceInfos: flagOf(call, "withDevice") === false ? [] : deviceInfos(world, boards),
    });
  })
  .get("/virtual-map-elements", (call) => {
    const world = call.get("world");
    const { holds } = boxOf(call);
    // Only "visible" and "extinctSoon" spots remain, and an empty view gives an empty list rather
    // than not found.
    const spots = world.places.sharedSpots.filter((spot) => isStanding(spot) && holds(spot));
    return answerRows(
      call,
      spots.map((spot) => simpleGroupRow(world, spot)),
    );
  });
