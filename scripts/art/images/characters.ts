/*
 * Draws the mascot and its companions for instructions, results, safety rules and small icons, and
 * gathers them in one record by name. Most pictures go through a helper: square fits art drawn in
 * units of 100 into a square picture, pose puts a lone mascot in such a square, and portrait sets
 * a figure before a coloured disc. Larger or oddly sized pictures call picture themselves and
 * position their pieces in its own width and height. Pieces are joined as strings, so the order of
 * the terms decides what stands in front. Everything is built once, as the module loads.
 */
import {
  apple,
  type Art,
  barrier,
  box,
  bulb,
  carrot,
  circle,
  clockFace,
  cloud,
  coin,
  coupon,
  ellipse,
  face,
  grapes,
  handFlag,
  heart,
  house,
  ink,
  line,
  lock,
  mapPin,
  mascot,
  type MascotLook,
  picture,
  type Pictures,
  place,
  puzzlePiece,
  qrCode,
  ring,
  scooter,
  shape,
  station,
  sunflower,
  tree,
  words,
} from "../kit";
import { actor, centred, fruitRun, island, rider, sparkles, stand, walker } from "./scenery";

/**
 * The art is drawn in a square of 100 and scaled as a whole, so at the default size one unit
 * becomes 1.2. In pose, the extra art is added outside the mascot's own placement and so counts in
 * the square's units, not in those of the mascot, which is shrunk to 92 and moved by (4, 5).
 */
const square = (art: Art, size = 120) => picture(size, size, place(art, 0, 0, size));

/** The mascot alone, filling a square. */
const pose = (look: MascotLook, extra: Art = "") => square(place(mascot(look), 4, 5, 92) + extra);

/**
 * A sign for the top right corner of a square, with its position built in. The slash runs 8.5 to
 * each side of the centre at (80, 20), about 12 along the diagonal, so its ends fall within the
 * ring of radius 12.5. The white disc reaches a little past the ring and keeps the sign readable
 * over whatever lies beneath. For that it has to be the last term, as it is in each square that
 * uses it.
 */
const forbidden: Art =
  circle(80, 20, 16, ink.white) +
  ring(80, 20, 12.5, ink.redDeep, 5) +
  line("M71.500 28.500L88.500 11.500", ink.redDeep, 5);

/** A bottle and a glass: what keeps one off a scooter. */
const drink: Art =
  shape("M40 4h14v18q10 6 10 20v48q0 6-6 6h-22q-6 0-6-6v-48q0-14 10-20z", ink.leaf) +
  box(31, 52, 32, 24, 2, ink.white) +
  words(47, 64, 13, "술", { color: ink.leaf }) +
  box(39, 2, 16, 9, 2, ink.yellow);

/**
 * Two shields, one inside the other, make the border: the dark one runs from y 4 to 95 and the
 * lighter one from 13 to 86, which leaves 9 at the top and bottom and 8 at the sides. The inner
 * art comes last, in the same units of 100, and isn't clipped, so it has to fit the lighter area
 * by itself.
 */
const shieldWith = (inner: Art): Art =>
  shape("M50 4q20 11 38 11q5 0 5 5v28q0 32-43 47q-43-15-43-47v-28q0-5 5-5q18 0 38-11z", ink.blueDeep) +
  shape("M50 13q16 8 32 9q3 0 3 3v23q0 26-35 38q-35-12-35-38v-23q0-3 3-3q16-1 32-9z", ink.blue) +
  inner;

/**
 * The stroke spans x 32 to 69 and y 36 to 63, so it sits about the middle of a square of 100 and
 * can be centred on other shapes. In the device check it is placed at (52, 10) with size 40, which
 * brings its middle to (72, 30), the centre of the green disc behind it.
 */
const tickMark = line("M32 50l13 13 24-27", ink.white, 10);

/**
 * The dark disc is 2 larger and 2 lower than the bright one. Their tops meet at y 16, while at the
 * bottom the dark one reaches 88 against 84, which gives the coin a thick lower edge. The face
 * comes last, over the ring, and takes the same moods as the mascot because its type is read from
 * MascotLook.
 */
const coinHead = (mood: MascotLook["mood"]): Art =>
  circle(50, 52, 36, ink.yellowDeep) +
  circle(50, 50, 34, ink.yellow) +
  ring(50, 50, 28, ink.yellowDeep, 2.5) +
  face(mood);

/**
 * The limbs come before the coin so that the discs cover the points where they start; the other
 * way round, the strokes would lie on the coin's face. The feet reach y 94. Placed at 52 with size
 * 82, and at 78 with size 54, both coins thus stand at about 129, on the edge of the ground strip
 * that begins at 130. A new size needs a new y by the same sum.
 */
