/*
 * Draws the town's outdoor scenes and shop fronts as pieces of SVG, without the enclosing svg
 * element. Each entry of `places` takes a tone, or nothing where its colours are fixed, and adds
 * up strings from the helpers above it and from `./shapes`. Later strings are painted over earlier
 * ones, so the order of the terms decides what hides what. `drawScene` in `index.ts` finds an
 * entry by its key, works out the tone and wraps the result. The code here keeps no state and
 * draws nothing at random, so a scene looks the same for the same tone.
 */
import { color, dot, each, line, oval, rect, shape } from "./shapes";

// Things stand on the ground at y = 450. Lists cut a picture to a square or to a wide strip, so what must not be cut
// lies between 110 and 690 across, and between 140 and 460 down.

const cloud = (x: number, y: number, fill = "#fff") =>
  dot(x - 42, y + 8, 26, fill) +
  dot(x, y - 8, 38, fill) +
  dot(x + 42, y + 8, 26, fill) +
  rect(x - 42, y - 8, 84, 42, fill);
const sky = (top = "#bfe3fa") => rect(0, 0, 800, 600, top);
/**
 * Each cloud reaches 68 to either side of its `x`, so the two span 194 to 330 and 498 to 634 and
 * survive a cut at the sides.
 */
const fairSky = () => sky() + cloud(262, 168) + cloud(566, 146);
const sun = (x: number, y: number, fill = "#fff3c4") => dot(x, y, 40, fill);
/**
 * The height is 600 - from, so the ground reaches the lower edge wherever it begins.
 */
const ground = (fill = "#d9d3c7", from = 450) => rect(0, from, 800, 600 - from, fill);
/**
 * The foot stays at y = 450 even where the ground begins higher. With ground from 400, the tree
 * must be drawn after it, or the lowest 50 of the trunk would be hidden.
 */
const tree = (x: number, size = 1, leaves = "#6fb36b") =>
  rect(x - 9 * size, 450 - 120 * size, 18 * size, 120 * size, "#8a6748") +
  dot(x, 450 - 165 * size, 75 * size, leaves) +
  dot(x - 45 * size, 450 - 120 * size, 48 * size, leaves) +
  dot(x + 45 * size, 450 - 120 * size, 48 * size, leaves);
/**
 * Takes a finished colour and not a tone, so that the golden one can pass its own. It reaches from
 * the handlebar at y = 256 to the foot of the wheels at 458, which keeps it inside the band that
 * lists leave uncut.
 */
const scooter = (x: number, fill: string) =>
  line(`M${x} 426 H${x + 150} L${x + 185} 256 M${x + 160} 256 H${x + 210}`, fill, 14) +
  each([x, x + 158], (wheel) => dot(wheel, 434, 24, "#3a3f47") + dot(wheel, 434, 9, "#c9ced6"));
/**
 * Four curves run from tip to tip with the centre as their control point, which pulls the sides
 * inward into a star. `size` is the distance from the centre to a tip.
 */
const sparkle = (x: number, y: number, size: number) =>
  shape(
    `M${x} ${y - size} Q${x} ${y} ${x + size} ${y} Q${x} ${y} ${x} ${y + size} Q${x} ${y} ${x - size} ${y} Q${x} ${y} ${x} ${y - size} Z`,
    "#fff",
  );

/**
 * Eight stripes of 62.5 fill the wall's width of 500 exactly, so another number of stripes needs
 * another width. The arc's radius of 31 is a little under half a stripe; SVG enlarges such a
 * radius until the arc spans its ends. `inWindow` has to come between the pane and the door, or
 * the pane would cover it.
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

/** The same river in the morning, at noon, at sunset and at night. */
const hours = {
  morning: { air: "#fde8d2", light: "#fff8e6", towers: "#c6b7bd", water: "#8fbccb", glint: "#fdf1df", bank: "#a3c98c" },
  noon: { air: "#c9e6f7", light: "#fff3c4", towers: "#a9bccb", water: "#6fb1d6", glint: "#bfe0f1", bank: "#8cc67a" },
  sunset: { air: "#f9b58a", light: "#ffe3a3", towers: "#8d6f86", water: "#c9808a", glint: "#ffd9a8", bank: "#7c8f63" },
  night: { air: "#2f3e66", light: "#fff3c4", towers: "#1f2a48", water: "#27406e", glint: "#f7d98b", bank: "#3d5a4c" },
};

