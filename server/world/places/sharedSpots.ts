import type { SharedSpot as SharedSpotModel } from "@/models";

import type { Place } from "./place";

/** A neighbourhood place where everybody checks in. */
export type SharedSpot = Place & {
  kind: "shared";
  status: SharedSpotModel.Status;
  ownerId: number | null;
  /** Whose the place was before. */
  formerOwnerIds?: number[];
  ownerWord: string | null;
  /** Such a place goes when nobody comes; those that the town began with stay. */
  isOpenedByCustomer?: true;
  /** Takes part in the gold spot event, in which its level rises with the check-ins. */
  isGold: boolean;
  bookmarkedBy: Set<number>;
};
