import { endOfDayIn, koreanDay, now, passedAt } from "../../clock";
import type { World } from "../../world";
import type { Customer } from "../../world/customers";
import type { SpotActivity } from "../../world/missions/activities";
import { distance, nearest, type Position } from "../../world/places/geography";
import type { Kickboard } from "../../world/places/kickboards";
import { notFound, Refusal } from "../../world/refusals";
import { earnPoints, hasGoldenChance } from "../customers";
import { dock, isLowOnCharge, undock, usesOf } from "../places/kickboards";
import { advanceBadge } from "../rewards/badges";
import { giveReward } from "../rewards/held";
import { addActivity } from "./activities";

/** From the unlock on, a kickboard must be in a station within three minutes. The app's countdown ends first. */
const TIME_LIMIT_SECONDS = 3 * 60 + 5;
/** So long a station waits for a kickboard to be taken out. */
const DOCK_OUT_TIME_LIMIT_SECONDS = 60 + 5;
/** A kickboard taken out of a station can't be docked on again at once. */
const DOCK_OFF_CHECK_SECONDS = 5 * 60;
/** Farther from any station, nobody walks a kickboard there. */
const STATION_REACH_METRES = 1500;
/** A customer this far away doesn't stand before the kickboard. The app itself asks for less. */
const CUSTOMER_REACH_METRES = 1000;
const USUAL_POINTS = 100;
/** Every so many paid dock-ons turn the next kickboard golden. */
const SUCCESSES_FOR_A_GOLDEN_KICKBOARD = 3;

const dockOnsOfDay = ({ missions }: World, customer: Customer, at = now()): SpotActivity[] =>
  missions
    .activitiesOf(customer)
    .filter(({ type, startAt }) => type === "DockOn" && startAt && koreanDay(startAt) === koreanDay(at));

const refuse = (errorCode: string, message: string) => new Refusal(400, message, { errorCode });

const hasPaidThatDay = (world: World, customer: Customer, board: Kickboard, at?: Date) =>
  dockOnsOfDay(world, customer, at).some(({ kickboardId, isSuccess }) => kickboardId === board.id && isSuccess);

/** Why the customer may not dock this kickboard on from where they stand; nothing when they may. */
export const dockOnRefusal = (
  world: World,
  customer: Customer,
  board: Kickboard | undefined,
  position?: Position,
): Refusal | undefined => {
  if (!board) return refuse("EMPTY_PM_DEVICE", "등록되지 않은 킥보드예요.");
  if (!board.rxId) return refuse("CANNOT_DOCK_ON_BECAUSE_NO_RX_ID", "zuva 불가능한 기기예요.");
  if (board.stationId !== null) return refuse("CANNOT_DOCK_ON_PARKING_DEVICE", "현재 주차 중인 기기예요.");
  if (!board.isActivated) return refuse("CANNOT_DOCK_ON_NOT_ACTIVATED_DEVICE", "점검이 필요한 기기예요.");
  if (usesOf(world, board).length) {
    return refuse("CANNOT_DOCK_ON_PROCEEDING_SPOT_ACTIVITY", "현재 이용 중인 기기예요.");
  }
  if (world.missions.activitiesOf(customer).some(({ type, endAt }) => type === "DockOn" && endAt === null)) {
    return refuse("CANNOT_DOCK_ON_WHILE_WALKING_ANOTHER", "이미 zuva 중인 킥보드가 있어요.");
  }
  if (board.isRidden || board.isStopped) {
    return refuse("CANNOT_DOCK_ON_NO_EXTERNAL_INFO_DEVICE", "점검이 필요한 기기예요.");
  }
  if (board.dockedOffAt && !passedAt(board.dockedOffAt, DOCK_OFF_CHECK_SECONDS)) {
    return refuse("CANNOT_DOCK_ON_WITHIN_DOCK_OFF_CHECK_TIME", "조금 전까지 스테이션에 있던 킥보드예요.");
  }
  const station = nearest(world.places.stations, board);
  if (!station || distance(station, board) > STATION_REACH_METRES) {
    return refuse("CANNOT_DOCK_ON_BECAUSE_TOO_FAR_SPOT_GROUP", "킥보드가 스테이션과 너무 멀리 떨어져 있어요.");
  }
  if (position && !(distance(position, board) <= CUSTOMER_REACH_METRES)) {
    return refuse("CANNOT_DOCK_ON_BECAUSE_TOO_FAR_PM_DEVICE", "킥보드와 너무 멀리 떨어져 있어요.");
  }
  const today = dockOnsOfDay(world, customer);
  if (today.length >= 3 && today.slice(0, 3).every(({ isSuccess }) => isSuccess === false)) {
    return refuse("CANNOT_DOCK_ON_BECAUSE_CONSECUTIVE_3_FAILURES", "오늘은 zuva 기회가 없어요.");
  }
  if (today.filter(({ kickboardId, isSuccess }) => kickboardId === board.id && isSuccess === false).length >= 2) {
    return refuse("CANNOT_DOCK_ON_BECAUSE_ALREADY_FAIL_TODAY", "오늘은 이 킥보드를 zuva 할 수 없어요.");
  }
  return undefined;
};

