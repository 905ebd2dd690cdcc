import type { MapElements, PersonalSpotRow } from "@/models";

import { koreanDay } from "../../clock";
import type { World } from "..";
import type { Customer } from "../customers";
import { type Place, placeFields } from "./place";

/** A place of one customer's own. */
export type PersonalSpot = Place & { customerId: number; checkInCnt: number; lastCheckInDay: string | null };

export const PERSONAL_SPOT_LIMIT = 5;

export const personalSpotsOf = ({ places }: World, customer: Customer): PersonalSpot[] =>
  [...places.personalSpots.values()].filter((spot) => spot.customerId === customer.id && !spot.deletedAt);

const reward = (spot: PersonalSpot) => {
  const rewardAvailable = spot.lastCheckInDay !== koreanDay();
  return { rewardAvailable, rewardStatus: rewardAvailable ? "yellow" : "gray" } as const;
};

export const personalSpotRow = (spot: PersonalSpot): PersonalSpotRow => ({
  ...placeFields(spot),
  ...reward(spot),
  personalSpotMedia: spot.media,
  checkInCnt: spot.checkInCnt,
});

export const personalSpotElement = (spot: PersonalSpot): MapElements.PersonalSpotRow => ({
  ...placeFields(spot),
  ...reward(spot),
  type: "personalSpot",
});
