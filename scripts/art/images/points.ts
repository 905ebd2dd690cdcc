/*
 * Builds the pictures for coins, the golden scooter, the treasure chest and the roulette as
 * strings of art, put together once when the module loads. Later layers cover earlier ones, so
 * ground shadows and glows come before the things they belong to. Coordinates are those of the
 * picture itself, while art from the kit fills a 100 × 100 box until it is scaled into place. The
 * roulette is split into a wheel and a pin on canvases of the same size.
 */
import {
  type Art,
  chest,
  circle,
  coin,
  coinStack,
  crown,
  ellipse,
  goldenScooter,
  ink,
  picture,
  type Pictures,
  place,
  scooter,
  shape,
  sparkle,
  words,
} from "../kit";
import { rouletteWheel } from "./roulette";
import { centred, glow, sparkles } from "./scenery";

/** Piles of coins of different height beside each other. */
const piles = (x: number, ground: number, size: number, heights: number[]): Art =>
  heights
    .map((height, index) => {
      // Less than a coin's own box, so each coin overlaps the one below: at size 90 the next one
      // sits 12.6 higher.
      const step = size * 0.14;
      // Counts columns from the middle of the row, so x stays its centre: three columns get -1, 0
      // and 1, which at size 90 is 73.8 to either side, and a single column stays on x.
      const middle = x + (index - (heights.length - 1) / 2) * size * 0.82;
      // The kit's pile grows upwards from its lower edge, three coins to a box.
      return Array.from({ length: height }, (_, level) =>
        place(coinStack(1), middle - size / 2, ground - size * 0.94 - level * step, size),
      ).join("");
    })
    .join("");

/**
 * Sizes follow the height and sideways places the width. At 375 × 300 the piles are 90 wide and
 * the sixth coin's box starts at y 122.4, just below the single coin, whose box ends at 114; a
 * taller pile would run into it. The extra art is painted last, over the sparkles.
 */
const stacked = (width: number, height: number, background: string, extra: Art = "") =>
  picture(
    width,
    height,
    circle(width / 2, height * 0.52, height * 0.44, background),
    ellipse(width / 2, height * 0.86, width * 0.32, height * 0.05, ink.purplePale),
    piles(width / 2, height * 0.9, height * 0.3, [3, 6, 4]),
    centred(coin(), width / 2, height * 0.25, height * 0.26),
    sparkles([
      [width * 0.22, height * 0.28, height * 0.09],
      [width * 0.78, height * 0.22, height * 0.11, ink.lime],
      [width * 0.82, height * 0.5, height * 0.06],
    ]),
    extra,
  );

/**
 * Drawn straight in the 320 × 370 canvas. The lime dot sits on the centre of the round head, and
 * the tip at y 76 reaches over the sectors, whose rim starts at y 45 there.
 */
const wheelPin: Art = shape("M160 76L138 43a26 26 0 1 1 44 0z", ink.black) + circle(160, 29, 10, ink.lime);

/** Shown on a golden ground, so its face is pale. */
const chanceCoin = (face: Art) =>
  picture(
    220,
    220,
    place(
      circle(50, 50, 50, ink.yellowDeep) +
        circle(50, 50, 46, ink.yellowSoft) +
        circle(50, 50, 39, ink.yellowPale) +
        face +
        place(sparkle(ink.white), 71, 13, 17),
      0,
      0,
      220,
    ),
  );

/**
 * The wheel is placed 25 down, so its centre is 160, 185, the middle of its canvas: it can turn
 * about that middle without wobbling, and the pin's picture still fits over it. Change the canvas
 * or the offset of one only together with the other.
 */
export const points: Pictures = {
  POINT: picture(
    300,
    160,
    ellipse(150, 142, 104, 9, ink.purplePale),
    piles(92, 150, 62, [4]),
    piles(212, 150, 62, [3]),
    glow(150, 74, 62, ink.yellowPale),
    centred(coin(), 150, 78, 112),
    sparkles([
      [56, 40, 20],
      [244, 34, 24, ink.lime],
      [262, 84, 13],
    ]),
  ),
  STACKED_COIN: stacked(375, 300, ink.purpleMist),
  GOLDEN_CHANCE_STACKED_COIN: picture(
    295,
    170,
    ellipse(148, 154, 120, 10, ink.yellowSoft),
    piles(78, 160, 60, [5, 3]),
    glow(196, 78, 64, ink.yellowPale),
    place(goldenScooter(), 128, 20, 138),
    centred(crown(), 234, 24, 36, 12),
    sparkles([
      [34, 34, 20],
      [150, 34, 15, ink.white],
      [276, 92, 16],
    ]),
  ),
  GOLDEN_CHANCE: picture(
    178,
    121,
    ellipse(89, 110, 70, 8, ink.yellowSoft),
    glow(89, 60, 50, ink.yellowPale),
    place(goldenScooter(), 36, 6, 106),
    sparkles([
      [26, 34, 18],
      [152, 26, 22],
      [160, 76, 12, ink.lime],
      [30, 82, 11, ink.purple],
    ]),
  ),
  GOLDEN_CHANCE_FRONT: chanceCoin(place(scooter(ink.yellowDeep), 20, 19, 60)),
  GOLDEN_CHANCE_BACK: chanceCoin(words(50, 50, 46, "?", { color: ink.purple })),
  TREASURE_CHEST: picture(
    262,
    199,
    ellipse(131, 172, 108, 11, ink.purplePale),
    glow(131, 92, 84, ink.yellowPale),
    place(chest(), 48, 20, 166),
    centred(coin(), 34, 62, 40, -14),
    centred(coin(), 230, 52, 44, 12),
    sparkles([
      [22, 112, 20],
      [240, 100, 18, ink.lime],
      [62, 24, 14],
      [226, 140, 14],
    ]),
  ),
  ROULETTE_WHEEL: picture(320, 370, place(rouletteWheel, 0, 25, 320)),
  ROULETTE_PIN: picture(320, 370, wheelPin),
};
