/*
 * Draws the check-in pictures as SVG strings while the module loads and collects them, keyed by
 * picture name, in one record. Cards are built in layers: card clips and stacks them, and
 * levelCard and event add scenery, headline and scene on top. Paint order is argument or
 * concatenation order, so whatever comes later covers what came before. The helpers and scenes are
 * constants that run at once, so each must stand above the constants that use it. The stamp roads
 * and the two completion scenes go straight to picture without the card frame.
 */
import {
  type Art,
  box,
  checkBadge,
  circle,
  coin,
  coinBadge,
  crown,
  gift,
  handFlag,
  heart,
  ink,
  line,
  mascot,
  picture,
  type Picture,
  type Pictures,
  placeSign,
  ring,
  seed,
  store,
  tree,
} from "../kit";
import { headline } from "./pages";
import {
  actor,
  centred,
  clouds,
  friend,
  glow,
  neighbour,
  neighbourhood,
  outdoors,
  placePin,
  sparkles,
  stand,
  trees,
} from "./scenery";

// The card under a successful check-in, 375 × 460

const CARD = { width: 375, height: 460 };

/**
 * The clip leaves 20 units free at the left and right and 8 above and below (20 + 335 + 20 = 375,
 * 8 + 444 + 8 = 460), so scenery may run past the edge and still end in rounded corners. The
 * background is painted first and the rest in argument order. The id and the url that refers to it
 * must change together.
 */
const card = (background: Art, ...art: Art[]): Picture =>
  picture(
    CARD.width,
    CARD.height,
    `<clipPath id="card"><rect x="20" y="8" width="335" height="444" rx="24"/></clipPath><g clip-path="url(#card)">${background}${art.join("")}</g>`,
  );

// The gold levels: the same place grows from a first coin to a golden palace

interface Level {
  sky: string;
  grass: string;
  heading: string[];
  /**
   * Markup in card coordinates; levelCard decides whether it goes under or over the headline.
   */
  scene: Art;
}

/**
 * Twelve wedges with their points at (188, 300), each turned 30 degrees further, close the full
 * circle, so count and angle must keep a product of 360. A wedge is 360 long while the farthest
 * card corner is about 337 away, so the clip cuts every ray and no blunt end shows.
 */
const shine = (color: string): Art =>
  Array.from(
    { length: 12 },
    (_, index) =>
      `<path d="M188 300L176 -60h24z" fill="${color}" opacity="0.45" transform="rotate(${index * 30} 188 300)"/>`,
  ).join("");

/**
 * The centre rises as the pin grows, which holds the point 0.44 of the size below it at y 334.
 * Size 120 is centred at 281.2 and size 150 at 268, so both seem to stand on the same ground.
 */
const goldPin = (size: number): Art =>
  centred(placePin(placeSign("shared", ink.yellowDeep), ink.yellow), 188, 334 - size * 0.44, size);

/**
 * The position is the level: entry 0 becomes Lv.1. levelCard counts on six entries, with the last
 * two having rays. In the last scene white is swapped for deep yellow in the sign's markup alone,
 * before placePin gets white for the pin; swapping afterwards would recolour the pin too.
 */
