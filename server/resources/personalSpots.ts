import { Hono } from "hono";

import { MOST_PERSONAL_SPOTS, PERSONAL_SPOT_BOUNDARY_METER } from "@/constants/limits";

import { bodyOf, orNull, text, whole } from "../body";
import { now } from "../clock";
import {
  answerDone,
  answerRow,
  answerRows,
  type Call,
  idOf,
  notFound,
  Refusal,
  requireCustomer,
  type ServiceEnv,
} from "../http";
import { personalSpotRow, personalSpotsOf, removeNotesAt } from "../rules/places/personalSpots";
import { newId } from "../world/ids";
import { distance, type Position } from "../world/places/geography";
import type { PersonalSpot } from "../world/places/personalSpots";
import { Visits } from "../world/places/place";
import { givenAddress, positionFields, positionOf } from "./placeBodies";

// A picture of null takes the old one away.
const spotFields = { ...positionFields, name: text, personalSpotMediaId: orNull(whole) };

/** The caller's own spot that the path names. */
const spotMeant = (call: Call) => {
  const customer = requireCustomer(call);
  const spot = call.get("world").places.personalSpots.get(idOf(call));
  if (spot?.customerId !== customer.id || spot.deletedAt) throw notFound("없는 스팟이에요.");
  return spot;
};

/** Own spots keep their distance from each other; one that moves is not in its own way. */
const requireRoom = (others: PersonalSpot[], position: Position) => {
  if (others.some((spot) => distance(spot, position) < PERSONAL_SPOT_BOUNDARY_METER)) {
    throw new Refusal(400, "내 스팟과 너무 가까운 곳이에요.");
  }
};

const nameOf = (name: string | undefined) => {
  if (!name?.trim()) throw new Refusal(400, "스팟 이름을 입력해 주세요.");
  return name.trim();
};

export const personalSpots = new Hono<ServiceEnv>()
  .get("/customers/me/personal-spots", (call) => {
    const world = call.get("world");
    const spots = personalSpotsOf(world, requireCustomer(call));
    if (!spots.length) throw notFound();
    const isRising = call.req.query("idSortDirection") === "ASC";
    spots.sort((one, other) => (isRising ? one.id - other.id : other.id - one.id));
    return answerRows(
      call,
      spots.map((spot) => personalSpotRow(world, spot)),
    );
  })
  .get("/customers/me/personal-spots/:id", (call) =>
    answerRow(call, personalSpotRow(call.get("world"), spotMeant(call))),
  )
  .post("/customers/me/personal-spots", async (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    const body = await bodyOf(call, spotFields);
    const position = positionOf(body);
    const mine = personalSpotsOf(world, customer);
    if (mine.length >= MOST_PERSONAL_SPOTS) throw new Refusal(400, "내 스팟은 5개까지 만들 수 있어요.");
    requireRoom(mine, position);
    const spot = {
      ...givenAddress(world, body, position),
      ...position,
      id: newId(),
      customerId: customer.id,
      name: nameOf(body.name),
      media: world.media.row(body.personalSpotMediaId ?? 0) ?? null,
      createdAt: now().toISOString(),
      deletedAt: null,
      visits: new Visits(),
    };
    world.places.personalSpots.set(spot.id, spot);
    return answerRow(call, personalSpotRow(world, spot));
  })
  .put("/customers/me/personal-spots/:id", async (call) => {
    const world = call.get("world");
    const spot = spotMeant(call);
    const body = await bodyOf(call, spotFields);
    const name = body.name === undefined ? spot.name : nameOf(body.name);
    if (body.lat !== undefined) {
      const position = positionOf(body);
      requireRoom(
        personalSpotsOf(world, requireCustomer(call)).filter(({ id }) => id !== spot.id),
        position,
      );
      Object.assign(spot, givenAddress(world, body, position), position);
    }
    spot.name = name;
    if (body.personalSpotMediaId !== undefined) spot.media = world.media.row(body.personalSpotMediaId ?? 0) ?? null;
    return answerRow(call, personalSpotRow(world, spot));
  })
  .delete("/customers/me/personal-spots/:id", (call) => {
    const spot = spotMeant(call);
    spot.deletedAt = now().toISOString();
    removeNotesAt(call.get("world"), spot);
    return answerDone(call);
  });
