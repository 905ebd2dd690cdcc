/*
 * Draws what has to do with rewards: coins, coupons, crowns, campaign cards, labels and the
 * roulette wheel. Larger drawings are built first as Art constants, so that one drawing can serve
 * several sizes and grounds; the wheel is also exported for the inbox. Art meant for square uses
 * the 100 box, whereas shapes handed straight to picture, such as the labels, are measured in
 * points.
 */
import {
  type Art,
  bell,
  box,
  bulb,
  circle,
  coin,
  coinStack,
  coupon,
  crown,
  face,
  gift,
  goldenScooter,
  greyed,
  heart,
  ink,
  line,
  mapPin,
  phone,
  picture,
  type Pictures,
  place,
  scooter,
  shape,
  sparkle,
  star,
  store,
  tile,
  words,
} from "../kit";
import { glyph, square } from "./draw";

/**
 * An eighth of a disc of radius 44, starting at the top. The arc ends at 50 + 31.1 and 50 - 31.1,
 * since 44 times the sine of 45 degrees is 31.1. Index 2 is turned by 90 degrees and so starts at
 * the right.
 */
const wedge = (index: number, color: string) =>
  `<path d="M50 50L50 6A44 44 0 0 1 81.100 18.900z" fill="${color}" transform="rotate(${index * 45} 50 50)"/>`;

/**
 * Eight colours fill the circle exactly; with another number the angle in wedge has to change as
 * well. The wedges reach 44 of 50, which leaves a dark rim of 6. The black pointer comes last, its
 * tip at y 20 over the seam between the last wedge and the first.
 */
export const rouletteWheel: Art =
  circle(50, 50, 50, ink.purpleDeep) +
  [ink.yellow, ink.white, ink.lime, ink.white, ink.red, ink.white, ink.blue, ink.white]
    .map((color, index) => wedge(index, color))
    .join("") +
  circle(50, 50, 13, ink.purpleDeep) +
  circle(50, 50, 7, ink.white) +
  shape("M40 0h20l-10 20z", ink.black);

/** Fills its square: the card rounds the corners. */
const campaign = (color: string, thing: Art) => square(40, box(0, 0, 100, 100, 0, color) + place(thing, 17, 17, 66));

/** Always on black, where dark wheels and handles would be lost. */
const sparklingScooter: Art =
  place(scooter(ink.yellow, ink.yellowSoft, { onDark: true }), 4, 10, 88) + place(sparkle(ink.yellowSoft), 2, 6, 30);

/** Two hands that meet, with the sound of it; in purple, since yellow ones are lost on the golden screens. */
const clapping = (front: string, back: string) => {
  // One outline serves for both hands; they differ in colour here and in placing below.
  const hand = (color: string) =>
    shape(
      "M38 92q-16-6-20-26l-4-22q0-6 5-6t6 6l3 12-5-30q0-6 5-7t7 6l5 24-1-30q0-6 6-6t6 6l2 30 5-22q2-6 7-5t4 7l-7 40q-4 22-24 23z",
      color,
    );
  // The back hand is mirrored and turned the other way, 16 against -14 degrees, so the two lean
  // together. It must come first for the front hand to overlap it.
  return square(
    20,
    place(hand(back), 34, 22, 62, { turn: 16, mirrored: true }) +
      place(hand(front), 2, 14, 74, { turn: -14 }) +
      line("M58 14l3-11M74 18l8-9M84 30l11-3", front, 6),
  );
};

/**
 * A corner radius of 10, half the height of 20, makes the ends round. The word is set at 29, 10,
 * the middle of the box.
 */
const label = (background: string, color: string) =>
  picture(58, 20, box(0, 0, 58, 20, 10, background), words(29, 10, 11, "zuva", { color }));

/**
 * The ribbon starts at y 54 and the medal reaches down to y 72, so the medal must follow to hide
 * the ribbon's upper ends.
 */
const badgeIcon: Art =
  line("M34 54l-10 38 16-7 10 12 10-12 16 7-10-38", ink.redDeep, 4) +
  shape("M34 54l-12 36 17-5 11 12V60zM66 54l12 36-17-5-11 12V60z", ink.red) +
  circle(50, 38, 34, ink.purple) +
  circle(50, 38, 26, ink.purpleSoft) +
  place(star(), 31, 18, 38);

