import type { MissionRow } from "@/models";

import type { Customer } from "../customers";
import type { SpotActivity } from "./activities";
import type { PlusRide, PlusTarget, Reservation } from "./plus";

/** A mission of the service; one whose last day has passed is over. */
export type Mission = MissionRow & {
  missionType: string;
  title: string;
  missionFromDate: string;
  missionToDate: string;
};

/**
 * How many seconds the town takes for what happens outside the phone: kickboards that unlock, and that a
 * station notices. Null waits for a test to do it.
 */
export type Pace = { unlock: number | null; dock: number | null; ride: number | null };

/** Missions, and what customers do in them. */
export class Missions {
  readonly all: Mission[] = [];
  /** The newest first. */
  readonly activities: SpotActivity[] = [];
  readonly pace: Pace = { unlock: 5, dock: 20, ride: 90 };

  readonly plusTargets = new Map<number, PlusTarget>();
  readonly reservations: Reservation[] = [];
  readonly rides: PlusRide[] = [];
  /** Rides a day: more than there are kickboards, as the terms know no limit. */
  readonly plusLimits = { failLimitCount: 99, successLimitCount: 99 };
  /** Whose driving licence is certified. */
  readonly licensed = new Set<number>();

  /** Reservations and rides that still go on. */
  get plusUnderWay(): (Reservation | PlusRide)[] {
    return [
      ...this.reservations.filter(({ status }) => status === "예약중"),
      ...this.rides.filter(({ isSuccess }) => isSuccess === null),
    ];
  }

  activitiesOf(customer: Customer): SpotActivity[] {
    return this.activities.filter(({ customerId }) => customerId === customer.id);
  }
}
