/*
 * Draws fruit, vehicles, buildings and other things as SVG strings by joining the output of the
 * primitives with `+`. Whatever is joined later covers what came before, so the order of the terms
 * decides which edges and joints stay hidden. Many functions take their main colours as parameters
 * with palette defaults, and where a mood can be given, its face is joined last so that nothing
 * covers it. Callers bring the finished art to its size with `place` or a scaled layer.
 */
import { face, type Mood } from "./mascot";
import { ink } from "./palette";
import { type Art, box, circle, ellipse, faded, line, place, ring, shape, words } from "./svg";

// Objects of the app's world, each drawn to fill a 100 × 100 box.

const leafPair = (x: number, y: number) =>
  shape(`M${x} ${y}q3-14 20-13q-2 15-20 13z`, ink.limeDeep) + line(`M${x} ${y + 4}q-1-9 1-15`, ink.leaf, 4);

/**
 * Berries are painted in list order, so a later one overlaps its neighbours. `circle` takes no
 * opacity, so the attribute is written into the highlight's tag afterwards; `replace` with a
 * string changes just the first match, which is enough for one element. The rows mix numbers and
 * strings, hence the casts. Passing only `color` leaves the shaded berries purple.
 */
export const grapes = (color: string = ink.purple, shade: string = ink.purpleDeep): Art =>
  line("M50 26q0-12 6-18", ink.leaf, 5) +
  shape("M53 18q6-15 26-11q-5 17-26 11z", ink.limeDeep) +
  [
    [28, 36, shade],
    [50, 33, color],
    [72, 36, shade],
    [38, 53, color],
    [62, 53, color],
    [50, 70, shade],
    [28, 54, color],
    [73, 54, shade],
    [38, 71, shade],
    [63, 71, color],
    [50, 86, color],
  ]
    .map(
      ([x, y, fill]) =>
        circle(x as number, y as number, 12.5, fill as string) +
        circle((x as number) - 4, (y as number) - 4, 3, ink.white).replace("<circle", '<circle opacity="0.55"'),
    )
    .join("");

/**
 * The leaves come first so that the body covers the foot of the stem. The darker right side is a
 * second outline at 35% opacity, set by the same tag replacement as in `grapes`. Without a mood
 * the apple has no face.
 */
export const apple = (mood?: Mood): Art =>
  leafPair(50, 20) +
  shape("M50 24q10-8 24-3q18 8 14 34t-24 37q-8 3-14-1q-6 4-14 1q-20-11-24-37t14-34q14-5 24 3z", ink.red) +
  shape("M80 26q14 10 8 32q-5 24-24 34q-8 3-14-1q22-4 28-26t2-39z", ink.redDeep).replace(
    "<path",
    '<path opacity="0.35"',
  ) +
  (mood ? face(mood) : "");

/**
 * The fruit curves to the right, so the face is shrunk to 56 and moved there: its box runs from 39
 * to 95 across and from 26 to 82 down, which puts its middle at 67, 54.
 */
export const banana = (mood?: Mood): Art =>
  shape("M66 5q7-2 9 4l-1 12q16 22 8 45t-34 28q-22 4-34-8q-4-6 2-9q22 0 32-18t10-40z", ink.yellow) +
  shape("M74 21q16 22 8 45t-34 28q-22 4-34-8q24 4 42-8t18-57z", ink.yellowDeep).replace(
    "<path",
    '<path opacity="0.45"',
  ) +
  shape("M66 5q7-2 9 4l-1 8h-8z", ink.leaf) +
  (mood ? place(face(mood), 39, 26, 56) : "");

/**
 * The leaf crown is joined after the body and the seeds because it has to cover the body's upper
 * edge.
 */
