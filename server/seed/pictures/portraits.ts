/*
 * Draws people, cats and dogs as strings of SVG elements on an 800 by 600 ground. A person
 * combines one entry of a fixed list of looks with its hair style, which may have a part behind
 * the head, and with at most one thing worn. The two animals share a face and a frame that shrinks
 * them. `tone` is a hue: it colours the ground and, turned by fixed angles, the clothes or the
 * collar, so the same arguments give the same picture.
 */
import { color, dot, each, line, oval, rect, shape } from "./shapes";

// Heads have their middle at 400, 300, since they are mostly shown in a circle.

type Hair = { behind?: (fill: string) => string; front: (fill: string) => string };

/**
 * A closed band: up over the skull from 246 to 554, then back along a lower arch whose top is at y
 * 214, which leaves the face open. The head spans 248 to 552, so the band covers its edge by 2 on
 * each side.
 */
const fringe = "M246 310Q232 128 400 124Q568 128 554 310Q536 214 400 214Q264 214 246 310Z";

const hairs = {
  short: {
    front: (fill) =>
      shape("M248 300Q226 116 410 118Q580 124 552 300Q534 232 498 206Q380 232 300 196Q262 232 248 300Z", fill),
  },
  parted: { front: (fill) => shape("M248 300Q236 122 400 120Q564 122 552 300Q538 214 350 172Q276 210 248 300Z", fill) },
  bob: { behind: (fill) => rect(226, 130, 348, 312, fill, 150), front: (fill) => shape(fringe, fill) },
  long: {
    behind: (fill) => rect(218, 122, 364, 460, fill, 168),
    front: (fill) => shape("M248 318Q240 122 400 122Q560 122 552 318Q528 220 400 172Q272 220 248 318Z", fill),
  },
  bun: { behind: (fill) => dot(400, 108, 62, fill), front: (fill) => shape(fringe, fill) },
  tail: {
    behind: (fill) => shape("M520 170Q660 150 640 330Q632 410 590 430Q606 320 530 250Z", fill),
    front: (fill) => shape("M248 300Q236 122 400 120Q564 122 552 300Q520 196 440 180Q330 260 248 300Z", fill),
  },
  curls: {
    behind: (fill) => each([-1, 1], (side) => dot(400 + side * 142, 262, 52, fill)),
    // Sets six overlapping dots on a circle of radius 132 around 400, 290. As y grows downwards,
    // angles from 180 to 360 lie above the middle: 200 degrees gives 276, 245 at the left, and 330
    // gives 514, 224 at the right.
    front: (fill) =>
      each([200, 226, 252, 278, 304, 330], (angle) =>
        dot(
          Math.round(400 + 132 * Math.cos((angle * Math.PI) / 180)),
          Math.round(290 + 132 * Math.sin((angle * Math.PI) / 180)),
          54,
          fill,
        ),
      ),
  },
  /** Only at the sides. */
  thin: { behind: (fill) => each([-1, 1], (side) => oval(400 + side * 140, 286, 36, 62, fill)), front: () => "" },
} satisfies Record<string, Hair>;

type Look = {
  hair: keyof typeof hairs;
  fill: string;
  skin: string;
  wears?: "glasses" | "cap" | "beard" | "earrings" | "beret";
  isLaughing?: boolean;
};

const [fair, warm, tanned] = ["#f9dcc4", "#f2c9a5", "#dca67e"];
const [black, brown, chestnut, grey, sandy] = ["#2e2a2c", "#5a3a2a", "#8a4f33", "#b9b6b3", "#c08a4a"];

/** As different as neighbours are, also when shown very small. */
const looks: Look[] = [
  { hair: "thin", fill: grey, skin: warm, wears: "glasses" },
  { hair: "bob", fill: black, skin: fair, isLaughing: true },
  { hair: "bun", fill: chestnut, skin: fair, wears: "earrings" },
  { hair: "parted", fill: brown, skin: fair, isLaughing: true },
  { hair: "short", fill: black, skin: tanned, wears: "cap", isLaughing: true },
  { hair: "long", fill: brown, skin: warm, wears: "glasses" },
  { hair: "curls", fill: sandy, skin: fair, isLaughing: true },
  { hair: "short", fill: black, skin: warm, wears: "beard" },
  { hair: "long", fill: chestnut, skin: fair, isLaughing: true },
  { hair: "bob", fill: grey, skin: warm, wears: "beret" },
  { hair: "tail", fill: black, skin: tanned },
  { hair: "parted", fill: grey, skin: warm, wears: "beard", isLaughing: true },
];