/** A bridge of two arches that carry its road, with the towers behind it. */
const river = (hour: keyof typeof hours, tone: number) => {
  // The arches span 40 to 400 and 400 to 760, and the hangers use the same parabola as the curve.
  // At the middle, 180, a hanger rises 78 to y = 268, which is also the curve's top, halfway
  // between 346 and its control point at 190; at 60 it rises 43 to 303. Moving an arch means
  // changing both formulas.
  const { air, light, towers, water, glint, bank } = hours[hour];
  // Adds lit windows and three lamps. The windows end at y = 337, just above the road at 338, and
  // start below the top of even the lowest tower. A lamp's glow is made by putting an opacity into
  // the markup of `dot`, which works as long as that markup ends in "/>"; otherwise the glow would
  // be solid and hide what is behind it.
  const isDark = hour === "night";
  return (
    rect(0, 0, 800, 600, air) +
    sun(590, 186, light) +
    each(
      [20, 95, 165, 245, 330, 420, 640, 715],
      (x, index) =>
        rect(x, 262 - ((index + tone) % 3) * 42, 58, 200, towers, 4) +
        (isDark ? each([0, 1, 2], (pane) => rect(x + 12 + (pane % 2) * 20, 282 + pane * 22, 11, 11, glint, 2)) : ""),
    ) +
    rect(0, 392, 800, 110, water) +
    line("M60 424 h90 M250 446 h120 M520 420 h110 M640 466 h90 M110 478 h70", glint, 6) +
    each([40, 400, 760], (x) => rect(x - 13, 346, 26, 78, "#d5dbe0", 4)) +
    each(
      [40, 400],
      (x) =>
        line(`M${x} 346 Q${x + 180} 190 ${x + 360} 346`, "#f5f7f9", 13) +
        line(
          [60, 120, 180, 240, 300]
            .map((at) => `M${x + at} 346 V${346 - Math.round(78 * (1 - ((at - 180) / 180) ** 2))}`)
            .join(" "),
          "#f5f7f9",
          5,
        ),
    ) +
    rect(0, 338, 800, 18, "#f5f7f9") +
    rect(0, 490, 800, 110, bank) +
    (isDark
      ? each(
          [150, 400, 650],
          (x) =>
            dot(x, 420, 46, "#f7d98b").replace("/>", ' opacity="0.28"/>') +
            rect(x - 4, 424, 8, 116, "#10182c") +
            dot(x, 420, 15, "#fff3c4"),
        )
      : "")
  );
};

/**
 * Ends at y = 460, slightly below the top of the ground, and is drawn after it, so no gap shows
 * between them.
 */
const wall = (fill: string, joints: string) =>
  sky() +
  ground() +
  rect(0, 150, 800, 310, fill) +
  each([0, 1, 2, 3, 4], (row) => line(`M0 ${205 + row * 52} H800`, joints, 4)) +
  rect(0, 138, 800, 20, joints);

const avenue = (air: string, way: string, leaves: [string, string], fallen = "") =>
  sky(air) +
  ground(way) +
  each([110, 330, 560, 760], (x, index) => tree(x, 1.2 + (index % 2) * 0.15, leaves[index % 2])) +
  fallen;

/**
 * Paints no sky, so the caller must do that first. This lets `rainbow` put its bands between the
 * sky and the houses.
 */