export const strawberry = (mood?: Mood): Art =>
  shape("M50 24q40-12 40 20t-40 52q-40-20-40-52t40-20z", ink.red) +
  [
    [24, 40],
    [76, 40],
    [34, 74],
    [66, 74],
    [50, 85],
    [20, 54],
    [80, 54],
  ]
    .map(([x, y]) => ellipse(x, y, 1.8, 2.8, ink.yellowSoft))
    .join("") +
  shape("M50 30q-8 10-16 2q-12 2-14-10q14 2 20-4q-2-8 10-12q12 4 10 12q6 6 20 4q-2 12-14 10q-8 8-16-2z", ink.leafSoft) +
  (mood ? face(mood) : "");

/**
 * The root is widest at about y 44 and runs to a point at 96, so the face is scaled to 80 and
 * centred at 50, 42, where there is room for it. The two literal oranges have six hex digits, the
 * only form that `greyed` recolours.
 */
export const carrot = (mood?: Mood): Art =>
  line("M50 28q-2-14-14-18M50 28v-22M50 28q2-14 14-18", ink.leafSoft, 6) +
  shape("M50 24q30-2 28 20t-28 52q-26-30-28-52t28-20z", "#FF9A3D") +
  line("M70 66l-10-2M32 72l9-1M48 84l8-1", "#E57A1A", 2.6) +
  (mood ? place(face(mood), 10, 2, 80) : "");

/**
 * Twelve petals stand 30 degrees apart, and as the number is even, the two yellows alternate all
 * the way round. They are written as raw tags because `ellipse` takes no transform. A petal
 * reaches in to y 30 and the disc begins at y 21, so the disc hides the inner ends.
 */
export const sunflower = (mood?: Mood): Art =>
  Array.from(
    { length: 12 },
    (_, i) =>
      `<ellipse cx="50" cy="15" rx="10" ry="15" fill="${i % 2 ? ink.yellow : ink.yellowSoft}" transform="rotate(${i * 30} 50 50)"/>`,
  ).join("") +
  circle(50, 50, 29, "#B9743A") +
  (mood ? place(face(mood), 8, 6, 84) : "");

export const seed = (): Art =>
  line("M50 92V46", ink.leaf, 6) +
  shape("M50 52q-4-28-38-26q2 30 38 26z", ink.limeDeep) +
  shape("M50 46q2-30 38-30q0 32-38 30z", ink.lime);

/**
 * The light disc is smaller by 2 and sits higher by 2, so both discs touch y 4 at the top, while
 * below the dark one ends at 96 and the light one at 92. That strip of 4 gives the coin its
 * thickness. The letter shares the light disc's middle.
 */
export const coin = (letter = "P"): Art =>
  circle(50, 50, 46, ink.yellowDeep) +
  circle(50, 48, 44, ink.yellow) +
  ring(50, 48, 34, ink.yellowDeep, 4) +
  words(50, 48, 46, letter, { color: ink.white });

/**
 * Coins are painted from the bottom up, so each one covers part of the coin under it. Five fit
 * into the box: the fifth has its top at y 6, a sixth would reach -8. A count of 0 gives an empty
 * string.
 */
export const coinStack = (count = 3): Art =>
  Array.from({ length: count }, (_, i) => {
    // The lower edge of the coin's side: 82, 68 and 54 for three coins. The faces lie 8 above it.
    const y = 82 - i * 14;
    return (
      shape(`M12 ${y - 8}v8q0 12 38 12t38-12v-8z`, ink.yellowDeep) +
      ellipse(50, y - 8, 38, 12, ink.yellow) +
      ellipse(50, y - 8, 27, 7.5, ink.yellowSoft)
    );
  }).join("");

/** A kick scooter that looks to the right. On a dark ground its wheels and handles are light. */
export const scooter = (color: string = ink.purple, deck: string = ink.black, { onDark = false } = {}): Art =>
  line("M70 14h-13", onDark ? ink.white : ink.grey9, 6) +
  line("M66 14l12 62", color, 7) +
  line("M22 76h34q10 0 14-12", deck, 8) +
  line("M22 76q-2-12-12-12", color, 5) +
  [20, 80]
    .map(
      (x) =>
        circle(x, 82, 12, onDark ? ink.grey5 : ink.black) +
        circle(x, 82, 6, onDark ? ink.white : ink.grey4) +
        circle(x, 82, 2.4, ink.grey8),
    )
    .join("") +
  circle(69, 26, 4.5, ink.lime);

