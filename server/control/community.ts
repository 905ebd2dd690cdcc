import type { ControlSteps } from "./steps";

/** What other townspeople do: react, report, award. */
export const communitySteps = {} satisfies ControlSteps;