const houses = (tone: number) =>
  each(
    [0, 1, 2, 3],
    (house) =>
      rect(house * 205, 140 + (house % 2) * 50, 190, 320, color(tone + house * 50, 35, 74)) +
      each([0, 1, 2, 3], (pane) =>
        rect(house * 205 + 30 + (pane % 2) * 76, 215 + Math.floor(pane / 2) * 95, 52, 58, "#e9f4f8", 4),
      ),
  ) +
  ground("#8f949b") +
  each([30, 190, 350, 510, 670], (x) => rect(x, 520, 90, 14, "#fff"));

/**
 * `up` is negative for a blossom that sits higher, and dividing it by 4 makes that one lighter:
 * -20 gives a lightness of 79, and 10 gives 71.5. Every second bush has its blossoms 18 lower.
 */
const hydrangeas = (tone: number) =>
  each(
    [170, 262, 354, 446, 538, 630],
    (x, index) =>
      oval(x, 436, 58, 40, "#5b9a57") +
      each(
        [
          [-24, 0],
          [24, 0],
          [0, -20],
          [0, 10],
        ],
        ([left, up]) => dot(x + left, 388 + up + (index % 2) * 18, 25, color(tone + 200 + index * 26, 62, 74 - up / 4)),
      ),
  );

/**
 * Has no type annotation, so the exact keys are kept and become part of `Scene` in `index.ts`. A
 * wider type such as a record of strings would lose them.
 */
