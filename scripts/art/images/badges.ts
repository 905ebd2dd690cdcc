/*
 * Composes medals from an outline, a face colour, a rim, ribbons and an emblem, and turns each
 * into two pictures, one coloured and one greyed. Emblems are drawn in a square of 100 and then
 * fitted by big around the medal's centre at (50, 45). The constants are evaluated from top to
 * bottom, so an emblem must stand above badgeArt, and badgeArt above the pictures and the banner
 * that read it.
 */
import {
  apple,
  type Art,
  box,
  circle,
  crown,
  gift,
  greyed,
  heart,
  ink,
  line,
  mapPin,
  mascot,
  picture,
  type Picture,
  type Pictures,
  place,
  ring,
  scooter,
  seed,
  shape,
  sparkle,
} from "../kit";

// A badge is a medal on two ribbons: its outline, its colour and what stands on it tell it apart.

type Form = "round" | "scallop" | "shield" | "hexagon" | "flower" | "star" | "drop";

/**
 * Makes a closed outline of straight edges around (50, 45), with count tips at the outer radius
 * and count dents at the inner one. The closer the two radii, the flatter the waves.
 */
const rounds = (count: number, outer: number, inner: number): string =>
  Array.from({ length: count * 2 }, (_, index) => {
    // Points lie half a lobe apart, and the quarter turn back puts the first at the top, as y
    // grows downwards.
    const angle = (index * Math.PI) / count - Math.PI / 2;
    // Even points are tips and odd ones dents. The total is even, so the last dent meets the first
    // tip.
    const r = index % 2 ? inner : outer;
    // For rounds(14, 42, 37) the first point is "M50.0 3.0", since 45 - 42 is 3.
    return `${index ? "L" : "M"}${(50 + r * Math.cos(angle)).toFixed(1)} ${(45 + r * Math.sin(angle)).toFixed(1)}`;
  }).join("") + "z";

const outlines: Record<Form, string> = {
  round: "M50 5a40 40 0 1 1 0 80a40 40 0 1 1 0-80z",
  scallop: rounds(14, 42, 37),
  shield: "M50 4q18 9 36 9q5 0 5 5v27q0 30-41 42q-41-12-41-42v-27q0-5 5-5q18 0 36-9z",
  hexagon: "M50 5l34 20v40l-34 20l-34-20v-40z",
  flower: rounds(8, 43, 35),
  star: rounds(10, 44, 36),
  drop: rounds(6, 43, 39),
};

/**
 * Stroke and fill share a colour, so the shape grows by half the width: a width of 6 adds 3 all
 * round.
 */
const soft = (d: string, color: string, width: number): Art => line(d, color, width) + shape(d, color);

/**
 * The order makes the layers: ribbons behind, then the wide rim, then the face, which is barely
 * widened and so leaves about 3 of the rim in view.
 */
const medal = (form: Form, color: string, rim: string, ribbon: string, thing: Art): Art =>
  shape("M28 62l-14 30 14-3 7 11 14-30zM72 62l14 30-14-3-7 11-14-30z", ribbon) +
  soft(outlines[form], rim, 6) +
  soft(`${outlines[form]}`, color, 0.1) +
  circle(50, 45, 29, ink.white).replace("<circle", '<circle opacity="0.3"') +
  thing;

/**
 * A positive dy lowers the emblem. The broom, at 46 and 7, starts at y 29, which leaves room for
 * the crown above.
 */
const big = (art: Art, size = 50, dy = 0): Art => place(art, 50 - size / 2, 45 - size / 2 + dy, size);

const magnifier: Art =
  line("M62 62l26 26", ink.grey9, 12) +
  circle(42, 42, 32, ink.white) +
  ring(42, 42, 30, ink.grey9, 9) +
  place(scooter(), 22, 22, 40);

const broom: Art =
  line("M72 8L44 60", "#B9743A", 8) +
  shape("M30 54l28 14-14 28q-26 0-36-14z", ink.white) +
  line("M28 74l-8 10M38 80l-6 10", ink.yellowDeep, 3.5) +
  line("M30 55l28 14", ink.red, 6);

/**
 * The pot follows the seed so that its edge, from y 56, hides the seed's lower end at 60.
 */
const sprouting: Art =
  place(seed(), 22, 4, 56) +
  shape("M14 62h72l-9 30q-1 4-6 4h-42q-5 0-6-4z", "#B9743A") +
  box(10, 56, 80, 13, 4, "#9A5A28");

const worm: Art =
  place(apple("upset"), 4, 6, 92) + circle(78, 34, 11, ink.white) + line("M78 40q10 2 14-8", ink.limeDeep, 8);

