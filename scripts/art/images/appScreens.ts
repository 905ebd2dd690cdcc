// The app's own screens as small pictures, for guides that show where to press. They are 360 × 480;
// a control is given in percent of that, as the guides lay their tap targets over it.

import {
  type Art,
  box,
  boxPath,
  circle,
  cut,
  faded,
  ink,
  line,
  picture,
  pin,
  place,
  type PlaceKind,
  placeLooks,
  placeSign,
  qrCode,
  scooter,
  scooterSign,
  shape,
  symbol,
  type SymbolName,
  words,
} from "../kit";
import { centred, label } from "./scenery";

const screenSize = { width: 360, height: 480 };

/** A phone whose screen fills the picture. */
export const onPhone = (...art: Art[]) =>
  picture(
    screenSize.width,
    screenSize.height,
    box(0, 0, 360, 480, 36, ink.black),
    cut(box(0, 0, 360, 480, 0, ink.white) + art.join(""), boxPath(8, 8, 344, 464, 29)),
    box(144, 15, 72, 9, 4.5, ink.black),
  );

export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** The area of a tap target: top, left (middle when it is centred), width and height in percent. */
export const target = (top: number, left: number | "centred", width: number, height: number): Area => ({
  x: (left === "centred" ? (100 - width) / 2 : left) * 3.6,
  y: top * 4.8,
  width: width * 3.6,
  height: height * 4.8,
});

// Pieces of the screens

/** The town's map from above: blocks, roads, a park and the river. */
export const townMap = (width: number, height: number): Art => {
  const roads = `M-10 ${height * 0.3}L${width * 0.42} ${height * 0.24}L${width + 10} ${height * 0.36}M${width * 0.3} -10L${width * 0.38} ${height * 0.52}L${width * 0.26} ${height + 10}M${width * 0.74} -10L${width * 0.7} ${height * 0.5}L${width * 0.8} ${height + 10}M-10 ${height * 0.66}L${width * 0.35} ${height * 0.6}L${width + 10} ${height * 0.72}`;
  const lanes = `M${width * 0.52} ${height * 0.27}V${height * 0.64}M${width * 0.36} ${height * 0.44}L${width * 0.7} ${height * 0.47}M${width * 0.1} ${height * 0.3}L${width * 0.14} ${height * 0.64}M${width * 0.88} ${height * 0.34}L${width * 0.9} ${height * 0.7}`;
  return (
    box(0, 0, width, height, 0, ink.grey2) +
    shape(
      `M${width * 0.38} ${height * 0.27}L${width * 0.71} ${height * 0.3}L${width * 0.7} ${height * 0.45}L${width * 0.38} ${height * 0.43}z`,
      "#DDF6AE",
    ) +
    shape(`M0 ${height * 0.8}Q${width * 0.4} ${height * 0.72} ${width} ${height * 0.9}V${height}H0z`, ink.bluePale) +
    box(width * 0.04, height * 0.38, width * 0.2, height * 0.16, 6, ink.purpleMist) +
    box(width * 0.78, height * 0.08, width * 0.18, height * 0.14, 6, ink.yellowPale) +
    line(lanes, ink.white, 7) +
    line(roads, ink.white, 15)
  );
};

/** A place's pin as on the app's map; its point stands at x, y. */
export const spotPin = (kind: PlaceKind, x: number, y: number, height = 52): Art =>
  pin({ x, tip: y, height, color: placeLooks[kind].color, sign: placeSign(kind) });

/** A scooter's pin with its points above it. */
export const scooterPin = (
  x: number,
  y: number,
  points: string,
  {
    height = 46,
    color = ink.purple,
    background = ink.yellowSoft,
  }: { height?: number; color?: string; background?: string } = {},
): Art =>
  pin({
    x,
    tip: y,
    height,
    r: height * 0.4,
    form: "bubble",
    color,
    sign: scooterSign(color === ink.yellow ? ink.black : ink.white),
    signShare: 0.66,
  }) + (points ? label(x, y - height - 10, points, { size: 11, color: ink.black, background }) : "");

/** Where I am. */
export const here = (x: number, y: number): Art =>
  circle(x, y, 34, ink.purple).replace("<circle", '<circle opacity="0.16"') +
  circle(x, y, 10, ink.white) +
  circle(x, y, 7, ink.purple);

const chip = (x: number, y: number, width: number, text: string, isActive = false): Art =>
  faded(box(x - 1, y, width + 2, 35, 17, ink.black), 0.1) +
  box(x, y, width, 32, 16, isActive ? ink.black : ink.white) +
  words(x + width / 2, y + 16, 13, text, { color: isActive ? ink.white : ink.grey7, weight: "medium" });

