/*
 * Draws the seed's pictures as SVG text and stores them in the world's media. Small helpers return
 * pieces of markup and the scenes add them together; SVG paints in order, so a later piece covers
 * an earlier one and the order of the sums matters. `picture` calls `drawScene`, which turns the
 * variant into a tone, 47 for each step, and wraps the scene's pieces in an svg element. Nothing
 * is random or kept between calls, so the same scene and variant give the same markup.
 */
import type { MediaRow } from "@/api/media";

import type { World } from "../world";

/*
 * The town's photographs, drawn. A scene is 800 by 600 and made of a few things that stand on the ground
 * at y = 450; `tone` turns its main colour, so that no two shops look the same.
 */

const color = (tone: number, saturation = 55, lightness = 60) => `hsl(${tone % 360} ${saturation}% ${lightness}%)`;
const rect = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
const dot = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;
const oval = (x: number, y: number, width: number, height: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${height}" fill="${fill}"/>`;
const shape = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`;
const line = (path: string, stroke: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
/**
 * An empty list draws nothing. The join is needed because adding a bare array to a string would
 * put commas into the markup.
 */
const each = <Item>(items: Item[], draw: (item: Item, index: number) => string) => items.map(draw).join("");

/**
 * Covers the whole canvas, so it has to come first in a scene; anything drawn before it
 * disappears.
 */
const sky = (top = "#bfe3fa") => rect(0, 0, 800, 600, top) + dot(650, 110, 46, "#fff3c4");
/** The same river in the morning, at noon, at sunset and at night. */
const hours = [
  { air: "#fde8d2", towers: "#c6b7bd", water: "#8fbccb", glint: "#fdf1df", bank: "#a3c98c" },
  { air: "#c9e6f7", towers: "#a9bccb", water: "#6fb1d6", glint: "#bfe0f1", bank: "#8cc67a" },
  { air: "#f9b58a", towers: "#8d6f86", water: "#c9808a", glint: "#ffd9a8", bank: "#7c8f63" },
  { air: "#2f3e66", towers: "#1f2a48", water: "#27406e", glint: "#f7d98b", bank: "#3d5a4c" },
];
const ground = (fill = "#d9d3c7") => rect(0, 450, 800, 150, fill);
const table = (fill = "#e8c9a0") => rect(0, 0, 800, 600, "#f6ead9") + rect(0, 330, 800, 270, fill);
/**
 * Every height is measured up from y = 450, so a tree of any size keeps its foot on the ground.
 * The top of the crown is at 450 - 240 * size: 210 for size 1 and 258 for size 0.8.
 */
const tree = (x: number, size = 1, leaves = "#6fb36b") =>
  rect(x - 9 * size, 450 - 120 * size, 18 * size, 120 * size, "#8a6748") +
  dot(x, 450 - 165 * size, 75 * size, leaves) +
  dot(x - 45 * size, 450 - 120 * size, 48 * size, leaves) +
  dot(x + 45 * size, 450 - 120 * size, 48 * size, leaves);
/**
 * `x` is the middle of the rear wheel, and the handlebar ends at x + 210. The wheels reach down to
 * y = 502, inside the ground strip, so the ground must be drawn earlier or it would hide them.
 */
const scooter = (x: number, tone: number) =>
  line(`M${x} 470 H${x + 150} L${x + 185} 300 M${x + 160} 300 H${x + 210}`, color(tone, 60, 45), 14) +
  each([x, x + 158], (wheel) => dot(wheel, 478, 24, "#3a3f47") + dot(wheel, 478, 9, "#c9ced6"));

/**
 * `inWindow` is painted over the pane and is not clipped, so its shapes should stay between 185
 * and 455 across and 285 and 410 down. The tree at 725 just fits: its crown runs from about 651 to
 * 799, between the wall's edge at 650 and the edge of the canvas.
 */
const shop = (tone: number, inWindow: string) =>
  sky() +
  ground() +
  rect(150, 130, 500, 320, "#fbf6ee") +
  rect(150, 130, 500, 62, color(tone, 50, 42)) +
  rect(330, 150, 140, 22, "#fff", 11) +
  each([0, 1, 2, 3, 4, 5, 6, 7], (stripe) =>
    shape(`M${150 + stripe * 62.5} 192 h62.5 v44 a31 26 0 0 1 -62.5 0 z`, stripe % 2 ? "#fff" : color(tone, 60, 62)),
  ) +
  rect(185, 285, 270, 125, "#d8edf2", 6) +
  inWindow +
  rect(500, 285, 105, 165, color(tone, 30, 38), 6) +
  rect(516, 302, 73, 82, "#d8edf2", 4) +
  tree(725, 0.8);

/**
 * The head is a circle from 270 to 530 across. Ears drawn before it, as for the cat, look attached
 * behind; ears drawn after it, as for the dog, hang over its sides.
 */
const face = (skin: string, eyes = "#3a3030") =>
  dot(400, 300, 130, skin) +
  dot(352, 300, 11, eyes) +
  dot(448, 300, 11, eyes) +
  line("M365 352 Q400 380 435 352", eyes, 8);

const scenes = {
  person: (tone: number) =>
    rect(0, 0, 800, 600, color(tone, 55, 82)) +
    oval(400, 620, 230, 185, color(tone + 180, 45, 58)) +
    dot(400, 300, 130, "#f7d9c0") +
    shape("M268 285 C270 120 530 120 532 285 Q470 215 400 222 Q330 215 268 285 Z", "#46352d") +
    dot(352, 310, 10, "#3a3030") +
    dot(448, 310, 10, "#3a3030") +
    line("M368 358 Q400 384 432 358", "#c0605a", 8),
  cat: (tone: number) =>
    rect(0, 0, 800, 600, color(tone, 45, 84)) +
    oval(400, 600, 190, 170, "#f0a860") +
    shape("M278 250 L290 120 L380 190 Z M522 250 L510 120 L420 190 Z", "#f0a860") +
    face("#f4b06c") +
    shape("M388 330 h24 l-12 14 z", "#b8574f") +
    line("M290 330 L210 315 M290 348 L212 356 M510 330 L590 315 M510 348 L588 356", "#fff", 5),
  dog: (tone: number) =>
    rect(0, 0, 800, 600, color(tone, 45, 84)) +
    oval(400, 600, 190, 170, "#fff") +
    face("#fff") +
    oval(268, 290, 42, 95, "#a97b52") +
    oval(532, 290, 42, 95, "#a97b52") +
    oval(400, 335, 24, 17, "#3a3030"),
  cafe: (tone: number) =>
    shop(
      tone,
      each([235, 320, 405], (x) => rect(x - 22, 350, 44, 42, "#fff", 8) + line(`M${x} 338 q8 -10 0 -20`, "#fff", 5)),
    ),
  // The number added to the tone sets the kinds of shop apart. At tone 47 the cafe has hue 47, the
  // bakery 67, the restaurant 27 (387 less a full turn), the flower shop 147 and the bookshop 247.
  bakery: (tone: number) =>
    shop(
      tone + 20,
      each(
        [230, 290, 350, 410],
        (x) => oval(x, 385, 28, 20, "#d99a4e") + line(`M${x - 8} 378 l6 10 M${x + 6} 376 l6 10`, "#f3cd92", 4),
      ),
    ),
  restaurant: (tone: number) =>
    shop(
      tone + 340,
      each(
        [255, 385],
        (x) => shape(`M${x - 48} 360 h96 a48 40 0 0 1 -96 0 z`, "#a4553e") + oval(x, 360, 48, 9, "#ffe9c7"),
      ),
    ),
  // The last flower stands at 432 and not a full step on at 445, where its radius of 17 would
  // cross the pane's edge at 455. The blossoms take their hue from the index alone; the tone
  // changes the shop around them.
  flowers: (tone: number) =>
    shop(
      tone + 100,
      each(
        [220, 265, 310, 355, 400, 432],
        (x, index) => line(`M${x} 410 V360`, "#5b9a57", 5) + dot(x, 350, 17, color(index * 60 + 330, 70, 72)),
      ),
    ),
  // The stems all meet at one point, and the paper wrap is drawn after them to hide that.
  bouquet: (tone: number) =>
    table() +
    each([300, 350, 400, 450, 500], (x) => line(`M400 500 L${x} 250`, "#5b9a57", 9)) +
    each(
      [290, 345, 400, 455, 510],
      (x, index) =>
        dot(x, 235 - (index % 2) * 46, 52, color(tone + index * 34, 68, 74)) +
        dot(x, 235 - (index % 2) * 46, 17, "#fff3c4"),
    ) +
    shape("M300 340 H500 L440 540 H360 Z", "#f7f1e6") +
    line("M345 440 H455", color(tone, 55, 55), 14),
  // Whatever is added to a book's top is taken from its height, so all stand on y = 410, the lower
  // edge of the pane. Book 1 has 7 % 4 = 3, hence top 354 and height 56.
  bookshop: (tone: number) =>
    shop(
      tone + 200,
      each([0, 1, 2, 3, 4, 5, 6, 7, 8, 9], (book) =>
        rect(
          205 + book * 23,
          330 + ((book * 7) % 4) * 8,
          18,
          80 - ((book * 7) % 4) * 8,
          color(tone + book * 53, 42, 60),
          2,
        ),
      ),
    ),
  coffee: (tone: number) =>
    table() +
    oval(400, 470, 210, 44, "#fff") +
    shape("M270 270 h260 q0 190 -130 190 q-130 0 -130 -190 z", color(tone, 45, 70)) +
    line("M528 300 q80 10 40 80 q-20 25 -60 22", color(tone, 45, 70), 22) +
    oval(400, 272, 130, 30, "#6b4630") +
    line("M350 215 q18 -28 0 -60 M410 215 q18 -28 0 -60 M470 215 q18 -28 0 -60", "#fff", 9),
  bread: () =>
    table("#dfb98a") +
    rect(140, 440, 520, 46, "#9b6b43", 14) +
    each(
      [260, 400, 540],
      (x) =>
        oval(x, 395, 92, 62, "#d18f45") +
        line(`M${x - 34} 372 l22 38 M${x - 2} 362 l22 44 M${x + 32} 370 l16 30`, "#f5d6a2", 10),
    ),
  // The remainder keeps the dish in warm colours, with hues from 8 to 41: tone 47 leaves 13 and
  // gives hue 21.
  meal: (tone: number) =>
    table("#cf9d6b") +
    dot(330, 400, 140, "#fff") +
    dot(330, 400, 112, color(8 + (tone % 34), 72, 56)) +
    each(
      [
        [280, 370],
        [360, 380],
        [320, 440],
        [390, 430],
      ],
      ([x, y]) => dot(x, y, 22, "#fdf3d0") + dot(x, y, 9, "#f4b93c"),
    ) +
    dot(590, 360, 78, "#fff") +
    dot(590, 360, 58, "#fffdf5") +
    line("M520 520 L740 470 M530 545 L745 497", "#7a4f33", 10),
  // The far oval goes before the ground, which covers its lower part and leaves a hill above y =
  // 450. Only the right-hand tree follows the tone, within the green hues from 70 to 129.
  park: (tone: number) =>
    sky() +
    oval(160, 470, 330, 90, "#a8d594") +
    ground("#8cc67a") +
    shape("M330 600 Q380 500 540 450 H600 Q470 510 480 600 Z", "#eadfc6") +
    tree(140, 1.2) +
    tree(690, 1, color(70 + (tone % 60), 42, 55)) +
    rect(260, 420, 150, 14, "#9b6b43", 4) +
    rect(260, 385, 150, 14, "#9b6b43", 4) +
    each([275, 389], (x) => rect(x, 385, 8, 75, "#6e6a66")),
  river: (tone: number) => {
    // The tone picks the hour as well as the skyline. As it grows by 47, variants 0, 1, 2 and 3
    // give tones 0, 47, 94 and 141 and so entries 0, 3, 2 and 1: morning, night, sunset, noon. The
    // tallest towers end at y = 350, just where the water begins, so raising them or lowering the
    // water would open a gap.
    const { air, towers, water, glint, bank } = hours[tone % hours.length];
    return (
      sky(air) +
      each([40, 120, 185, 280, 350, 520, 610, 700], (x, index) =>
        rect(x, 250 - ((index + tone) % 3) * 45, 62, 190, towers, 4),
      ) +
      rect(0, 350, 800, 130, water) +
      line("M60 385 h90 M260 410 h120 M520 385 h110 M640 440 h90", glint, 6) +
      line("M0 330 Q200 230 400 330 T800 330 M0 332 H800", "#f5f7f9", 12) +
      rect(0, 470, 800, 130, bank)
    );
  },
  fountain: (tone: number) =>
    sky() +
    oval(620, 470, 330, 80, "#a8d594") +
    ground("#8cc67a") +
    tree(90, 1) +
    tree(735, 0.8) +
    oval(400, 480, 250, 62, "#e5e0d6") +
    oval(400, 472, 216, 46, "#7fc4e4") +
    line(
      "M400 470 V230 M400 250 Q330 170 270 460 M400 250 Q470 170 530 460 M400 300 Q365 250 330 465 M400 300 Q435 250 470 465",
      "#e9f7fd",
      10,
    ) +
    each([300, 360, 440, 500], (x) => dot(x, 478, 9, color(tone + x, 60, 80))),
  blossom: () =>
    sky("#d6ecfb") +
    ground("#e7e2da") +
    each([110, 330, 560, 760], (x, index) => tree(x, 1.2 + (index % 2) * 0.15, index % 2 ? "#f9c6d6" : "#fbd7e2")),
  // The houses end at y = 460 or 510 and the ground, drawn later, cuts them all off at 450. The
  // fourth runs to 805, slightly past the canvas.
  street: (tone: number) =>
    sky() +
    each(
      [0, 1, 2, 3],
      (house) =>
        rect(house * 205, 140 + (house % 2) * 50, 190, 320, color(tone + house * 50, 35, 74)) +
        each([0, 1, 2, 3], (pane) =>
          rect(house * 205 + 30 + (pane % 2) * 76, 215 + Math.floor(pane / 2) * 95, 52, 58, "#e9f4f8", 4),
        ),
    ) +
    ground("#8f949b") +
    each([30, 190, 350, 510, 670], (x) => rect(x, 520, 90, 14, "#fff")),
  // The inner `scooter` is the helper above, not this entry, because a property name is not in
  // scope as a variable.
  scooter: (tone: number) => sky() + tree(110) + tree(700, 0.8) + ground() + scooter(290, tone),
  station: (tone: number) =>
    sky() +
    tree(730, 0.9) +
    ground() +
    rect(90, 150, 30, 320, "#4e5a66") +
    rect(60, 120, 90, 90, color(tone + 140, 50, 45), 12) +
    shape("M112 138 l-26 32 h16 l-8 24 28 -34 h-16 z", "#fff") +
    rect(180, 470, 560, 24, "#4e5a66", 8) +
    scooter(200, tone) +
    scooter(440, tone + 120),
  playground: (tone: number) =>
    sky() +
    tree(90) +
    ground("#e7cf9f") +
    line("M250 450 L330 220 L410 450 M560 450 L640 220 L720 450 M330 220 H640", color(tone, 60, 55), 14) +
    each(
      [420, 530],
      (x) => line(`M${x} 220 V390 M${x + 50} 220 V390`, "#6e6a66", 5) + rect(x - 6, 386, 62, 14, "#9b6b43", 5),
    ),
  books: (tone: number) =>
    rect(0, 0, 800, 600, "#f0e2cd") +
    each(
      [0, 1, 2],
      (shelf) =>
        rect(60, 180 + shelf * 180, 680, 18, "#9b6b43") +
        each([0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13], (book) => {
          // Gives heights of 105, 117, 129 or 141, all below the 162 left free between one board
          // and the next. The top is then the board less the height, so each book stands on its
          // shelf.
          const height = 105 + ((book * 7 + shelf * 5) % 4) * 12;
          return rect(
            80 + book * 46,
            180 + shelf * 180 - height,
            38,
            height,
            color(tone + book * 53 + shelf * 90, 42, 60),
            3,
          );
        }),
    ),
  gift: (tone: number) =>
    rect(0, 0, 800, 600, color(tone, 70, 84)) +
    rect(230, 260, 340, 260, color(tone, 65, 60), 14) +
    rect(205, 215, 390, 75, color(tone, 65, 52), 12) +
    rect(372, 215, 56, 305, "#fff3c4") +
    line("M400 212 C300 60 230 190 400 212 C570 190 500 60 400 212", "#fff3c4", 24),
};

/**
 * Follows the keys of `scenes`: a new entry can be asked for at once, and a renamed one makes
 * callers with the old name fail to compile.
 */
export type Scene = keyof typeof scenes;

/** `variant`, any whole number, gives the same scene other colours. */
export const drawScene = (scene: Scene, variant = 0) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="800" height="600" viewBox="0 0 800 600">` +
  `${scenes[scene](variant * 47)}</svg>`;

/** A picture for the seed. */
export const picture = (world: World, scene: Scene, variant?: number): MediaRow =>
  world.media.add({ type: "image/svg+xml", content: drawScene(scene, variant) });
