/*
 * Builds the illustrations for map popups, campaign banners, invitations, sign-in and the guided
 * first use, and exports them as one table of pictures under fixed keys. Art is SVG text, so
 * scenes are made by joining strings, and a colour can be swapped by replacing text. SVG paints in
 * order: what comes later in a list of arguments lies over what came before, so backgrounds go
 * first. Small helpers draw the ground that several pictures share, and the table entries add the
 * subject. The table is filled once, when the module loads, so the helpers have to be defined
 * above it.
 */
import {
  type Art,
  box,
  bulb,
  circle,
  coin,
  coupon,
  crown,
  ellipse,
  gift,
  handFlag,
  heart,
  horn,
  house,
  ink,
  line,
  map,
  mapPin,
  mascot,
  phone,
  picture,
  type Pictures,
  place,
  placeSign,
  scooter,
  speech,
  station,
  store,
  words,
} from "../kit";
import {
  actor,
  building,
  centred,
  clouds,
  friend,
  glow,
  island,
  label,
  neighbourhood,
  outdoors,
  placePin,
  rider,
  road,
  sparkles,
  stand,
  trees,
} from "./scenery";

/** Two friends, one of whom hands over a present; the middle between them is at x. */
const invitation = (x: number, ground: number, size: number): Art =>
  actor({ mood: "happy", arms: ["M20 62q-6 4-6 10", "M78 62q10 0 18-4"] }, x - size * 0.56, ground, size) +
  actor({ mood: "love", arms: "up", color: friend }, x + size * 0.62, ground, size * 0.94) +
  centred(gift(ink.lime).replaceAll(ink.purpleSoft, ink.limeDeep), x + size * 0.04, ground - size * 0.42, size * 0.38);

// Popups of the map, 295 × 126

const popup = (...art: Art[]) =>
  picture(
    295,
    126,
    outdoors(295, 126, { ground: 84, roofs: 42 }),
    clouds([
      [38, 24, 38],
      [262, 30, 32],
    ]),
    ...art,
  );

/**
 * The default sign is worked out at the call from the colour beside it, so one colour argument
 * tints both the sign and the pin: pinAt(200, 52, 40, ink.leaf) gives a station sign in leaf on a
 * leaf pin. That works because a default may read the parameters before it, so color has to stay
 * ahead of sign. A sign passed by the caller keeps its own colour, and the caller then has to name
 * the pin's colour too, as the permission picture does with the shared sign.
 */
const pinAt = (
  x: number,
  y: number,
  size: number,
  color: string = ink.purple,
  sign: Art = placeSign("station", color),
) => centred(placePin(sign, color), x, y, size);

// Banners of the campaigns, 335 × 208: the middle holds the subject, the edges stay calm

const banner = (background: string, soft: string, ...art: Art[]) =>
  picture(
    335,
    208,
    box(0, 0, 335, 208, 0, background),
    circle(168, 210, 150, soft),
    circle(40, 30, 46, soft),
    circle(312, 44, 30, soft),
    ...art,
  );

// The guided first use stands on a black page

/** Stars over a hill that ends within the picture, since black lies below it. */
const night = (width: number, height: number, ground: number): Art => {
  // The hill's upper and lower edges, from which the ellipse gets its middle and its half height.
  // For a picture 360 high with the ground at 262 they are 250 and 354, so the ellipse lies around
  // y 302 with a vertical radius of 52. The 6 units kept free at the bottom let the black page
  // show below the hill. The ground has to stay above height + 6 in value terms, that is ground -
  // 12 < height - 6, or the radius turns negative.
  const [top, bottom] = [ground - 12, height - 6];
  // The fractional part of a growing multiple scatters the stars without chance, so every build
  // draws the same sky. At width 375 and ground 262 the first star lands at about x 283, y 125.
  // Heights run from 10 to just under ground - 50, here 212, which keeps the stars clear of the
  // hill's top at 250. Every third star, from the first on, is the larger one, and the two colours
  // take turns. The ellipse comes last and reaches past both sides, since 0.62 of the width is
  // more than half of it.
  return (
    Array.from({ length: 22 }, (_, index) =>
      circle(
        (((index + 1) * 0.7549) % 1) * width,
        (((index + 1) * 0.5698) % 1) * (ground - 60) + 10,
        index % 3 ? 1.2 : 2,
        index % 2 ? ink.purpleSoft : ink.grey7,
      ),
    ).join("") + ellipse(width / 2, (top + bottom) / 2, width * 0.62, (bottom - top) / 2, ink.grey10)
  );
};

/**
 * A round badge for one activity. The disc of radius 32 fills the 64 square, and the art gets 46
 * units with 9 on either side, as 9 + 46 + 9 = 64. The corners of that inner square are about 32.5
 * from the middle, just outside the disc, so art that fills its corners would stick out a little.
 */
const activity = (color: string, thing: Art) => picture(64, 64, circle(32, 32, 32, color), place(thing, 9, 9, 46));