const walkingCoin: Art =
  line("M40 82l-10 12-5-3M60 82l9 12h7M16 52q-9 4-9 14M84 50q10-2 12-14", ink.yellowDeep, 6) + coinHead("happy");

// Portraits of 136 × 162 beside the missions' instructions

const portrait = (color: string, art: Art) =>
  picture(136, 162, ellipse(68, 150, 60, 10, color), circle(68, 88, 60, color), art);

/**
 * The rider is 128 wide from x 2, which nearly fills the portrait's width of 136, and ends at y
 * 156, within the ground ellipse that spans 140 to 160. Each sparkle is given as x, y and size,
 * with a colour only where it departs from the default.
 */
const ridingPortrait = portrait(
  "#E3F8BB",
  place(rider(), 2, 28, 128) +
    sparkles([
      [18, 36, 16],
      [122, 30, 12, ink.purple],
    ]),
);

/**
 * The keys are the names of the pictures, and those ending in 52_52 also state their size. Pairs
 * with and without NEW differ in one detail, the arms or the second rider's colour, so a change to
 * the shared pieces belongs in both. Where arms is a pair of paths instead of a word, the paths
 * count in the mascot's own units and move with it. Islands and ground ellipses come before the
 * figures that stand on them. The unlock picture paints no ground of its own: its faint white
 * ellipse and the scooter's onDark look suit a dark screen behind it.
 */
