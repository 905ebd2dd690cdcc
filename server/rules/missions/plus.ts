/*
 * Keeps the rules of a paid kickboard mission: a customer may reserve a board, stakes points to
 * ride it, and gets them back with a reward for parking in a target station. Reservations and
 * rides are appended to lists in the world and changed in place; a reservation is open while its
 * status is "예약중", a ride while isSuccess is null. What is current is derived from the last
 * entries of both lists, so their order and ids matter. Endings come from direct calls or from a
 * periodic settling that applies unlocking, parking and time limits at the moments they were due.
 */
import type { PlusCounters, PlusParkingStatusRow } from "@/api/dockOnPlus";
import type { Sent } from "@/api/sent";
import type {
  PlusParkingActivityType as RideStatus,
  PlusParkingReservationType as ReservationStatus,
} from "@/constants";
import type { CustomerDetail } from "@/models";

import { isPast, koreanDay, MINUTE, now, passedAt } from "../../clock";
import type { World } from "../../world";
import type { Customer } from "../../world/customers";
import { newId } from "../../world/ids";
import type { PlusRide, PlusTarget, Reservation } from "../../world/missions/plus";
import { distance } from "../../world/places/geography";
import { notFound, Refusal } from "../../world/refusals";
import { earnPoints, notify } from "../customers";
import { dock, usesOf } from "../places/kickboards";

/** What a ride costs until it succeeds. */
const STAKE = 1000;
/**
 * Sets the deadline of a reservation and is also what the app is told as its length.
 */
const RESERVATION_MINUTES = 10;
/** From here on a ride is nearly over. */
const LAST_MINUTES = 3;
/** So long a ride has left once it is given more time, as the app says. */
const BONUS_MINUTES = 2;
const SERVICE_REACH_METRES = 30_000;
/**
 * Cancelled and timed-out reservations of the day count towards this; those the service ends do
 * not.
 */
const RESERVATION_FAIL_LIMIT = 3;

/**
 * These ISO strings are all in UTC and of equal width, so limits can be compared as plain strings
 * further down.
 */
const inMinutes = (minutes: number) => new Date(now().getTime() + minutes * MINUTE).toISOString();
/**
 * Daily limits follow the Korean calendar day of creation: a ride begun before midnight there
 * counts for the day it began, even if it ends after.
 */
const isToday = ({ createdAt }: { createdAt: string }) => koreanDay(createdAt) === koreanDay();

/** The reservation and the ride that the app is told of: a new reservation puts the last ride behind. */
const currentOf = ({ missions }: World, customer: Customer) => {
  const reservation = missions.reservations.findLast(({ customerId }) => customerId === customer.id);
  const ride = missions.rides.findLast(({ customerId }) => customerId === customer.id);
  // Ids are compared across the two lists, so both kinds must draw growing numbers from the same
  // source. Ride 8 follows reservation 5 and is current; reservation 12 would then hide it.
  const isRideNewer = !reservation || !ride || ride.id > reservation.id;
  return { reservation, ride: isRideNewer ? ride : undefined };
};

/** What of these still goes on, which is one at most. */
export const underWay = (world: World, customer: Customer) => {
  const { reservation, ride } = currentOf(world, customer);
  return {
    reservation: reservation?.status === "예약중" ? reservation : undefined,
    ride: ride?.isSuccess === null ? ride : undefined,
  };
};

/**
 * Returns the same object it changed, which startRide relies on. Leaving out the reason clears an
 * earlier one.
 */
const endReservation = (reservation: Reservation, status: ReservationStatus, reason: string | null = null) =>
  Object.assign(reservation, { status, reason });

const endRide = (world: World, ride: PlusRide, status: RideStatus, isSuccess: boolean) => {
  // Setting isSuccess is what closes the ride: from here on underWay and settlePlus pass over it.
  Object.assign(ride, { status, isSuccess });
  const board = world.places.kickboards.get(targetOf(world, ride.targetId).kickboardId)!;
  board.isRidden = false;
  // A kickboard is left where its rider was last seen.
  const last = ride.trail.at(-1);
  // A ride that succeeds is left out because parkRide docks its board. With an empty trail the
  // board stays put.
  if (last && !isSuccess) Object.assign(board, { lat: last.lat, lng: last.lng });
};

