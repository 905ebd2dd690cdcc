/*
 * Draws the icons of the app's controls, from arrows and check boxes to the scanner and the logo.
 * The pieces above the table are mostly SVG strings on a field of 100 by 100, joined with `+` so
 * that the later one lies on top, and `square` brings them to their final size. `picture` takes a
 * width and a height and is drawn in those units instead. Plain line icons come straight from
 * `glyph`.
 */
import {
  type Art,
  box,
  checkBadge,
  circle,
  cut,
  circlePath,
  ink,
  line,
  mascot,
  picture,
  type Pictures,
  place,
  ring,
  shape,
  sparkle,
  star,
  symbol,
  words,
} from "../kit";
import { glyph, solidGlyph, square, symbolTile } from "./draw";

const purple = ink.purple;

/**
 * The mascot is white with a pale shade, as its own colours would not stand out in the same way on
 * purple. APP_LOGO_BACKGROUND repeats this layout with other colours, so a change of position
 * belongs in both.
 */
const logo: Art =
  box(0, 0, 100, 100, 24, purple) +
  place(
    mascot({ mood: "happy", arms: "none", legs: "none", color: { body: ink.white, shade: ink.purplePale } }),
    0,
    4,
    100,
  );

/**
 * The mascot sits 6 lower than the disc, so its field reaches down to 106. The cut uses the disc's
 * own circle and keeps the mascot from standing out below the round edge.
 */
const avatar: Art =
  circle(50, 50, 50, ink.purplePale) +
  cut(place(mascot({ arms: "none", legs: "none" }), 0, 6, 100), circlePath(50, 50, 50));

/**
 * A radius of 42 leaves a margin of 8 on each side. `art` uses the same field of 100 and isn't
 * scaled to the disc.
 */
const disc = (color: string, art: Art) => circle(50, 50, 42, color) + art;
/**
 * Runs from 31,51 down to 44,64 and up to 70,37, which fits the box of ACCEPTED_CHECK as well as
 * the disc of VERIFIED_CIRCLE.
 */
const tick = (color: string) => line("M31 51l13 13 26-27", color, 8);
/**
 * The stroke ends at 54 and the dot begins at 65, so they stay apart even in a small icon.
 */
const exclamation = line("M50 28v26", ink.white, 8) + circle(50, 70, 5, ink.white);

/**
 * The white disc lies under the red one and shows as a rim of 7 units, which is 1.4 at the size of
 * 20 used below. The sign has to come last, or the red would cover it.
 */
const newBadge = (art: Art) => circle(50, 50, 50, ink.white) + circle(50, 50, 43, "#FF3B30") + art;

/** A strip of waves, 125 × 12, that joins a coloured part of a page to the next. */
const waves = (color: string) =>
  picture(
    125,
    12,
    shape(
      "M0 12V6q5.200-6 10.400 0t10.400 0 10.400 0 10.400 0 10.400 0 10.400 0 10.400 0 10.400 0 10.400 0 10.400 0 10.400 0 10.600 0V12z",
      color,
    ),
  );

/**
 * Used by CAPTURE alone. SHUTTER has a ring and a disc of its own, so a change here doesn't reach
 * it.
 */
const shutter: Art = ring(50, 50, 46, ink.white, 6) + circle(50, 50, 37, ink.white);
/**
 * The head is a circle of radius 32 around 50,39, and the hole one of radius 12 around the same
 * point. The hole is drawn in the opposite direction, so it stays open under SVG's usual fill
 * rule; turned the other way it would be filled.
 */
const pinShape = "M50 92q-32-30-32-53a32 32 0 0 1 64 0q0 23-32 53zM50 27a12 12 0 1 0 0 24 12 12 0 0 0 0-24z";

/**
 * Points down from an edge 12 wide. The sides end at 7.2 and 4.8, and the curve between them
 * rounds the tip at a depth of about 7.3, just inside the height of 8.
 */