/** The one that pays most. */
export const goldenScooter = (): Art => scooter(ink.yellow, ink.yellowDeep);

/** The same scooter from the front: as narrow as the slot it stands in. */
export const scooterFront = (color: string = ink.purple): Art =>
  line("M50 62v-46", color, 8) +
  line("M34 16h32", ink.grey9, 6) +
  line("M34 16h5M61 16h5", ink.black, 7) +
  circle(50, 28, 5.5, color === ink.lime ? ink.white : ink.lime) +
  box(43, 60, 14, 34, 7, ink.black) +
  box(48, 74, 4, 14, 2, ink.grey6) +
  shape("M38 74v-8q0-12 12-12t12 12v8q0 2-2 2t-2-2v-4q0-3-3-3h-10q-3 0-3 3v4q0 2-2 2t-2-2z", color);

/**
 * `shade` darkens the right-hand side and is a parameter of its own, so a new `color` needs a
 * matching shade. The buckle comes last because it covers the lowest point of the strap.
 */
export const helmet = (color: string = ink.lime, shade: string = ink.limeDeep): Art =>
  shape("M8 62q0-46 42-46t42 42q0 10-9 10h-69q-6 0-6-6z", color) +
  shape("M50 16q42 0 42 42q0 10-9 10h-18q4-36-15-52z", shade) +
  line("M32 24q-8 12-8 30M50 20v34M68 24q8 12 8 30", ink.white, 4) +
  line("M22 70q8 18 26 18q18 0 26-18", ink.grey9, 4) +
  box(42, 82, 14, 10, 3, ink.grey10);

/**
 * The cloth begins at x 30, the middle of the pole, so the pole has to be painted after it to hide
 * that edge; the knob then covers the pole's upper end.
 */
export const flag = (color: string = ink.purple): Art =>
  ellipse(32, 92, 20, 5, ink.grey4) +
  shape("M30 12q14-8 28 0t28-2l-8 20 8 18q-14 8-28 2t-28 2z", color) +
  line("M30 8v84", ink.grey9, 6) +
  circle(30, 8, 5, ink.yellow);

/** A flag on a stick, to be held. */
export const handFlag = (color: string = ink.purple): Art =>
  shape("M42 10q14-8 28 0t28-2l-7 17 7 17q-14 8-28 2t-28 2z", color) + line("M42 6v88", ink.grey9, 7);

/**
 * The roof reaches down to y 50 and the wall starts at 42, so the overlap leaves no gap between
 * them.
 */
export const house = (wall: string = ink.white, roof: string = ink.purple): Art =>
  box(20, 42, 60, 48, 4, wall) +
  shape("M50 10q3 0 5 2l36 32q4 5-3 6h-76q-7-1-3-6l36-32q2-2 5-2z", roof) +
  shape("M42 90v-22q0-8 8-8t8 8v22z", ink.yellow) +
  box(26, 56, 10, 10, 2, ink.bluePale) +
  box(64, 56, 10, 10, 2, ink.bluePale);

/**
 * Five scallops of 17.6 fill the awning's lower edge from 6 to 94, and five stripes of 13.6 fill
 * its upper edge from 16 to 84. The odd ones are white. Stripe 1 runs from 29.6–43.2 at the top to
 * 23.6–41.2 at the bottom, exactly the width of scallop 1, so a change to one step needs the other
 * changed too.
 */
export const store = (awning: string = ink.purple): Art =>
  box(14, 38, 72, 52, 4, ink.white) +
  shape("M16 14h68l10 26h-88z", awning) +
  [0, 1, 2, 3, 4]
    .map(
      (i) =>
        `<path d="M${6 + i * 17.6} 39.600v.4q0 13 8.800 13t8.800-13v-.4z" fill="${i % 2 ? ink.white : awning}"/>` +
        (i % 2 ? shape(`M${16 + i * 13.6} 14h13.600l${-10 + (i + 1) * 4}  26h-17.600z`, ink.white) : ""),
    )
    .join("") +
  box(22, 60, 26, 20, 3, ink.bluePale) +
  shape("M58 90v-28h20v28z", ink.yellow) +
  circle(62.5, 77, 1.8, ink.grey9);