/** Also for a rider whose app is closed: it leads to how the ride has ended. */
const tellEnd = (world: World, { id, customerId, targetId, isSuccess }: PlusRide, body: string, at: Date) =>
  notify(world.customers.byId(customerId)!, {
    title: "zuva 플러스",
    body,
    payload: {
      type: "device",
      linkTo: "DockOnPlusResult",
      targetPmId: String(targetId),
      activityId: String(id),
      isSuccess: isSuccess ? "Y" : "N",
    },
    at,
  });

/** The stake is lost: the kickboard didn't get to where it was wanted. */
const loseRide = (world: World, ride: PlusRide, status: RideStatus, at = now()) => {
  // The ride has to end first, as the notification reads isSuccess from it. The text below spells
  // out 1,000P and must be kept in step with STAKE.
  endRide(world, ride, status, false);
  tellEnd(world, ride, "목표 스테이션에 주차되지 않아 참여 포인트 1,000P가 반환되지 않아요.", at);
};

export const unlockRide = (world: World, ride: PlusRide, at = now()) => {
  // The time can lie in the past when settling catches up; the ride's pace is then counted from
  // when the unlock was due.
  Object.assign(ride, { activeStartAt: at.toISOString(), deviceStatus: null });
  world.places.kickboards.get(targetOf(world, ride.targetId).kickboardId)!.isRidden = true;
};

/** The stake comes back: nothing was ridden. */
export const failUnlock = (world: World, ride: PlusRide) => {
  endRide(world, ride, "강제취소", false);
  // The flag keeps this ride out of the day's failures and out of the status shown to the app,
  // although isSuccess is false.
  Object.assign(ride, { deviceStatus: "언락실패", hasUnlockFailed: true });
  const customer = world.customers.byId(ride.customerId)!;
  earnPoints(customer, { amount: STAKE, description: "zuva 플러스 참여 포인트 반환" });
};

/**
 * The kickboard stands in a station. In one of its target stations the stake comes back, and the reward with it; in
 * any other the ride is over without either.
 */
export const parkRide = (world: World, ride: PlusRide, stationId = ride.stationId, at = now()) => {
  // Target and station are both looked up before anything changes, so an unknown station leaves
  // the ride open.
  const target = targetOf(world, ride.targetId);
  const station = world.places.station(stationId);
  if (!station) throw notFound("없는 스테이션이에요.");
  const goal = target.stations.find((wanted) => wanted.stationId === stationId);
  if (goal) endRide(world, ride, "활동종료", true);
  else loseRide(world, ride, "주차실패", at);
  // Docking must follow the ending, which on a loss writes the last trail position to the board
  // and would otherwise overwrite what docking had set.
  dock(world, world.places.kickboards.get(target.kickboardId)!, station);
  if (!goal) return;
  const customer = world.customers.byId(ride.customerId)!;
  const { rewardValue } = goal;
  // Any target station will do, not just the one chosen at the start. The ride takes on the
  // station it reached, and the reward is that station's own.
  Object.assign(ride, { stationId, rewardValue });
  earnPoints(customer, { amount: STAKE, description: "zuva 플러스 참여 포인트 반환", at });
  earnPoints(customer, {
    amount: rewardValue,
    description: "zuva 플러스 성공",
    subDescription: station.name,
    picture: station.media ?? undefined,
    spotActivityId: ride.id,
    at,
  });
  const reward = rewardValue.toLocaleString("ko-KR");
  tellEnd(world, ride, `${station.name}에 주차해서 ${reward}P를 받았어요. 참여 포인트도 반환됐어요.`, at);
};

/** Only a ride with less time than that gets any: nobody's is cut short. */
export const grantBonusTime = (ride: PlusRide) => {
  const limitAt = inMinutes(BONUS_MINUTES);
  // With one minute left the limit moves to two minutes from now; with five left neither the limit
  // nor the flag changes.
  if (ride.limitAt < limitAt) Object.assign(ride, { limitAt, isBonusTimeGranted: true });
};