/**
 * The key type forces a drawing for each value that `wears` can have. Glasses and beard ignore the
 * tone and keep fixed colours.
 */
const worn: Record<NonNullable<Look["wears"]>, (tone: number) => string> = {
  glasses: () =>
    each(
      [342, 458],
      (x) => `<circle cx="${x}" cy="306" r="42" fill="#fff" fill-opacity="0.35" stroke="#3a3030" stroke-width="9"/>`,
    ) + line("M384 302 Q400 292 416 302", "#3a3030", 9),
  cap: (tone) =>
    shape("M240 236Q238 96 400 96Q562 96 560 236Z", color(tone + 150, 62, 48)) +
    rect(226, 216, 400, 34, color(tone + 150, 62, 38), 17),
  beard: () => shape("M256 330Q262 468 400 470Q538 468 544 330Q510 372 400 366Q290 372 256 330Z", "#4a3a34"),
  earrings: (tone) => each([250, 550], (x) => dot(x, 372, 15, color(tone + 90, 75, 58))),
  beret: (tone) => oval(380, 152, 188, 64, color(tone + 170, 58, 44)) + dot(380, 88, 13, color(tone + 170, 58, 44)),
};

const person = (tone: number, variant: number) => {
  // Variants wrap around the 12 looks: 13 gives the same person as 1. A negative variant finds no
  // look, and the destructuring throws.
  const { hair, fill, skin, wears, isLaughing } = looks[variant % looks.length];
  // `satisfies` keeps the exact type of each style, and some have no `behind`. Widening to `Hair`
  // makes it an optional member that can be asked of any style.
  const style: Hair = hairs[hair];
  // Later elements cover earlier ones, so the order is the depth: back hair, body, neck, head,
  // then the features. The beard comes before the mouth, which it would otherwise hide, while the
  // other things worn come last, so that a cap or beret lies over the front hair.
  return (
    rect(0, 0, 800, 600, color(tone, 58, 82)) +
    (style.behind?.(fill) ?? "") +
    oval(400, 640, 250, 176, color(tone + 180, 48, 56)) +
    rect(352, 410, 96, 90, skin, 44) +
    oval(400, 304, 152, 158, skin) +
    (wears === "beard" ? worn.beard(tone) : "") +
    each([310, 490], (x) => oval(x, 352, 24, 15, "#f2a08e")) +
    each([342, 458], (x) => dot(x, 306, 13, "#3a3030")) +
    (isLaughing
      ? shape("M352 372 H448 Q444 424 400 424 Q356 424 352 372 Z", "#a8443f")
      : line("M364 384 Q400 412 436 384", "#a8443f", 10)) +
    style.front(fill) +
    (wears && wears !== "beard" ? worn[wears](tone) : "")
  );
};

const face = (skin: string, eyes = "#3a3030") =>
  dot(400, 300, 130, skin) +
  dot(352, 300, 11, eyes) +
  dot(448, 300, 11, eyes) +
  line("M365 352 Q400 380 435 352", eyes, 8);

/** Smaller than people, so that its ears are in every cut; the last part is its collar. */
const pet = (tone: number, ...parts: string[]) =>
  rect(0, 0, 800, 600, color(tone, 45, 84)) +
  `<g transform="translate(108 84) scale(0.73)">${parts.join("")}` +
  `${line("M322 416 Q400 448 478 416", color(tone + 180, 60, 52), 20)}</g>`;

export const portraits = {
  person,
  // The ears come before the face, which covers their lower edges; the nose and whiskers have to
  // follow it.
  cat: (tone: number) =>
    pet(
      tone,
      oval(400, 620, 178, 226, "#f0a860"),
      shape("M278 250 L290 120 L380 190 Z M522 250 L510 120 L420 190 Z", "#f0a860"),
      face("#f4b06c"),
      shape("M388 330 h24 l-12 14 z", "#b8574f"),
      line("M290 330 L210 315 M290 348 L212 356 M510 330 L590 315 M510 348 L588 356", "#fff", 5),
    ),
  // Here the ears follow the face and hang over its sides: the left one spans 226 to 310, while
  // the face begins at 270.
  dog: (tone: number) =>
    pet(
      tone,
      oval(400, 620, 178, 226, "#fff"),
      face("#fff"),
      oval(268, 290, 42, 95, "#a97b52"),
      oval(532, 290, 42, 95, "#a97b52"),
      oval(400, 335, 24, 17, "#3a3030"),
    ),
};
