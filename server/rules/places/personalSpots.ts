import type { MapElements, PersonalSpotRow } from "@/models";

import type { World } from "../../world";
import type { Customer } from "../../world/customers";
import type { PersonalSpot } from "../../world/places/personalSpots";
import { placeFields } from "./place";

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

/** What its owner has written at a spot goes with it. */
export const removeNotesAt = ({ community }: World, spot: PersonalSpot) => {
  const { comments, posts } = community;
  for (const note of comments.about({ kind: "personalSpot", id: spot.id })) comments.remove(note);
  for (const post of posts.all()) if (post.personalSpotId === spot.id) posts.remove(post);
};