export const button = (
  { x, y, width, height }: Area,
  text: string,
  {
    color = ink.purple,
    ink: letters = ink.white as string,
    radius = 14,
  }: { color?: string; ink?: string; radius?: number } = {},
): Art =>
  box(x, y, width, height, Math.min(radius, height / 2), color) +
  words(x + width / 2, y + height / 2, Math.min(16, height * 0.38), text, { color: letters });

export const searchField = ({ x, y, width, height }: Area, text: string): Art =>
  box(x, y, width, height, 14, ink.white) +
  place(symbol("search", ink.purple, 2.2), x + 12, y + height / 2 - 10, 20) +
  words(x + 40, y + height / 2, 13, text, { color: ink.grey7, weight: "medium", align: "start" });

/** A sheet over the lower part of the screen. */
export const sheetFrom = (y: number): Art =>
  box(8, y, 344, 500 - y, 24, ink.white) + box(162, y + 9, 36, 4, 2, ink.grey4);

export const shade = (opacity = 0.6): Art =>
  box(0, 0, 360, 480, 0, ink.black).replace("<rect", `<rect opacity="${opacity}"`);

export const card = (
  x: number,
  y: number,
  width: number,
  height: number,
  color: string = ink.white,
  radius = 18,
): Art => box(x, y, width, height, radius, color);

/** A dialog over a darkened screen. */
export const popup = (y: number, height: number): Art => shade(0.5) + card(40, y, 280, height, ink.white, 22);

export const title = (y: number, text: string, { size = 20, color = ink.black as string, x = 180 } = {}): Art =>
  words(x, y, size, text, { color });
export const note = (y: number, text: string, { size = 13, color = ink.grey8 as string, x = 180 } = {}): Art =>
  words(x, y, size, text, { color, weight: "medium" });

export const row = (y: number, name: SymbolName, text: string, color: string = ink.purple): Art =>
  circle(50, y, 15, ink.purpleMist) +
  place(symbol(name, color, 2.2), 41, y - 9, 18) +
  words(76, y, 13.5, text, { color: ink.grey10, weight: "medium", align: "start" });

/** The map's two tabs, and the filters of the one on view, which float over the map: [name, left, width]. */
const mapControls = (tab: "체크인" | "킥보드", filters: [string, number, number][], active: string): Art =>
  box(0, 0, 360, 66, 0, ink.white) +
  words(102, 46, 14, "체크인", { color: tab === "체크인" ? ink.black : ink.grey7, weight: "medium" }) +
  words(258, 46, 14, "킥보드", { color: tab === "킥보드" ? ink.black : ink.grey7, weight: "medium" }) +
  box(tab === "체크인" ? 24 : 180, 63, 156, 3, 0, ink.black) +
  filters.map(([name, x, width]) => chip(x, 76, width, name, name === active)).join("");

/** The map of places, with what stands over it. */
export const checkInMap = (active: "전체 스팟" | "내 스팟" | "동네 스팟", ...art: Art[]): Art =>
  townMap(360, 480) +
  art.join("") +
  mapControls(
    "체크인",
    [
      ["전체 스팟", 36, 74],
      ["내 스팟", 116, 64],
      ["동네 스팟", 186, 76],
    ],
    active,
  );

/** The map of kickboards, with what stands over it. */
export const kickboardMap = (active: "zuva 플러스" | "zuva" | "빌려타기", ...art: Art[]): Art =>
  townMap(360, 480) +
  art.join("") +
  mapControls(
    "킥보드",
    [
      ["zuva 플러스", 30, 90],
      ["zuva", 126, 56],
      ["빌려타기", 188, 74],
    ],
    active,
  );

/** What the camera sees while it looks for a scooter's code. */
export const scanning = (isFound = false): Art =>
  box(0, 0, 360, 480, 0, ink.grey10) +
  centred(scooter(ink.purpleSoft, ink.grey7, { onDark: true }), 180, 300, 330) +
  box(100, 130, 160, 160, 22, ink.white) +
  centred(qrCode(), 180, 210, 128) +
  line(
    "M76 150v-22a22 22 0 0 1 22-22h22M240 106h22a22 22 0 0 1 22 22v22M284 270v22a22 22 0 0 1-22 22h-22M120 314h-22a22 22 0 0 1-22-22v-22",
    ink.lime,
    8,
  ) +
  (isFound ? "" : line("M88 212h184", ink.lime, 4)) +
  label(180, 62, "QR 코드를 비춰 주세요", { size: 15, background: ink.black });
