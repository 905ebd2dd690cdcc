/*
 * Draws the pictures of stations: their slots with a state lamp, the module on a scooter's pole,
 * and streets where scooters are parked. Slots and modules are designed in a 100 × 100 box and
 * scaled into small square pictures. The streets are built from the shared scenery, layered from
 * sky to road to parked scooters, with distances derived from the height at which the ground
 * begins.
 */
import { type Art, box, circle, ink, line, picture, type Pictures, place, scooter, shape, station, tree } from "../kit";
import { building, clouds, outdoors, parkedRow, road, sparkles, stand, trees } from "./scenery";

/**
 * One colour serves the lamp, the faint halo around it and, in a broken slot, the cross.
 */
const lamps = { BLUE: "#4BA9FF", GREEN: "#70DF5E", RED: "#E58C92", GRAY: ink.grey5 } as const;

/** A slot from the front: its lamp lights in the state's colour, a scooter's head stands in it. */
const slot = (color: string, isTaken: boolean, isBroken = false): Art =>
  box(0, 0, 100, 100, 18, ink.grey2) +
  circle(50, 34, 30, color).replace("<circle", '<circle opacity="0.25"') +
  box(24, 14, 52, 86, 14, ink.grey9) +
  box(30, 50, 40, 50, 6, ink.grey10) +
  circle(50, 33, 13, color) +
  circle(46, 29, 4, ink.white).replace("<circle", '<circle opacity="0.7"') +
  (isTaken
    ? line("M50 100v-34", ink.purple, 10) +
      line("M36 66h28", ink.purple, 8) +
      circle(36, 66, 4, ink.black) +
      circle(64, 66, 4, ink.black)
    : "") +
  (isBroken ? line("M38 64l24 24M62 64l-24 24", color, 8) : "");

/**
 * Taken and broken are drawn independently, so setting both would paint the cross over the
 * scooter's handlebar. The halo and highlight inside get their opacity by replacing the first
 * "<circle" in the markup, so they rely on the kit writing circles with that tag.
 */
const slotPicture = (color: string, isTaken: boolean, isBroken = false) =>
  picture(64, 64, place(slot(color, isTaken, isBroken), 0, 0, 64));

/** The service's module on a scooter's pole: what makes it fit the stations. */
const module = (isClose: boolean): Art =>
  box(0, 0, 100, 100, 16, ink.purpleMist) +
  line(isClose ? "M50 0v100" : "M58 8L66 92", ink.grey8, isClose ? 18 : 9) +
  (isClose
    ? box(22, 20, 56, 58, 12, ink.black) +
      box(28, 26, 44, 30, 7, ink.purple) +
      shape("M50 46q-14-14 0-14q14 0 0 14z", ink.lime) +
      circle(50, 37, 7, ink.lime) +
      box(34, 62, 32, 6, 3, ink.lime) +
      circle(70, 72, 2.5, ink.leafSoft)
    : box(42, 34, 38, 36, 8, ink.black) +
      circle(61, 48, 8, ink.lime) +
      box(50, 61, 22, 4, 2, ink.purple) +
      line("M20 20q14 0 20 12", ink.red, 5) +
      shape("M34 31l12 7 1-14z", ink.red));

/** A street with the station and scooters that stand where they should. */
const streetStation = (width: number, height: number, ground: number, scooters: number, size: number): Art =>
  outdoors(width, height, { ground, roofs: ground * 0.42 }) +
  clouds([
    [width * 0.16, ground * 0.2, 50],
    [width * 0.82, ground * 0.3, 38],
  ]) +
  trees(ground + 4, [
    [width * 0.06, size * 0.7],
    [width * 0.95, size * 0.8],
  ]) +
  road(width, height - (height - ground) * 0.42, (height - ground) * 0.42) +
  parkedRow(
    width * 0.24,
    ground + (height - ground) * 0.3,
    size,
    [ink.purple, ink.lime, ink.yellow, ink.red].slice(0, scooters),
  );

/**
 * Blue and green slots hold a scooter, the red one is empty with a cross, and the grey one is
 * simply empty. The street helper has four scooter colours, so asking for more than four still
 * draws four. For the 375 × 270 street the ground starts at 186, the scooters stand at 211.2 and
 * the road begins at about 234.7, so they are parked on the grass in front of it. In the
 * hand-placed street, house and trees stand at 172, a little below the 168 where the grass starts,
 * so that no sky shows under them.
 */
export const stations: Pictures = {
  SLOT_BLUE: slotPicture(lamps.BLUE, true),
  SLOT_GREEN: slotPicture(lamps.GREEN, true),
  SLOT_RED: slotPicture(lamps.RED, false, true),
  SLOT_GRAY: slotPicture(lamps.GRAY, false),

  KICKBOARD: picture(375, 270, streetStation(375, 270, 186, 4, 108)),
  KICK_SCOOTER: picture(120, 120, place(scooter(), 6, 6, 108)),
  RX_MODULE: picture(80, 80, place(module(false), 0, 0, 80)),
  RX_MODULE2: picture(80, 80, place(module(true), 0, 0, 80)),

  STATION_AND_KICKBOARD: picture(
    375,
    250,
    outdoors(375, 250, { ground: 168, roofs: 74 }),
    clouds([
      [62, 40, 56],
      [322, 56, 44],
    ]),
    building(286, 172, 4, 5),
    trees(172, [
      [30, 74],
      [262, 60],
    ]),
    road(375, 214, 36),
    stand(station(), 168, 206, 132),
    stand(scooter(ink.lime), 276, 208, 100),
    sparkles([
      [318, 120, 20],
      [238, 104, 14, ink.purple],
    ]),
  ),
  STATION_AND_MOUNDED_KICKBOARDS: picture(
    295,
    180,
    `<g>${streetStation(295, 180, 124, 3, 86)}</g>`,
    sparkles([
      [252, 46, 18],
      [196, 30, 13, ink.lime],
    ]),
  ),
  STATION_FARM: picture(120, 120, place(tree(), 46, 16, 76), place(station(), 4, 30, 78)),
};
