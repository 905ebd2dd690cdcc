import type { ControlSteps } from "./steps";

/** Scooters that unlock, are docked or run out of time, and whatever else ends a mission from outside. */
export const missionSteps = {} satisfies ControlSteps;
