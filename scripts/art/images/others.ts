/*
 * Builds a handful of unrelated pictures: a fruit tile, a shop promotion, a shop card, a chat, and
 * the scenes for repairs and updates. Larger scenes are constants made once at load, and the table
 * at the end only names them or places them in a frame of the right size.
 */
import {
  apple,
  type Art,
  banana,
  box,
  circle,
  ellipse,
  gift,
  ink,
  line,
  mascot,
  phone,
  picture,
  type Pictures,
  place,
  scooter,
  shape,
  speech,
  station,
  store,
  strawberry,
} from "../kit";
import { actor, centred, clouds, island, label, outdoors, sparkles, stand, trees } from "./scenery";

/**
 * The shaft is a thick line and the head a filled shape in the same colour, so they read as one
 * tool. The shaft ends at 66, 40, inside the head and just below its open jaw; a shorter one would
 * leave a gap.
 */
const spanner = (color: string): Art =>
  line("M30 78L66 40", color, 13) +
  shape("M60 8q16-4 26 8l-16 8 2 12 13 3 8-15q6 16-6 27q-13 9-27 2q-14-8-12-24q2-15 12-21z", color);

/** A machine whose cover is open, with its wheels to be seen. */
const machine = (x: number, y: number): Art =>
  box(x, y, 96, 78, 12, ink.purpleSoft) +
  box(x + 10, y + 10, 76, 50, 6, ink.purpleDeep) +
  [
    [x + 34, y + 36, 15],
    [x + 62, y + 30, 11],
  ]
    .map(
      ([cx, cy, r]) =>
        Array.from(
          { length: 8 },
          (_, index) =>
            `<rect x="${cx - 3}" y="${cy - r - 3}" width="6" height="7" rx="1.500" fill="${ink.yellow}" transform="rotate(${index * 45} ${cx} ${cy})"/>`,
        ).join("") +
        circle(cx, cy, r, ink.yellow) +
        circle(cx, cy, r * 0.42, ink.purpleDeep),
    )
    .join("") +
  circle(x + 18, y + 69, 3.5, ink.lime) +
  circle(x + 30, y + 69, 3.5, ink.red);

/** The chat of a messenger, with a question and its answer. */
const chat: Art =
  circle(50, 50, 48, ink.yellowPale) +
  place(speech("#FEE500", line("M30 36h40M30 50h26", ink.black, 6)), 8, 10, 62) +
  place(mascot({ mood: "happy", arms: "none", legs: "none" }), 42, 42, 56);

/**
 * Drawn on a square of 100 so that it can be placed at other sizes. The floor starts at y 78 and
 * the shop stands at 86, which puts its foot on the floor instead of on the edge.
 */
const storeCard: Art =
  box(0, 0, 100, 100, 0, ink.redPale) + shape("M0 78h100v22h-100z", ink.redSoft) + stand(store(ink.red), 50, 86, 78);

/** The partner's promotion: a shop front, a parcel and a scooter on its way there. */
const promotion = picture(
  300,
  375,
  outdoors(300, 375, { sky: ink.yellowPale, far: ink.yellowSoft, grass: ink.mint, ground: 262, roofs: 96 }),
  clouds([
    [52, 46, 60],
    [250, 74, 46],
  ]),
  stand(store(ink.red), 150, 272, 196),
  trees(268, [
    [20, 84],
    [284, 96],
  ]),
  stand(station(), 42, 340, 76),
  stand(scooter(), 112, 342, 78),
  actor({ mood: "happy", arms: "up" }, 196, 346, 100),
  stand(gift(ink.purple), 262, 348, 60),
  label(150, 50, "주차하면 선물!", { size: 20, background: ink.red }),
  sparkles([
    [34, 108, 22, ink.red],
    [268, 140, 18, ink.purple],
  ]),
);

/**
 * The machine comes before the figure, and the spanner after both, so it lies over the hand. The
 * spanner has its own position and doesn't follow the figure: if the actor moves or changes size,
 * move it as well.
 */
const fix = picture(
  240,
  180,
  island(120, 160, 226, ink.purpleMist, 0.5),
  ellipse(120, 162, 96, 8, ink.purplePale),
  machine(128, 82),
  actor({ mood: "smile", wears: "helmet", arms: ["M20 62q-6 4-6 10", "M78 60q12-2 20-14"] }, 76, 166, 116),
  centred(spanner(ink.grey7), 136, 88, 46),
  sparkles([
    [36, 46, 16],
    [204, 50, 18, ink.lime],
  ]),
);

/**
 * Keeps the size and island of the repair scene, so the two match. The arrow's tip and shaft share
 * x 50, the middle of the phone's screen, which runs from 30 to 70.
 */
const update = picture(
  240,
  180,
  island(120, 160, 226, ink.purpleMist, 0.5),
  centred(
    phone(box(30, 20, 40, 62, 5, ink.purplePale) + line("M50 66V36M39 46l11-11 11 11", ink.purple, 6)),
    158,
    90,
    138,
  ),
  actor({ mood: "happy", arms: "up" }, 76, 166, 108),
  sparkles([
    [40, 46, 16],
    [212, 44, 18, ink.lime],
  ]),
);

/**
 * The shop card and the chat are drawn on 100 units and fill their pictures from the corner: a
 * size of 84 shrinks the card to 0.84, and 154 enlarges the chat to 1.54. Picture and placed size
 * have to change together.
 */
export const others: Pictures = {
  APPLE_BANANA_STRAWBERRY_SQUARE: picture(
    64,
    64,
    box(0, 0, 64, 64, 16, ink.yellowPale),
    centred(banana("happy"), 41, 24, 30),
    centred(apple("happy"), 21, 26, 29),
    centred(strawberry("happy"), 34, 45, 28),
  ),
  DORVANE_EVENT_IMAGE: promotion,
  DORVANE_STATION_IMAGE: picture(84, 84, place(storeCard, 0, 0, 84)),
  ERROR_REPORT_KAKAO: picture(154, 154, place(chat, 0, 0, 154)),
  FIX: fix,
  UPDATE: update,
};
