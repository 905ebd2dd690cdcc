import { fillHistory, type History } from "../seed/history";
import { type Crowd, fillMap } from "../seed/town/crowd";
import { type DockOnOutcome, failActivity, finishDockOn, finishDockOut, unlockDockOn } from "../rules/missions/dockOn";
import { failUnlock, forceEnd, grantBonusTime, parkRide, runOut, underWay, unlockRide } from "../rules/missions/plus";
import type { World } from "../world";
import type { Customer } from "../world/customers";
import type { Pace } from "../world/missions";
import { type ControlSteps, customerMeant, type Whom } from "./steps";

/** A kickboard on its way into a station, or out of one. */
const runningWalk = ({ missions }: World, customer: Customer) =>
  missions.activitiesOf(customer).find(({ type, endAt }) => type.startsWith("Dock") && endAt === null);

/** Kickboards that unlock, are docked or run out of time, and whatever else ends a mission from outside. */
export const missionSteps = {
  /** In seconds; null for what a test wants to do itself. */
  "mission-pace": (world, pace: Partial<Pace>) => Object.assign(world.missions.pace, pace),
  "plus-limits": (world, limits: Partial<World["missions"]["plusLimits"]>) =>
    Object.assign(world.missions.plusLimits, limits),
  unlock: (world, { isFailing = false, ...whom }: Whom & { isFailing?: boolean }) => {
    const customer = customerMeant(world, whom);
    const { ride } = underWay(world, customer);
    const walk = runningWalk(world, customer);
    if (ride) (isFailing ? failUnlock : unlockRide)(world, ride);
    else if (walk) (isFailing ? failActivity : unlockDockOn)(world, walk);
  },
  /** The kickboard arrives at a station (for a ride, any that is named), or leaves the one where it stood. */
  dock: (world, { outcome, stationId, ...whom }: Whom & { outcome?: DockOnOutcome; stationId?: number }) => {
    const customer = customerMeant(world, whom);
    const { ride } = underWay(world, customer);
    const walk = runningWalk(world, customer);
    if (ride) parkRide(world, ride, stationId);
    else if (walk?.type === "DockOn") finishDockOn(world, walk, outcome);
    else if (walk) finishDockOut(world, walk);
  },
  /** Time is up for whatever runs. */
  "run-out": (world, whom: Whom) => {
    const customer = customerMeant(world, whom);
    const walk = runningWalk(world, customer);
    if (walk) failActivity(world, walk);
    else runOut(world, customer);
  },
  /** The service ends a ride or a reservation, such as for "COUPON_EXHAUSTED". */
  "force-end": (world, { reason = null, ...whom }: Whom & { reason?: string | null }) =>
    forceEnd(world, customerMeant(world, whom), reason),
  "bonus-time": (world, whom: Whom) => {
    const { ride } = underWay(world, customerMeant(world, whom));
    if (ride) grantBonusTime(ride);
  },
  /** Puts many more places and kickboards around the default position, to measure how the app bears them. */
  "fill-map": (world, crowd: Crowd) => fillMap(world, crowd),
  /** Adds as many `checkIns` and `bookmarks` as it says. */
  "fill-history": (world, { customer, ...history }: Whom & History) =>
    fillHistory(world, customerMeant(world, { customer }), history),
} satisfies ControlSteps;
