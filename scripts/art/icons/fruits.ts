/*
 * Draws the fruit heads, grapes, seeds and farm pictures and gathers them in one record, which
 * index.ts spreads into the full set of icons. An Art is a piece of SVG text drawn in a box of 100
 * by 100, so layers are joined with + and a later one paints over an earlier one. The shared
 * pieces are plain constants and must stand above the record, which reads them while the module
 * loads.
 */
import {
  type Art,
  apple,
  banana,
  box,
  checkBadge,
  circle,
  ellipse,
  grapes,
  greyed,
  ink,
  line,
  mascot,
  picture,
  type Pictures,
  place,
  seed,
  shape,
  strawberry,
  tile,
} from "../kit";
import { square } from "./draw";

/**
 * The fruit takes 0.74 of the tile, about 15 points of a 20-point picture.
 */
const head = (color: string, fruit: Art): Art => tile(color, fruit, 0.74);

const appleHead = (mood?: "happy") => head("#FFE4E6", apple(mood));
const bananaHead = (mood?: "happy") => head(ink.yellowPale, banana(mood));
const strawberryHead = (mood?: "happy") => head("#E5F8D8", strawberry(mood));

/**
 * The mound's curve peaks at y 69, half way to its control point, so the darker ellipse, whose top
 * is at y 72, stays inside it. A seed placed at y 20 with size 52 ends at y 72 and so reaches into
 * the soil.
 */
const soil: Art = shape("M8 78q42-18 84 0q4 16-42 16t-42-16z", "#B9743A") + ellipse(50, 78, 34, 6, "#9A5A28");
const blueberry: Art = mascot({ arms: "none", legs: "none", color: { body: ink.blue, shade: ink.blueDeep } });
/**
 * Five petals, one circle turned about the middle in steps of 72 degrees. A petal reaches inwards
 * to y 43 and the yellow disc begins at y 35, so the disc must come last to cover the petals'
 * inner ends.
 */
const flower: Art =
  [0, 72, 144, 216, 288]
    .map((turn) => `<circle cx="50" cy="24" r="19" fill="${ink.purpleSoft}" transform="rotate(${turn} 50 50)"/>`)
    .join("") + circle(50, 50, 15, ink.yellow);
/**
 * The rim spans y 46 to 58 and lies over the body's upper edge at y 52, hiding the join. Grapes
 * placed at 20, 0 with size 60 end at y 60, so the basket has to follow them to look filled.
 */
const basket: Art =
  shape("M12 52h76l-8 34q-2 8-10 8h-40q-8 0-10-8z", "#D9944F") +
  box(8, 46, 84, 12, 6, "#B9743A") +
  line("M30 66v18M50 66v18M70 66v18", "#B9743A", 4);

/**
 * In GRAY_FRUITS the four fruits start at x 1, 28, 55 and 82. They are 30 wide, so neighbours
 * overlap by 3 and the last ends exactly at the width of 112; another fruit needs a wider picture.
 */
export const fruits: Pictures = {
  // At 20 points a face would be dust; the fruit alone stays readable.
  APPLE_HEAD_CIRCLE_20X20: square(20, appleHead()),
  APPLE_HEAD_CIRCLE_60X60: square(60, appleHead("happy")),
  BANANA_HEAD_CIRCLE_20X20: square(20, bananaHead()),
  BANANA_HEAD_CIRCLE_60X60: square(60, bananaHead("happy")),
  STRAWBERRY_HEAD_CIRCLE_20X20: square(20, strawberryHead()),
  STRAWBERRY_HEAD_CIRCLE_60X60: square(60, strawberryHead("happy")),
  BLUEBERRY_HEAD_CIRCLE: square(32, tile(ink.bluePale, blueberry, 0.84)),
  BLUEBERRY_CIRCLE_GRAY: square(32, greyed(tile(ink.bluePale, blueberry, 0.84))),
  GRAY_FRUITS: picture(
    112,
    32,
    ...[strawberry("smile"), banana("smile"), apple("smile"), grapes()].map((fruit, index) =>
      greyed(place(fruit, index * 27 + 1, 1, 30)),
    ),
  ),

  GRAPE: square(24, grapes()),
  REAL_GRAPE: square(48, grapes()),
  EMPTY_GRAPE: square(48, greyed(grapes())),
  GRAPE_HARVEST: square(24, place(grapes(), 20, 0, 60) + basket),
  STORE_GRAPE_PLANTABLE: square(40, tile(ink.limePale, soil + place(seed(), 24, 20, 52), 0.78)),
  STORE_GRAPE_PLANTED: square(
    40,
    tile(
      ink.purplePale,
      soil + place(grapes(ink.purpleSoft, ink.purple), 26, 16, 48) + line("M50 64v14", ink.leaf, 6),
      0.78,
    ),
  ),
  STORE_GRAPE_HARVESTED: square(
    40,
    place(tile(ink.grey3, place(grapes(), 20, 0, 60) + basket, 0.72), 0, 0, 96) + place(checkBadge(), 60, 60, 40),
  ),

  EMPTY_MY_SHARED_FARM_ICON: square(48, greyed(soil + place(seed(), 24, 20, 52))),
  FARM: square(24, soil + place(seed(), 2, 26, 48) + place(seed(), 48, 20, 52)),
  FLOWER: square(24, flower),
  SEED: square(24, seed()),
  SEEDS_PURPLE_CIRCLE: square(40, tile(ink.purple, place(seed(), 0, 20, 62) + place(seed(), 42, 26, 54), 0.7)),
  SEED_YELLOW_CIRCLE: square(40, tile(ink.yellow, seed())),
};
