/*
 * Serves the rides in which a customer takes a targeted kickboard to a station for a reward:
 * picking a target, reserving, scanning, riding, parking and looking back. A target links one
 * kickboard to several stations, and most answers join the target, its board and a station from
 * the world's places. Handlers parse the call and shape rows, while the plus rules create and
 * change reservations and rides. A ride collects the rider's positions in its trail until it is
 * stopped. Licence certification is mounted beside these routes and adds the customer to the
 * licensed set.
 */
import { Hono } from "hono";

import type {
  DriversLicense,
  LicenceStateRow,
  PlusActivityRow,
  PlusAttendance,
  PlusErrorReport,
} from "@/api/dockOnPlus";
import type { Sent } from "@/api/sent";
import type { ActivityHistoryDetailRow, OnGoingRow, PmDetailRow, TargetStationRow } from "@/models";
import { isInMultiPolygon } from "@/utils/geometry";

import { bodyOf, many, number, text, whole } from "../body";
import { now } from "../clock";
import {
  answerDone,
  answerRow,
  answerRows,
  type Call,
  idOf,
  notFound,
  numberOf,
  Refusal,
  requireCustomer,
  type ServiceEnv,
} from "../http";
import { isPlausibleLicence } from "../rules/missions/licence";
import {
  cancelReservation,
  countAttendance,
  forceEnd,
  parkingStatus,
  plusRefusal,
  progressWith,
  requireStake,
  reserve,
  rideOf,
  startRide,
  stopRide,
  targetOf,
  underWay,
} from "../rules/missions/plus";
import { freeSlotsOf, kickboardRow } from "../rules/places/kickboards";
import type { World } from "../world";
import type { Customer } from "../world/customers";
import type { PlusTarget } from "../world/missions/plus";
import { distance, type Position } from "../world/places/geography";
import type { Kickboard } from "../world/places/kickboards";

/**
 * The `!` relies on each target's kickboard staying in the map; removing a board without its
 * target would break the rows built from it.
 */
const boardOf = (world: World, { kickboardId }: PlusTarget): Kickboard => world.places.kickboards.get(kickboardId)!;

/**
 * 250 metres a minute is 15 km/h; the walking pace below, 75, is 4.5 km/h.
 */
const RIDING_METRES_PER_MINUTE = 250;
const WALKING_METRES_PER_MINUTE = 75;

/** The way along the streets, which run north and east: longer than the straight line, with one corner. */
const wayBetween = (from: Position, to: Position) => {
  // The corner takes the goal's latitude and the start's longitude, so the way runs north or south
  // first and then east or west. Legs of 300 and 400 metres make 700, where the straight line is
  // 500.
  const corner = { lat: to.lat, lng: from.lng };
  return { corner, metres: Math.round(distance(from, corner) + distance(corner, to)) };
};

const targetStationRows = (world: World, target: PlusTarget): TargetStationRow[] => {
  const board = boardOf(world, target);
  // One row per station, each repeating the same kickboard. The row's `id` is that of the target's
  // station entry, not of the station, whose own id is in `spotGroup`.
  return target.stations.map(({ id, stationId, rewardValue, limitMinutes }) => {
    const station = world.places.station(stationId)!;
    const { corner, metres } = wayBetween(board, station);
    const straight = Math.round(distance(board, station));
    // Durations are whole minutes rounded up: 700 metres at 250 a minute is 2.8, sent as 3. The
    // path is sent as JSON text and holds just the corner, without the two ends.
    return {
      id,
      rewardValue,
      activityLimitTime: limitMinutes,
      movingDistance: metres,
      movingDuration: Math.ceil(metres / RIDING_METRES_PER_MINUTE),
      linealDistance: straight,
      linealDuration: Math.ceil(straight / RIDING_METRES_PER_MINUTE),
      movingPaths: JSON.stringify([corner]),
      spotGroup: { id: station.id, name: station.name, lat: station.lat, lng: station.lng },
      targetPm: {
        id: target.id,
        pmLat: board.lat,
        pmLng: board.lng,
        pmDevice: { pmId: board.serial, pmCompany: { pmCompanyEnum: board.company } },
      },
    };
  });
};