const tooltipArrow = (color: string) => picture(12, 8, shape("M0 0h12l-4.800 6.600q-1.200 1.400-2.400 0z", color));

/**
 * Keys are also the source of file names: `fileName` has exceptions for some of them, such as
 * CALENDER, and a renamed key would lose its exception. CHECK and ACCEPTED_CHECK share the outer
 * box from 12 to 88, and RADIO and ACCEPTED_RADIO the same outer circle, so nothing jumps when a
 * choice changes. CHECK is a grey box under a smaller white one, which leaves a rim of 6. MENU
 * places four boxes at 18 and 58 in both directions; the inner and outer `join("")` keep commas
 * out of the SVG.
 */
export const controls: Pictures = {
  // Directions
  ARROW_LEFT: glyph("arrowLeft"),
  CHEVRON_DOWN: glyph("chevronDown"),
  CHEVRON_LEFT: glyph("chevronLeft"),
  CHEVRON_RIGHT: glyph("chevronRight"),
  CHEVRON_UP: glyph("chevronUp"),
  NEXT_BUTTON: picture(
    64,
    32,
    box(0, 0, 64, 32, 16, purple),
    words(26, 16, 13, "다음", { color: ink.white }),
    place(symbol("chevronRight", ink.white, 2.6), 41, 9, 14),
  ),
  TOOLTIP_ARROW_GRAY: tooltipArrow(ink.grey9),
  TOOLTIP_ARROW_GRAY2: tooltipArrow(ink.grey4),

  // Choices
  ACCEPTED_CHECK: square(24, box(12, 12, 76, 76, 20, purple) + tick(ink.white)),
  CHECK: square(24, box(12, 12, 76, 76, 20, ink.grey5) + box(18, 18, 64, 64, 15, ink.white)),
  ACCEPTED_RADIO: square(24, circle(50, 50, 40, purple) + circle(50, 50, 16, ink.white)),
  RADIO: square(24, circle(50, 50, 40, ink.grey5) + circle(50, 50, 34, ink.white)),
  CHECK_DONE: glyph("check", purple, 24, 2.4),
  DONE: glyph("check", ink.black, 24, 2.4),
  VERIFIED_CIRCLE: square(24, disc(purple, tick(ink.white))),
  ERROR_CIRCLE: square(24, disc("#FF3B30", exclamation)),
  DELETE_CIRCLE: square(24, disc(ink.grey5, line("M36 36l28 28M64 36l-28 28", ink.white, 8))),
  INFO_CIRCLE: glyph("info", ink.grey7),
  INFO_CIRCLE_PURPLE: glyph("info", purple),
  QUESTION_CIRCLE: glyph("question", ink.grey6),
  QUESTION_CIRCLE2: glyph("question", ink.grey9),
  QUESTION_CIRCLE_PURPLE: glyph("question", purple),
  NEW_CIRCLE: square(20, newBadge(words(50, 50, 56, "N", { color: ink.white }))),
  NEW_CIRCLE2: square(20, newBadge(words(50, 51, 27, "NEW", { color: ink.white }))),
  WARNING: glyph("warning"),

  // Actions
  BELL: glyph("bell"),
  BELL_DENIED: glyph("bellOff", ink.grey7),
  BOOKMARK: glyph("bookmark"),
  CHECK_BOOKMARK: glyph("bookmarkCheck", purple),
  CALENDER: glyph("calendar"),
  CAMERA: glyph("camera"),
  CLOCK: glyph("clock"),
  CLOSE_BASIC: glyph("close"),
  COPY: glyph("copy"),
  COPY_GRAY: glyph("copy", ink.grey6),
  COPY_FILL_GRAY: square(
    24,
    box(14, 12, 54, 58, 12, ink.grey5) + box(30, 28, 58, 62, 14, ink.white) + box(34, 32, 52, 56, 11, ink.grey7),
  ),
  DEV: glyph("code"),
  DOWNLOAD: glyph("download"),
  FILE: glyph("file"),
  FILTER: glyph("filter"),
  GALLERY: glyph("images"),
  HAMBURGER: glyph("menu"),
  HAND: glyph("hand"),
  IMAGE_FADED: glyph("image", ink.grey6),
  LIGHT: glyph("torch"),
  LIST: glyph("list"),
  MENU: square(24, [14, 54].map((y) => [14, 54].map((x) => box(x + 4, y + 4, 26, 26, 7, ink.black)).join("")).join("")),
  MORE: glyph("more", ink.grey7, 24, 3),
  NOTICE_HORN: glyph("horn"),
  ONE: glyph("one"),
  PLUS: glyph("plus"),
  PUSH_PIN: glyph("pushPin", purple, 16, 2.2),
  REDO: glyph("refresh", ink.white, 16, 2.2),
  REFRESH: glyph("refresh"),
  REFRESH_BOLD: glyph("refresh", ink.grey8, 16, 2.8),
  REFRESH_MAP: square(40, circle(50, 50, 50, ink.white) + place(symbol("refresh", ink.black), 22, 22, 56)),
  SEARCH: glyph("search"),
  SEND: solidGlyph("navigate", ink.black, 28),
  SETTINGS: glyph("settings"),
  SHARE: glyph("share"),
  STAR_FILL: square(24, place(star(), 6, 6, 88)),
  STAR_FILL_GRAY: square(24, place(star(ink.grey5), 6, 6, 88)),
  STAR_LINE: glyph("star", ink.grey6),
  STOPWATCH: glyph("stopwatch", purple, 16, 2.2),
  TRASH: glyph("trash"),
  VISIBLE: glyph("eye"),
  WRITE: glyph("pencil", purple),

  // Where I am
  COLORED_PIN: square(24, shape(pinShape, purple)),
  CURRENT_LOCATION: glyph("locate"),
  CURRENT_LOCATION_CIRCLE: square(40, circle(50, 50, 50, ink.white) + place(symbol("locate", ink.black), 22, 22, 56)),
  MAP_POINT: square(16, shape(pinShape, ink.black)),
  PIN: glyph("pin"),

  // Scanning and photographing
  CAPTURE: square(72, shutter),
  SHUTTER: picture(
    72,
    73,
    place(
      ring(50, 50, 46, ink.white, 5) + circle(50, 50, 38, purple) + place(symbol("camera", ink.white, 2), 28, 28, 44),
      0,
      0.5,
      72,
    ),
  ),
  QR: square(32, symbol("qr", ink.white, 2)),
  QR_BACKGROUND: square(60, symbol("frame", ink.white, 1.4) + place(symbol("qr", ink.white, 2), 24, 24, 52)),
  QR_SCANNER: glyph("scan"),
  SLOT_ERROR: square(40, circle(50, 50, 48, ink.redPale) + place(symbol("warning", ink.redDeep, 2.1), 20, 17, 60)),

  // The app itself
  APP_LOGO: square(58, logo),
  APP_LOGO_BACKGROUND: square(
    58,
    box(0, 0, 100, 100, 24, ink.purpleMist) + place(mascot({ mood: "happy", arms: "none", legs: "none" }), 0, 4, 100),
  ),
  APP_TEXT_LOGO: picture(
    120,
    32,
    words(60, 15, 31, "orvesta", { color: ink.white }),
    shape("M104.500 6q1-5.500 8-5 0 5.500-8 5z", ink.lime),
  ),
  AVATAR: square(120, avatar),
  CONTINUE_ONBOARDING: square(32, symbolTile("flag", purple) + place(checkBadge(), 60, 60, 40)),
  SHINING: square(16, place(sparkle(), 0, 14, 80) + place(sparkle(ink.yellowSoft), 62, 0, 38)),
  WAVES_BLACK: waves(ink.black),
  WAVES_CREAM: waves(ink.yellowPale),
  WAVES_GRAY: waves(ink.grey2),
  WAVES_PURPLE: waves(purple),
  WAVES_WHITE: waves(ink.white),
};
