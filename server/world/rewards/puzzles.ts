import type { MediaRow } from "@/api/media";
import type { AttendancePuzzleTemplateRow } from "@/models";

/** A puzzle's picture, and its pieces in their order of position: each as large as the board, and cut out. */
export type Puzzle = AttendancePuzzleTemplateRow & { pieces: { onBoard: MediaRow; cutOut: MediaRow }[] };

export type Piece = { id: number; position: number; isDefault: boolean; createdAt: Date };
export type Board = { puzzle: Puzzle; pieces: Piece[] };

export class Puzzles {
  readonly all: Puzzle[] = [];
  readonly boards = new Map<number, Board>();
  /** Stands beside the points for attendance. */
  pointPicture?: MediaRow;
}
