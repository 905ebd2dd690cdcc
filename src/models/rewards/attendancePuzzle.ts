/*
 * Models the attendance puzzle: the picture that a finished one shows and the pieces that the user
 * holds, both made from service rows. The template's key leads to a bundled badge image through a
 * table in this module, so the service sends a key and no picture for it. The keys of the tutorial
 * cards are kept here too, independent of the puzzle.
 */
import type { ImageRequireSource } from "react-native";

import { images } from "@/assets";
import type { ValueOf } from "@/constants";

import { type FieldsOf, toDate } from "../model";
import type { Media } from "../records";

/** The pictures that a finished puzzle may show. */
const attendancePuzzleTemplateKey = {
  KICK_SCOOTER_CLEANUP_KING: "kick-scooter-cleanup-king",
  REGULAR_SPOT: "regular-spot",
  SPOT_EXPLORER: "spot-explorer",
  ROW_CHARGE_PARKING: "row-charge-parking",
  FULL_CHARGE_REMOVAL: "full-charge-removal",
  SHARING_MANIA: "sharing-mania",
} as const;
/**
 * The union of the values, such as "regular-spot", not of the names like `REGULAR_SPOT`.
 */
export type AttendancePuzzleTemplateKey = ValueOf<typeof attendancePuzzleTemplateKey>;

/**
 * A new template key needs an entry here as well, or its finished puzzle has no board image.
 */
const attendancePuzzleBoardImage = {
  [attendancePuzzleTemplateKey.KICK_SCOOTER_CLEANUP_KING]: images.BADGE_KICK_SCOOTER_CLEANUP_KING_ACTIVE,
  [attendancePuzzleTemplateKey.REGULAR_SPOT]: images.BADGE_REGULER_ACTIVE,
  [attendancePuzzleTemplateKey.SPOT_EXPLORER]: images.BADGE_EXPLORER_ACTIVE,
  [attendancePuzzleTemplateKey.ROW_CHARGE_PARKING]: images.BADGE_MOUNT_ACTIVE,
  [attendancePuzzleTemplateKey.FULL_CHARGE_REMOVAL]: images.BADGE_UNMOUNT_ACTIVE,
  [attendancePuzzleTemplateKey.SHARING_MANIA]: images.BADGE_SHARE_ACTIVE,
};

/** The tutorial cards that the service sends; each opens one guide. */
export const tutorialCardKey = {
  PERSONAL_SPOT: "personal-spot",
  CHECK_IN: "check-in",
  NEIGHBORHOOD_SPOT: "neighborhood-spot",
  DOCK_ON: "dock-on",
  DOCK_ON_PLUS: "dock-on-plus",
} as const;
export type TutorialCardKey = ValueOf<typeof tutorialCardKey>;

export type AttendancePuzzleTemplateRow = { key: AttendancePuzzleTemplateKey; title: string; description: string };

/** The picture of a finished puzzle. */
export class AttendancePuzzleTemplate {
  static fields(row: AttendancePuzzleTemplateRow) {
    return { key: row.key, title: row.title, description: row.description };
  }

  /** None for a picture that this version of the app doesn't know. */
  get puzzleBoardImage(): ImageRequireSource | undefined {
    // The row's type promises a known key, but nothing checks that at run time. An unlisted key
    // finds no entry and gives undefined, so callers must handle a missing image.
    return attendancePuzzleBoardImage[this.key];
  }
}

export interface AttendancePuzzleTemplate extends FieldsOf<typeof AttendancePuzzleTemplate> {}

export type CustomerAttendancePuzzleRow = {
  id: number;
  isSuccess: boolean;
  isDefault: boolean;
  attendancePuzzle: { position: number; attendancePuzzleMedia?: Media };
  createdAt: string;
};

/** One piece of the user's puzzle. */
export class CustomerAttendancePuzzle {
  /**
   * Only `createdAt` is converted. `attendancePuzzle` is passed on as the row has it, and its
   * media may be absent.
   */
  static fields(row: CustomerAttendancePuzzleRow) {
    return {
      id: row.id,
      isSuccess: row.isSuccess,
      isDefault: row.isDefault,
      attendancePuzzle: row.attendancePuzzle,
      createdAt: toDate(row.createdAt),
    };
  }
}

export interface CustomerAttendancePuzzle extends FieldsOf<typeof CustomerAttendancePuzzle> {}