/** A dock with slots where scooters are parked. */
export const station = (color: string = ink.purple): Art =>
  box(42, 30, 16, 60, 4, ink.grey9) +
  box(16, 8, 68, 36, 8, color) +
  words(50, 26, 24, "P", { color: color === ink.lime || color === ink.yellow ? ink.black : ink.white }) +
  box(8, 84, 84, 10, 5, ink.grey10) +
  [20, 74].map((x) => box(x, 68, 8, 18, 3, ink.grey6) + circle(x + 4, 74, 2, ink.lime)).join("");

/**
 * `screen` is drawn in the phone's own coordinates and is not clipped: it has to keep within 27.5
 * to 72.5 across and 5.5 to 94.5 down. The notch is painted after it and stays visible.
 */
export const phone = (screen: Art = ""): Art =>
  box(24, 2, 52, 96, 9, ink.black) + box(27.5, 5.5, 45, 89, 6, ink.white) + screen + box(43, 8, 14, 3, 1.5, ink.black);

/**
 * The route is drawn twice, first as a broad white band and then as a thin dashed line on top.
 * Round ends lengthen each dash of 1 to 4, which leaves gaps of 3.
 */
export const map = (): Art =>
  shape("M8 22l28-10v66l-28 10z", ink.limePale) +
  shape("M36 12l28 10v66l-28-10z", ink.lime) +
  shape("M64 22l28-10v66l-28 10z", ink.limePale) +
  line("M14 66q18-22 32-12t40-22", ink.white, 7) +
  line("M14 66q18-22 32-12t40-22", ink.purple, 3, "1 6");

/**
 * `inner` uses the pin's coordinates and should be centred on 50, 40, the middle of the round
 * head, whose radius is 34. The tip is at 50, 94, the middle of the shadow.
 */
export const mapPin = (color: string = ink.purple, inner: Art = circle(50, 40, 13, ink.white)): Art =>
  faded(ellipse(50, 94, 15, 4, ink.black), 0.14) +
  shape("M50 94q-34-32-34-54a34 34 0 0 1 68 0q0 22-34 54z", color) +
  inner;

export const gift = (color: string = ink.purple): Art =>
  box(14, 44, 72, 46, 6, color) +
  box(8, 30, 84, 20, 5, ink.purpleSoft) +
  box(43, 30, 14, 60, 0, ink.yellow) +
  line("M50 30q-22 2-22-12q4-10 14-4q6 6 8 16q2-10 8-16q10-6 14 4q0 14-22 12", ink.yellow, 6);

/**
 * The side arcs turn inwards and bite a half circle of radius 9 out of each edge. Dashes of 0.1
 * with round ends become dots for the tear line. An empty label gives a percent sign instead,
 * centred on 36, 50 just as the label would be.
 */
export const coupon = (color: string = ink.red, label = ""): Art =>
  shape("M10 24h80q6 0 6 6v11a9 9 0 0 0 0 18v11q0 6-6 6h-80q-6 0-6-6v-11a9 9 0 0 0 0-18v-11q0-6 6-6z", color) +
  line("M66 32v36", ink.white, 3.6, "0.1 8") +
  (label
    ? words(36, 50, 22, label, { color: ink.white })
    : place(
        line("M30 66l36-34", ink.white, 7) + circle(34, 36, 8, ink.white) + circle(64, 64, 8, ink.white),
        12,
        26,
        48,
      ));

export const heart = (color: string = ink.red): Art =>
  shape("M50 90c-60-36-46-76-20-76q14 0 20 13q6-13 20-13c26 0 40 40-20 76z", color);

export const star = (color: string = ink.yellow): Art =>
  shape(
    "M50 7q3 0 5 4l10 21 23 3q8 2 3 8l-17 16 4 23q1 8-6 5l-22-11-22 11q-7 3-6-5l4-23-17-16q-5-6 3-8l23-3 10-21q2-4 5-4z",
    color,
  );