const levels: Level[] = [
  {
    sky: ink.purpleMist,
    grass: "#E3F8BB",
    heading: ["황금스팟의 씨앗을", "심었어요"],
    scene:
      stand(seed(), 188, 376, 104) +
      actor({ mood: "happy", arms: "wave" }, 292, 424, 104) +
      centred(coin(), 92, 344, 42),
  },
  {
    sky: "#F1FCDA",
    grass: ink.lime,
    heading: ["황금 나무가", "자라고 있어요"],
    scene:
      stand(tree(), 188, 388, 150) +
      centred(coin(), 166, 292, 30) +
      centred(coin(), 214, 304, 26) +
      actor({ mood: "happy", arms: "up" }, 300, 430, 100),
  },
  {
    sky: ink.purplePale,
    grass: ink.purpleSoft,
    heading: ["이웃의 발걸음이", "모이고 있어요"],
    scene:
      goldPin(120) +
      actor({ mood: "happy", arms: "up" }, 92, 424, 96) +
      actor({ mood: "laugh", arms: "up", color: neighbour }, 286, 424, 96),
  },
  {
    sky: ink.yellowPale,
    grass: ink.yellowSoft,
    heading: ["동네가 반짝이기", "시작했어요"],
    scene:
      goldPin(138) +
      stand(store(ink.yellowDeep), 82, 400, 96) +
      stand(store(ink.yellowDeep), 294, 400, 96) +
      actor({ mood: "happy", arms: "up" }, 188, 436, 88),
  },
  {
    sky: ink.yellowSoft,
    grass: ink.yellow,
    heading: ["황금스팟까지", "한 걸음 남았어요"],
    scene:
      shine(ink.yellowPale) +
      goldPin(150) +
      centred(coinBadge(), 84, 288, 56, -12) +
      centred(coinBadge(), 292, 280, 62, 12) +
      actor({ mood: "love", arms: "up" }, 188, 438, 104),
  },
  {
    sky: ink.yellow,
    grass: ink.yellowDeep,
    heading: ["드디어 황금스팟!", "축하해요"],
    scene:
      shine(ink.yellowPale) +
      centred(
        placePin(placeSign("shared", ink.yellowPale).replaceAll(ink.white, ink.yellowDeep), ink.white),
        188,
        278,
        136,
      ) +
      centred(crown(ink.red), 188, 202, 46) +
      actor({ mood: "love", arms: "up" }, 188, 442, 112) +
      centred(coinBadge(), 76, 320, 62, -12) +
      centred(coinBadge(), 304, 312, 66, 12) +
      sparkles([
        [64, 230, 26, ink.white],
        [318, 224, 28, ink.white],
      ]),
  },
];

/**
 * Levels 5 and 6 (index above 3) put the scene under the headline, since their rays would
 * otherwise run across the text; the others put it on top. One of the two slots is an empty
 * string, which paints nothing. The six dots stand at x 138 to 238, centred on 188, and index 2
 * fills the first three. A seventh level would need another dot and a new test for the red accent.
 */
const levelCard = ({ sky, grass, heading, scene }: Level, index: number): Pictures => ({
  [`GOLDSPOT_CHECKIN${index + 1}`]: card(
    outdoors(CARD.width, CARD.height, { sky, far: ink.white, grass, ground: 352, roofs: 0 }),
    index > 3 ? scene : "",
    headline(48, { step: `Lv.${index + 1}`, heading, size: 24, accent: index === 5 ? ink.red : ink.black }),
    index > 3 ? "" : scene,
    Array.from({ length: 6 }, (_, dot) => circle(138 + dot * 20, 160, 5, dot <= index ? ink.purple : ink.white)).join(
      "",
    ),
  ),
});

// Regional cards

/** Goods of a neighbourhood event on a stand. */
const event = (name: string, heading: string[], sky: string, grass: string, scene: Art, note: string): Picture =>
  card(
    outdoors(CARD.width, CARD.height, { sky, far: ink.white, grass, ground: 344, roofs: 84 }),
    headline(48, { step: name, heading, note: [note], size: 24 }),
    scene,
  );

/**
 * Drawn on a grid of 100 for stand to scale. The white band's corners lie on the tower's slanted
 * sides: at y 54 the left side is at about 38.3 and at y 70 at about 36.5, so reshaping the tower
 * means recomputing the band.
 */
const lighthouse: Art =
  `<path d="M34 92l7-62h18l7 62z" fill="${ink.red}"/>` +
  `<path d="M38.300 54h23.400l1.800 16h-27z" fill="${ink.white}"/>` +
  box(38, 18, 24, 13, 3, ink.yellow) +
  `<path d="M34 19l16-13 16 13z" fill="${ink.red}"/>` +
  box(24, 90, 52, 6, 3, ink.grey7);

/**
 * The gift is recoloured by replacing one colour in its finished markup, which changes nothing if
 * gift stops using that colour.
 */
const ansan = event(
  "안산",
  ["안산에서 체크인하고", "선물 받아가세요"],
  "#F1FCDA",
  ink.mint,
  trees(350, [
    [52, 92],
    [330, 104],
  ]) +
    centred(placePin(placeSign("shared")), 188, 262, 86) +
    centred(gift(ink.red).replaceAll(ink.purpleSoft, ink.redDeep), 98, 388, 74) +
    actor({ mood: "happy", arms: "up" }, 222, 434, 124),
  "눌러서 이벤트를 확인해 보세요",
);

/**
 * Each wave is four arcs 28 wide, 112 in all; the t commands mirror the previous control point, so
 * crest and trough alternate without further numbers.
 */