export const characters: Pictures = {
  // Beside instructions
  CHARACTER_DOCK_ON: portrait(
    ink.purplePale,
    place(walker(), 0, 26, 130) +
      sparkles([
        [112, 34, 16],
        [22, 46, 11, ink.lime],
      ]),
  ),
  CHARACTER_DOCK_OUT: portrait(
    ink.bluePale,
    place(rider({ color: ink.blue }), 2, 28, 128) + centred(station(), 116, 46, 34),
  ),
  CHARACTER_GO_AROUND_TOWN: portrait(
    ink.yellowPale,
    actor({ mood: "happy", legs: "walk", arms: "wave", holds: apple() }, 66, 152, 116) +
      centred(mapPin(ink.red), 20, 42, 30) +
      centred(mapPin(ink.leaf), 120, 92, 24),
  ),
  CHARACTER_SPOT_HARVEST: portrait(
    "#E3F8BB",
    actor({ mood: "happy", arms: "wave", holds: grapes() }, 62, 152, 118) +
      sparkles([
        [20, 40, 14],
        [126, 78, 12],
      ]),
  ),
  CHARACTER_DOCK_ON_HELMET_HAPPY: ridingPortrait,

  // Results
  CHARACTER_DOCK_ON_CRY: picture(
    249,
    296,
    island(124, 274, 240, ink.blueMist, 0.72),
    centred(cloud(ink.white), 190, 62, 84),
    line("M172 90l-4 13M192 90l-4 13M212 90l-4 13", ink.blueSoft, 5),
    place(scooter(ink.grey6), 104, 118, 140),
    actor({ mood: "cry" }, 100, 284, 206),
    centred(lock(), 200, 226, 50, 10),
  ),
  CHARACTER_DOCK_ON_HELMET_CRY: pose({ mood: "cry", wears: "helmet" }),
  CHARACTER_DOCK_ON_UNLOCK: picture(
    335,
    180,
    ellipse(168, 168, 128, 10, ink.white).replace("<ellipse", '<ellipse opacity="0.12"'),
    stand(scooter(ink.lime, ink.grey6, { onDark: true }), 196, 168, 132),
    place(mascot({ mood: "proud", arms: ["M20 62q-6 4-6 10", "M78 60q12-2 20-8"] }), 54, 36, 136),
    centred(lock(true), 190, 96, 54, -8),
    sparkles([
      [242, 52, 22],
      [34, 58, 15, ink.lime],
      [286, 96, 14, ink.white],
    ]),
  ),
  CHARACTER_HELMET_HAPPY: picture(
    200,
    237,
    island(100, 218, 190, "#E3F8BB", 0.5),
    actor({ mood: "happy", wears: "helmet", arms: "up" }, 100, 226, 172),
    sparkles([
      [30, 60, 22],
      [172, 52, 18, ink.purple],
      [176, 120, 13],
    ]),
  ),
  CHARACTER_HELMET_SAD: picture(
    200,
    237,
    island(100, 218, 190, ink.purpleMist, 0.5),
    actor({ mood: "sad", wears: "helmet" }, 100, 226, 172),
    centred(cloud(ink.grey4), 152, 36, 70),
    line("M134 62l-3 9M150 62l-3 9M166 62l-3 9", ink.blueSoft, 4),
  ),
  CHARACTER_HELMET_SMILE: picture(
    200,
    200,
    place(mascot({ mood: "smile", wears: "helmet", arms: "wave" }), 20, 24, 160),
    sparkles([
      [26, 44, 18, ink.lime],
      [178, 34, 22],
    ]),
  ),
  CHARACTER_SUNFLOWER: picture(
    248,
    240,
    island(124, 214, 236, ink.yellowPale, 0.5),
    line("M186 214v-70", ink.leaf, 8),
    shape("M186 190q26-2 32-22q-26 0-32 22zM186 200q-20-4-24-22q20 2 24 22z", ink.limeDeep),
    centred(sunflower("happy"), 186, 104, 92),
    actor({ mood: "happy", arms: "up" }, 82, 222, 138),
    sparkles([
      [26, 76, 18],
      [130, 40, 15, ink.lime],
    ]),
  ),
  CHARACTER_COIN_WALKING: picture(
    295,
    156,
    box(0, 0, 295, 156, 12, ink.purpleMist),
    box(0, 130, 295, 14, 0, ink.purplePale),
    place(walkingCoin, 164, 52, 82),
    place(walkingCoin, 232, 78, 54),
    place(mascot({ mood: "happy", legs: "walk", arms: "wave", holds: handFlag(ink.lime) }), 48, 32, 106),
    sparkles([
      [32, 40, 18],
      [166, 30, 15, ink.lime],
      [256, 48, 13],
    ]),
  ),
  MAIN_CHARACTER: picture(
    188,
    192,
    island(94, 172, 176, ink.purpleMist, 0.52),
    actor({ mood: "happy", arms: "up" }, 94, 180, 150),
    sparkles([
      [24, 50, 20],
      [164, 42, 16, ink.lime],
    ]),
  ),
  MAIN_CHARACTER_PLACEHOLDER: pose({ mood: "smile", color: { body: ink.purpleSoft, shade: ink.purple } }),
  CRYING: picture(200, 200, island(100, 182, 190, ink.blueMist, 0.5), actor({ mood: "cry" }, 100, 190, 154)),
  UPSET: pose({ mood: "upset", arms: "hips" }, line("M14 20l8 8M24 12l3 10M86 20l-8 8M76 12l-3 10", ink.red, 4)),
  HELLO: pose({ mood: "happy", arms: "wave" }),
  WELCOME: pose({ mood: "happy", arms: "up" }),

  // Safety rules: each its own sign
  CHARACTER_HELMET: pose({ mood: "happy", wears: "helmet" }),
  CHARACTER_HELMET_NEW: pose({ mood: "happy", wears: "helmet", arms: "hips" }),
  CHARACTER_DEVICE_CHECK: square(
    place(scooter(), 34, 30, 66) +
      place(mascot({ mood: "smile", wears: "glasses", arms: "none" }), -2, 24, 66) +
      circle(72, 30, 17, ink.leafSoft) +
      place(tickMark, 52, 10, 40),
  ),
  CHARACTER_GLASSES: square(
    place(scooter(), 32, 28, 68) +
      place(mascot({ mood: "smile", wears: "glasses", arms: ["M20 62q-6 4-6 10", "M78 62q12 0 18-8"] }), -4, 26, 70),
  ),
  CHARACTER_DRUNK: square(
    place(drink, 58, 36, 58) + place(mascot({ mood: "dizzy", arms: "none" }), -2, 22, 74) + forbidden,
  ),
  CHARACTER_DRUNK_NEW: square(
    place(drink, 58, 36, 58) + place(mascot({ mood: "dizzy", arms: "down" }), -2, 22, 74) + forbidden,
  ),
  CHARACTER_TWINS: square(
    place(scooter(), 2, 16, 84) +
      place(mascot({ mood: "surprised", arms: "none" }), -4, 30, 48) +
      place(mascot({ mood: "happy", arms: "none", color: { body: ink.yellow, shade: ink.yellowDeep } }), 28, 30, 48) +
      forbidden,
  ),
  CHARACTER_TWINS_NEW: square(
    place(scooter(), 2, 16, 84) +
      place(mascot({ mood: "surprised", arms: "none" }), -4, 30, 48) +
      place(mascot({ mood: "happy", arms: "none", color: { body: ink.lime, shade: ink.limeDeep } }), 28, 30, 48) +
      forbidden,
  ),
  CHARACTER_WORKING: square(walker()),
  CHARACTER_BUMP_RISK: square(
    place(barrier(), 54, 40, 48) +
      place(mascot({ mood: "surprised", arms: "up" }), -2, 22, 74) +
      shape("M82 6l15 26h-30z", ink.yellow) +
      line("M82 15v8M82 28h0", ink.black, 3.6),
  ),
  CHARACTER_GUARD: square(
    place(mascot({ mood: "proud", arms: "none" }), 0, 12, 84) + place(shieldWith(tickMark), 48, 44, 50),
  ),
  CHARACTER_LOCK_ON: square(
    place(clockFace(), 52, 4, 46) +
      place(mascot({ mood: "surprised", arms: "none" }), -2, 20, 76) +
      place(lock(), 56, 56, 40),
  ),
  CHARACTER_TIMER: square(
    place(scooter(), 34, 34, 64) +
      place(mascot({ mood: "happy", arms: "none" }), -4, 26, 70) +
      place(lock(true), 62, 4, 36),
  ),
  CHARACTER_TIMER_10: square(
    place(mascot({ mood: "surprised", arms: "none" }), -2, 20, 76) +
      place(clockFace(), 50, 2, 50) +
      circle(75, 29, 15, ink.white) +
      words(75, 29, 18, "10", { color: ink.purple }),
  ),

  // The town's fruits, who also stand on the ranking's steps
  CHARACTER_APPLE: square(
    line("M38 84v11h-5M62 84v11h5M14 56q-8 4-8 12M86 56q8 4 8 12", ink.redDeep, 6) + place(apple("happy"), 6, 2, 88),
  ),
  CHARACTER_GRAPE: pose({ mood: "happy", arms: "up" }),
  CHARACTER_CARROT: square(
    line("M42 80v15h-5M58 80v15h5M26 48q-12 2-14 14M74 48q12 2 14 14", "#E57A1A", 6) + place(carrot("happy"), 4, 0, 92),
  ),
  RUNNING_FRUITS: picture(
    130,
    152,
    ellipse(65, 138, 58, 9, ink.grey4),
    place(mascot({ mood: "happy", legs: "none", arms: "wave", holds: handFlag(ink.lime) }), 8, 20, 110),
    fruitRun(130, 140, 46),
  ),
  APP_TECH: picture(
    130,
    152,
    ellipse(65, 140, 56, 9, ink.grey4),
    place(tree(), 30, 34, 112),
    centred(grapes(), 64, 62, 34),
    centred(grapes(), 110, 70, 28),
    place(mascot({ mood: "happy", arms: "wave", holds: coin() }), -4, 62, 80),
  ),

  // Small companions
  CHARACTER_PUZZLE: pose({ mood: "happy", arms: "wave", holds: puzzlePiece(ink.yellow) }),
  CHARACTER_BULB: pose({ mood: "happy", arms: "wave", holds: bulb() }),
  CHARACTER_COUPON: square(place(mascot({ mood: "happy", arms: "wave", holds: coupon() }), -3, 5, 92)),
  CHARACTER_COUPON_52_52: picture(
    52,
    52,
    circle(26, 26, 26, ink.purplePale),
    place(mascot({ mood: "happy", arms: "none", legs: "none" }), 2, 5, 40),
    place(coupon(), 24, 24, 26, { turn: -10 }),
  ),
  CHARACTER_HEART_52_52: picture(
    52,
    52,
    circle(26, 26, 26, ink.redPale),
    place(mascot({ mood: "love", arms: "none", legs: "none" }), 2, 5, 40),
    place(heart(), 30, 28, 18),
  ),
  CHARACTER_HEART_FLOWER: pose({ mood: "love", arms: "wave", holds: sunflower() }),
  CHARACTER_DOCK_ON_DEVICE: square(
    place(qrCode(), 56, 30, 42) +
      place(mascot({ mood: "happy", arms: ["M20 62q-6 4-6 10", "M78 60q10 0 16-6"] }), -4, 20, 76),
  ),
  CHARACTER_DOCK_ON_PLUS: square(rider()),
  CHARACTER_RIDING: square(rider({ mood: "laugh", color: ink.yellow })),
  CHARACTER_MOUNT: square(place(station(), 48, 18, 54) + place(walker(), -2, 22, 78)),
  CHARACTER_HOME_CHECK_IN: square(
    place(house(ink.white, ink.red), 44, 10, 58) +
      place(mascot({ mood: "happy", arms: "wave", holds: mapPin(ink.red) }), -4, 22, 76),
  ),
  CHARACTER_HOUSE: square(
    place(house(ink.purpleMist, ink.purple), 22, -4, 80) + place(mascot({ mood: "smile", arms: "wave" }), -2, 30, 68),
  ),
};
