import type { Place } from "./place";

/** A place of one customer's own. */
export type PersonalSpot = Place & { customerId: number };
