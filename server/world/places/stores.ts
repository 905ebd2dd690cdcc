import type { MediaRow } from "@/api/media";
import type { StoreMenuRow, StoreSpot } from "@/models";

import type { Place } from "./place";

/** A partner store. */
export type Store = Place & {
  medias: MediaRow[];
  priceRange: string | null;
  homepageUrl: string | null;
  introduction: string | null;
  notice: { text: string; media: MediaRow | null } | null;
  businessDayString: string | null;
  dayOffString: string | null;
  menus: StoreMenuRow[];
  operationalStatus: StoreSpot.OperationalStatus;
  isPremium: boolean;
  takesCheckIns: boolean;
  /** The points that its advertisement promises for a check-in. */
  checkInCash: number;
  /** What it really pays: less than promised once its budget is used up. */
  paidCash: number;
  bookmarkedBy: Set<number>;
};