/** Time is up, for the ride or else for the reservation. */
export const runOut = (world: World, customer: Customer) => {
  // A running ride takes precedence, so a single call ends one thing at most.
  const { reservation, ride } = underWay(world, customer);
  if (ride) loseRide(world, ride, "타임아웃");
  else if (reservation) endReservation(reservation, "타임아웃");
};

/** The service ends the ride, or else the reservation. */
export const forceEnd = (world: World, customer: Customer, reason: string | null) => {
  const { reservation, ride } = underWay(world, customer);
  if (ride) loseRide(world, ride, "강제취소");
  else if (reservation) endReservation(reservation, "강제취소", reason);
};

const settleRide = (world: World, ride: PlusRide) => {
  const { pace } = world.missions;
  // The result serves both as the test and as the moment of unlocking. A ride that is already
  // unlocked skips this.
  const unlockedAt = ride.activeStartAt ? undefined : passedAt(ride.createdAt, pace.unlock);
  if (unlockedAt) unlockRide(world, ride, unlockedAt);
  // A ride still waiting for its unlock goes no further, so its time limit isn't applied here.
  if (!ride.activeStartAt) return;
  // The start may have been set just above, so one late look can both unlock and park a ride, each
  // at its own time.
  const parkedAt = passedAt(ride.activeStartAt, pace.ride);
  // Parking is tested before the limit: a ride for which both have passed by the time of this look
  // counts as parked.
  if (parkedAt) parkRide(world, ride, ride.stationId, parkedAt);
  else if (isPast(ride.limitAt)) loseRide(world, ride, "타임아웃", new Date(ride.limitAt));
  else if (ride.limitAt < inMinutes(LAST_MINUTES)) ride.status = "마감임박";
};

/** Ends at its time what has become due since the last look, also for those who have closed the app or gone. */
export const settlePlus = (world: World) => {
  const { reservations, rides } = world.missions;
  for (const reservation of reservations) {
    if (reservation.status === "예약중" && isPast(reservation.limitAt)) endReservation(reservation, "타임아웃");
  }
  for (const ride of rides) {
    // Skipping closed rides keeps a repeated settling from paying or notifying twice.
    if (ride.isSuccess !== null) continue;
    // Without a customer there is nobody to pay or notify, and the ordinary endings would fail on
    // the lookup, so the ride is just closed.
    if (world.customers.byId(ride.customerId)) settleRide(world, ride);
    else endRide(world, ride, "활동취소", false);
  }
};

export const parkingStatus = (world: World, customer: Customer): Sent<PlusParkingStatusRow> => {
  const { reservation, ride } = currentOf(world, customer);
  // A current ride makes the reservation read as "예약확정" whatever the last reservation's status is,
  // even if there was none. Target and station come from the ride first.
  return {
    reservationStatus: ride ? "예약확정" : (reservation?.status ?? null),
    reservationLimitAt: reservation?.limitAt ?? null,
    reservationLimitTime: RESERVATION_MINUTES,
    reservationId: reservation?.id ?? null,
    // A ride that never began is no ride to the app's tracker.
    activityStatus: ride && !ride.hasUnlockFailed ? ride.status : null,
    activeLimitAt: ride?.limitAt ?? null,
    activityLimitTime: ride?.limitMinutes ?? null,
    activityId: ride?.id ?? null,
    eventTargetId: (ride ?? reservation)?.targetId ?? null,
    spotGroupId: (ride ?? reservation)?.stationId ?? null,
    isBonusTimeGranted: ride?.isBonusTimeGranted ?? false,
    reason: reservation?.reason ?? null,
  };
};

/**
 * Throws for an unknown id, so callers can use the result without a check of their own.
 */
export const targetOf = ({ missions }: World, id: number): PlusTarget => {
  const target = missions.plusTargets.get(id);
  if (!target) throw notFound("zuva 플러스 킥보드가 아니에요.");
  return target;
};

/** How the customer stands with one kickboard. */
export const progressWith = (world: World, customer: Customer, targetId: number): CustomerDetail.ProgressStatus => {
  const { reservation, ride } = underWay(world, customer);
  const mine = ride ?? reservation;
  if (!mine) return "미진행";
  if (mine.targetId !== targetId) return "타 기기 진행중";
  return ride ? "진행중" : "예약중";
};

