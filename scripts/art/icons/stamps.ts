/*
 * Draws the flags, houses, path marks and round seals of the check-in pictures. Two builders do
 * most of the repeated work: one puts a thing on a scalloped seal, the other stands it behind a
 * mountain top. Both take Art in the 100 box and scale it down to their free area, so a flag or a
 * house needs no version of its own for them.
 */
import {
  type Art,
  apple,
  circle,
  flag,
  gift,
  grapes,
  house,
  ink,
  line,
  mascot,
  type Pictures,
  place,
  ring,
  scooter,
  shape,
  solidSymbol,
  station,
  symbol,
  tree,
  words,
} from "../kit";
import { solidGlyph, square } from "./draw";

/** A stamp: a scalloped seal with its thing on white. */
const seal = (color: string, thing: Art): Art =>
  Array.from({ length: 16 }, (_, i) => {
    // Sixteen steps of 22.5 degrees. As y grows downwards, i = 4 gives 90 degrees and the point
    // 50, 92 at the bottom.
    const angle = (i * Math.PI) / 8;
    // Neighbouring centres are about 16.4 apart and the circles 16.8 wide, so they just overlap
    // and leave no gap in the edge. Fewer scallops need a larger radius. The disc of 43 then fills
    // the middle, and the white one of 36 leaves a coloured band of 7.
    return circle(50 + 42 * Math.cos(angle), 50 + 42 * Math.sin(angle), 8.4, color);
  }).join("") +
  circle(50, 50, 43, color) +
  circle(50, 50, 36, ink.white) +
  place(thing, 24, 23, 52);

/**
 * The 80-point size; CHECK_IN_STAMP calls seal itself to get 48.
 */
const stamp = (color: string, thing: Art) => square(80, seal(color, thing));

/**
 * The snow starts at 32, 50 with the same curve as the main peak, so their upper edges match.
 * Change one path and the other must follow.
 */
const mountain = (color: string, snow: string): Art =>
  shape("M2 92q18-20 30-42q8-10 16 0q8 10 14 18q8-10 16 0q10 14 20 24z", color) +
  shape("M32 50q8-10 16 0l5 8q-7 5-12 0q-7 6-14 1z", snow);

/**
 * The thing's box ends at y 50 and the peak rises to y 45. Drawn first, its foot disappears behind
 * the snow and it seems to stand on the summit.
 */
const onMountain = (thing: Art, color: string = ink.limeDeep): Art =>
  place(thing, 18, 0, 50) + mountain(color, ink.white) + circle(82, 22, 9, ink.yellow);

/**
 * In STAMP_HIDE_AND_SEEK the trees follow the mascot and cover its lower part. Their boxes run
 * from x -6 to 54 and from 46 to 106, beyond the thing's own box, which fits because seal shrinks
 * the whole to 52. MISSION_COMPLETE_STAMP writes its own group, so that rings and words tilt
 * together by 14 degrees.
 */
export const stamps: Pictures = {
  CHECK_IN_FLAG: solidGlyph("flag", ink.purple),
  FLAG: solidGlyph("flag", ink.white),
  FLAG_WITH_SHADOW: square(24, flag()),
  CHECK_IN_FLAG_ON_MOUNTAIN: square(48, onMountain(flag())),
  FLAG_ON_PURPLE_MOUNTAIN: square(48, onMountain(flag(ink.lime), ink.purpleSoft)),
  HOUSE: square(24, house(ink.purplePale)),
  HOUSE_ON_MOUNTAIN: square(48, onMountain(house(ink.purpleMist))),
  GO_AROUND_TOWN: square(
    24,
    place(apple(), 18, 18, 64) +
      line("M12 62a42 42 0 1 1 14 20", ink.purple, 7) +
      shape("M18 72l22 2-14 17z", ink.purple),
  ),
  ONE_TRACK: square(
    24,
    line("M20 80q-2-26 26-28t30-32", ink.purple, 9, "1 15") +
      circle(20, 82, 12, ink.leafSoft) +
      circle(78, 18, 12, ink.red),
  ),
  PATH_DOT: square(9, circle(50, 50, 50, ink.purple)),
  PATH_DOT_27X27: square(27, circle(50, 50, 46, ink.white) + circle(50, 50, 34, ink.purple)),
  DOCK_OFF_CIRCLE: square(
    24,
    circle(50, 50, 50, ink.white) +
      circle(50, 50, 43, ink.redDeep) +
      place(symbol("unplug", ink.white, 2.4), 20, 20, 60),
  ),

  MISSION_COMPLETE_STAMP: square(
    80,
    `<g transform="rotate(-14 50 50)">${ring(50, 50, 46, ink.red, 4) + ring(50, 50, 38, ink.red, 2) + words(50, 41, 19, "미션", { color: ink.red }) + words(50, 62, 19, "완료", { color: ink.red })}</g>`,
  ),
  STAMP: square(24, solidSymbol("stamp", ink.purple)),
  CHECK_IN_STAMP: square(48, seal(ink.purple, solidSymbol("flag", ink.purple))),
  STAMP_CHECK_IN: stamp(ink.purple, flag()),
  STAMP_CHECK_IN_MISSION: square(
    80,
    // Its middle stays free for the day and the name of the check-in.
    circle(50, 50, 50, ink.purplePale) +
      ring(50, 50, 44, ink.white, 2.5) +
      place(solidSymbol("flag", ink.purpleSoft), 43, 8, 15) +
      place(solidSymbol("star", ink.purpleSoft), 30, 78, 9) +
      place(solidSymbol("star", ink.purpleSoft), 44, 80, 12) +
      place(solidSymbol("star", ink.purpleSoft), 61, 78, 9),
  ),
  STAMP_DOCK_OFF: stamp(ink.red, scooter(ink.red)),
  STAMP_DOCK_ON: stamp(ink.blueDeep, station(ink.blueDeep)),
  STAMP_EVENT: stamp(ink.yellow, gift()),
  STAMP_GO_AROUND_TOWN: stamp(ink.leafSoft, apple("smile")),
  STAMP_GRAPE: stamp(ink.purpleDeep, grapes()),
  STAMP_HIDE_AND_SEEK: stamp(
    ink.limeDeep,
    place(mascot({ legs: "none", arms: "none" }), 10, 0, 80) + place(tree(), -6, 40, 60) + place(tree(), 46, 40, 60),
  ),
};
