import { type Crowd, fillMap } from "../seed/town/crowd";
import type { World } from "../world";
import type { Customer } from "../world/customers";
import type { Pace } from "../world/missions";
import { type DockOnOutcome, failActivity, finishDockOn, unlockDockOn } from "../world/missions/dockOn";
import { currentOf, failUnlock, forceEnd, grantBonusTime, parkRide, runOut, unlockRide } from "../world/missions/plus";
import { type ControlSteps, customerMeant, type Whom } from "./steps";

const runningDockOn = ({ missions }: World, customer: Customer) =>
  missions.activitiesOf(customer).find(({ type, endAt }) => type === "DockOn" && endAt === null);

const runningRide = (world: World, customer: Customer) => {
  const { ride } = currentOf(world, customer);
  return ride?.isSuccess === null ? ride : undefined;
};

/** Kickboards that unlock, are docked or run out of time, and whatever else ends a mission from outside. */
export const missionSteps = {
  /** In seconds; null for what a test wants to do itself. */
  "mission-pace": (world, pace: Partial<Pace>) => Object.assign(world.missions.pace, pace),
  unlock: (world, { isFailing = false, ...whom }: Whom & { isFailing?: boolean }) => {
    const customer = customerMeant(world, whom);
    const ride = runningRide(world, customer);
    const dockOn = runningDockOn(world, customer);
    if (ride) (isFailing ? failUnlock : unlockRide)(world, ride);
    else if (dockOn) (isFailing ? failActivity : unlockDockOn)(world, dockOn);
  },
  /** The kickboard arrives at a station. */
  dock: (world, { outcome, ...whom }: Whom & { outcome?: DockOnOutcome }) => {
    const customer = customerMeant(world, whom);
    const ride = runningRide(world, customer);
    const dockOn = runningDockOn(world, customer);
    if (ride) parkRide(world, ride);
    else if (dockOn) finishDockOn(world, dockOn, outcome);
  },
  /** Time is up for whatever runs. */
  "run-out": (world, whom: Whom) => {
    const customer = customerMeant(world, whom);
    const dockOn = runningDockOn(world, customer);
    if (dockOn) failActivity(world, dockOn);
    else runOut(world, customer);
  },
  /** The service ends a ride or a reservation, such as for "COUPON_EXHAUSTED". */
  "force-end": (world, { reason = null, ...whom }: Whom & { reason?: string | null }) =>
    forceEnd(world, customerMeant(world, whom), reason),
  "bonus-time": (world, whom: Whom) => {
    const ride = runningRide(world, customerMeant(world, whom));
    if (ride) grantBonusTime(ride);
  },
  /** Puts many more places and kickboards around the default position, to measure how the app bears them. */
  "fill-map": (world, crowd: Crowd) => fillMap(world, crowd),
} satisfies ControlSteps;
