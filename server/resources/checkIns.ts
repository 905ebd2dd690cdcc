/*
 * Takes check-ins at personal spots, shared spots and stores, pays for watched advertisements, and
 * reports on past activity. Each check-in route resolves the customer and the place first, then
 * reads the position from the body and hands everything to the check-in rules, which return the
 * activity that becomes the answer. The lists and the dashboard read the activities kept in the
 * world's missions, using the same two predicates to pick check-ins by kind and place.
 */
import { Hono } from "hono";

import type { ActivityDashboardRow, CheckInRow } from "@/api/checkIns";
import type { Sent } from "@/api/sent";

import { bodyOf, text } from "../body";
import { startOfToday } from "../clock";
import {
  answerDone,
  answerPage,
  answerRow,
  type Call,
  idOf,
  notFound,
  requireCustomer,
  type ServiceEnv,
} from "../http";
import { activityRow } from "../rules/missions/activities";
import {
  checkInAtPersonalSpot,
  checkInAtSharedSpot,
  checkInAtStore,
  checkInTheEarlierWay,
  payForAdvertisement,
} from "../rules/missions/checkIns";
import { goldSpotOf } from "../rules/places/sharedSpots";
import type { SpotActivity } from "../world/missions/activities";

/** Check-ins send the position as text. */
const positionOf = async (call: Call) => {
  // A missing or unreadable value becomes NaN rather than 0, so it is not mistaken for a place on
  // the equator.
  const { lat, lng } = await bodyOf(call, { lat: text, lng: text });
  return { lat: Number(lat), lng: Number(lng) };
};

const isCheckIn = ({ type }: SpotActivity) => type === "VirtualCheckIn";

/**
 * Tells the place by which id the activity carries. No filter, "all" or an unknown filter lets
 * every activity through.
 */
const isAt = (activity: SpotActivity, filterType = "all") => {
  if (filterType === "personalSpot") return activity.personalSpotId !== undefined;
  if (filterType === "spotGroup") return activity.spotGroupId !== undefined;
  if (filterType === "store") return activity.storeId !== undefined;
  return true;
};

export const checkIns = new Hono<ServiceEnv>()
  .post("/customers/me/personal-spots/:id/check-in", async (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    const spot = world.places.personalSpots.get(idOf(call));
    // One comparison covers a missing spot and someone else's, since `undefined` differs from the
    // customer's id. Both get the same answer, which does not reveal that another customer's spot
    // exists.
    if (spot?.customerId !== customer.id || spot.deletedAt) throw notFound("없는 스팟이에요.");
    const activity = checkInAtPersonalSpot(world, customer, spot, await positionOf(call));
    return answerRow(call, { ...activityRow(world, activity), point: activity.points } satisfies Sent<CheckInRow>);
  })
  .post("/customers/me/spot-groups/:id/check-in-test", async (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    // This route looks the place up with `sharedSpot`, while the earlier way below goes to
    // `spotGroups` directly, so the two need not accept the same ids.
    const spot = world.places.sharedSpot(idOf(call));
    if (!spot) throw notFound("없는 스팟이에요.");
    const activity = checkInAtSharedSpot(world, customer, spot, await positionOf(call));
    // Unlike the other check-ins, the activity is wrapped in a one-element list, and `goldSpot` is
    // added. The app's two row shapes are not interchangeable.
    return answerRow(call, {
      checkInSpotActivity: { spotActivityList: [activityRow(world, activity)] },
      point: activity.points,
      goldSpot: goldSpotOf(spot),
    });
  })
  .post("/customers/me/spot-groups/:id/check-in", async (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    const place = world.places.spotGroups.get(idOf(call));
    if (!place) throw notFound("없는 스팟이에요.");
    const activity = checkInTheEarlierWay(world, customer, place, await positionOf(call));
    return answerRow(call, { ...activityRow(world, activity), point: activity.points } satisfies Sent<CheckInRow>);
  })
  .post("/customers/me/stores/:id/check-in", async (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    const store = world.places.stores.get(idOf(call));
    // A deleted store remains in the map, so it must be turned away here explicitly.
    if (!store || store.deletedAt) throw notFound("없는 매장이에요.");
    const activity = checkInAtStore(world, customer, store, await positionOf(call));
    return answerRow(call, { ...activityRow(world, activity), point: activity.points } satisfies Sent<CheckInRow>);
  })
  .post("/customers/me/spot-activities/:id/ads-point", (call) => {
    payForAdvertisement(call.get("world"), requireCustomer(call), idOf(call));
    return answerDone(call);
  })
  .get("/customers/me/check-in-activities", (call) => {
    const world = call.get("world");
    const filterType = call.req.query("filterType");
    const found = world.missions
      .activitiesOf(requireCustomer(call))
      .filter((activity) => isCheckIn(activity) && isAt(activity, filterType));
    if (!found.length) throw notFound();
    return answerPage(call, found, (activity) => activityRow(world, activity));
  })
  /** Those at neighbourhood spots, with what was harvested meanwhile. */
  .get("/customers/me/spot-activities-with-child-activities", (call) => {
    const world = call.get("world");
    const found = world.missions
      .activitiesOf(requireCustomer(call))
      .filter((activity) => isCheckIn(activity) && isAt(activity, "spotGroup"));
    if (!found.length) throw notFound();
    return answerPage(call, found, (activity) => activityRow(world, activity));
  })
  .get("/v2/spot-activities/dash-board", (call) => {
    const { missions, places } = call.get("world");
    const midnight = startOfToday().toISOString();
    // ISO timestamps in UTC have a fixed width, so comparing them as text also compares them in
    // time. Activities of all customers count, provided they succeeded and ended since midnight.
    const today = missions.activities.filter(({ isSuccess, endAt }) => isSuccess && endAt && endAt >= midnight);
    const todaysCheckIns = today.filter(isCheckIn);
    const counts = new Map<string, number>();
    // Check-ins whose place has no known region, such as those at personal spots or stores, add to
    // the totals but not to this ranking.
    for (const { spotGroupId = 0 } of todaysCheckIns) {
      const region = places.spotGroups.get(spotGroupId)?.regionDepth3;
      if (region) counts.set(region, (counts.get(region) ?? 0) + 1);
    }
    // Sorted by count, highest first. The sort is stable, so in a tie the region met first wins;
    // with no entries `busiest` is undefined and the name is sent empty.
    const [busiest] = [...counts].sort(([, one], [, other]) => other - one);
    // The slashes keep ids of different kinds apart: personal spot 12 gives "12//", spot group 12
    // gives "/12/" and store 12 gives "//12". Repeated check-ins at one place collapse in the set.
    const spotOf = ({ personalSpotId, spotGroupId, storeId }: SpotActivity) =>
      `${personalSpotId ?? ""}/${spotGroupId ?? ""}/${storeId ?? ""}`;
    return answerRow(call, {
      checkInCnt: todaysCheckIns.length,
      customerCnt: new Set(todaysCheckIns.map(({ customerId }) => customerId)).size,
      dockOnCnt: today.filter(({ type }) => type === "DockOn").length,
      spotGroupCnt: new Set(todaysCheckIns.map(spotOf)).size,
      mostCheckInActiveRegionName: busiest?.[0] ?? "",
    } satisfies ActivityDashboardRow);
  });
