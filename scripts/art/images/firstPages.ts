/*
 * Draws four welcome scenes, each in a tall and a wide version from the same code. A scene is a
 * function of its horizontal middle: it paints a round window of scenery, then figures that may
 * reach beyond the window's edge. startPage calls it once per width, and inside shrinks the result
 * around that middle.
 */
import {
  type Art,
  circle,
  circlePath,
  coin,
  coupon,
  cut,
  gift,
  handFlag,
  heart,
  ink,
  line,
  move,
  picture,
  type Pictures,
  place,
  placeSign,
  scooter,
  station,
  store,
} from "../kit";
import {
  actor,
  bubble,
  building,
  centred,
  clouds,
  friend,
  neighbour,
  neighbourhood,
  outdoors,
  placePin,
  road,
  sparkles,
  stand,
  sun,
  trees,
  walker,
} from "./scenery";

// The four pages of the first start, for tall and for wide screens. They lie on a pale purple area
// that reaches further than the picture, so each scene is a round window without edges of its own.

type Scene = (middle: number) => Art;

/**
 * Shared by both versions; just the width differs.
 */
const HEIGHT = 460;

/**
 * Scenery is drawn for a middle of 188 and shifted by the difference, 0 for the tall picture and
 * 105 for the wide one (293 - 188). The circle covers y 50 to 402 and lies outside the shifted
 * group, so it takes middle directly.
 */
const windowOn = (middle: number, scenery: Art): Art =>
  cut(`<g transform="translate(${middle - 188} 0)">${scenery}</g>`, circlePath(middle, 226, 176));

/**
 * Always 375 wide, even in the wide picture, since windowOn shows at most 352 of it.
 */
const view = (sky: string, far: string, things: Art): Art =>
  outdoors(375, HEIGHT, { sky, far, ground: 300, roofs: 118 }) + things;

/**
 * Inside windowOn the x values are fixed, as the shift is applied there; outside, each one must be
 * written relative to middle or it would stay behind in the wide picture.
 */
const tidyTown: Scene = (middle) =>
  windowOn(
    middle,
    view(
      ink.white,
      "#CDB9F5",
      sun(272, 108, 22) +
        clouds([[104, 106, 62]]) +
        building(62, 304, 4, 7) +
        trees(306, [
          [156, 74],
          [330, 96],
        ]) +
        road(375, 352, 70),
    ),
  ) +
  stand(scooter(ink.yellow), middle + 132, 372, 112) +
  stand(station(), middle + 62, 374, 168) +
  place(walker(), middle - 170, 226, 206) +
  sparkles([
    [middle - 34, 186, 28],
    [middle + 150, 92, 24, ink.purple],
    [middle - 158, 116, 20, ink.lime],
  ]);

/**
 * The houses are 470 wide and moved 90 left, so they run from -90 to 380 and fill the window's
 * width.
 */
const discovery: Scene = (middle) =>
  windowOn(
    middle,
    view(
      ink.blueMist,
      ink.bluePale,
      clouds([
        [90, 120, 58],
        [290, 104, 50],
      ]) +
        move(neighbourhood(470, 306, 92), -90, 0) +
        line("M20 420Q120 330 196 372T380 340", ink.white, 18) +
        line("M20 420Q120 330 196 372T380 340", ink.purpleSoft, 4, "1 12"),
    ),
  ) +
  centred(placePin(placeSign("shared")), middle - 112, 150, 88) +
  centred(placePin(placeSign("store"), ink.red), middle + 4, 96, 74) +
  centred(placePin(placeSign("personal"), ink.leaf), middle + 120, 160, 82) +
  actor({ mood: "happy", legs: "walk", arms: "wave", holds: handFlag(ink.red) }, middle + 4, 424, 186) +
  sparkles([
    [middle - 158, 268, 24],
    [middle + 152, 276, 20, ink.purple],
  ]);

/**
 * Bubble contents use the bubble's own coordinates: the heart at (47, 30) is the centre of 94 ×
 * 60, and the dots at 30, 53 and 76 are centred in 106.
 */
const talk: Scene = (middle) =>
  windowOn(
    middle,
    view(
      ink.yellowPale,
      ink.yellowSoft,
      trees(306, [
        [44, 110],
        [336, 120],
      ]),
    ),
  ) +
  centred(placePin(placeSign("shared")), middle, 212, 184) +
  bubble(middle - 160, 100, 94, 60, centred(heart(), 47, 30, 34)) +
  bubble(middle + 62, 76, 106, 64, [30, 53, 76].map((x) => circle(x, 32, 6, ink.purple)).join(""), ink.white, true) +
  actor({ mood: "happy", arms: "wave" }, middle - 112, 404, 136) +
  actor({ mood: "laugh", arms: "up", color: friend }, middle + 114, 404, 130) +
  actor({ mood: "happy", arms: "down", color: neighbour }, middle + 2, 430, 112) +
  sparkles([[middle - 30, 62, 24, ink.purple]]);

const earnings: Scene = (middle) =>
  windowOn(
    middle,
    view("#F1FCDA", "#CDB9F5", stand(store(ink.red), 78, 340, 92) + stand(store(ink.purple), 300, 340, 92)),
  ) +
  centred(coin(), middle, 104, 118) +
  centred(coupon(), middle - 118, 168, 100, -14) +
  centred(gift(), middle + 122, 162, 90, 8) +
  centred(coin(), middle - 92, 70, 42, -14) +
  centred(coin(), middle + 92, 66, 48, 12) +
  actor({ mood: "happy", arms: "up" }, middle, 428, 226) +
  sparkles([
    [middle - 160, 88, 26],
    [middle + 166, 94, 22, ink.lime],
    [middle - 166, 276, 18, ink.lime],
  ]);

/** Short screens cut the upper and the lower edge, so the scene keeps away from them. */
const inside = (middle: number, scene: Scene): Art =>
  `<g transform="translate(${middle * 0.12} 19) scale(0.88)">${scene(middle)}</g>`;

/**
 * The middles are about half of 375 and exactly half of 586. As inside adds 0.12 of the middle to
 * 0.88 of it, the scene's axis stays in place while it shrinks.
 */
const startPage = (number: number, scene: Scene): Pictures => ({
  [`TUTORIAL${number}`]: picture(375, HEIGHT, inside(188, scene)),
  [`TUTORIAL${number}_586_460`]: picture(586, HEIGHT, inside(293, scene)),
});

/**
 * The number is part of the key, so the order of the pages is set here and not by the scenes'
 * declarations.
 */
export const firstPages: Pictures = {
  ...startPage(1, discovery),
  ...startPage(2, talk),
  ...startPage(3, tidyTown),
  ...startPage(4, earnings),
};