/** The scan tells that the kickboard has paid today; whoever walks it all the same does so for nothing. */
export const paidAlready = (world: World, customer: Customer, board: Kickboard): Refusal | undefined =>
  hasPaidThatDay(world, customer, board)
    ? refuse("ALREADY_DOCK_ON_SUCCESS_TODAY", "오늘 이미 zuva 한 기기예요.")
    : undefined;

/** What a dock-on of this kickboard offers the customer. */
export const dockOnOffer = (customer: Customer, board: Kickboard) => ({
  isGoldenActivity: hasGoldenChance(customer),
  dynamicPoint: board.dynamicPoint || USUAL_POINTS,
});

export const startDockOn = (
  world: World,
  customer: Customer,
  { kickboardId, isGolden }: { kickboardId: number; isGolden: boolean },
): SpotActivity => {
  const board = world.places.kickboards.get(kickboardId);
  const refusal = dockOnRefusal(world, customer, board);
  if (refusal) throw refusal;
  if (isGolden && !hasGoldenChance(customer)) {
    throw refuse("NOT_FOUND_GOLDEN_DEVICE_CHANCE", "황금 킥보드 기회가 없어요.");
  }
  return addActivity(world, customer, {
    type: "DockOn",
    kickboardId,
    isGolden,
    dynamicPoint: dockOnOffer(customer, board!).dynamicPoint,
    referenceCode: `UNLOCK_${kickboardId}`,
  });
};

export const unlockDockOn = (world: World, activity: SpotActivity, at = now()) => {
  activity.startAt = at.toISOString();
  world.places.kickboards.get(activity.kickboardId!)!.isRidden = true;
};

/** Ends a dock-on that didn't reach a station. The kickboard stays where it is. */
export const failActivity = (world: World, activity: SpotActivity, at = now()) => {
  activity.endAt = at.toISOString();
  activity.isSuccess = false;
  const board = world.places.kickboards.get(activity.kickboardId ?? 0);
  if (board) board.isRidden = false;
};

/** What a docked kickboard can bring; "usual" leaves it to the rules. */
export type DockOnOutcome = "usual" | "goldenChance" | "regionalLimit" | "nothing";

