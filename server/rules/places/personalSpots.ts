/*
 * Shows the spots that customers keep for themselves, and clears away what was written there. The
 * reward is worked out for the owner, whom personalSpotRow looks up and personalSpotElement is
 * handed.
 */
import type { Sent } from "@/api/sent";
import type { MapElements, PersonalSpotRow } from "@/models";

import type { World } from "../../world";
import type { Customer } from "../../world/customers";
import type { PersonalSpot } from "../../world/places/personalSpots";
import { checkInReward, placeFields } from "./place";

/**
 * A deleted spot can still be among the world's spots, with its deletedAt set, so it has to be
 * left out here.
 */
export const personalSpotsOf = ({ places }: World, customer: Customer): PersonalSpot[] =>
  [...places.personalSpots.values()].filter((spot) => spot.customerId === customer.id && !spot.deletedAt);

export const personalSpotRow = ({ customers }: World, spot: PersonalSpot): Sent<PersonalSpotRow> => ({
  ...placeFields(spot),
  ...checkInReward(spot, customers.byId(spot.customerId)),
  personalSpotMedia: spot.media,
  checkInCnt: spot.visits.total,
});

export const personalSpotElement = (spot: PersonalSpot, owner: Customer): Sent<MapElements.PersonalSpotRow> => ({
  ...placeFields(spot),
  ...checkInReward(spot, owner),
  type: "personalSpot",
});

/** What its owner has written at a spot goes with it. */
export const removeNotesAt = ({ community }: World, spot: PersonalSpot) => {
  const { comments, posts } = community;
  for (const note of comments.about({ kind: "personalSpot", id: spot.id })) comments.remove(note);
  for (const post of posts.all()) if (post.personalSpotId === spot.id) posts.remove(post);
};
