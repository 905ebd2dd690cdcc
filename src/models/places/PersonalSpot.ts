/*
 * Extends the common `Spot` fields with the picture, check-in count and reward state of a personal
 * spot, and models the notes that may carry such a spot along.
 */
import { build, type FieldsOf, toDate } from "../model";
import { type Media, type MediaEntry, mediaOf } from "../records";
import { Spot, type SpotRow, SpotType } from "./Spot";

export type PersonalSpotRow = SpotRow & {
  personalSpotMedia?: Media;
  checkInCnt: number;
  rewardAvailable: boolean;
  rewardStatus: Spot.RewardStatus;
};

export type PersonalSpotCommentRow = {
  id: number;
  createdAt: string;
  description: string;
  commentMedias?: MediaEntry[];
  personalSpot?: PersonalSpotRow;
};

/** A private note. */
class PersonalSpotComment {
  /**
   * `PersonalSpot` is declared further down. Naming it here works because this body runs when a
   * note is built, after the module has loaded.
   */
  static fields(row: PersonalSpotCommentRow) {
    return {
      id: row.id,
      createdAt: toDate(row.createdAt),
      body: row.description,
      images: mediaOf(row.commentMedias),
      spot: build(PersonalSpot, row.personalSpot),
    };
  }
}

interface PersonalSpotComment extends FieldsOf<typeof PersonalSpotComment> {}

/** A place of the signed-in user's own; nobody else checks in there. */
export class PersonalSpot extends Spot {
  /**
   * Evaluated while the class is being defined, so the comment class has to stay above this one.
   */
  static readonly Comment = PersonalSpotComment;

  static override fields(row: PersonalSpotRow) {
    return {
      ...Spot.fields(row),
      media: row.personalSpotMedia,
      checkInCount: row.checkInCnt,
      canGetBenefit: row.rewardAvailable,
      rewardStatus: row.rewardStatus,
    };
  }

  /**
   * A getter without a setter: `fields` must not return a `type`, or the `Object.assign` in
   * `build` would throw.
   */
  get type() {
    return SpotType.PERSONAL;
  }

  get isCheckInSpot(): boolean {
    return true;
  }
}

export interface PersonalSpot extends FieldsOf<typeof PersonalSpot> {}

export namespace PersonalSpot {
  export type RewardStatus = Spot.RewardStatus;
  export type Comment = PersonalSpotComment;
}