const todaysRides = ({ missions }: World, customer: Customer): PlusRide[] =>
  missions.rides.filter((ride) => ride.customerId === customer.id && isToday(ride));

/** Whoever parks in a station that isn't wanted loses the stake, but has not failed. */
const hasFailed = ({ isSuccess, hasUnlockFailed, status }: PlusRide) =>
  isSuccess === false && !hasUnlockFailed && status !== "주차실패";

/** Today's counts; refuses once a limit of rides is reached. */
export const countAttendance = (world: World, customer: Customer): PlusCounters => {
  // A ride still going on has isSuccess null and counts neither as failed nor as successful.
  const rides = todaysRides(world, customer);
  const { failLimitCount, successLimitCount } = world.missions.plusLimits;
  const over = (errorCode: string) => new Refusal(400, { failLimitCount, successLimitCount }, { errorCode });
  // Reaching the limit is enough: with a limit of 3, three failed rides refuse the fourth.
  // Failures are tested first, so their code wins when both limits are reached.
  if (rides.filter(hasFailed).length >= failLimitCount) throw over("ERROR_OVER_FAIL_COUNT");
  if (rides.filter(({ isSuccess }) => isSuccess).length >= successLimitCount) throw over("ERROR_OVER_SUCCESS_COUNT");
  // These are only counted here. It is reserve that refuses on them, so a customer who has used
  // them up can still start a ride directly.
  const failed: ReservationStatus[] = ["예약취소", "타임아웃"];
  const reservationFailCount = world.missions.reservations.filter(
    (reservation) =>
      reservation.customerId === customer.id && isToday(reservation) && failed.includes(reservation.status),
  ).length;
  return {
    reservationFailCount,
    reservationFailLimitCount: RESERVATION_FAIL_LIMIT,
    failLimitCount,
    successLimitCount,
  };
};

/** Why the customer may not ride the kickboard now; nothing when they may, or do. */
export const plusRefusal = (world: World, customer: Customer, target: PlusTarget): Refusal | undefined => {
  const board = world.places.kickboards.get(target.kickboardId)!;
  const { reservation, ride } = underWay(world, customer);
  // Compared by identity, so the uses must be the very objects held in the world's lists; copies
  // would make the customer's own reservation look like somebody else's.
  if (usesOf(world, board).some((use) => use !== reservation && use !== ride)) {
    return new Refusal(400, "다른 사용자가 예약한 킥보드예요.", { errorCode: "OTHER_ERROR_예약중" });
  }
  const errorCode = "CANNOT_START_ACTIVITY";
  if (board.stationId !== null) {
    return new Refusal(400, "오늘 이미 스테이션에 주차된 킥보드예요.", { errorCode });
  }
  // Giving up or running out of time bars this board for the rest of the day. A failed unlock or
  // parking in an unwanted station does not.
  if (todaysRides(world, customer).some((ride) => ride.targetId === target.id && hasFailed(ride))) {
    return new Refusal(400, "오늘은 이 킥보드로 zuva 플러스를 할 수 없어요.", { errorCode });
  }
  return undefined;
};

const requireFree = (world: World, customer: Customer, target: PlusTarget) => {
  const refusal = plusRefusal(world, customer, target);
  if (refusal) throw refusal;
};

type Wish = { targetId: number; position: { lat: number; lng: number } };