export const crown = (color: string = ink.yellow): Art =>
  shape("M14 80l-8-48q0-6 6-3l20 14 14-25q4-5 8 0l14 25 20-14q6-3 6 3l-8 48q-36 6-72 0z", color) +
  circle(50, 62, 6, ink.red) +
  circle(30, 64, 4, ink.white) +
  circle(70, 64, 4, ink.white);

export const bulb = (): Art =>
  shape("M50 8a31 31 0 0 1 17 57q-3 3-3 9h-28q0-6-3-9a31 31 0 0 1 17-57z", ink.yellow) +
  line("M42 72v-22l8 6 8-6v22", ink.white, 4) +
  box(36, 76, 28, 7, 3.5, ink.grey7) +
  box(40, 85, 20, 7, 3.5, ink.grey8);

/**
 * The hands show four o'clock.
 */
export const clockFace = (color: string = ink.purple): Art =>
  box(43, 2, 14, 12, 3, color) +
  circle(50, 54, 42, color) +
  circle(50, 54, 33, ink.white) +
  line("M50 34v20l13 8", ink.black, 6);

/**
 * An open shackle stops at y 26 on the right, well above the body; a closed one goes on down to
 * 46, where the body, which starts at 44, hides both ends.
 */
export const lock = (open = false): Art =>
  line(open ? "M32 46v-14a18 18 0 0 1 35-6" : "M32 46v-14a18 18 0 0 1 36 0v14", ink.grey7, 9) +
  box(18, 44, 64, 48, 10, ink.yellow) +
  circle(50, 64, 7, ink.grey10) +
  box(47, 64, 6, 16, 3, ink.grey10);

/**
 * The sweep flags of the two arcs differ: the upper one bulges outwards as a knob, the right one
 * inwards as a socket.
 */
export const puzzlePiece = (color: string = ink.purple): Art =>
  shape(
    "M14 30h22q4-2 1-7a13 13 0 1 1 24 0q-3 5 1 7h18q4 0 4 4v16q-2 4-7 1a12 12 0 1 0 0 22q5-3 7 1v14q0 4-4 4h-66q-4 0-4-4v-54q0-4 4-4z",
    color,
  );

export const camera = (color: string = ink.purple): Art =>
  shape("M34 22l6-10h20l6 10h20q8 0 8 8v48q0 8-8 8h-72q-8 0-8-8v-48q0-8 8-8z", color) +
  circle(50, 53, 22, ink.white) +
  circle(50, 53, 15, ink.black) +
  circle(45, 48, 4, ink.white) +
  circle(82, 33, 4, ink.lime);

/**
 * Takes no input and gives the same pattern each time; the dots stand for no content.
 */
export const qrCode = (): Art => {
  // Nested boxes leave a black frame of 5, a white one of 4 and a black core of 10.
  const corner = (x: number, y: number) =>
    box(x, y, 28, 28, 4, ink.black) + box(x + 5, y + 5, 18, 18, 2, ink.white) + box(x + 9, y + 9, 10, 10, 1, ink.black);
  // Top left corners of dots 8 wide. They keep clear of the three corner marks and end at 92, so
  // the margin of 8 holds on the right and below.
  const dots = [
    [44, 10],
    [52, 18],
    [44, 26],
    [44, 44],
    [52, 52],
    [10, 44],
    [26, 44],
    [18, 52],
    [60, 44],
    [76, 44],
    [84, 52],
    [44, 60],
    [44, 76],
    [52, 84],
    [60, 60],
    [68, 68],
    [76, 60],
    [84, 76],
    [68, 84],
    [60, 76],
    [84, 84],
  ];
  return (
    box(0, 0, 100, 100, 10, ink.white) +
    corner(8, 8) +
    corner(64, 8) +
    corner(8, 64) +
    dots.map(([x, y]) => box(x, y, 8, 8, 1, ink.black)).join("")
  );
};