/** The nearest station has noticed the kickboard: the one to which the app leads. */
export const finishDockOn = (world: World, activity: SpotActivity, outcome: DockOnOutcome = "usual", at = now()) => {
  const customer = world.customers.byId(activity.customerId)!;
  const board = world.places.kickboards.get(activity.kickboardId!)!;
  const isUnpaid = outcome === "nothing" || hasPaidThatDay(world, customer, board, at);
  const station = nearest(world.places.stations, board)!;
  dock(world, board, station);
  Object.assign(activity, {
    endAt: at.toISOString(),
    isSuccess: true,
    spotGroupId: station.id,
    referenceCode: null,
    isOfLowCharge: isLowOnCharge(board),
  });
  advanceBadge(world, customer, "kick-scooter-cleanup-king");
  if (isLowOnCharge(board)) advanceBadge(world, customer, "row-charge-parking");

  if (isUnpaid) return;
  if (outcome === "regionalLimit") {
    activity.referenceCode = "YEONGTONG_LIMIT_EXCEED";
    return;
  }
  if (outcome === "goldenChance" || activity.isGolden) {
    customer.goldenChanceExpireAt = null;
    activity.rewardId = giveReward(world, customer, { type: "GOLDEN", spotActivityId: activity.id, at }).id;
    return;
  }
  activity.points = activity.dynamicPoint ?? USUAL_POINTS;
  earnPoints(customer, {
    amount: activity.points,
    description: "킥보드 주차",
    subDescription: station.name,
    picture: station.media ?? undefined,
    spotActivityId: activity.id,
    at,
  });
  const paid = world.missions.activitiesOf(customer).filter(({ type, points }) => type === "DockOn" && points > 0);
  if (paid.length % SUCCESSES_FOR_A_GOLDEN_KICKBOARD === 0) {
    customer.goldenChanceExpireAt = endOfDayIn(1, at);
  }
};

/** Takes a kickboard out of its station. */
export const startDockOut = (
  world: World,
  customer: Customer,
  { kickboardId, type }: { kickboardId: number; type: SpotActivity["type"] },
): SpotActivity => {
  const board = world.places.kickboards.get(kickboardId);
  if (!board) throw notFound("등록되지 않은 킥보드예요.");
  if (board.stationId === null) throw new Refusal(400, "스테이션에 주차된 킥보드가 아니에요.");
  if (usesOf(world, board).length) throw new Refusal(400, "이미 떼어놓는 중인 킥보드예요.");
  return addActivity(world, customer, {
    type,
    kickboardId,
    spotGroupId: board.stationId,
    startAt: now().toISOString(),
  });
};

/** The station has let the kickboard go. The first one of a day brings a stamp as well. */
export const finishDockOut = (world: World, activity: SpotActivity, at = now()) => {
  const customer = world.customers.byId(activity.customerId)!;
  const board = world.places.kickboards.get(activity.kickboardId!)!;
  const hasMissionStamp = !world.missions
    .activitiesOf(customer)
    .some(({ hasMissionStamp: isStamped, endAt }) => isStamped && endAt && koreanDay(endAt) === koreanDay(at));
  if (!isLowOnCharge(board)) advanceBadge(world, customer, "full-charge-removal");
  undock(board, world.places.station(activity.spotGroupId!), at);
  Object.assign(activity, {
    endAt: at.toISOString(),
    isSuccess: true,
    points: USUAL_POINTS,
    hasMissionStamp,
    isOfLowCharge: isLowOnCharge(board),
  });
  earnPoints(customer, { amount: USUAL_POINTS, description: "킥보드 떼어놓기", spotActivityId: activity.id, at });
};

const settleDockOn = (world: World, activity: SpotActivity) => {
  const { pace } = world.missions;
  const unlockedAt = activity.startAt ? undefined : passedAt(activity.createdAt, pace.unlock);
  if (unlockedAt) unlockDockOn(world, activity, unlockedAt);
  if (!activity.startAt) return;
  const dockedAt = passedAt(activity.startAt, pace.dock);
  const lostAt = passedAt(activity.startAt, TIME_LIMIT_SECONDS);
  if (dockedAt) finishDockOn(world, activity, "usual", dockedAt);
  else if (lostAt) failActivity(world, activity, lostAt);
};

const settleDockOut = (world: World, activity: SpotActivity) => {
  const takenAt = passedAt(activity.createdAt, world.missions.pace.dock);
  const lostAt = passedAt(activity.createdAt, DOCK_OUT_TIME_LIMIT_SECONDS);
  if (takenAt) finishDockOut(world, activity, takenAt);
  else if (lostAt) failActivity(world, activity, lostAt);
};

/** Ends at its time what has become due since the last look, also for those who have closed the app or gone. */
export const settleWalks = (world: World) => {
  for (const activity of world.missions.activities) {
    if (activity.endAt || activity.kickboardId === undefined) continue;
    if (!world.customers.byId(activity.customerId)) failActivity(world, activity);
    else if (activity.type === "DockOn") settleDockOn(world, activity);
    else settleDockOut(world, activity);
  }
};