export const reserve = (
  world: World,
  customer: Customer,
  { targetId, stationId, position }: Wish & { stationId: number },
): Reservation => {
  // Every refusal comes before the reservation is made, so a refused call leaves no trace.
  const target = targetOf(world, targetId);
  const counters = countAttendance(world, customer);
  if (counters.reservationFailCount >= counters.reservationFailLimitCount) {
    throw new Refusal(400, "오늘은 더 예약할 수 없어요.");
  }
  // An open reservation or ride on any board refuses, including one on this same board.
  if (progressWith(world, customer, targetId) !== "미진행") throw new Refusal(400, "이미 진행 중인 미션이 있어요.");
  requireFree(world, customer, target);
  if (!target.stations.some((station) => station.stationId === stationId)) throw notFound("목표 스테이션이 아니에요.");
  // Put as a negated comparison so that a distance of NaN is refused too; a plain "greater than"
  // would let it through.
  if (!(distance(world.places.kickboards.get(target.kickboardId)!, position) <= SERVICE_REACH_METRES)) {
    throw new Refusal(400, "킥보드와 너무 멀리 떨어져 있어요.");
  }
  const reservation: Reservation = {
    id: newId(),
    customerId: customer.id,
    targetId,
    stationId,
    status: "예약중",
    createdAt: now().toISOString(),
    limitAt: inMinutes(RESERVATION_MINUTES),
    reason: null,
  };
  // Appending makes this the customer's current reservation, since the last entry is the one
  // looked up.
  world.missions.reservations.push(reservation);
  return reservation;
};

export const cancelReservation = (world: World, customer: Customer, id: number) => {
  // Matching the customer as well makes another person's reservation look the same as one that
  // doesn't exist.
  const reservation = world.missions.reservations.find((one) => one.id === id && one.customerId === customer.id);
  if (reservation?.status !== "예약중") throw notFound("예약이 없어요.");
  endReservation(reservation, "예약취소");
};

export const requireStake = ({ totalPoint }: Customer) => {
  // Exactly 1,000 points are enough.
  if (totalPoint < STAKE) throw new Refusal(400, "보유 포인트가 부족합니다.", { errorCode: "INSUFFICIENT_POINT" });
};

export const startRide = (world: World, customer: Customer, { targetId }: Wish): PlusRide => {
  const target = targetOf(world, targetId);
  // Called for its refusals alone; the counts are not needed.
  countAttendance(world, customer);
  const progress = progressWith(world, customer, targetId);
  // "예약중" means the customer's own reservation is for this very board. One for another board gives
  // a different status and is refused.
  if (progress !== "미진행" && progress !== "예약중") throw new Refusal(400, "이미 진행 중인 미션이 있어요.");
  requireFree(world, customer, target);
  requireStake(customer);
  const { reservation } = underWay(world, customer);
  // Confirming closes the reservation, so that from here on only the ride is under way. Without a
  // reservation this stays undefined.
  const confirmed = reservation && endReservation(reservation, "예약확정");
  earnPoints(customer, { amount: -STAKE, description: "zuva 플러스 참여" });
  // The most generous station sets the limit: 20 and 35 minutes give 35, counted from now and not
  // from the unlock. The target needs at least one station, here and for the fallback below.
  const limitMinutes = Math.max(...target.stations.map((station) => station.limitMinutes));
  const ride: PlusRide = {
    id: newId(),
    customerId: customer.id,
    targetId,
    stationId: confirmed?.stationId ?? target.stations[0].stationId,
    reservationId: confirmed?.id ?? null,
    status: "활동중",
    deviceStatus: "언락대기",
    createdAt: now().toISOString(),
    activeStartAt: null,
    limitAt: inMinutes(limitMinutes),
    limitMinutes,
    isBonusTimeGranted: false,
    isSuccess: null,
    hasUnlockFailed: false,
    rewardValue: 0,
    trail: [],
    photoMediaId: null,
  };
  world.missions.rides.push(ride);
  return ride;
};

export const rideOf = (world: World, customer: Customer, id: number): PlusRide => {
  const ride = world.missions.rides.find((one) => one.id === id && one.customerId === customer.id);
  if (!ride) throw notFound("없는 활동이에요.");
  return ride;
};

/** The customer gives up; the stake is lost. */
export const stopRide = (world: World, customer: Customer, id: number) => {
  const ride = rideOf(world, customer, id);
  // Without this a ride that had succeeded could be turned into a failed one after its reward was
  // paid.
  if (ride.isSuccess !== null) throw new Refusal(400, "이미 종료된 활동이에요.");
  // Closes the ride directly instead of through loseRide, so no notification goes out to the
  // customer who has just stopped it.
  endRide(world, ride, "활동취소", false);
  ride.deviceStatus = null;
};
