import type { PuzzleClaimRow } from "@/api/attendancePuzzles";
import type { CustomerAttendancePuzzleRow } from "@/models";

import { ago, DAY, koreanDay, now } from "../../clock";
import type { World } from "../../world";
import type { Customer } from "../../world/customers";
import { newId } from "../../world/ids";
import { Refusal } from "../../world/refusals";
import type { Board, Piece, Puzzle } from "../../world/rewards/puzzles";
import { earnPoints } from "../customers";

const PIECES = 8;
const PIECE_POINT = 5;
const BOARD_POINT = 100;

/** The order in which a board fills. */
const positions = [5, 2, 7, 4, 1, 8, 3, 6];

const claimedDays = ({ pieces }: Board) =>
  pieces.filter(({ isDefault }) => !isDefault).map(({ createdAt }) => koreanDay(createdAt));

/** A board goes on as long as its owner comes every day, and a full one stays until the day is over. */
const isCurrent = (board: Board) => {
  const lastDay = claimedDays(board).at(-1) ?? koreanDay(board.pieces[0].createdAt);
  return lastDay === koreanDay() || (lastDay === koreanDay(ago(DAY)) && board.pieces.length < PIECES);
};

const addPiece = ({ pieces }: Board, isDefault = false, createdAt = now()): Piece => {
  const piece = { id: newId(), position: positions[pieces.length], isDefault, createdAt };
  pieces.push(piece);
  return piece;
};

/** The customer's board of today. A new one begins with a piece as a gift. */
export const boardOf = (world: World, customer: Customer): Board => {
  const { all, boards } = world.rewards.puzzles;
  const known = boards.get(customer.id);
  if (known && isCurrent(known)) return known;
  const next = known ? all.indexOf(known.puzzle) + 1 : customer.id;
  const board: Board = { puzzle: all[next % all.length], pieces: [] };
  addPiece(board, true);
  boards.set(customer.id, board);
  return board;
};

export const pieceRows = ({ puzzle, pieces }: Board): CustomerAttendancePuzzleRow[] =>
  pieces.map(({ id, position, isDefault, createdAt }, index) => ({
    id,
    isSuccess: index === PIECES - 1,
    isDefault,
    attendancePuzzle: { position, attendancePuzzleMedia: puzzle.pieces[position - 1].onBoard },
    createdAt: createdAt.toISOString(),
  }));

/** Today's attendance: one piece a day. */
export const claimPiece = (world: World, customer: Customer): PuzzleClaimRow => {
  const board = boardOf(world, customer);
  if (claimedDays(board).includes(koreanDay())) throw new Refusal(400, "오늘의 퍼즐 조각은 이미 받았어요.");
  const { position } = addPiece(board);
  const isSuccess = board.pieces.length === PIECES;
  earnPoints(customer, {
    amount: isSuccess ? BOARD_POINT : PIECE_POINT,
    description: isSuccess ? "출석 퍼즐 완성" : "출석 퍼즐 조각 획득",
    subDescription: "출석 퍼즐",
    picture: world.rewards.puzzles.pointPicture,
  });
  const { key, title, description, pieces } = board.puzzle;
  return {
    isSuccess,
    attendancePuzzle: { position, attendancePuzzleModalMedia: pieces[position - 1].cutOut },
    attendancePuzzleTemplate: { key, title, description },
  };
};

/** A board as it stands after some days of attendance, the last of them yesterday. */
export const attendedUntilYesterday = (world: World, customer: Customer, puzzle: Puzzle, days: number) => {
  const board: Board = { puzzle, pieces: [] };
  addPiece(board, true, ago(days * DAY));
  for (let day = days; day > 0; day -= 1) addPiece(board, false, ago(day * DAY));
  world.rewards.puzzles.boards.set(customer.id, board);
};
