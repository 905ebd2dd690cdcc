import type { CustomerAttendancePuzzle } from "@/models";
import { koreanDay } from "@/utils";

export const PUZZLE_MAX_LENGTH = 8;

export const isComplete = (pieces: CustomerAttendancePuzzle[]) => pieces.length >= PUZZLE_MAX_LENGTH;

/** A piece that the service placed as a gift is no attendance. */
export const isTodayHeld = (pieces: CustomerAttendancePuzzle[]) =>
  pieces.some(({ isDefault, createdAt }) => !isDefault && koreanDay(createdAt) >= koreanDay());
