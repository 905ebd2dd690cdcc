import { operatorMarks } from "./marks";
import { ink } from "./palette";
import { type Art, box, circle, line, place, ring, shape, words } from "./svg";
import { symbol, type SymbolName } from "./symbols";
import { coin, crown } from "./things";

// What stands on the maps: kinds of place, operators and their pins. The pictures of `icons`,
// `markers` and `goldmarkers` share these, so a place looks the same in a list and on the map.

export type PlaceKind = "personal" | "shared" | "store" | "basicStore" | "station";

interface PlaceLook {
  color: string;
  /** The paler colour of a place that was visited or used up. */
  pale: string;
  /** Its white sign, 100 × 100. */
  sign: (color: string) => Art;
}

const berrySign = (color: string): Art =>
  circle(50, 58, 38, ink.white) +
  line("M50 22q0-9 4-14", ink.white, 6) +
  shape("M53 17q6-15 27-12q-4 17-27 12z", ink.white) +
  circle(37, 54, 5.5, color) +
  circle(63, 54, 5.5, color) +
  line("M39 68q11 11 22 0", color, 6);

const houseSign = (color: string): Art =>
  shape("M50 10q4 0 7 3l36 31q5 8-4 9h-6v30q0 7-7 7h-52q-7 0-7-7v-30h-6q-9-1-4-9l36-31q3-3 7-3z", ink.white) +
  shape("M40 90v-18q0-10 10-10t10 10v18z", color);

const storeSign = (color: string): Art =>
  shape("M20 50h60v34q0 6-6 6h-48q-6 0-6-6z", ink.white) +
  shape(
    "M22 12h56q4 0 5 4l9 26q0 12-11 12t-11-10q0 10-10 10t-10-10q0 10-10 10t-10-10q0 10-11 10t-11-12l9-26q1-4 5-4z",
    ink.white,
  ) +
  line("M12 52q12 9 22-2q8 9 16 0q8 9 16 0q10 11 22 2", color, 4) +
  shape("M42 90v-16h16v16z", color);

/** A scooter in one colour, bold enough for the smallest sizes. */
export const scooterSign = (color: string): Art =>
  line("M54 14h12l12 58", color, 9) +
  line("M16 74h42q12 0 16-18", color, 9) +
  ring(20, 80, 9, color, 7) +
  ring(80, 80, 9, color, 7);

export const placeLooks: Record<PlaceKind, PlaceLook> = {
  personal: { color: "#00B84A", pale: ink.mint, sign: houseSign },
  shared: { color: ink.purple, pale: ink.purpleSoft, sign: berrySign },
  store: { color: ink.red, pale: ink.redSoft, sign: storeSign },
  basicStore: { color: ink.grey7, pale: ink.grey5, sign: storeSign },
  station: { color: ink.blueDeep, pale: ink.blueSoft, sign: () => scooterSign(ink.white) },
};

export const placeSign = (kind: PlaceKind, color = placeLooks[kind].color): Art => placeLooks[kind].sign(color);

export const operators = {
  alpaca: { color: "#3993E7" },
  beam: { color: "#7542DB" },
  dayrider: { color: "#12A5A5" },
  deer: { color: "#9A5A28" },
  gbike: { color: "#00AA44" },
  kick: { color: "#E0A500" },
  moby: { color: "#E0559A" },
  swing: { color: "#2E3338" },
  xing: { color: "#FF7A2F" },
} as const;

export type Operator = keyof typeof operators;

const number = (value: number) => Number(value.toFixed(2));

/** A drop whose point is at x, `tip` and whose head is a circle of radius r; `height` in all. */
const drop = (x: number, tip: number, height: number, r: number) => {
  const middle = tip - height + r;
  const distance = tip - middle;
  const sine = r / distance;
  const dx = number(r * Math.sqrt(1 - sine * sine));
  const dy = number(r * sine);
  return `M${x} ${tip}L${number(x - dx)} ${number(middle + dy)}A${r} ${r} 0 1 1 ${number(x + dx)} ${number(middle + dy)}z`;
};

