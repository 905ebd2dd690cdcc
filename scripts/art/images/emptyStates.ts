/*
 * Draws the pictures for empty lists and for places or people without a photo. The square ones are
 * composed on a grid of 100 and scaled by square, while portrait adds a sky and a curved ground
 * behind its subject. The puzzle board is taken over ready-made.
 */
import {
  type Art,
  box,
  circle,
  house,
  ink,
  line,
  mascot,
  picture,
  type Pictures,
  place,
  scooter,
  shape,
  station,
  store,
  tree,
} from "../kit";
import { emptyPuzzleBoard } from "../kit/puzzleBoard";
import { placePin, stand } from "./scenery";

// Where a list has nothing yet: calm, in pale colours.

const paleMascot = { body: ink.purpleSoft, shade: ink.purple };

/**
 * The replace binds to the last shape alone, so just the strip under the rim turns into a faint
 * shadow while flap and front stay solid.
 */
const emptyBox: Art =
  shape("M14 54l12-16h48l12 16z", ink.purplePale) +
  box(14, 54, 72, 38, 5, ink.purpleSoft) +
  shape("M14 54h72l-8 12h-56z", ink.purple).replace("<path", '<path opacity="0.35"');

/**
 * The line retraces the box, x 20 to 80 and y 6 to 88 with corners of 8, so both must be resized
 * together.
 */
const sheet: Art =
  box(20, 6, 60, 82, 8, ink.white) +
  line("M20 14a8 8 0 0 1 8-8h44a8 8 0 0 1 8 8v66a8 8 0 0 1-8 8h-44a8 8 0 0 1-8-8z", ink.purplePale, 4) +
  line("M34 26h32M34 40h32M34 54h18", ink.purplePale, 5);

/**
 * Art is drawn on 100 units whatever the size: at 120 a unit becomes 1.2.
 */
const square = (size: number, ...art: Art[]) => picture(size, size, place(art.join(""), 0, 0, size));

// Places and people without a photo: shown in a circle, so all that matters stands inside of it

const portrait = (sky: string, ground: string, thing: Art) =>
  square(120, box(0, 0, 100, 100, 0, sky), shape("M0 74q50-18 100 0v26h-100z", ground), thing);

/**
 * In EMPTY the box follows the mascot and hides its lower end, so it seems to sit inside. The
 * shared spot's face is placed from -12 at size 124, larger than the sign's own grid, to fill the
 * pin.
 */
export const emptyStates: Pictures = {
  EMPTY: square(
    120,
    place(mascot({ mood: "surprised", arms: "none", legs: "none", color: paleMascot }), 18, 4, 64),
    place(emptyBox, 10, 14, 80),
  ),
  EMPTY_64X64: square(
    120,
    circle(50, 50, 50, ink.purpleMist),
    place(mascot({ mood: "smile", arms: "none", legs: "none", color: paleMascot }), 6, 3, 88),
  ),
  EMPTY_HELMET: square(
    120,
    place(mascot({ mood: "sleepy", wears: "helmet", arms: "none", legs: "none", color: paleMascot }), 0, -4, 100),
  ),
  EMPTY_LIST: square(
    120,
    place(sheet, 0, 2, 84),
    place(mascot({ mood: "smile", arms: "none", legs: "none", color: paleMascot }), 44, 42, 56),
  ),
  EMPTY_PUZZLE_BOARD: emptyPuzzleBoard,

  EMPTY_FARM: portrait(
    ink.blueMist,
    "#D6F78F",
    stand(tree(), 76, 80, 34) + stand(house(ink.white, ink.leafSoft), 46, 82, 54),
  ),
  EMPTY_SHARED_SPOT: portrait(
    ink.purplePale,
    ink.purpleSoft,
    place(
      placePin(
        place(
          mascot({ mood: "happy", arms: "none", legs: "none", color: { body: ink.white, shade: ink.purplePale } }),
          -12,
          -16,
          124,
        ),
      ),
      20,
      12,
      66,
    ),
  ),
  EMPTY_STATION_SPOT: portrait(
    ink.bluePale,
    ink.blueSoft,
    stand(station(ink.blueDeep), 42, 84, 56) + stand(scooter(ink.white), 66, 84, 38),
  ),
  EMPTY_STORE_SPOT: portrait(ink.redPale, ink.redSoft, stand(store(ink.red), 50, 83, 60)),
  EMPTY_RANKER: square(
    120,
    box(0, 0, 100, 100, 0, ink.purplePale),
    place(
      mascot({ mood: "smile", arms: "none", legs: "none", color: { body: ink.white, shade: ink.purplePale } }),
      8,
      12,
      84,
    ),
  ),
};
