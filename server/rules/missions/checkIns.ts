import { SPOT_CHECKIN_BOUNDARY_METER } from "@/constants/limits";

import { ago, MINUTE, now } from "../../clock";
import type { World } from "../../world";
import type { Customer } from "../../world/customers";
import type { SpotActivity } from "../../world/missions/activities";
import { distance, type Position } from "../../world/places/geography";
import type { Station } from "../../world/places/kickboards";
import type { PersonalSpot } from "../../world/places/personalSpots";
import type { Place } from "../../world/places/place";
import type { SharedSpot } from "../../world/places/sharedSpots";
import type { Store } from "../../world/places/stores";
import { notFound, Refusal } from "../../world/refusals";
import { earnPoints, isPaidForCheckIns, notePaidCheckIn } from "../customers";
import { payOwner } from "../places/rankings";
import { takesCheckIns } from "../places/sharedSpots";
import { giveStamp } from "../rewards/stamps";
import { addActivity } from "./activities";
import { harvest } from "./goAroundTown";
import { harvestGrapes } from "./grapes";

const requireNear = (place: Place, position: Position) => {
  // Written so that a position that is no number is refused too.
  if (!(distance(place, position) < SPOT_CHECKIN_BOUNDARY_METER)) {
    throw new Refusal(400, "체크인은 스팟 근처에서 할 수 있어요", { errorCode: "NEED_MORE_CLOSE_DISTANCE_METER" });
  }
};

const requireFirstToday = ({ visits }: Place, customer: Customer) => {
  if (visits.hasBeenToday(customer.id))
    throw new Refusal(400, "오늘은 이미 체크인한 스팟이에요.\n내일 다시 체크인해 주세요.");
};

/** Where a check-in takes place: at one of the three. */
type Visited = { personalSpot?: PersonalSpot; spotGroup?: SharedSpot; store?: Store };

const placeOf = ({ personalSpot, spotGroup, store }: Visited): Place => (personalSpot ?? spotGroup ?? store)!;

const named = (place: Place | undefined) => place && { id: place.id, name: place.name };

/** Writes a check-in into the place, the history and the stamp board; the points are the caller's to pay. */
export const recordCheckIn = (
  world: World,
  customer: Customer,
  visited: Visited,
  { points, at = now() }: { points: number; at?: Date },
): SpotActivity => {
  const { personalSpot, spotGroup, store } = visited;
  const time = at.toISOString();
  const activity = addActivity(world, customer, {
    type: "VirtualCheckIn",
    startAt: time,
    endAt: time,
    isSuccess: true,
    points,
    personalSpotId: personalSpot?.id,
    spotGroupId: spotGroup?.id,
    storeId: store?.id,
  });
  placeOf(visited).visits.add(customer.id, at);
  customer.checkInCnt += 1;
  const checkIn = {
    id: activity.id,
    personalSpot: named(personalSpot),
    spotGroup: named(spotGroup),
    store: named(store),
  };
  giveStamp(world, customer, checkIn, at);
  return activity;
};

/** A check-in of now, paid unless the day's paid ones have been made; the history names it by its `kind`. */
const checkIn = (
  world: World,
  customer: Customer,
  visited: Visited,
  { position, points, kind }: { position: Position; points: number; kind: string },
): SpotActivity => {
  const place = placeOf(visited);
  requireNear(place, position);
  requireFirstToday(place, customer);
  const activity = recordCheckIn(world, customer, visited, { points: isPaidForCheckIns(customer) ? points : 0 });
  if (activity.points > 0) {
    notePaidCheckIn(customer);
    earnPoints(customer, {
      amount: activity.points,
      description: place.name,
      subDescription: `${kind} 체크인`,
      picture: place.media ?? undefined,
      spotActivityId: activity.id,
    });
  }
  return activity;
};

export const checkInAtPersonalSpot = (world: World, customer: Customer, spot: PersonalSpot, position: Position) => {
  const points = world.content.points.personalSpotCheckInPoint;
  return checkIn(world, customer, { personalSpot: spot }, { position, points, kind: "내 스팟" });
};

export const checkInAtSharedSpot = (world: World, customer: Customer, spot: SharedSpot, position: Position) => {
  if (!takesCheckIns(spot)) throw new Refusal(400, "체크인할 수 없는 스팟이에요.");
  const points = world.content.points.spotGroupCheckInPoint;
  const activity = checkIn(world, customer, { spotGroup: spot }, { position, points, kind: "동네 스팟" });
  harvest(world, customer, activity);
  harvestGrapes(world, customer, activity);
  payOwner(world, spot, customer);
  // One that was about to go for want of visitors stays.
  spot.status = "visible";
  return activity;
};

const PAUSE_MINUTES = 10;

/** The earlier check-in: also at stations, and again after ten minutes, though only the day's first one pays. */
export const checkInTheEarlierWay = (
  world: World,
  customer: Customer,
  place: SharedSpot | Station,
  position: Position,
): SpotActivity => {
  if (place.kind === "shared" && !place.visits.hasBeenToday(customer.id)) {
    return checkInAtSharedSpot(world, customer, place, position);
  }
  requireNear(place, position);
  const lately = ago(PAUSE_MINUTES * MINUTE).toISOString();
  const isTooSoon = world.missions
    .activitiesOf(customer)
    .some(
      ({ type, spotGroupId, endAt }) =>
        (type === "VirtualCheckIn" || type === "DockCheckIn") && spotGroupId === place.id && endAt && endAt > lately,
    );
  if (isTooSoon) throw new Refusal(400, "이미 체크인 한 스팟이에요");
  if (place.kind === "shared") {
    const activity = recordCheckIn(world, customer, { spotGroup: place }, { points: 0 });
    harvestGrapes(world, customer, activity);
    return activity;
  }
  place.visits.add(customer.id);
  const time = now().toISOString();
  return addActivity(world, customer, {
    type: "DockCheckIn",
    startAt: time,
    endAt: time,
    isSuccess: true,
    spotGroupId: place.id,
  });
};

export const checkInAtStore = (world: World, customer: Customer, store: Store, position: Position) => {
  if (!store.takesCheckIns) throw new Refusal(400, "체크인할 수 없는 매장이에요.");
  return checkIn(world, customer, { store }, { position, points: store.paidCash, kind: "매장 스팟" });
};

const ADVERTISEMENT = { description: "광고 시청", amount: 10 };

/** Pays, once for each check-in, for the advertisement that was watched after it. */
export const payForAdvertisement = (world: World, customer: Customer, activityId: number) => {
  const isCheckIn = ({ id, type }: SpotActivity) => id === activityId && type === "VirtualCheckIn";
  if (!world.missions.activitiesOf(customer).some(isCheckIn)) throw notFound("없는 체크인이에요.");
  const isPaid = customer.pointHistories.some(
    ({ spotActivityId, description }) => spotActivityId === activityId && description === ADVERTISEMENT.description,
  );
  if (isPaid) throw new Refusal(400, "이미 받은 포인트예요.");
  earnPoints(customer, { ...ADVERTISEMENT, spotActivityId: activityId });
};