const incheon = event(
  "인천",
  ["인천 바닷길에서", "선물을 찾아보세요"],
  ink.bluePale,
  ink.blueSoft,
  stand(lighthouse, 290, 372, 168) +
    line("M20 386q14-10 28 0t28 0 28 0 28 0M200 412q14-10 28 0t28 0 28 0 28 0", ink.white, 5) +
    centred(gift(ink.yellow).replaceAll(ink.purpleSoft, ink.yellowDeep), 76, 374, 62) +
    actor({ mood: "happy", arms: "up" }, 172, 434, 122),
  "눌러서 이벤트를 확인해 보세요",
);

const storeCard = event(
  "우리 동네 가게",
  ["체크인한 김에", "가까운 가게도 들러요"],
  ink.redPale,
  ink.redSoft,
  stand(store(ink.red), 128, 400, 178) +
    actor({ mood: "happy", legs: "walk", arms: "wave", holds: heart() }, 284, 430, 112),
  "동네 가게를 응원해 주세요",
);

// Everything else

const road3 = (count: number): Picture =>
  picture(
    335,
    120,
    box(0, 0, 335, 120, 16, ink.purpleMist),
    line("M34 84Q92 20 150 62T302 40", ink.white, 16),
    line("M34 84Q92 20 150 62T302 40", ink.purpleSoft, 3, "1 9"),
    [
      [34, 84],
      [94, 45],
      [166, 68],
      [236, 66],
      [302, 40],
    ]
      .map(
        ([x, y], index) =>
          circle(x, y, 20, index < count ? ink.purple : ink.white) +
          (index < count
            ? centred(
                mascot({
                  mood: "happy",
                  arms: "none",
                  legs: "none",
                  color: { body: ink.white, shade: ink.purplePale },
                }),
                x,
                y - 1,
                32,
              )
            : ring(x, y, 18, ink.purplePale, 3)),
      )
      .join(""),
  );

/**
 * The level cards arrive as six records of one key each, merged into a fresh object; the cast
 * restores the type that Object.assign loses with spread arguments. The argument of road3 is the
 * number of filled stamps out of five, not the picture's number: STAMP_ROAD_2 passes 3, so circles
 * 0 to 2 get a mascot and the last two stay rings.
 */
export const checkIns: Pictures = {
  ...(Object.assign({}, ...levels.map(levelCard)) as Pictures),
  CHECKIN_ANSAN_CARD: ansan,
  CHECKIN_ANSAN_DEFAULT_CARD: event(
    "안산",
    ["안산 곳곳에", "스팟이 열렸어요"],
    "#F1FCDA",
    ink.mint,
    trees(350, [
      [60, 100],
      [318, 92],
    ]) +
      centred(placePin(placeSign("shared")), 188, 262, 96) +
      actor({ mood: "happy", legs: "walk" }, 188, 434, 110),
    "산책하며 찾아보세요",
  ),
  CHECKIN_INCHEON_CARD: incheon,
  CHECKIN_COMPLETE_ZUDEDO_STORE_CARD: storeCard,
  CREATE_SHARED_SPOT: picture(
    249,
    234,
    circle(124, 112, 106, ink.purpleMist),
    glow(124, 96, 74, ink.yellowPale),
    centred(placePin(placeSign("shared")), 124, 94, 136),
    actor({ mood: "happy", arms: "up" }, 56, 224, 92),
    actor({ mood: "laugh", arms: "up", color: friend }, 194, 224, 88),
    sparkles([
      [36, 62, 22],
      [216, 54, 20, ink.lime],
    ]),
  ),
  PERSONAL_SPOT_CHECK_IN_COMPLETE: picture(
    375,
    170,
    clouds(
      [
        [64, 40, 48],
        [318, 50, 40],
      ],
      ink.purpleMist,
    ),
    neighbourhood(375, 140, 62).replaceAll(ink.white, ink.purplePale),
    box(0, 140, 375, 30, 0, "#E3F8BB"),
    centred(placePin(placeSign("personal"), ink.leaf), 262, 58, 76),
    centred(checkBadge(ink.purple), 290, 34, 30),
    actor({ mood: "happy", arms: "wave", holds: handFlag(ink.red) }, 168, 156, 126),
    sparkles([
      [88, 36, 20],
      [226, 22, 16, ink.lime],
    ]),
  ),
  STAMP_ROAD_1: road3(1),
  STAMP_ROAD_2: road3(3),
  STAMP_ROAD_3: road3(5),
};
