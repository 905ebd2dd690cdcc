import type { SharedSpot as SharedSpotModel } from "@/models";

import type { Place } from "./place";

/** A neighbourhood place where everybody checks in. */
export type SharedSpot = Place & {
  kind: "shared";
  status: SharedSpotModel.Status;
  ownerId: number | null;
  ownerWord: string | null;
  /** Takes part in the gold spot event, in which its level rises with the check-ins. */
  isGold: boolean;
  bookmarkedBy: Set<number>;
};
