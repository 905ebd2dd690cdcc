/*
 * Draws the berry mascot as SVG text in a 100 × 100 box. Its parts are fixed strings made once on
 * import and kept in tables by mood, pose and headgear; `mascot` picks from them and joins them
 * from back to front, so the order of joining is the depth. All parts share one set of
 * coordinates, with the eyes at 38 and 62, which is why face, glasses and helmet fit together
 * without being measured. Face, body, leaves and helmet are also exported for use on their own.
 */
import { ink } from "./palette";
import { type Art, circle, ellipse, faded, line, place, shape } from "./svg";

/**
 * A new mood needs an entry in `expressions` before the code type-checks.
 */
export type Mood =
  "smile" | "happy" | "laugh" | "wink" | "surprised" | "sad" | "cry" | "upset" | "sleepy" | "dizzy" | "love" | "proud";

const dark = ink.black;
/**
 * The white glints sit 1.2 up and to the right of each pupil and must follow it to stay visible.
 */
const eyeDots =
  circle(38, 50, 3.6, dark) +
  circle(62, 50, 3.6, dark) +
  circle(39.2, 48.8, 1.2, "#FFFFFF") +
  circle(63.2, 48.8, 1.2, "#FFFFFF");
/**
 * Each arc spans 9 units around its eye, 33.5 to 42.5 for the left. The negative control point
 * bends it upwards, a happy closed eye; `cry` uses a positive one.
 */
const eyeArcs = line("M33.5 51q4.500-5.500 9 0", dark, 2.8) + line("M57.500 51q4.500-5.500 9 0", dark, 2.8);
const smallSmile = line("M45 58q5 5 10 0", dark, 2.6);
/**
 * The red tongue is drawn over the dark mouth and shares its lower edge at 68.
 */
const openMouth =
  shape("M42 57h16q0 11-8 11t-8-11z", dark) +
  shape("M45.500 64.500q4.500-3.500 9 0q-2 3.500-4.500 3.500t-4.500-3.500z", ink.red);
const frown = line("M45 62q5-5 10 0", dark, 2.6);
/**
 * `x` and `y` are roughly the heart's middle, so it can take an eye's place.
 */
const heart = (x: number, y: number) => {
  // Starts and closes at the lower tip, 6 below `y`. With y = 49.5 the tip is at 55.5 and the
  // notch at 46.4.
  const outline = `M${x} ${y + 6}c-9-6-6-11.500-2.200-11.500q2.200 0 2.200 2.400q0-2.400 2.200-2.400c3.800 0 6.800 5.500-2.200 11.500z`;
  // The red fill covers the inner half of the 2.4 stroke, leaving a white rim of 1.2.
  return line(outline, ink.white, 2.4) + shape(outline, ink.red);
};

/**
 * `sad` and `upset` share eyes and mouth; only the brows differ, their inner ends rising for sad
 * and dropping for upset.
 */
const expressions: Record<Mood, Art> = {
  smile: eyeDots + smallSmile,
  happy: eyeArcs + openMouth,
  laugh: line("M34 47l7 3.500-7 3.500", dark, 2.8) + line("M66 47l-7 3.500 7 3.500", dark, 2.8) + openMouth,
  wink:
    circle(38, 50, 3.6, dark) +
    circle(39.2, 48.8, 1.2, "#FFFFFF") +
    line("M57.500 51q4.500-5.500 9 0", dark, 2.8) +
    smallSmile,
  surprised:
    circle(38, 49, 4.2, dark) +
    circle(62, 49, 4.2, dark) +
    circle(39.5, 47.5, 1.4, "#FFFFFF") +
    circle(63.5, 47.5, 1.4, "#FFFFFF") +
    ellipse(50, 62, 3.6, 4.6, dark),
  sad: eyeDots + line("M33 43l6-2.500", dark, 2.4) + line("M67 43l-6-2.500", dark, 2.4) + frown,
  cry:
    line("M33.500 49q4.500 5 9 0", dark, 2.8) +
    line("M57.500 49q4.500 5 9 0", dark, 2.8) +
    ellipse(50, 62, 5, 3.8, dark) +
    shape("M35 54q-5 7-1.500 10.500q4.500 2.500 5.500-2q0-3.500-4-8.500z", ink.blueSoft) +
    shape("M65 54q5 7 1.500 10.500q-4.500 2.500-5.500-2q0-3.500 4-8.500z", ink.blueSoft),
  upset: eyeDots + line("M33 42l8 3.500", dark, 2.6) + line("M67 42l-8 3.500", dark, 2.6) + frown,
  sleepy: line("M33.500 50h9", dark, 2.8) + line("M57.500 50h9", dark, 2.8) + ellipse(50, 60, 2.6, 3, dark),
  dizzy:
    line(
      "M35 46.500l6.500 6.500M41.500 46.500l-6.500 6.500M58.500 46.500l6.500 6.500M65 46.500l-6.500 6.500",
      dark,
      2.6,
    ) + line("M43 60q2.300-3 4.600 0t4.600 0 4.600 0", dark, 2.6),
  love: heart(38, 49.5) + heart(62, 49.5) + openMouth,
  proud: eyeArcs + line("M44 58q6 6 12 0", dark, 2.6),
};

/** Eyes, mouth and cheeks for anything round that fills the 100 × 100 box. */
export const face = (mood: Mood = "smile"): Art =>
  ellipse(29, 58, 4.6, 3, ink.redSoft) + ellipse(71, 58, 4.6, 3, ink.redSoft) + expressions[mood];

type Arms = "down" | "up" | "wave" | "forward" | "hips" | "none";
type Legs = "stand" | "walk" | "none";

export const limb = (d: string, color: string) => line(d, color, 6.5);

