import type { ValueOf } from "@/constants";

import { type FieldsOf, toDate } from "../model";

const Type = {
  /** A roulette chance. */
  SINGLE: "single",
  /** A ticket for opening a neighbourhood spot, earned by a full board of check-in stamps. */
  CHECK_IN_STAMP: "checkInStamp",
  /** A golden chance. */
  GOLDEN: "golden",
} as const;

const Status = {
  /** Not yet used. */
  READY: "ready",
} as const;

type NamedPlace = { name: string };

export type RewardRow = {
  id: number;
  title: string;
  createdAt: string;
  /** Given for a stamp earned at a store. */
  store?: NamedPlace;
  /** The check-in that earned a stamp. */
  spotActivity?: {
    personalSpot?: NamedPlace;
    spotGroup?: NamedPlace;
    store?: NamedPlace;
  };
};

/** Something that the user has earned: a chance to play, a ticket or a check-in stamp. */
export class Reward {
  static readonly Type = Type;
  static readonly Status = Status;

  static fields(row: RewardRow) {
    return {
      id: row.id,
      title: row.title ?? "",
      createdAt: toDate(row.createdAt),
      store: row.store,
      spotActivity: row.spotActivity,
    };
  }

  /** The title as a stamp shows it: with today's names of the places, and broken after the first. */
  get stampTitle(): string {
    return this.title.replace("개인팜", "내 스팟").replace("공유팜", "동네 스팟").replace("스팟 ", "스팟\n");
  }

  /** Where a stamp was earned. */
  get placeName(): string {
    const { personalSpot, spotGroup, store } = this.spotActivity ?? {};
    return (personalSpot ?? spotGroup ?? store)?.name ?? "-";
  }
}

export interface Reward extends FieldsOf<typeof Reward> {}

export namespace Reward {
  export type Type = ValueOf<typeof Type>;
  export type Status = ValueOf<typeof Status>;
}