/** The kickboard, one of its stations (the recommended one unless another is named), and the customer. */
const detailRow = (call: Call, customer: Customer): Sent<PmDetailRow> => {
  const world = call.get("world");
  const { geography } = world.places;
  const target = targetOf(world, numberOf(call, "targetPmId") ?? 0);
  const board = boardOf(world, target);
  const wantedId = numberOf(call, "spotGroupId");
  // An absent or unknown station falls back to the first, which is the recommended one. This needs
  // every target to have at least one station.
  const goal = target.stations.find(({ stationId }) => stationId === wantedId) ?? target.stations[0];
  const station = world.places.station(goal.stationId)!;
  // Without a position the customer is placed at the kickboard itself, which makes the walk 0
  // metres long.
  const here = { lat: numberOf(call, "lat") ?? board.lat, lng: numberOf(call, "lng") ?? board.lng };
  const { reservation, ride } = underWay(world, customer);
  // The walk is measured in a straight line, the ride below along the streets. Both times go out
  // as unrounded minutes: 150 metres on foot is 2, 100 is 1.33.
  const walk = distance(here, board);
  const { metres } = wayBetween(board, station);
  return {
    pmDevice: {
      id: board.id,
      pmId: board.serial,
      targetPmId: target.id,
      pmCompanyEnum: board.company,
      rewardValue: goal.rewardValue,
      deviceType: "일반",
      address: geography.addressAt(board),
      battRate: board.battery,
      pmLat: board.lat,
      pmLng: board.lng,
      distanceToDevice: Math.round(walk),
      timeToDevice: walk / WALKING_METRES_PER_MINUTE,
      pmServerDevice: kickboardRow(world, board).pmServerDevice,
    },
    spotGroup: {
      id: station.id,
      name: station.name,
      address: { street: station.street, zibun: station.zibun },
      media: station.media,
      lat: station.lat,
      lng: station.lng,
      emptySlotCnt: freeSlotsOf(station).length,
      isRecommend: goal === target.stations[0],
      distanceToSpotGroup: metres,
      timeToSpotGroup: metres / RIDING_METRES_PER_MINUTE,
    },
    customer: {
      address: geography.addressAt(here),
      progressStatus: progressWith(world, customer, target.id),
      limitTime: 10,
      onGoingReservation: reservation ? { id: reservation.id } : null,
      onGoingActivity: ride ? { id: ride.id } : null,
    },
  };
};

/**
 * Rides and reservations share the three fields it reads, so one function builds the row for
 * either.
 */
const entryRow = (
  world: World,
  { id, createdAt, targetId }: { id: number; createdAt: string; targetId: number },
): OnGoingRow => {
  const board = boardOf(world, targetOf(world, targetId));
  return {
    id,
    createdAt,
    pmId: board.serial,
    pmCompanyEnum: board.company,
    targetPmId: targetId,
    pmLat: board.lat,
    pmLng: board.lng,
  };
};

/** Finished rides, the newest first. */
const finishedRides = ({ missions }: World, customer: Customer) =>
  missions.rides
    .filter((ride) => ride.customerId === customer.id && ride.isSuccess !== null && !ride.hasUnlockFailed)
    .reverse();

/**
 * A missing coordinate becomes NaN instead of 0, so it cannot pass for a real place; comparing a
 * distance computed from it gives false.
 */
const positionOf = ({ customerLat, customerLng }: { customerLat?: number; customerLng?: number }): Position => ({
  lat: customerLat ?? NaN,
  lng: customerLng ?? NaN,
});

/**
 * Shared by reserving, starting, stopping and reporting a location; each handler picks out the
 * fields it needs.
 */
const wishFields = { eventTargetId: whole, spotGroupId: whole, customerLat: number, customerLng: number };

/**
 * The `satisfies` ties the parser to the app's type: a field added to `DriversLicense` fails to
 * compile until it is listed here.
 */
const licenceFields = {
  name: text,
  jumin: text,
  lncAreaNumber: text,
  lncYearNumber: text,
  lncSerialNumber: text,
  lncNumber: text,
  pwdSerialNumber: text,
} satisfies Record<keyof DriversLicense, unknown>;

/**
 * Returns quietly for a plausible licence and throws otherwise, so callers must await it before
 * recording anything.
 */
const requirePlausible = async (call: Call) => {
  if (isPlausibleLicence(await bodyOf(call, licenceFields))) return;
  throw new Refusal(400, "운전면허 정보가 일치하지 않아요.", { errorCode: "DRIVING_LICENCE_CERTIFICATE_FAIL_001" });
};

