import { Hono } from "hono";

import { bodyOf, flag, oneOf, whole } from "../body";
import {
  answerDone,
  answerPage,
  answerRow,
  type Call,
  flagOf,
  idOf,
  listOf,
  notFound,
  numberOf,
  Refusal,
  requireCustomer,
  type ServiceEnv,
} from "../http";
import { activityRow } from "../rules/missions/activities";
import {
  dockOnOffer,
  dockOnRefusal,
  failActivity,
  paidAlready,
  startDockOn,
  startDockOut,
} from "../rules/missions/dockOn";
import { plantGrapes } from "../rules/missions/grapes";
import type { SpotActivity } from "../world/missions/activities";

/** The caller's own activity that the path names. */
const activityMeant = (call: Call): SpotActivity => {
  const { missions } = call.get("world");
  const activity = missions.activitiesOf(requireCustomer(call)).find(({ id }) => id === idOf(call));
  if (!activity) throw notFound("없는 활동이에요.");
  return activity;
};

/** Keeps the activities that meet every filter of the query. */
const filtered = (call: Call, activities: SpotActivity[]): SpotActivity[] => {
  const type = call.req.query("spotActivityType");
  const types = type ? [type] : listOf(call, "spotActivityTypes");
  const from = call.req.query("activityStartAtFrom");
  const exceptCodes = listOf(call, "exceptReferenceCodes");
  const isNull = (wanted: boolean | undefined, value: unknown) => wanted === undefined || wanted === (value === null);
  const equals = (key: string, value: number | undefined) => {
    const wanted = numberOf(call, key);
    return wanted === undefined || wanted === value;
  };
  const isSuccess = flagOf(call, "isSuccess");
  const isBenefitPaid = flagOf(call, "isBenefitPaid");
  const hasMissionStamp = flagOf(call, "hasMissionStamp");
  return activities.filter(
    (activity) =>
      (!types.length || types.includes(activity.type)) &&
      (!from || (activity.startAt ?? activity.createdAt) >= from) &&
      !exceptCodes.includes(activity.referenceCode ?? "") &&
      isNull(flagOf(call, "isSuccessNull"), activity.isSuccess) &&
      isNull(flagOf(call, "isActivityStartAtNull"), activity.startAt) &&
      (isSuccess === undefined || isSuccess === activity.isSuccess) &&
      // What succeeds is rewarded, with points or with a stamp.
      (isBenefitPaid === undefined || isBenefitPaid === (activity.isSuccess === true)) &&
      (hasMissionStamp === undefined || hasMissionStamp === (activity.hasMissionStamp ?? false)) &&
      equals("id", activity.id) &&
      equals("pmDeviceId", activity.kickboardId) &&
      equals("missionId", activity.missionId) &&
      equals("spotGroupId", activity.spotGroupId) &&
      equals("storeId", activity.storeId),
  );
};

export const spotActivities = new Hono<ServiceEnv>()
  /** Whether the customer may dock this kickboard on from where they stand. */
  .get("/customers/me/dock-on", (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    const board = world.places.kickboardBySerial(call.req.query("pmId") ?? "");
    const position = { lat: numberOf(call, "lat") ?? NaN, lng: numberOf(call, "lng") ?? NaN };
    const refusal = dockOnRefusal(world, customer, board, position) ?? paidAlready(world, customer, board!);
    if (refusal) throw refusal;
    return answerRow(call, dockOnOffer(customer, board!));
  })
  .get("/customers/me/check-dock-on-activity-availability", (call) => {
    const world = call.get("world");
    const board = world.places.kickboards.get(numberOf(call, "pmDeviceId") ?? 0);
    const refusal = dockOnRefusal(world, requireCustomer(call), board);
    if (refusal) throw refusal;
    return answerDone(call);
  })
  .get("/customers/me/spot-activities", (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    const candidates = flagOf(call, "includeOtherPeople")
      ? world.missions.activities
      : world.missions.activitiesOf(customer);
    const found = filtered(call, candidates);
    if (!found.length) throw notFound();
    if (call.req.query("direction") === "ASC") found.reverse();
    return answerPage(call, found, (activity) => activityRow(world, activity));
  })
  /** Development builds of the app forget a customer's failures before they try again. */
  .delete("/customers/me/spot-activities", (call) => {
    if (process.env.NODE_ENV === "production") throw notFound();
    const { activities } = call.get("world").missions;
    const { id } = requireCustomer(call);
    for (let index = activities.length - 1; index >= 0; index--) {
      const { customerId, isSuccess } = activities[index];
      if (customerId === id && isSuccess === false) activities.splice(index, 1);
    }
    return answerDone(call);
  })
  .post("/customers/me/spot-activities-with-loading", async (call) => {
    const world = call.get("world");
    const { pmDeviceId = 0, isGoldenActivity = false } = await bodyOf(call, {
      pmDeviceId: whole,
      isGoldenActivity: flag,
    });
    const wish = { kickboardId: pmDeviceId, isGolden: isGoldenActivity };
    return answerRow(call, activityRow(world, startDockOn(world, requireCustomer(call), wish)));
  })
  .post("/customers/me/spot-activities", async (call) => {
    const world = call.get("world");
    const { pmDeviceId = 0, spotActivityType = "DockOut" } = await bodyOf(call, {
      pmDeviceId: whole,
      spotActivityType: oneOf(["DockOn", "DockOnForPmService", "DockOut", "DockOutForPmService"]),
    });
    const customer = requireCustomer(call);
    const started =
      spotActivityType === "DockOn"
        ? startDockOn(world, customer, { kickboardId: pmDeviceId, isGolden: false })
        : startDockOut(world, customer, { kickboardId: pmDeviceId, type: spotActivityType });
    return answerRow(call, activityRow(world, started));
  })
  .post("/customers/me/store-planting-spot-activities", async (call) => {
    const world = call.get("world");
    const { requestSpotGroupId = 0, storeId = 0 } = await bodyOf(call, { requestSpotGroupId: whole, storeId: whole });
    const planting = plantGrapes(world, requireCustomer(call), { spotGroupId: requestSpotGroupId, storeId });
    return answerRow(call, activityRow(world, planting));
  })
  .get("/customers/me/spot-activities/:id", (call) =>
    answerRow(call, activityRow(call.get("world"), activityMeant(call))),
  )
  .put("/customers/me/spot-activities/:id/fail", (call) => {
    const world = call.get("world");
    const activity = activityMeant(call);
    if (!activity.endAt) failActivity(world, activity);
    return answerRow(call, activityRow(world, activity));
  })
  .put("/customers/me/spot-activities/:id/set-reference-code-null", (call) => {
    const activity = activityMeant(call);
    if (activity.endAt) {
      throw new Refusal(400, "이미 종료된 활동이에요.", {
        errorCode: "CANNOT_DELETE_REFERENCE_CODE_ENDED_SPOT_ACTIVITY",
      });
    }
    activity.referenceCode = null;
    return answerRow(call, activityRow(call.get("world"), activity));
  })
  .put("/customers/me/spot-activities/:id/success-media", async (call) => {
    const activity = activityMeant(call);
    activity.successMediaId = (await bodyOf(call, { successMediaId: whole })).successMediaId;
    return answerRow(call, activityRow(call.get("world"), activity));
  });