/** Light that turns and swells behind something: a glow with soft beams, which fades into the dark. */
const spotlight = picture(
  120,
  120,
  `<radialGradient id="light" gradientUnits="userSpaceOnUse" cx="60" cy="60" r="58">${[
    [0, 0.95],
    [0.3, 0.5],
    [0.65, 0.16],
    [1, 0],
  ]
    .map(([offset, opacity]) => `<stop offset="${offset}" stop-color="${ink.yellowSoft}" stop-opacity="${opacity}"/>`)
    .join("")}</radialGradient><filter id="soft"><feGaussianBlur stdDeviation="2"/></filter>`,
  circle(60, 60, 58, "url(#light)"),
  `<g filter="url(#soft)">${Array.from(
    { length: 8 },
    (_, index) => `<path d="M60 60L51 2h18z" fill="url(#light)" transform="rotate(${index * 45} 60 60)"/>`,
  ).join("")}</g>`,
);

/**
 * Positions are in each picture's own units, so a new width or height means moving its art too.
 * The area's outline is drawn by line and then filled by replacing the text of its empty fill;
 * replace changes the first match only, and nothing at all if line words it differently. The last
 * gift depends on the same kind of match for its colour. ONBOARDING_STEP2 has just a flat ellipse
 * at 188, 290, as the pin is a picture of its own: 82 wide from x -7.5 on a width of 67, it is cut
 * by 7.5 on both sides.
 */
