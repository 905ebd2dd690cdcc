import { namesOf } from "./namesOf";

/** The draw after a golden kick scooter. */
export const customGoldenChanceEventCategories = namesOf([
  "GOLDKICK_RANDOM",
  "GOLDKICK_RANDOM_BTN",
  "GOLDKICK_RANDOM_POINTCHECK_BTN",
  "GOLDKICK_RANDOM_BACK_BTN",
  "GOLDKICK_RANDOM_LAST_POPUP",
  "GOLDKICK_RANDOM_MULTI_POPUP",
]);