export const places = {
  cafe: (tone: number) =>
    shop(
      tone,
      each([235, 320, 405], (x) => rect(x - 22, 350, 44, 42, "#fff", 8) + line(`M${x} 338 q8 -10 0 -20`, "#fff", 5)),
    ),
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
  flowers: (tone: number) =>
    shop(
      tone + 100,
      each(
        [220, 265, 310, 355, 400, 432],
        (x, index) => line(`M${x} 410 V360`, "#5b9a57", 5) + dot(x, 350, 17, color(index * 60 + 330, 70, 72)),
      ),
    ),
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
  park: (tone: number) =>
    fairSky() +
    oval(160, 470, 330, 90, "#a8d594") +
    ground("#8cc67a") +
    shape("M330 600 Q380 500 540 450 H600 Q470 510 480 600 Z", "#eadfc6") +
    tree(140, 1.2) +
    tree(690, 1, color(70 + (tone % 60), 42, 55)) +
    rect(260, 420, 150, 14, "#9b6b43", 4) +
    rect(260, 385, 150, 14, "#9b6b43", 4) +
    each([275, 389], (x) => rect(x, 385, 8, 75, "#6e6a66")),
  /** By day; the tone chooses between morning and noon. */
  river: (tone: number) => river(tone % 2 ? "morning" : "noon", tone),
  // Calls the helper `river`, not the entry of that name. The hour is fixed here, so the tone only
  // shifts the heights of the towers.
  sunset: (tone: number) => river("sunset", tone),
  night: (tone: number) => river("night", tone),
  fountain: (tone: number) =>
    fairSky() +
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
  blossom: () => avenue("#d6ecfb", "#e7e2da", ["#fbd7e2", "#f9c6d6"]),
  autumn: () =>
    avenue(
      "#dcecf5",
      "#e3d8c6",
      ["#eeb73c", "#e07a3a"],
      each([70, 190, 260, 410, 480, 630, 700], (x, index) =>
        oval(x, 490 + (index % 3) * 28, 13, 7, index % 2 ? "#e07a3a" : "#eeb73c"),
      ),
    ),
  // The fruit has fixed coordinates inside the crown of this one tree, so moving or resizing the
  // tree means moving the fruit too.
  persimmon: () =>
    fairSky() +
    ground("#b9cf9a") +
    rect(470, 250, 260, 210, "#f6ead9") +
    shape("M440 262 L600 160 L760 262 Z", "#8d5a4a") +
    rect(560, 340, 76, 120, "#9b6b43", 4) +
    tree(270, 1.45, "#5f9a58") +
    each(
      [
        [190, 250],
        [250, 180],
        [330, 190],
        [360, 262],
        [280, 262],
        [215, 310],
      ],
      ([x, y]) => dot(x, y, 17, "#f08a35") + rect(x - 7, y - 20, 14, 6, "#3f7340", 3),
    ),
  street: (tone: number) => sky() + houses(tone),
  // Each band's ends lie exactly two radii apart, 60 to 740 for a radius of 340, which makes it a
  // half ellipse. The upright radius shrinks by 17 a band, the width of the stroke, so the colours
  // touch at the top without a gap. The houses come last and stand in front of the feet.
  rainbow: (tone: number) =>
    sky("#c5dcee") +
    each(["#ef7d78", "#f6b26b", "#f8df7d", "#8ccf8a", "#7fb5ea", "#a995dd"], (band, index) =>
      line(`M${60 + index * 16} 460 A${340 - index * 16} ${404 - index * 17} 0 0 1 ${740 - index * 16} 460`, band, 17),
    ) +
    houses(tone),
  // Four long ellipses turned through the same centre look like eight petals; they are written out
  // by hand because they need a `transform`. The bare patch has the wall's own colour and must
  // stay last to cover the paint, so the two colours have to be changed together.
  mural: () =>
    wall("#f3e6cf", "#e2d0b2") +
    shape(
      "M180 330 Q200 232 330 236 Q450 244 470 330 Q480 268 452 236 Q500 246 508 220 Q520 248 566 240 Q534 276 520 340 Q492 420 330 416 Q196 410 180 330 Z",
      "#5f9fd0",
    ) +
    shape("M184 346 Q240 388 350 380 Q300 420 250 406 Q196 392 184 346 Z", "#d9edf8") +
    dot(238, 318, 9, "#28384a") +
    line("M270 226 V180 M270 184 Q246 160 232 184 M270 184 Q294 160 308 184", "#8cc5e6", 9) +
    line("M640 450 V300", "#5b9a57", 12) +
    each(
      [0, 45, 90, 135],
      (turn) => `<ellipse cx="640" cy="278" rx="62" ry="19" fill="#f4b93c" transform="rotate(${turn} 640 278)"/>`,
    ) +
    dot(640, 278, 26, "#8a5a34") +
    // Where the paint came off
    shape("M500 296 l24 -16 l22 14 l-4 26 l-28 10 z", "#f3e6cf"),
  // Lays 112 leaves in 7 rows of 16, and the remainders shift each one so that the grid does not
  // show. Leaf 20 is in row 1, column 4: x is 208 + 15, y is 212 + 6 and the radius is 27 + 5.
  // Leaves 5, 22, 39 and so on are left out, seven in all, so the wall shows through. Arithmetic
  // in place of random numbers keeps the picture the same each time.
  ivy: () =>
    wall("#c98d6b", "#b57a5a") +
    each(
      Array.from({ length: 112 }, (_, leaf) => leaf),
      (leaf) =>
        leaf % 17 === 5
          ? ""
          : dot(
              (leaf % 16) * 52 + ((leaf * 37) % 29),
              172 + Math.floor(leaf / 16) * 40 + ((leaf * 53) % 31),
              27 + ((leaf * 7) % 9),
              ["#4f8b4d", "#6fb36b", "#5b9a57", "#3f7340"][((leaf * 31) % 23) % 4],
            ),
    ),
  // The box is drawn after the bushes and hides the lower part of their leaves, so they seem to
  // grow out of it.
  flowerbed: (tone: number) =>
    fairSky() +
    rect(0, 250, 800, 210, "#efe4d2") +
    ground() +
    hydrangeas(tone) +
    rect(100, 446, 600, 50, "#a9714b", 8) +
    line("M250 450 V492 M400 450 V492 M550 450 V492", "#8d5a3a", 5),
  // The bulbs follow the sagging wire a little below it: the one at 400 hangs at y = 230, where
  // the wire is at 223, and the one at 230 hangs at 210.
  stage: () =>
    rect(0, 0, 800, 600, "#f5b98f") +
    dot(400, 300, 150, "#ffe0ae") +
    rect(0, 430, 800, 170, "#7c8f63") +
    rect(150, 420, 500, 56, "#8a5f45", 8) +
    rect(150, 420, 500, 14, "#a97b5a", 7) +
    line("M180 424 V176 M620 424 V176", "#4b4350", 12) +
    line("M180 184 Q400 262 620 184", "#4b4350", 5) +
    each([230, 290, 345, 400, 455, 510, 570], (x) =>
      dot(x, 196 + Math.round(34 * (1 - ((x - 400) / 220) ** 2)), 11, "#fff3c4"),
    ) +
    // Somebody with a cello
    dot(388, 282, 28, "#f2c9a5") +
    shape("M360 276 Q362 246 392 248 Q420 252 416 280 Q392 262 360 276 Z", "#2e2a2c") +
    shape("M352 420 L362 326 Q388 300 414 326 L424 420 Z", "#3c4f7c") +
    line("M426 268 V350", "#5a2f1e", 8) +
    oval(426, 356, 26, 24, "#a4553e") +
    oval(426, 394, 34, 30, "#a4553e") +
    line("M384 340 L466 372", "#f7efe2", 5),
  scooter: (tone: number) =>
    fairSky() + ground("#d9d3c7", 400) + tree(110) + tree(700, 0.8) + scooter(290, color(tone, 60, 45)),
  /** The one that pays most, in its own light. */
  goldenScooter: () =>
    sky("#8a6be0") +
    dot(400, 340, 250, "#a78bf0") +
    dot(400, 340, 176, "#ffe9a8") +
    ground("#5f45b0", 446) +
    scooter(295, "#f2ac12") +
    sparkle(214, 214, 44) +
    sparkle(596, 190, 34) +
    sparkle(640, 330, 22),
  /** Lies flat across the pavement, seen from above and from the side at once. */
  fallenScooter: (tone: number) =>
    fairSky() +
    ground("#d9d3c7", 290) +
    tree(110, 0.9) +
    oval(430, 408, 240, 44, "#c4bcae") +
    line("M240 424 H420 L580 322 M516 318 H650", color(tone, 60, 45), 16) +
    each([232, 420], (x) => oval(x, 428, 40, 17, "#3a3f47") + oval(x, 425, 17, 7, "#c9ced6")),
  // The rail comes before the scooters, so their wheels stand in front of it. They are 240 apart
  // and each is about that wide with its wheel and handlebar, so moving them closer makes them
  // overlap.
  station: (tone: number) =>
    fairSky() +
    ground("#d9d3c7", 400) +
    tree(736, 0.8) +
    rect(126, 150, 26, 300, "#4e5a66") +
    rect(96, 140, 86, 86, color(tone + 140, 50, 45), 12) +
    shape("M146 154 l-26 32 h16 l-8 24 28 -34 h-16 z", "#fff") +
    rect(126, 440, 580, 20, "#4e5a66", 8) +
    scooter(206, color(tone, 60, 45)) +
    scooter(446, color(tone + 120, 60, 45)),
  // A seat starts 6 before its first rope and ends 6 after its second, and is drawn last to cover
  // the rope ends at y = 390.
  playground: (tone: number) =>
    fairSky() +
    tree(90) +
    ground("#e7cf9f") +
    line("M250 450 L330 220 L410 450 M560 450 L640 220 L720 450 M330 220 H640", color(tone, 60, 55), 14) +
    each(
      [420, 530],
      (x) => line(`M${x} 220 V390 M${x + 50} 220 V390`, "#6e6a66", 5) + rect(x - 6, 386, 62, 14, "#9b6b43", 5),
    ),
};
