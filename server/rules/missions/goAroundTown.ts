/*
 * Runs a recurring mission in which customers collect fruits by checking in at farms. Progress
 * isn't stored: a customer's joining and harvests are activity records in the world, and the
 * standing is worked out from them whenever it is asked for. A check-in passes through every
 * ongoing mission, adds a harvest where the farm belongs to one the customer has joined, and pays
 * points when that harvest completes the goals. An ended walk stays in the list behind its
 * successor.
 */
import type { MissionRow } from "@/models";

import { DAY, endOfDayIn, isPast, koreanDay, now, startOfToday } from "../../clock";
import type { World } from "../../world";
import type { Customer } from "../../world/customers";
import { newId } from "../../world/ids";
import type { Mission } from "../../world/missions";
import type { SpotActivity } from "../../world/missions/activities";
import { notFound, Refusal } from "../../world/refusals";
import { earnPoints } from "../customers";
import { addActivity } from "./activities";

export const isOnGoing = ({ missionFromDate, missionToDate }: Mission) =>
  isPast(missionFromDate) && !isPast(missionToDate);

/** When a walk has ended the next one begins, at the same farms and for as many days. */
export const beginNextWalk = ({ missions: { all } }: World) => {
  const last = all.find(({ key }) => key === "goAroundTown");
  // Ending is what triggers the successor, so calling this while a walk still runs changes
  // nothing.
  if (!last || !isPast(last.missionToDate)) return;
  const id = newId();
  // A walk from midnight of day 1 to just before midnight closing day 7 spans a little under 7
  // days, which floors to 6; the end is then set from that 6.
  const days = Math.floor((Date.parse(last.missionToDate) - Date.parse(last.missionFromDate)) / DAY);
  const [from, to] = [startOfToday().toISOString(), endOfDayIn(days)];
  // The new walk must go in front: the search above takes the first match, and behind the ended
  // walk it would be missed and begun again on each call. The farms are copied to carry the new
  // id, leaving the old walk's rows as they were.
  all.unshift({
    ...last,
    id,
    missionFromDate: from,
    missionToDate: to,
    eventFromDate: from,
    eventToDate: to,
    missionSpotGroup: last.missionSpotGroup?.map((farm) => ({ ...farm, missionId: id })),
  });
};

/** How many fruits more a harvest gives while the mission's event runs. */
const boostOf = ({ eventFromDate, eventToDate, goAroundMissionAdditionalInfos }: Mission): number => {
  const isOpen = !!eventFromDate && !!eventToDate && isPast(eventFromDate) && !isPast(eventToDate);
  return (isOpen && goAroundMissionAdditionalInfos?.[0]?.eventAdditionalAcquisition) || 0;
};

/**
 * A record without a count stands for one fruit.
 */
const countFruits = (harvests: SpotActivity[]) => harvests.reduce((sum, { fruitCount = 1 }) => sum + fruitCount, 0);

const harvestsOf = ({ missions }: World, customer: Customer, mission: Mission): SpotActivity[] =>
  missions.activities.filter(
    ({ type, customerId, missionId }) =>
      type === "FruitHarvesting" && customerId === customer.id && missionId === mission.id,
  );

export const hasJoined = ({ missions }: World, customer: Customer, mission: Mission) =>
  missions.activities.some(
    ({ type, customerId, missionId }) =>
      type === "GoAroundTown" && customerId === customer.id && missionId === mission.id,
  );

/** Joins the walk around town, from which on check-ins at its farms bear fruit. */
export const joinGoAroundTown = (world: World, customer: Customer, missionId: number): SpotActivity => {
  const mission = world.missions.all.find(({ id }) => id === missionId);
  if (!mission || !isOnGoing(mission)) throw notFound("진행 중인 미션이 아니에요.");
  // Joining twice would leave two records for one walk.
  if (hasJoined(world, customer, mission)) throw new Refusal(400, "이미 참여 중인 미션이에요.");
  return addActivity(world, customer, {
    type: "GoAroundTown",
    startAt: now().toISOString(),
    endAt: null,
    missionId,
  });
};

/** The fruit of a check-in at a farm of a walk that the customer has joined; the last one wanted pays the reward. */
export const harvest = (world: World, customer: Customer, checkIn: SpotActivity) => {
  for (const mission of world.missions.all.filter(isOnGoing)) {
    const farm = mission.missionSpotGroup?.find(({ spotGroupId }) => spotGroupId === checkIn.spotGroupId);
    if (!farm || !hasJoined(world, customer, mission)) continue;
    // Taken before the new record is added, so that the reward below is paid on the step to
    // completion and not again for later harvests.
    const wasComplete = missionWithStats(world, customer, mission).isGoAroundMissionSuccess;
    addActivity(world, customer, {
      type: "FruitHarvesting",
      startAt: checkIn.startAt,
      endAt: checkIn.endAt,
      isSuccess: true,
      spotGroupId: checkIn.spotGroupId,
      missionId: mission.id,
      missionKey: farm.missionKey,
      fruitCount: 1 + boostOf(mission),
      parentId: checkIn.id,
    });
    if (!wasComplete && missionWithStats(world, customer, mission).isGoAroundMissionSuccess) {
      earnPoints(customer, {
        amount: mission.missionAdditionalPoint ?? 0,
        description: mission.title,
        subDescription: "오르베팜 한 바퀴",
      });
    }
  }
};

/** A walk with how the customer stands in it. */
export const missionWithStats = (world: World, customer: Customer, mission: Mission): MissionRow => {
  const harvests = harvestsOf(world, customer, mission);
  const goals = mission.goAroundMissionAdditionalInfos ?? [];
  // Clamped per kind, so a surplus of one can't cover another. With goals of 3 and 2 and harvests
  // of 5 and 1, 0 and 1 are left: 4 of 5, or 80 percent, though six fruits were picked.
  const leftFruits = goals.map(({ missionAcquireGoods, acquireNumber }) => ({
    goods: missionAcquireGoods,
    leftCount: Math.max(
      0,
      acquireNumber - countFruits(harvests.filter(({ missionKey }) => missionKey === missionAcquireGoods)),
    ),
  }));
  const requires = goals.reduce((sum, { acquireNumber }) => sum + acquireNumber, 0);
  const current = requires - leftFruits.reduce((sum, { leftCount }) => sum + leftCount, 0);
  // Success compares the counts, since 199 of 200 already rounds to 100 percent. A mission without
  // goals stays at 0 and can't succeed.
  return {
    ...mission,
    fruitCnt: countFruits(harvests),
    goAroundMissionProgress: { current, requires, percentage: requires ? Math.round((current / requires) * 100) : 0 },
    goAroundMissionLeftFruits: leftFruits,
    isGoAroundMissionSuccess: requires > 0 && current === requires,
    boostFruits: boostOf(mission),
    isSameDayOfMissionToDate: koreanDay(mission.missionToDate) === koreanDay(),
    spotGroupIdStats: harvests.map(({ spotGroupId }) => ({ spotGroupId: spotGroupId! })),
  };
};
