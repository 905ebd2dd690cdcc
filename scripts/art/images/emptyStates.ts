import { apple, helmet, mapPin, star, station, store, type Pictures } from "../kit";
import { emptyPuzzleBoard } from "../kit/puzzleBoard";
import { sketch } from "./sketch";

export const emptyStates: Pictures = {
  EMPTY: sketch(120, 120, star()),
  EMPTY_64X64: sketch(64, 64, star()),
  EMPTY_FARM: sketch(120, 120, apple("smile")),
  EMPTY_HELMET: sketch(120, 120, helmet()),
  EMPTY_LIST: sketch(120, 120, star()),
  EMPTY_PUZZLE_BOARD: emptyPuzzleBoard,
  EMPTY_RANKER: sketch(120, 120, star()),
  EMPTY_SHARED_SPOT: sketch(120, 120, mapPin()),
  EMPTY_STATION_SPOT: sketch(120, 120, station()),
  EMPTY_STORE_SPOT: sketch(120, 120, store()),
};