export const onboarding: Pictures = {
  CAMPAIGN_BANNER_ETC: banner(
    ink.purplePale,
    ink.purpleMist,
    place(gift(), 96, 74, 108),
    actor({ mood: "happy", arms: "up" }, 226, 182, 96),
    centred(horn(), 84, 62, 58, -8),
    sparkles([
      [176, 46, 24],
      [276, 88, 16, ink.lime],
      [44, 120, 14],
    ]),
  ),
  CAMPAIGN_BANNER_PLACE: banner(
    ink.bluePale,
    ink.blueMist,
    place(map(), 84, 50, 150),
    centred(mapPin(ink.red), 164, 74, 74),
    actor({ mood: "happy", legs: "walk", arms: "wave", holds: handFlag() }, 262, 186, 88),
    sparkles([
      [58, 66, 18],
      [296, 58, 16, ink.purple],
    ]),
  ),
  CAMPAIGN_BANNER_QUIZ: banner(
    ink.yellowSoft,
    ink.yellowPale,
    centred(speech(ink.purple, words(50, 42, 52, "?", { color: ink.white })), 106, 78, 104),
    circle(262, 58, 46, ink.white),
    centred(bulb(), 262, 58, 66, 10),
    actor({ mood: "surprised", arms: "up" }, 190, 190, 104),
    sparkles([
      [50, 150, 18, ink.white],
      [298, 128, 16, ink.red],
    ]),
  ),
  COUPON_BOX_BANNER: picture(
    335,
    100,
    box(0, 0, 335, 100, 16, ink.redPale),
    centred(coupon(), 250, 52, 96, -12),
    centred(coupon(ink.purple), 284, 62, 70, 14),
    sparkles([
      [206, 24, 15],
      [314, 22, 13, ink.red],
    ]),
  ),

  HOME_INVITE_FRIEND: picture(
    160,
    100,
    ellipse(86, 96, 72, 40, ink.purpleMist),
    invitation(83, 93, 62),
    sparkles([
      [20, 26, 12],
      [150, 20, 14, ink.lime],
    ]),
  ),
  INVITE_FRIENDS: picture(
    375,
    375,
    island(188, 304, 350, ink.purpleMist, 0.5),
    invitation(182, 314, 156),
    centred(coin(), 62, 96, 42, -12),
    centred(coin(), 312, 82, 50, 12),
    centred(heart(), 188, 108, 42),
    sparkles([
      [118, 66, 22],
      [248, 62, 17, ink.lime],
      [346, 150, 17],
    ]),
  ),

  SIGN_IN_MODAL: picture(
    96,
    96,
    circle(48, 48, 48, ink.purplePale),
    place(mascot({ mood: "happy", arms: "wave" }), 9, 14, 78),
  ),
  SIGN_UP_INTRO: picture(
    200,
    200,
    island(100, 182, 192, ink.purpleMist, 0.55),
    centred(
      phone(
        box(31, 20, 38, 26, 5, ink.purplePale) +
          circle(50, 30, 6, ink.purple) +
          line("M40 42q10-8 20 0", ink.purple, 4) +
          line("M36 58h28M36 66h20", ink.grey4, 4) +
          box(32, 76, 36, 10, 5, ink.purple),
      ),
      140,
      100,
      142,
    ),
    actor({ mood: "happy", arms: "wave" }, 66, 190, 112),
    sparkles([
      [28, 54, 17],
      [182, 28, 15, ink.lime],
    ]),
  ),
  UPDATE_POPUP: picture(
    295,
    220,
    outdoors(295, 220, { ground: 166, roofs: 66 }),
    clouds([
      [44, 40, 54],
      [258, 52, 44],
    ]),
    centred(
      phone(box(28, 6, 44, 88, 6, ink.purple) + line("M50 72V34M35 48l15-15 15 15", ink.white, 8)),
      190,
      112,
      176,
    ),
    actor({ mood: "happy", arms: "up" }, 98, 200, 116),
    sparkles([
      [38, 92, 18],
      [256, 112, 22],
      [146, 34, 16, ink.lime],
    ]),
  ),

  SHARED_SPOT_PERMISSION_MODAL: picture(
    295,
    156,
    outdoors(295, 156, { ground: 106, roofs: 50 }),
    clouds([[40, 28, 42]]),
    neighbourhood(295, 110, 52),
    glow(168, 66, 44, ink.yellowPale),
    pinAt(168, 66, 84, ink.purple, placeSign("shared")),
    actor({ mood: "happy", arms: "up" }, 92, 146, 82),
    actor({ mood: "happy", arms: "up", color: friend }, 236, 146, 66),
    centred(crown(), 168, 18, 26),
  ),
  STATION_AREA_POPUP: popup(
    stand(station(), 62, 110, 76),
    pinAt(148, 40, 44),
    pinAt(200, 52, 40, ink.leaf),
    pinAt(246, 56, 46, ink.blueDeep),
    stand(scooter(ink.lime), 134, 116, 56),
    line("M174 108q26 8 50-4t46-4", ink.white, 4, "2 9"),
  ),
  STATION_PICKUP_PLUS_POPUP: popup(
    road(295, 108, 18),
    place(rider(), 58, 20, 98),
    pinAt(206, 44, 54),
    pinAt(256, 60, 40, ink.leaf),
    centred(coin(), 172, 34, 24),
  ),
  STORE_ONBOARDING_POPUP: picture(
    167,
    134,
    ellipse(84, 124, 76, 9, ink.purplePale),
    circle(78, 70, 62, ink.purpleMist),
    stand(store(ink.red), 78, 124, 116),
    actor({ mood: "happy", arms: "wave" }, 136, 128, 58),
    centred(placePin(placeSign("store"), ink.red), 132, 28, 46),
    sparkles([[14, 24, 13]]),
  ),
  SUWON_AREA: picture(
    180,
    170,
    line("M52 12q24-10 44 0t42 16q24 16 20 42t-6 46-30 34-46 12-46-18-18-44 8-40 32-48z", ink.purple, 5).replace(
      'fill="none"',
      `fill="${ink.purplePale}"`,
    ),
    line("M30 92q34-20 62 0t62-12M92 18q-10 40 4 74t-2 60", ink.white, 5),
    centred(mapPin(), 92, 76, 62),
    label(92, 128, "수원", { size: 15 }),
  ),

  ONBOARDING_SPOTLIGHT: spotlight,
  ONBOARDING_STEP1: picture(
    375,
    360,
    night(375, 360, 262),
    building(24, 280, 4, 7, ink.grey9, ink.yellowSoft),
    building(296, 280, 4, 9, ink.grey9, ink.yellowSoft),
    stand(house(ink.purplePale, ink.purple), 110, 286, 92),
    trees(284, [[264, 78]]),
    glow(188, 112, 74, ink.grey10),
    centred(placePin(placeSign("personal"), ink.leafSoft), 188, 112, 136),
    actor({ mood: "happy", arms: "up" }, 196, 330, 140),
    sparkles([
      [76, 76, 24],
      [302, 66, 20, ink.lime],
      [268, 150, 14],
    ]),
  ),
  ONBOARDING_STEP2: picture(
    375,
    360,
    night(375, 360, 262),
    stand(house(ink.purplePale, ink.purple), 72, 288, 124),
    building(270, 288, 5, 9, ink.grey8, ink.yellowSoft),
    stand(store(ink.red), 330, 326, 84),
    stand(store(ink.yellowDeep), 46, 336, 76),
    trees(300, [
      [136, 66],
      [244, 74],
    ]),
    ellipse(188, 290, 46, 9, ink.grey9),
  ),
  ONBOARDING_STEP2_PIN: picture(
    67,
    82,
    place(
      mapPin(
        ink.purple,
        place(
          mascot({ mood: "happy", arms: "none", legs: "none", color: { body: ink.white, shade: ink.purplePale } }),
          24,
          12,
          52,
        ),
      ),
      -7.5,
      0,
      82,
    ),
  ),
  ONBOARDING_STEP5: picture(
    375,
    226,
    night(375, 226, 150),
    stand(house(ink.purplePale, ink.purple), 72, 176, 104),
    building(290, 176, 4, 6, ink.grey8, ink.yellowSoft),
    trees(178, [
      [134, 58],
      [266, 70],
    ]),
    centred(placePin(placeSign("personal"), ink.leafSoft), 188, 62, 82),
  ),

  ONBOARDING_PERSONAL_SPOT: activity(ink.limePale, placePin(placeSign("personal"), ink.leaf)),
  ONBOARDING_SHARED_SPOT: activity(ink.purplePale, placePin(placeSign("shared"))),
  ONBOARDING_KICKBOARD: activity(ink.yellowPale, scooter()),
  ONBOARDING_INVITE_FRIEND: activity(ink.redPale, gift(ink.red).replaceAll(ink.purpleSoft, ink.redDeep)),
};
