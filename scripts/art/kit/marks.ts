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
  /** A head with tall ears. */
  alpaca: (color) =>
    line("M36 30v-18M58 30v-18", color, 13) + shape("M24 44a23 23 0 0 1 46 0v2q16 2 16 14t-16 13v19h-46z", color),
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
  /** Two wheels. */
  gbike: (color) =>
    [24, 76]
      .map((x) =>
        shape(
          `M${x - 20} 66a20 20 0 1 0 40 0a20 20 0 1 0-40 0zM${x - 10} 66a10 10 0 1 1 20 0a10 10 0 1 1-20 0z`,
          color,
        ),
      )
      .join("") + line("M24 66l18-32h26l8 32M50 66l18-32M62 24h12", color, 8),
  kick: (color) => shape("M58 6q4-2 3 3l-7 29h24q6 0 2 5l-38 50q-4 4-3-2l7-34h-24q-6 0-2-5z", color),
  /** A whale's tail out of the water. */
  moby: (color) =>
    shape("M50 74q-6-22-18-28q-18-2-24-24q20-4 34 6q6 4 8 10q2-6 8-10q14-10 34-6q-6 22-24 24q-12 6-18 28z", color) +
    line("M14 86q9-9 18 0t18 0t18 0t18 0", color, 8),
  swing: (color) => line("M10 18q6 62 40 62t40-62", color, 11) + circle(50, 36, 15, color),
  /** A spark. */
  xing: (color) => shape("M50 6q6 38 44 44q-38 6-44 44q-6-38-44-44q38-6 44-44z", color),
} satisfies Record<string, Mark>;

export const providerMarks = {
  APPLE: (color) =>
    shape("M50 34q-12-8-24-2q-18 10-14 34q6 26 24 28q6 0 14-4q8 4 14 4q18-2 24-28q4-24-14-34q-12-6-24 2z", color) +
    shape("M50 28q0-20 20-22q2 20-20 22z", color),
  GOOGLE: (color) =>
    line("M14 50h72M50 12q-22 38 0 76M50 12q22 38 0 76", color, 8) + line("M50 12a38 38 0 1 0 .1 0z", color, 10),
  KAKAO: (color) =>
    shape("M50 14q42 0 42 32t-42 32q-5 0-10-.6l-18 12q-5 2-4-3l3-16q-13-9-13-24.400q0-32 42-32z", color),
  NAVER: (color) => line("M42 14a28 28 0 1 0 .1 0zM64 64l24 24", color, 14),
} satisfies Record<string, Mark>;