const candy: Art =
  shape("M20 32l-18-12v34l18-10zM80 68l18 12v-34l-18 10z", ink.red) +
  circle(50, 50, 32, ink.red) +
  line("M32 34q22 0 30 36M46 20q26 8 30 42M22 52q14 2 20 26", ink.white, 6);

const friends: Art =
  place(mascot({ mood: "happy", arms: "none", legs: "none" }), -6, 30, 66) +
  place(
    mascot({ mood: "happy", arms: "none", legs: "none", color: { body: ink.yellow, shade: ink.yellowDeep } }),
    40,
    30,
    66,
  ) +
  place(heart(), 34, 0, 32);

/**
 * The red needle is drawn whole, then grey covers its lower left half.
 */
const compass: Art =
  circle(50, 50, 46, ink.white) +
  ring(50, 50, 42, ink.blueDeep, 8) +
  shape("M70 30L56 56 30 70 44 44z", ink.red) +
  shape("M44 44L30 70l26-14z", ink.grey5) +
  circle(50, 50, 5, ink.white);

/**
 * Both directions fill the same area, x 20 to 80 and y 4 to 64, so one placement serves either.
 */
const arrow = (up: boolean): Art =>
  shape(up ? "M50 4l30 30h-17v30h-26v-30h-17z" : "M50 64l30-30h-17v-30h-26v30h-17z", ink.white);

/**
 * The keys become part of the picture names, so renaming one renames both of its pictures.
 */
const badgeArt: Record<string, Art> = {
  BAD_FARMER: medal("drop", "#7A5AA8", "#4E3578", ink.grey7, big(worm, 54)),
  EXPERT_DETECTIVE: medal("shield", ink.grey9, ink.black, ink.yellow, big(magnifier, 54)),
  EXPLORER: medal("round", ink.blue, ink.blueDeep, ink.lime, big(compass, 54)),
  GOOD_FARMER: medal("flower", ink.limePale, ink.leaf, ink.yellow, big(sprouting, 56)),
  KICK_SCOOTER_CLEANUP_KING: medal(
    "star",
    ink.yellow,
    ink.yellowDeep,
    ink.red,
    big(broom, 46, 7) + place(crown(ink.red), 37, 3, 27),
  ),
  MOUNT: medal(
    "hexagon",
    ink.purple,
    ink.purpleDeep,
    ink.lime,
    big(scooter(ink.white, ink.black), 50, 9) + place(arrow(false), 26, 13, 27),
  ),
  REGULER: medal(
    "scallop",
    ink.red,
    ink.redDeep,
    ink.yellow,
    big(mapPin(ink.white, place(heart(), 34, 24, 32)), 58, 1),
  ),
  SHARE: medal("round", ink.redSoft, ink.red, ink.purple, big(friends, 62, -3)),
  SWEET_MANIA: medal("flower", ink.redPale, ink.redSoft, ink.red, big(candy, 54)),
  UNMOUNT: medal(
    "hexagon",
    ink.leafSoft,
    ink.leaf,
    ink.yellow,
    big(scooter(ink.white, ink.black), 50, 9) + place(arrow(true), 26, 13, 27),
  ),
  WELCOME: medal("scallop", ink.lime, ink.limeDeep, ink.purple, big(mascot({ mood: "happy", arms: "up" }), 62, -2)),
};

/**
 * Each badge yields an object of two entries, and assign merges them into one record.
 */
const badgePictures = Object.assign(
  {},
  ...Object.entries(badgeArt).map(([name, art]): Pictures => ({
    [`BADGE_${name}_ACTIVE`]: picture(120, 120, place(art, 6, 4, 108)),
    [`BADGE_${name}_INACTIVE`]: picture(120, 120, place(greyed(art), 6, 4, 108)),
  })),
) as Pictures;

/** The banner over the goods: medals and a parcel at the right, room for words at the left. */
const exchange = (): Picture =>
  picture(
    375,
    129,
    box(0, 0, 375, 129, 0, ink.purple),
    circle(316, 70, 92, ink.purpleDeep).replace("<circle", '<circle opacity="0.35"'),
    place(badgeArt.EXPLORER, 222, 14, 56, { turn: -12 }),
    place(badgeArt.KICK_SCOOTER_CLEANUP_KING, 310, 6, 56, { turn: 12 }),
    place(gift(ink.lime).replaceAll(ink.purpleSoft, ink.limeDeep), 252, 40, 84),
    place(sparkle(), 216, 78, 18) + place(sparkle(ink.white), 344, 70, 15) + place(sparkle(ink.lime), 284, 8, 14),
  );

export const badges: Pictures = { ...badgePictures, BADGE_EXCHANGE_BACKGROUND: exchange() };
