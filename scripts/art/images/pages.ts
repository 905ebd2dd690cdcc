// Long illustrated pages, 375 wide, that follow one another without a gap: a heading, a line that
// explains, and a scene. The screens that show them have no other words.

import { type Art, box, boxPath, circle, cut, ink, type Picture, picture, words } from "../kit";
import { label } from "./scenery";

export const PAGE = 375;

interface Words {
  /** A small line above the heading, or the number of the step. */
  step?: string;
  heading: string[];
  note?: string[];
  color?: string;
  soft?: string;
  accent?: string;
  size?: number;
}

/** Art whose words a screen reader has to say, as it can't see the picture. */
export const said = (text: string, art: Art): Art => `<g aria-label="${text}">${art}</g>`;

/** What a picture says. */
export const textOf = ({ art }: Picture) =>
  [...art.matchAll(/aria-label="([^"]*)"/g)].map(([, text]) => text).join(" ");

/** The heading of a page from height y on, centred. */
export const headline = (
  y: number,
  { step, heading, note = [], color = ink.black, soft = ink.grey8, accent = ink.purple, size = 25 }: Words,
): Art => {
  const top = y + (step ? 34 : 0);
  const noteTop = top + heading.length * size * 1.4 + 10;
  return said(
    [step, ...heading, ...note].filter(Boolean).join(" "),
    (step ? label(PAGE / 2, y + 8, step, { size: 13, background: accent }) : "") +
      heading.map((text, index) => words(PAGE / 2, top + size * (0.7 + index * 1.4), size, text, { color })).join("") +
      note
        .map((text, index) => words(PAGE / 2, noteTop + 8 + index * 22, 15, text, { color: soft, weight: "medium" }))
        .join(""),
  );
};

export const page = (height: number, background: string, ...art: Art[]): Picture =>
  picture(PAGE, height, box(0, 0, PAGE, height, 0, background), art.join(""));

/** A scene in a box with round corners; its art is drawn from the box's own corner. */
export const framed = (x: number, y: number, width: number, height: number, art: Art, radius = 24): Art =>
  `<g transform="translate(${x} ${y})">${cut(art, boxPath(0, 0, width, height, radius))}</g>`;

/** One of the app's screens, drawn smaller: its art is that of a whole picture of 360 × 480. */
export const screenshot = (screen: Picture, x: number, y: number, width: number): Art =>
  `<g transform="translate(${x} ${y}) scale(${width / screen.width})">${screen.art}</g>`;

/** The last page of a row lies over the one before, with round upper corners. */
export const raised = (height: number, background: string, ...art: Art[]): Picture =>
  picture(
    PAGE,
    height,
    cut(box(0, 0, PAGE, height, 0, background) + art.join(""), `${boxPath(0, 0, PAGE, height + 60, 36)}`),
  );

/** A tick, a cross or a dot before a line of text. */
export const points = (
  x: number,
  y: number,
  lines: string[],
  color: string = ink.grey10,
  dot: string = ink.purple,
): Art =>
  lines
    .map(
      (text, index) =>
        circle(x, y + index * 30, 4, dot) +
        words(x + 16, y + index * 30, 15, text, { color, weight: "medium", align: "start" }),
    )
    .join("");