/**
 * Disabled and grey entries wrap the same placed art in greyed, so nothing shifts when one
 * replaces the other. In CROWN_IN_YELLOW_CIRCLE, replace with a plain string changes just the
 * first red in the crown's SVG text; a crown with a second red part would keep that one.
 */
export const rewards: Pictures = {
  BADGE_ICON: square(40, badgeIcon),
  BENEFIT: square(24, place(coin(), 4, 4, 92)),
  BENEFIT_16X16: square(16, coin()),
  BENEFIT_DISABLED: square(24, greyed(place(coin(), 4, 4, 92))),
  REWARD: square(24, place(gift(), 4, 4, 92)),
  EVENT_GIFT: square(18, gift(ink.red)),

  CAMPAIGN_ETC: campaign(ink.purplePale, gift()),
  CAMPAIGN_PLACE: campaign(ink.limePale, mapPin()),
  CAMPAIGN_QUIZ: campaign(ink.yellowPale, bulb()),
  CAMPAIGN_SNS: campaign(ink.bluePale, phone(place(heart(), 34, 32, 32))),
  CAMPAIGN_STORE_ALERT: campaign(ink.redPale, place(store(ink.red), 0, 12, 84) + place(bell(), 56, 0, 44)),
  CAMPAIGN_STORE_HEART: campaign(ink.redPale, place(store(), 0, 12, 84) + place(heart(), 58, 0, 42)),

  CLAPPING_HANDS: clapping(ink.purple, ink.purpleSoft),
  CLAPPING_HANDS_LIGHT: clapping(ink.purpleSoft, ink.purplePale),

  COUPON: glyph("coupon"),
  COUPON_CHECK: glyph("couponCheck"),
  COUPON_KOREAN: picture(29, 16, box(0, 0, 29, 16, 4, ink.redPale), words(14.5, 8, 10, "쿠폰", { color: ink.redDeep })),
  COLORED_COUPON: square(24, coupon()),
  MOBILE_COUPON: square(40, phone(place(coupon(), 31, 30, 38))),

  CROWN: square(24, place(crown(), 4, 4, 92)),
  CROWN_GRAY: square(24, greyed(place(crown(), 4, 4, 92))),
  CROWN_IN_YELLOW_CIRCLE: square(18, tile(ink.yellow, crown(ink.white).replace(ink.red, ink.yellow), 0.64)),
  CROWN_ROTATED: square(24, place(crown(), 8, 8, 84, { turn: 20 })),

  GOLDEN_CHANCE_24X24: square(24, sparklingScooter),
  GOLD_CHANCE_CIRCLE: square(48, tile(ink.black, sparklingScooter, 0.68)),

  COIN_SMILE: square(
    24,
    circle(50, 50, 48, ink.yellowDeep) + circle(50, 48, 45, ink.yellow) + place(face("happy"), -8, -12, 116),
  ),
  POINT_COIN: square(24, place(coin(), 6, 6, 88)),
  POINT_COIN_DISABLED: square(24, greyed(place(coin(), 6, 6, 88))),
  POINT_LABEL: picture(48, 20, box(0, 0, 48, 20, 10, ink.yellowSoft), words(24, 10, 11, "300P", { color: ink.black })),
  REWARD_POINT_AD_ASSET: picture(
    96,
    72,
    place(coinStack(), 2, 26, 44),
    place(goldenScooter(), 26, 2, 68),
    place(sparkle(), 8, 6, 18),
    place(sparkle(ink.white), 80, 12, 13),
  ),

  ROULETTE: square(24, rouletteWheel),
  ROULETTE_LOGO: square(120, rouletteWheel),
  ROULETTE_START: square(
    74,
    circle(50, 50, 50, ink.white) + circle(50, 50, 44, ink.purple) + words(50, 50, 24, "START", { color: ink.white }),
  ),

  DERUDA_LABEL: label(ink.grey3, ink.grey9),
  DERUDA_PURPLE_LABEL: label(ink.purple, ink.white),
  DERUDA_YELLOW_LABEL: label(ink.yellow, ink.black),
};