/**
 * Left and right are the viewer's. The order matters: `mascot` draws the first arm behind the body
 * and the second in front.
 */
const armLines: Record<Arms, [left: string, right: string] | undefined> = {
  down: ["M20 62q-6 4-6 10", "M80 62q6 4 6 10"],
  up: ["M21 54q-9-5-11-16", "M79 54q9-5 11-16"],
  wave: ["M20 62q-6 4-6 10", "M79 54q9-5 11-16"],
  forward: ["M20 62q-6 4-6 10", "M78 64q8 2 14-2"],
  hips: ["M20 56q-9 6-1 13", "M80 56q9 6 1 13"],
  none: undefined,
};

/**
 * Legs start at 84, inside the body, which is drawn later and hides the joint.
 */
const legLines: Record<Legs, string[]> = {
  stand: ["M40 84v10h-4", "M60 84v10h4"],
  walk: ["M40 84l-9 9-4-3", "M58 85l7 9h6"],
  none: [],
};

export interface MascotLook {
  mood?: Mood;
  /** A pose, or the lines of the left and the right arm. */
  arms?: Arms | [left: string, right: string];
  /** Standing on two feet, walking to the right, only the round head, or lines of its own. */
  legs?: Legs | string[];
  wears?: "helmet" | "glasses" | "crown" | "cap" | "sunglasses";
  /** Art (100 × 100) held in the right hand. */
  holds?: Art;
  /**
   * Both colours are needed together; `shade` also paints arms and legs.
   */
  color?: { body: string; shade: string };
}

export const helmetOn = (color: string = ink.lime, shade: string = ink.limeDeep): Art =>
  shape("M19 42q0-27 31-27t31 27q0 3-3 3h-56q-3 0-3-3z", color) +
  shape("M50 15q31 0 31 27q0 3-3 3h-10q1-22-18-30z", shade) +
  line("M37 19q-5 9-5 20M50 16v23M63 19q5 9 5 20", ink.white, 2.6) +
  line("M22 45q2 22 14 32M78 45q-2 22-14 32", shade, 2.2);

/**
 * The lenses are centred on the eyes, and their white is only 35% opaque so the eyes show through.
 * The bridge runs from 47 to 53, exactly between the rims (38 + 9 and 62 − 9).
 */
const worn: Record<NonNullable<MascotLook["wears"]>, Art> = {
  helmet: helmetOn(),
  cap: shape("M20 41q1-24 30-24t30 24z", ink.lime) + shape("M60 33h28q5 0 5 4t-5 4h-28z", ink.limeDeep),
  crown:
    shape("M31 28l-4-19 13 8 10-13 10 13 13-8-4 19q-19-8-38 0z", ink.yellow) +
    circle(50, 20, 2.6, ink.red) +
    circle(39, 21.5, 2, ink.white) +
    circle(61, 21.5, 2, ink.white),
  glasses:
    `<circle cx="38" cy="50" r="9" fill="#FFFFFF" fill-opacity="0.35" stroke="${ink.black}" stroke-width="2.6"/>` +
    `<circle cx="62" cy="50" r="9" fill="#FFFFFF" fill-opacity="0.35" stroke="${ink.black}" stroke-width="2.6"/>` +
    line("M47 49q3-2.500 6 0", ink.black, 2.6),
  sunglasses:
    shape("M26 44h22q1 14-10 14t-12-14zM52 44h22q-1 14-12 14t-10-14z", ink.black) + line("M26 45h48", ink.black, 3),
};

/** The leaves on top of a bare head. */
export const leaves: Art =
  line("M50 24q0-8 3-12", ink.leaf, 3.6) +
  shape("M52 14q4-13 20-11q-2 14-20 11z", ink.lime) +
  shape("M50 16q-5-10-17-7q3 11 17 7z", ink.limeDeep);

/** The round body alone, without a face. */
export const berry = (body: string = ink.purple, shade: string = ink.purpleDeep): Art =>
  ellipse(50, 54, 34, 33, body) +
  faded(
    shape("M20.670 70.690Q25.030 71.250 30 71Q73.530 69.190 76.760 33.650A34 33 0 1 1 20.670 70.690z", shade),
    0.4,
  ) +
  ellipse(33, 34, 7, 4, "#FFFFFF").replace("<ellipse", '<ellipse opacity="0.5" transform="rotate(-35 33 34)"');

/**
 * The app's mascot: a round purple berry with a lime leaf. It stands in the 100 × 100 box with its
 * feet on the lower edge.
 */
export const mascot = ({
  mood = "smile",
  arms = "down",
  legs = "stand",
  wears,
  holds,
  color,
}: MascotLook = {}): Art => {
  const shade = color?.shade ?? ink.purpleDeep;
  // A named pose is looked up, a pair of paths is taken as it is.
  const hands = typeof arms === "string" ? armLines[arms] : arms;
  const feet = typeof legs === "string" ? legLines[legs] : legs;
  // These three cover the crown of the head, where the leaves would stick through; either kind of
  // glasses keeps them.
  const bareTop = wears !== "helmet" && wears !== "crown" && wears !== "cap";
  // The held thing comes before the right arm, so the hand closes over it. It sits high for `up`
  // and `wave` and low otherwise, custom arms and `none` included. At 34 wide it reaches x 106 or
  // 108, slightly outside the box, so leave room there.
  return (
    feet.map((leg) => limb(leg, shade)).join("") +
    (hands ? limb(hands[0], shade) : "") +
    (bareTop ? leaves : "") +
    berry(color?.body, shade) +
    face(mood) +
    (wears ? worn[wears] : "") +
    (holds
      ? place(holds, arms === "up" || arms === "wave" ? 72 : 74, arms === "up" || arms === "wave" ? 8 : 44, 34)
      : "") +
    (hands ? limb(hands[1], shade) : "")
  );
};
