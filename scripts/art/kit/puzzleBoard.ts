// The attendance puzzle: a board of 350 points cut into eight pieces, in rows of two, three and three.

import { ink } from "./palette";
import { type Picture, picture } from "./picture";
import { box, boxPath, cut, line } from "./svg";

export const BOARD_SIZE = 350;

const rowEdges = [0, 103, 228, 350];
const columnEdges = [
  [0, 169, 350],
  [0, 100, 228, 350],
  [0, 166, 270, 350],
];

/** A knob's radius, half the width of its neck, and how far it reaches into the neighbouring piece. */
const KNOB = 13;
const NECK = 8;
const REACH = 24;

/** Where rows join: each knob hangs down from the row above or stands up from the row below. */
const rowKnobs = [
  [],
  [
    { x: 48, down: true },
    { x: 136, down: false },
    { x: 290, down: true },
  ],
  [
    { x: 52, down: false },
    { x: 196, down: true },
    { x: 306, down: false },
  ],
  [],
];

/** Where pieces of one row join: to the right or to the left. */
const columnKnobs = [[true], [false, true], [true, false]];

const arc = (x: number, y: number, isClockwise: boolean) => `A${KNOB} ${KNOB} 0 1 ${isClockwise ? 1 : 0} ${x} ${y}`;

const horizontal = (row: number, from: number, to: number) => {
  const y = rowEdges[row];
  const isForward = to > from;
  const knobs = rowKnobs[row].filter(({ x }) => x > Math.min(from, to) && x < Math.max(from, to));
  if (!isForward) knobs.reverse();
  const side = isForward ? 1 : -1;
  const bumps = knobs.map(({ x, down }) => `L${x - side * NECK} ${y}${arc(x + side * NECK, y, down !== isForward)}`);
  return `${bumps.join("")}L${to} ${y}`;
};

const vertical = (row: number, column: number, isDownward: boolean) => {
  const x = columnEdges[row][column];
  const [top, bottom] = [rowEdges[row], rowEdges[row + 1]];
  const end = isDownward ? bottom : top;
  if (column === 0 || column === columnEdges[row].length - 1) return `L${x} ${end}`;
  const middle = (top + bottom) / 2;
  const side = isDownward ? 1 : -1;
  const isRight = columnKnobs[row][column - 1];
  return `L${x} ${middle - side * NECK}${arc(x, middle + side * NECK, isRight === isDownward)}L${x} ${end}`;
};

const places = columnEdges.flatMap((edges, row) => edges.slice(1).map((_, column) => ({ row, column })));

/** The outlines of the pieces at the positions 1 to 8. */
export const puzzlePaths = places.map(({ row, column }) => {
  const [left, right] = [columnEdges[row][column], columnEdges[row][column + 1]];
  return (
    `M${left} ${rowEdges[row]}` +
    horizontal(row, left, right) +
    vertical(row, column + 1, true) +
    horizontal(row + 1, right, left) +
    vertical(row, column, false) +
    "z"
  );
});

/** The part of the board that a piece takes, its knobs included. */
export const puzzleFrames = places.map(({ row, column }) => {
  const [left, right] = [columnEdges[row][column], columnEdges[row][column + 1]];
  const [top, bottom] = [rowEdges[row], rowEdges[row + 1]];
  const hasKnob = (edge: number, down: boolean) =>
    rowKnobs[edge].some((knob) => knob.down === down && knob.x > left && knob.x < right);
  const x = columnKnobs[row][column - 1] === false ? left - REACH : left;
  const y = hasKnob(row, false) ? top - REACH : top;
  return {
    x,
    y,
    width: right + (columnKnobs[row][column] ? REACH : 0) - x,
    height: bottom + (hasKnob(row + 1, true) ? REACH : 0) - y,
  };
});

/** The board before the first piece: where each of them belongs. */
export const emptyPuzzleBoard: Picture = picture(
  BOARD_SIZE,
  BOARD_SIZE,
  cut(
    box(0, 0, BOARD_SIZE, BOARD_SIZE, 0, ink.white) + puzzlePaths.map((path) => line(path, ink.grey4, 1.5)).join(""),
    boxPath(0, 0, BOARD_SIZE, BOARD_SIZE, 20),
  ),
);