const reportFields = {
  targetPmId: whole,
  reason: text,
  reasonDetail: text,
  mediaIds: many(whole),
  spotGroupId: whole,
  stationName: text,
} satisfies Record<keyof PlusErrorReport, unknown>;

const plus = new Hono<ServiceEnv>()
  .post("/customer/registApplicant", (call) => {
    requireCustomer(call);
    return answerDone(call);
  })
  .get("/customer/license", (call) => {
    const { id, agreedTermsIds } = requireCustomer(call);
    // Terms still to be agreed to are the plus terms whose ids the customer has not accepted; an
    // empty list means nothing is outstanding.
    const { content, missions } = call.get("world");
    return answerRow(call, {
      isDrivingLicenseCertificated: missions.licensed.has(id),
      shouldAgreeTermsList: content.terms
        .filter((terms) => terms.isPlus && !agreedTermsIds.includes(terms.id))
        .map((terms) => ({ id: terms.id })),
    } satisfies LicenceStateRow);
  })
  // Whatever is written on the licence is taken; the certification judges it.
  .post("/customer/license", (call) => {
    requireCustomer(call);
    return answerDone(call);
  })
  .get("/customer/checkLimitAt", (call) => answerRow(call, parkingStatus(call.get("world"), requireCustomer(call))))
  .get("/pm/getPmDetailNew", (call) => answerRow(call, detailRow(call, requireCustomer(call))))
  .get("/pm/getPmDetail", (call) => answerRow(call, detailRow(call, requireCustomer(call))))
  .get("/pm/getTargetStation/:id", (call) => {
    const world = call.get("world");
    return answerRows(call, targetStationRows(world, targetOf(world, idOf(call))));
  })
  .get("/pm/getProgressStatus/:id", (call) =>
    answerRow(call, progressWith(call.get("world"), requireCustomer(call), idOf(call))),
  )
  .post("/check/statusOfCustomerEventAttending", async (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    // The target itself is not used; the lookup runs first so that its refusal comes before the
    // attendance is counted.
    targetOf(world, (await bodyOf(call, { targetPmId: whole })).targetPmId ?? 0);
    // The app expects the counts as JSON text inside `message`, not as a nested object.
    const message = JSON.stringify(countAttendance(world, customer));
    return answerRow(call, { isAvailableParticipate: true, errorCode: null, message } satisfies Sent<
      Omit<PlusAttendance, "message"> & { message: string }
    >);
  })
  .post("/reservation/registReservation", async (call) => {
    // The rest pattern gathers the two customer coordinates that remain once the ids are taken
    // out, ready for `positionOf`.
    const { eventTargetId = 0, spotGroupId = 0, ...position } = await bodyOf(call, wishFields);
    const { id } = reserve(call.get("world"), requireCustomer(call), {
      targetId: eventTargetId,
      stationId: spotGroupId,
      position: positionOf(position),
    });
    return answerRow(call, { reservationId: id });
  })
  .post("/reservation/cancelReservation", async (call) => {
    const { reservationId = 0 } = await bodyOf(call, { reservationId: whole });
    cancelReservation(call.get("world"), requireCustomer(call), reservationId);
    return answerDone(call);
  })
  /** Whether the scanned kickboard is the picked one, and may be ridden. */
  .get("/activity/validate", (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    const { qrPmId = "", pickedPmId } = call.req.query();
    const board = world.places.kickboardBySerial(qrPmId);
    // For an unknown serial `board?.id` is undefined and no target matches, so a target found here
    // also proves that the board exists.
    const target = [...world.missions.plusTargets.values()].find(({ kickboardId }) => kickboardId === board?.id);
    const { reservation } = underWay(world, customer);
    // With a reservation open, scanning a kickboard that is no target is refused as well, since an
    // undefined id differs from the reserved one.
    if (reservation && reservation.targetId !== target?.id) {
      throw new Refusal(400, "예약한 킥보드와 다른 킥보드예요.", { errorCode: "DIFFERENT_DEVICE_WITH_RESERVATION" });
    }
    if (target && (board!.isStopped || !board!.isActivated)) {
      // Runs before the throw, so whatever the customer has under way is ended even though the
      // request itself is refused.
      forceEnd(world, customer, "PM_COMPANY_ISSUE");
      throw new Refusal(400, "킥보드의 이용이 일시적으로 중단되었어요.", {
        errorCode: "CANNOT_START_ACTIVITY_BECAUSE_OF_PM_COMPANY_ISSUE",
      });
    }
    // The rules return the refusal instead of throwing it, so it has to be thrown here. Without a
    // target there is nothing to judge and the check is skipped.
    const refusal = target && plusRefusal(world, customer, target);
    if (refusal) throw refusal;
    // Comes last, so a customer who also has a problem with the kickboard hears about that first.
    requireStake(customer);
    // A kickboard that is no target is not an error: the answer is false with a null target id.
    return answerRow(call, {
      isSameDevice: target !== undefined && qrPmId === pickedPmId,
      targetPmId: target?.id ?? null,
    });
  })
  /** Whether a kickboard may be rented: not while it is in the customer's own ride. */
  .get("/activity/dockOnForPmService", (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    const { ride } = underWay(world, customer);
    // Compares serials, because the app sends the scanned serial as `pmId`. A ride on a different
    // kickboard does not stand in the way.
    if (ride && boardOf(world, targetOf(world, ride.targetId)).serial === call.req.query("pmId")) {
      throw new Refusal(400, "진행중인 zuva 플러스를 완료해 주세요.", {
        errorCode: "CANNOT_START_ACTIVITY_BECAUSE_OF_MY_PLUS_ACTIVITY",
      });
    }
    return answerDone(call);
  })
  .post("/activity/startActivity", async (call) => {
    // Starting names the target alone; the station is not passed on, even if the body carries
    // `spotGroupId`.
    const { eventTargetId = 0, ...position } = await bodyOf(call, wishFields);
    const { id } = startRide(call.get("world"), requireCustomer(call), {
      targetId: eventTargetId,
      position: positionOf(position),
    });
    return answerRow(call, { data: { activityId: id } });
  })
  .post("/activity/stopActivity", async (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    const { activityId = 0, customerLat, customerLng } = await bodyOf(call, { ...wishFields, activityId: whole });
    // The last position is optional. When sent, it joins the trail before `stopRide` runs, so that
    // the rules see where the rider ended up.
    if (customerLat && customerLng) {
      const { trail } = rideOf(world, customer, activityId);
      trail.push({ lat: customerLat, lng: customerLng, at: now().toISOString() });
    }
    stopRide(world, customer, activityId);
    return answerDone(call);
  })
  .post("/activity/notifyParkingTrip", async (call) => {
    const { activityId = 0, mediaId } = await bodyOf(call, { activityId: whole, mediaId: whole });
    // Sending no `mediaId` clears a photo recorded earlier.
    rideOf(call.get("world"), requireCustomer(call), activityId).photoMediaId = mediaId ?? null;
    return answerDone(call);
  })
  .post("/activity/:id/locations", async (call) => {
    const { lat, lng } = positionOf(await bodyOf(call, wishFields));
    // The time comes from the server's clock, not from the phone, so the points of a trail are
    // stamped in the order they arrive.
    rideOf(call.get("world"), requireCustomer(call), idOf(call)).trail.push({ lat, lng, at: now().toISOString() });
    return answerDone(call);
  })
  .get("/activity/me/:id", (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    const { id, activeStartAt, deviceStatus, status } = rideOf(world, customer, idOf(call));
    return answerRow(call, { activityId: id, activeStartAt, deviceStatus, status } satisfies Sent<PlusActivityRow>);
  })
  /** In what kind of area a kickboard stands: during a ride, where its rider is. */
  .get("/activity/locationPointInfo/:pmId", (call) => {
    const world = call.get("world");
    const { places } = world;
    const name = call.req.param("pmId");
    const board = places.kickboardBySerial(name) ?? places.kickboards.get(Number(name));
    if (!board) throw notFound("등록되지 않은 킥보드예요.");
    const { ride } = underWay(world, requireCustomer(call));
    // The newest trail point wins over the board's stored position. A ride with an empty trail
    // falls back to the board, just like no ride at all.
    const { lat, lng } = ride?.trail.at(-1) ?? board;
    // One zone containing the point is enough to forbid parking there.
    const isForbidden = places.noParkingZones.some(({ geoPolygon }) =>
      isInMultiPolygon({ latitude: lat, longitude: lng }, geoPolygon.coordinates),
    );
    return answerRow(call, { area_type: isForbidden ? "NO_PARKING" : "PARKING" });
  })
  .get("/activity/coupon/:id", (call) => {
    const world = call.get("world");
    const ride = rideOf(world, requireCustomer(call), idOf(call));
    // A failed ride gets no coupon, but one still under way passes, since its `isSuccess` is null
    // and not false. The kickboard must also belong to the one company named here.
    if (ride.isSuccess === false || boardOf(world, targetOf(world, ride.targetId)).company !== "gbike") {
      throw notFound("받을 수 있는 쿠폰이 없어요.");
    }
    // The code is derived from the ride id, so asking again gives the same one. Ride 5 gives
    // 39595, padded to "ZK0000039595"; longer products keep their last ten digits.
    return answerRow(
      call,
      `ZK${String(ride.id * 7919)
        .padStart(10, "0")
        .slice(-10)}`,
    );
  })
  .get("/coupon/availableCoupon", (call) => answerDone(call))
  .get("/activity/list", (call) => {
    const world = call.get("world");
    const rides = finishedRides(world, requireCustomer(call));
    const page = numberOf(call, "page") ?? 1;
    const pageSize = numberOf(call, "pageSize") ?? 10;
    // Counted over all finished rides before the page is cut, so the totals stay the same from
    // page to page.
    const successCnt = rides.filter(({ isSuccess }) => isSuccess).length;
    // Pages count from 1: page 2 of size 10 takes rides 10 to 19 of the list, newest first.
    return answerRow(call, {
      successCnt,
      failCnt: rides.length - successCnt,
      activityList: rides
        .slice((page - 1) * pageSize, page * pageSize)
        .map((ride) => ({ ...entryRow(world, ride), isSuccess: ride.isSuccess })),
    });
  })
  .get("/activity/ongoing", (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    const { reservation, ride } = underWay(world, customer);
    // Both keys are sent even when nothing is under way, as null.
    return answerRow(call, {
      onGoingActivity: ride ? entryRow(world, ride) : null,
      onGoingReservation: reservation ? entryRow(world, reservation) : null,
    });
  })
  .get("/activity/detailNew/:id", (call) => {
    const world = call.get("world");
    const ride = rideOf(world, requireCustomer(call), idOf(call));
    const target = targetOf(world, ride.targetId);
    const board = boardOf(world, target);
    // Taken from the target, not the ride, so the station at the top of the list need not be the
    // one flagged as recommended.
    const recommended = target.stations[0].stationId;
    // Where it was parked, or was to be, stands first.
    const stationIds = [ride.stationId, ...target.stations.map(({ stationId }) => stationId)];
    // The set keeps the first occurrence of each id: a ride to station 7 with target stations 3, 7
    // and 9 lists 7, 3, 9.
    return answerRow(call, {
      isSuccess: ride.isSuccess,
      rewardValue: ride.rewardValue,
      limitTime: ride.limitMinutes,
      createdAt: ride.createdAt,
      device: {
        id: board.id,
        pmId: board.serial,
        pmCompanyEnum: board.company,
        battRate: board.battery,
        pmLat: board.lat,
        pmLng: board.lng,
        address: world.places.geography.addressAt(board),
      },
      spotGroups: [...new Set(stationIds)].map((stationId) => {
        // The `!` needs every station named by a ride or target to remain in the world, even for
        // old rides.
        const { id, name, lat, lng, media, street, zibun } = world.places.station(stationId)!;
        return { id, name, lat, lng, media, address: { street, zibun }, isRecommend: id === recommended };
      }),
    } satisfies Sent<ActivityHistoryDetailRow>);
  })
  .post("/board/registBoard", async (call) => {
    requireCustomer(call);
    await bodyOf(call, reportFields);
    return answerDone(call);
  });

/**
 * Mounts the plus routes under their prefix; the certification keeps a path of its own outside it.
 */
export const dockOnPlus = new Hono<ServiceEnv>()
  .route("/rozode-vuzed-plus", plus)
  .post("/public-external-interface/driverlicense/validate", async (call) => {
    const { id } = requireCustomer(call);
    // Must finish before the next step, since its throw is what keeps a customer with an
    // implausible licence out of the licensed set. Certifying twice leaves the set unchanged.
    await requirePlausible(call);
    call.get("world").missions.licensed.add(id);
    return answerDone(call);
  });
