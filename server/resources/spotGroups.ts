import { Hono } from "hono";

import type { Sent } from "@/api/sent";
import type {
  PublicSpotGroupRow,
  SpotBookmarkRow,
  SpotGroupActivityCountRow,
  SpotGroupWithCustomerInfo,
} from "@/api/spotGroups";

import { bodyOf, text, whole } from "../body";
import { now } from "../clock";
import {
  answerDone,
  answerPage,
  answerRow,
  answerRows,
  type Call,
  customerOf,
  idOf,
  notFound,
  numberOf,
  Refusal,
  requireCustomer,
  type ServiceEnv,
} from "../http";
import { spotGroupRow } from "../rules/missions/activities";
import { stationElement, stationRow } from "../rules/places/kickboards";
import { neighborhoodSpotRow, sharedSpotRow, storesNear } from "../rules/places/sharedSpots";
import { plantingStoreRow } from "../rules/places/stores";
import { spendSpotTicket } from "../rules/rewards/held";
import { newId } from "../world/ids";
import { distance } from "../world/places/geography";
import type { Station } from "../world/places/kickboards";
import { Visits } from "../world/places/place";
import type { SharedSpot } from "../world/places/sharedSpots";
import { givenAddress, positionFields, positionOf } from "./placeBodies";

/** Shared spots keep this distance from each other. */
const CLEARANCE_METRES = 210;

const spotMeant = (call: Call): SharedSpot => {
  const spot = call.get("world").places.sharedSpot(idOf(call));
  if (!spot) throw notFound("없는 스팟이에요.");
  return spot;
};

/** A shared spot or a station. */
const placeMeant = (call: Call): SharedSpot | Station => {
  const place = call.get("world").places.spotGroups.get(idOf(call));
  if (!place) throw notFound("없는 스팟이에요.");
  return place;
};

const isOpen = ({ status, deletedAt }: SharedSpot) => status !== "extinct" && !deletedAt;

/** The spots of the regions, the liveliest first. */
const answerNeighborhood = (call: Call, regionIds: number[]) => {
  const world = call.get("world");
  const { geography, sharedSpots } = world.places;
  const names = geography.regions.filter(({ id }) => regionIds.includes(id)).map(({ regionDepth3 }) => regionDepth3);
  const found = sharedSpots
    .filter((spot) => isOpen(spot) && spot.status !== "request" && names.includes(spot.regionDepth3 ?? ""))
    .sort((one, other) => other.visits.visitors - one.visits.visitors || one.id - other.id);
  if (!found.length) throw notFound();
  return answerPage(call, found, (spot) => neighborhoodSpotRow(world, spot, customerOf(call)));
};

