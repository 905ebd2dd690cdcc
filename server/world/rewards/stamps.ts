import type { RewardRow } from "@/models";

type NamedPlace = { id: number; name: string };

/** The activity that earned a stamp, with the place of one of the three kinds. */
export type CheckIn = { id: number; personalSpot?: NamedPlace; spotGroup?: NamedPlace; store?: NamedPlace };

export type Stamp = RewardRow & { customerId: number; spotActivity: CheckIn };