/** The speech-bubble pin of vehicles: a rounded square with a point. */
const bubble = (x: number, tip: number, height: number, r: number) => {
  const [left, top, right, bottom, corner] = [x - r, tip - height, x + r, tip - height + 2 * r, r * 0.62];
  return (
    `M${x} ${tip}L${number(x - r * 0.42)} ${number(bottom)}H${number(left + corner)}A${number(corner)} ${number(corner)} 0 0 1 ${left} ${number(bottom - corner)}` +
    `V${number(top + corner)}A${number(corner)} ${number(corner)} 0 0 1 ${number(left + corner)} ${top}H${number(right - corner)}A${number(corner)} ${number(corner)} 0 0 1 ${right} ${number(top + corner)}` +
    `V${number(bottom - corner)}A${number(corner)} ${number(corner)} 0 0 1 ${number(right - corner)} ${number(bottom)}H${number(x + r * 0.42)}z`
  );
};

interface PinLook {
  /** Where the point stands. */
  x: number;
  tip: number;
  height: number;
  /** Radius of the head; by default what gives a well-shaped drop. */
  r?: number;
  color: string;
  outline?: string;
  form?: "drop" | "bubble";
  /** Art (100 × 100) on the head, and its share of the head's width. */
  sign?: Art;
  signShare?: number;
}

/** A map pin, in points. Its outline ends exactly at `tip`. */
export const pin = ({
  x,
  tip,
  height,
  r = height * 0.385,
  color,
  outline = ink.white,
  form = "drop",
  sign = "",
  signShare = 0.62,
}: PinLook): Art => {
  const edge = Math.max(1.2, height * 0.03);
  const path = (form === "drop" ? drop : bubble)(x, tip - edge, height - 2 * edge, r - edge);
  const size = 2 * r * signShare;
  const middle = tip - height + r;
  return (
    `<path d="${path}" fill="none" stroke="${ink.black}" stroke-opacity="0.16" stroke-width="${number(edge * 2 + 1.2)}" stroke-linejoin="round"/>` +
    `<path d="${path}" fill="${color}" stroke="${outline}" stroke-width="${number(edge * 2)}" stroke-linejoin="round" paint-order="stroke"/>` +
    place(sign, x - size / 2, middle - size / 2, size)
  );
};

// Small round signs on the shoulder of a pin or a tile, 100 × 100.

const plate = (color: string, inner: Art): Art => circle(50, 50, 50, ink.white) + circle(50, 50, 42, color) + inner;

export const coinBadge = (): Art => circle(50, 50, 50, ink.white) + place(coin(), 7, 7, 86);
export const usedCoinBadge = (): Art =>
  plate(ink.grey5, ring(50, 50, 32, ink.grey6, 4) + words(50, 50, 44, "P", { color: ink.white }));
export const checkBadge = (color: string = ink.leaf): Art => plate(color, line("M31 52l13 13 26-28", ink.white, 10));
export const couponBadge = (): Art => plate(ink.redDeep, words(50, 50, 52, "%", { color: ink.white }));
export const crownBadge = (): Art => plate(ink.purpleDeep, place(crown(), 22, 20, 56));
export const signalBadge = (): Art =>
  plate(ink.limeDeep, line("M28 48q22-20 44 0M37 60q13-11 26 0", ink.black, 7) + circle(50, 71, 5, ink.black));
export const symbolBadge = (name: SymbolName, color: string): Art =>
  plate(color, place(symbol(name, ink.white, 2.4), 22, 22, 56));

/** A round tile with a white sign on it. */
export const tile = (color: string, sign: Art, share = 0.56): Art =>
  circle(50, 50, 50, color) + place(sign, 50 - share * 50, 50 - share * 50, share * 100);

export const placeTile = (kind: PlaceKind, pale = false): Art => {
  const look = placeLooks[kind];
  const color = pale ? look.pale : look.color;
  return tile(color, look.sign(color));
};

export const operatorTile = (operator: Operator, inactive = false): Art => {
  const color = inactive ? ink.grey5 : operators[operator].color;
  return circle(50, 50, 50, color) + place(operatorMarks[operator](ink.white), 24, 24, 52);
};

/** An empty label over a pin that the map writes a caption into; x and y are its middle. */
export const captionPlate = (
  x: number,
  y: number,
  width: number,
  height: number,
  color: string,
  outline: string,
): Art =>
  box(x - width / 2, y - height / 2, width, height, height / 2, outline) +
  box(x - width / 2 + 1.4, y - height / 2 + 1.4, width - 2.8, height - 2.8, height / 2, color);
