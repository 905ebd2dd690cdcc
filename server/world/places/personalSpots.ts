import type { MapElements, PersonalSpotRow } from "@/models";

import type { World } from "..";
import type { Customer } from "../customers";
import { type Place, placeFields } from "./place";

/** A place of one customer's own. */
export type PersonalSpot = Place & { customerId: number };

export const PERSONAL_SPOT_LIMIT = 5;

export const personalSpotsOf = ({ places }: World, customer: Customer): PersonalSpot[] =>
  [...places.personalSpots.values()].filter((spot) => spot.customerId === customer.id && !spot.deletedAt);

const reward = ({ visits, customerId }: PersonalSpot) => {
  const rewardAvailable = !visits.hasBeenToday(customerId);
  return { rewardAvailable, rewardStatus: rewardAvailable ? "yellow" : "gray" } as const;
};

export const personalSpotRow = (spot: PersonalSpot): PersonalSpotRow => ({
  ...placeFields(spot),
  ...reward(spot),
  personalSpotMedia: spot.media,
  checkInCnt: spot.visits.total,
});

export const personalSpotElement = (spot: PersonalSpot): MapElements.PersonalSpotRow => ({
  ...placeFields(spot),
  ...reward(spot),
  type: "personalSpot",
});
