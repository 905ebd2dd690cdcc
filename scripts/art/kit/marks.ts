import { type Art, circle, line, shape } from "./svg";

// One family of marks for companies whose own logos are not ours to copy: solid, round-ended, one thought each,
// 100 × 100 and in one colour.

type Mark = (color: string) => Art;

const rays = (color: string, angles: number[], from: number, to: number, width: number): Art =>
  angles
    .map((angle) => {
      const [x, y] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
      return line(`M${50 + x * from} ${62 + y * from}L${50 + x * to} ${62 + y * to}`, color, width);
    })
    .join("");

export const operatorMarks = {
  /** A long neck under a curly head that looks to the right. */
  alpaca: (color) =>
    shape(
      "M20 96Q31 76 30 34Q24 22 32 16Q27 2 35 2Q41 4 43 12Q47 10 51 12Q53 4 59 2Q66 3 61 17Q66 21 68 27L86 31Q94 33 94 41Q94 52 82 53L62 54Q62 78 72 96z" +
        "M56 26a4.500 4.500 0 1 0 .1 0z",
      color,
    ),
  /** Light that widens. */
  beam: (color) => circle(20, 50, 12, color) + line("M44 42l42-20M46 50h44M44 58l42 20", color, 11),
  /** A sun over the road. */
  dayrider: (color) =>
    shape("M24 66a26 26 0 0 1 52 0z", color) +
    rays(color, [-160, -125, -90, -55, -20], 38, 50, 9) +
    line("M12 82h76", color, 10),
  /** Antlers. */
  deer: (color) =>
    line(
      "M50 90v-22M50 68q-26-4-30-34M50 68q26-4 30-34M25 46l-15-8M75 46l15-8M36 60q2-16-2-28M64 60q-2-16 2-28",
      color,
      10,
    ),
  /** A wheel at speed. */
  gbike: (color) =>
    shape("M62 18a32 32 0 1 0 .1 0zM62 32a18 18 0 1 1-.1 0z", color) +
    circle(62, 50, 7, color) +
    line("M6 30h20M2 50h18M6 70h20", color, 9),
  kick: (color) => shape("M58 6q4-2 3 3l-7 29h24q6 0 2 5l-38 50q-4 4-3-2l7-34h-24q-6 0-2-5z", color),
  /** A whale's tail out of the water. */
  moby: (color) =>
    shape("M50 74q-6-22-18-28q-18-2-24-24q20-4 34 6q6 4 8 10q2-6 8-10q14-10 34-6q-6 22-24 24q-12 6-18 28z", color) +
    line("M14 86q9-9 18 0t18 0t18 0t18 0", color, 8),
  swing: (color) => line("M10 18q6 62 40 62t40-62", color, 11) + circle(50, 36, 15, color),
  /** A spark. */
  xing: (color) => shape("M50 6q6 38 44 44q-38 6-44 44q-6-38-44-44q38-6 44-44z", color),
} satisfies Record<string, Mark>;

/** A part of a ring around the middle, clockwise from one angle to the other, in degrees from three o'clock. */
const bow = (color: string, from: number, to: number): Art => {
  const at = (angle: number, radius: number) =>
    [Math.cos, Math.sin].map((part) => (50 + radius * part((angle * Math.PI) / 180)).toFixed(2)).join(" ");
  return shape(`M${at(from, 46)}A46 46 0 0 1 ${at(to, 46)}L${at(to, 28)}A28 28 0 0 0 ${at(from, 28)}z`, color);
};

/** What people look for on a sign-in button. */
export const providerMarks = {
  APPLE: (color) =>
    shape("M50 34q-12-8-24-2q-18 10-14 34q6 26 24 28q6 0 14-4q8 4 14 4q18-2 24-28q4-24-14-34q-12-6-24 2z", color) +
    shape("M50 28q0-20 20-22q2 20-20 22z", color),
  /** A "G" in four colours, whatever the button's own. */
  GOOGLE: () =>
    bow("#EA4335", 205, 318) +
    bow("#FBBC05", 153, 206) +
    bow("#34A853", 52, 154) +
    bow("#4285F4", 0, 53) +
    shape("M50 41h45.100Q96 46 96 50L95 59H50z", "#4285F4"),
  KAKAO: (color) =>
    shape("M50 14q42 0 42 32t-42 32q-5 0-10-.6l-18 12q-5 2-4-3l3-16q-13-9-13-24.400q0-32 42-32z", color),
  NAVER: (color) => shape("M12 12h27l23 34V12h26v76H61L38 54v34H12z", color),
} satisfies Record<string, Mark>;