export const spotGroups = new Hono<ServiceEnv>()
  .get("/customers/me/owned-spot-groups", (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    const owned = world.places.sharedSpots.filter((spot) => isOpen(spot) && spot.ownerId === customer.id);
    if (!owned.length) throw notFound();
    return answerPage(call, owned, (spot) => neighborhoodSpotRow(world, spot, customer));
  })
  .get("/customers/me/neighborhood-spot-groups", (call) => answerNeighborhood(call, requireCustomer(call).regionIds))
  .get("/neighborhood-spot-groups", (call) => answerNeighborhood(call, [numberOf(call, "regionId") ?? 0]))
  /** Spots that have gone: those that the customer owned, or wrote at. */
  .get("/customers/me/extinguished-spot-groups", (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    const { comments, posts } = world.community;
    const isOwn = ({ customerId }: { customerId: number }) => customerId === customer.id;
    const isMeant =
      call.req.query("filterType") === "owner"
        ? ({ ownerId, formerOwnerIds = [] }: SharedSpot) => [ownerId, ...formerOwnerIds].includes(customer.id)
        : ({ id }: SharedSpot) =>
            comments.all.some((comment) => comment.on.kind === "spotGroup" && comment.on.id === id && isOwn(comment)) ||
            posts.all().some((post) => post.spotGroupId === id && !post.isDeleted && isOwn(post));
    const found = world.places.sharedSpots.filter((spot) => spot.status === "extinct" && isMeant(spot));
    if (!found.length) throw notFound();
    return answerRows(
      call,
      found.map((spot) => sharedSpotRow(world, spot, customer)),
    );
  })
  .get("/customers/me/spot-bookmarks", (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    const wantedId = numberOf(call, "spotGroupId");
    const marked = world.places.sharedSpots.filter(
      ({ id, bookmarkedBy }) => bookmarkedBy.has(customer.id) && (wantedId === undefined || wantedId === id),
    );
    if (!marked.length) throw notFound();
    return answerPage(call, marked, (spot): Sent<SpotBookmarkRow> => ({
      id: spot.id,
      createdAt: spot.createdAt,
      spotGroup: sharedSpotRow(world, spot, customer),
    }));
  })
  .post("/customers/me/spot-groups", async (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    const body = await bodyOf(call, { ...positionFields, spotGroupMediaId: whole });
    const position = positionOf(body);
    if (world.places.sharedSpots.some((spot) => isOpen(spot) && distance(spot, position) < CLEARANCE_METRES)) {
      throw new Refusal(400, "다른 동네 스팟과 너무 가까운 곳이에요.");
    }
    spendSpotTicket(world, customer);
    const address = givenAddress(world, body, position);
    const spot: SharedSpot = {
      ...address,
      ...position,
      kind: "shared",
      id: newId(),
      name: `${(address.street ?? address.zibun ?? "").split(" ").slice(2).join(" ")} 앞`,
      media: world.media.row(body.spotGroupMediaId ?? 0) ?? null,
      createdAt: now().toISOString(),
      deletedAt: null,
      status: "request",
      ownerId: customer.id,
      ownerWord: null,
      isGold: false,
      visits: new Visits(),
      bookmarkedBy: new Set(),
    };
    world.places.spotGroups.set(spot.id, spot);
    return answerRow(call, sharedSpotRow(world, spot, customer));
  })
  .get("/customers/me/spot-groups/:id", (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    const place = placeMeant(call);
    return answerRow(
      call,
      place.kind === "station" ? stationRow(world, place, customer) : sharedSpotRow(world, place, customer),
    );
  })
  .put("/customers/me/spot-groups/:id", async (call) => {
    const spot = spotMeant(call);
    if (spot.ownerId !== requireCustomer(call).id) throw new Refusal(403, "스팟의 주인만 쓸 수 있어요.");
    spot.ownerWord = (await bodyOf(call, { description: text })).description ?? null;
    return answerDone(call);
  })
  .post("/customers/me/spot-groups/:id/spot-bookmarks", (call) => {
    const { bookmarkedBy } = placeMeant(call);
    const { id } = requireCustomer(call);
    if (bookmarkedBy.has(id)) throw new Refusal(400, "이미 즐겨찾기한 스팟이에요.");
    bookmarkedBy.add(id);
    return answerDone(call);
  })
  .delete("/customers/me/spot-groups/:id/spot-bookmarks", (call) => {
    placeMeant(call).bookmarkedBy.delete(requireCustomer(call).id);
    return answerDone(call);
  })
  .post("/customers/me/spot-recommendations", (call) => {
    requireCustomer(call);
    return answerDone(call);
  })
  .post("/customers/spot-reports", (call) => {
    requireCustomer(call);
    return answerDone(call);
  })
  .get("/distinct-spot-groups-with-activity-cnt", (call) => {
    const spots = call.get("world").places.sharedSpots.filter(isOpen);
    return answerRows(
      call,
      spots.map(({ id, name, visits }): Sent<SpotGroupActivityCountRow> => ({ id, name, activityCnt: visits.total })),
    );
  })
  .get("/spot-groups-with-customer-info/:id", (call) => {
    const world = call.get("world");
    const place = placeMeant(call);
    const customer = customerOf(call);
    return answerRow(call, {
      ...spotGroupRow(place),
      spots: place.kind === "station" ? stationElement(world, place).spots : [],
      stores: place.kind === "station" ? [] : storesNear(world, place).map(plantingStoreRow),
      totalCheckInCnt: place.visits.total,
      myCheckInCnt: place.visits.of(customer?.id),
      rnk: place.visits.rankOf(customer?.id),
      ...(customer && place.bookmarkedBy.has(customer.id) && { spotBookMarks: { customerId: customer.id } }),
    } satisfies Sent<SpotGroupWithCustomerInfo>);
  })
  /** A station with its slots, or a spot with the stores at which grapes can be planted for it. */
  .get("/spot-groups/:id", (call) => {
    const world = call.get("world");
    const station = world.places.station(idOf(call));
    if (station) return answerRow(call, { ...stationRow(world, station, undefined), stores: [] });
    const spot = spotMeant(call);
    return answerRow(call, {
      ...sharedSpotRow(world, spot, undefined),
      stores: storesNear(world, spot).map(plantingStoreRow),
    } satisfies Sent<PublicSpotGroupRow>);
  });