export const horn = (color: string = ink.purple): Art =>
  shape("M26 38l46-24q6-2 6 4v56q0 6-6 4l-46-20z", color) +
  box(8, 36, 22, 26, 8, ink.purpleDeep) +
  line("M32 62l6 24h8l-4-20", ink.purpleDeep, 6) +
  line("M86 36q6 10 0 20", ink.yellow, 6);

/**
 * The clapper is painted first, so the bell's rim at y 80 hides its top.
 */
export const bell = (color: string = ink.yellow): Art =>
  circle(50, 86, 9, ink.yellowDeep) +
  shape("M50 8q5 0 5 7q23 5 23 30q0 20 10 28q3 7-4 7h-68q-7 0-4-7q10-8 10-28q0-25 23-30q0-7 5-7z", color);

/**
 * The bubble without its tail runs from y 12 to 74, so `inner` is centred at y 43, in the bubble's
 * coordinates.
 */
export const speech = (
  color: string = ink.purple,
  inner: Art = [30, 50, 70].map((x) => circle(x, 43, 5.5, ink.white)).join(""),
): Art => shape("M22 12h56q16 0 16 16v30q0 16-16 16h-26l-20 18v-18h-10q-16 0-16-16v-30q0-16 16-16z", color) + inner;

/**
 * Stripes start 20.5 apart, and the last one ends at 91.5, inside the board's right edge at 94.
 */
export const barrier = (): Art =>
  line("M24 30v60M76 30v60", ink.grey8, 7) +
  box(6, 26, 88, 28, 5, ink.white) +
  [0, 1, 2, 3].map((i) => shape(`M${9 + i * 20.5} 54l10-28h11l-10 28z`, ink.red)).join("");

/** Open, and full of coins. */
export const chest = (): Art => {
  // The light disc is 1 smaller and 1 higher, which leaves a dark rim of 2 at the bottom only.
  const gold = (x: number, y: number, r: number) =>
    circle(x, y, r, ink.yellowDeep) + circle(x, y - 1, r - 1, ink.yellow) + circle(x, y - 1, r * 0.58, ink.yellowSoft);
  // The coins go between the lid and the front: the front starts at y 52 and cuts off the lower
  // half of the nearest coin, so that it seems to lie inside.
  return (
    // The lid stands behind the chest, on its hinges, and shows its dark inside.
    shape("M10 56V34Q10 8 36 8h28q26 0 26 26v22z", "#B9743A") +
    shape("M18 56V36q0-20 20-20h24q20 0 20 20v20z", "#6B3C18") +
    gold(50, 38, 12) +
    gold(31, 46, 11) +
    gold(69, 46, 11) +
    gold(50, 52, 11) +
    box(6, 52, 88, 40, 7, "#9A5A28") +
    box(6, 52, 88, 9, 4, "#B9743A") +
    box(17, 52, 8, 40, 0, ink.yellowDeep) +
    box(75, 52, 8, 40, 0, ink.yellowDeep) +
    box(41, 50, 18, 23, 5, ink.yellow) +
    circle(50, 59, 3.4, ink.grey10) +
    box(48.6, 59, 2.8, 8, 1.4, ink.grey10)
  );
};

export const tree = (): Art =>
  box(45, 58, 10, 34, 3, "#B9743A") +
  circle(50, 36, 28, ink.foliage) +
  circle(34, 50, 17, ink.mint) +
  circle(66, 50, 17, ink.foliage);

/**
 * The box fills the space between the puffs, and all of them end at y 76, which gives a flat base.
 * The parts overlap, so a translucent colour would show the seams.
 */
export const cloud = (color: string = ink.white): Art =>
  circle(30, 58, 18, color) + circle(52, 46, 24, color) + circle(74, 60, 16, color) + box(30, 50, 44, 26, 0, color);

/**
 * The four points are equally far from 50, 50, so it can grow or turn around that point without
 * drifting.
 */
export const sparkle = (color: string = ink.yellow): Art =>
  shape("M50 4q6 40 46 46q-40 6-46 46q-6-40-46-46q40-6 46-46z", color);
