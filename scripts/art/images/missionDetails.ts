/*
 * Composes the artwork of the mission pages, and of their small squares and banners, as SVG markup
 * held in strings. Small builders set a backdrop, a framed scene or a phone screen. Each mission's
 * record then calls them with coordinates and Korean copy, and the records merge into one exported
 * map. Everything is evaluated once, while the module loads, so a const helper has to stand above
 * the record that calls it. Pieces are joined with +, and SVG paints in document order, so
 * whatever comes later in a string covers what came before.
 */
import {
  apple,
  type Art,
  banana,
  box,
  checkBadge,
  circle,
  coin,
  ellipse,
  goldenScooter,
  grapes,
  handFlag,
  ink,
  line,
  lock,
  mapPin,
  mascot,
  picture,
  type Pictures,
  place,
  scooter,
  seed,
  station,
  store,
  strawberry,
  tree,
} from "../kit";
import { button, here, onPhone, scanning, scooterPin, sheetFrom, spotPin, title, townMap } from "./appScreens";
import { framed, headline, page, PAGE, raised, screenshot } from "./pages";
import { rouletteWheel } from "./roulette";
import {
  actor,
  building,
  centred,
  clouds,
  fallenScooter,
  fruitRun,
  glow,
  label,
  neighbourhood,
  outdoors,
  parkedRow,
  placePin,
  rider,
  road,
  sparkles,
  stand,
  sun,
  trees,
  walker,
} from "./scenery";

// Each mission introduces itself in a row of pages: the cover (5 : 7), what it is about, the steps
// one by one, and the reward, which is drawn over the page before it.

const cover = (sky: string, far: string, words: { heading: string[]; note: string[] }, scene: Art, dark = false) =>
  picture(
    PAGE,
    525,
    outdoors(PAGE, 525, { sky, far, grass: dark ? ink.grey10 : undefined, ground: 396, roofs: 116 }),
    headline(92, { ...words, size: 30, color: dark ? ink.white : ink.black, soft: dark ? ink.grey5 : ink.grey9 }),
    scene,
  );

/**
 * The backdrop scales with the height while the art does not: at 262 the ground lies at 172.92 and
 * the roofs at 68.12, at 380 the ground drops to 250.8. Callers place trees and buildings a few
 * units below that ground, such as 176 and 254, so a new height means moving the art by hand. Art
 * is laid out in the same 327-wide space as the backdrop and painted over it. The frame sits at y
 * 0, which is why each call is wrapped in at().
 */
const scene = (height: number, art: Art, sky: string = ink.purpleMist) =>
  framed(24, 0, 327, height, outdoors(327, height, { sky, ground: height * 0.66, roofs: height * 0.26 }) + art);

/**
 * Shifts a finished piece down without touching its x, so the art inside keeps its own
 * coordinates. A road at 214 inside a scene placed at 212 ends up at 426 on the page. When
 * choosing the page height, add this offset to the scene's height: 212 + 262 = 474 leaves 58 free
 * on a page of 532.
 */
const at = (y: number, art: Art): Art => `<g transform="translate(0 ${y})">${art}</g>`;

/**
 * Centres the phone by splitting the leftover width. A 5 : 7 cover 525 high makes the page 375
 * wide, so the default gives (375 - 262) / 2 = 56.5 on either side. The y goes straight to
 * screenshot(), so no at() is needed around it. Borrowing the screen type from screenshot() keeps
 * the two signatures in step.
 */
const phoneAt = (y: number, screen: Parameters<typeof screenshot>[0], width = 262) =>
  screenshot(screen, (PAGE - width) / 2, y, width);

// Walking scooters home

const cream = ink.yellowPale;

/**
 * The numbers in the keys are not the order of the steps: step 1 is DETAIL2, step 2 is DETAIL7,
 * step 3 is DETAIL8 and step 4 is DETAIL4. DETAIL3 carries no step label, so renumbering by key
 * would scramble the instructions. In DETAIL8 the three white marks ahead of the walker are
 * zero-length strokes at x 176, 192 and 208. SVG shows such a stroke only with round or square
 * caps, so they depend on the caps that line() sets.
 */
const dockOn: Pictures = {
  DOCK_ON_DETAIL_BACKGROUND: cover(
    ink.purplePale,
    ink.purpleSoft,
    { heading: ["길에 놓인 킥보드,", "제자리로 데려다줘요"], note: ["걸어서 정리하고 포인트를 받아요"] },
    stand(station(), 292, 458, 150) +
      place(walker(), 24, 268, 214) +
      sparkles([
        [60, 286, 24],
        [226, 300, 20, ink.purple],
      ]),
  ),
  DOCK_ON_DETAIL1: page(
    532,
    cream,
    headline(56, {
      heading: ["누군가 두고 간 킥보드가", "길을 막고 있지 않나요?"],
      note: ["스테이션으로 옮기면 모두의 길이 편해져요"],
    }),
    at(
      212,
      scene(
        262,
        clouds([
          [56, 40, 54],
          [262, 54, 42],
        ]) +
          building(212, 176, 4, 5) +
          trees(176, [[34, 74]]) +
          road(327, 214, 48) +
          fallenScooter(84, 222, 138) +
          fallenScooter(176, 250, 130, ink.red) +
          actor({ mood: "surprised", arms: "up" }, 282, 250, 96),
      ),
    ),
  ),
  DOCK_ON_DETAIL2: page(
    596,
    cream,
    headline(40, {
      step: "1단계",
      heading: ["지도에서 포인트가 적힌", "킥보드를 찾아요"],
      note: ["킥보드마다 포인트가 달라요"],
    }),
    phoneAt(
      206,
      onPhone(
        townMap(360, 480),
        here(96, 330),
        scooterPin(86, 190, "100P"),
        scooterPin(290, 340, "500P"),
        scooterPin(196, 260, "300P", { height: 64, color: ink.purpleDeep }),
      ),
    ),
  ),
  DOCK_ON_DETAIL3: page(
    596,
    cream,
    headline(40, {
      heading: ["모듈이 달린 킥보드인지", "확인해요"],
      note: ["모듈이 있어야 스테이션에 주차할 수 있어요"],
    }),
    glow(188, 380, 130, ink.white),
    centred(scooter(), 188, 380, 230),
    circle(244, 330, 26, ink.lime),
    centred(checkBadge(), 244, 330, 44),
  ),
  DOCK_ON_DETAIL4: page(
    420,
    cream,
    headline(32, {
      step: "4단계",
      heading: ["주차하면 포인트가 쌓여요"],
      note: ["초록 불빛이 켜졌는지 확인해 주세요"],
    }),
    at(
      146,
      scene(
        212,
        parkedRow(74, 176, 104, [ink.purple, ink.lime, ink.yellow]) +
          centred(coin(), 250, 50, 50, 10) +
          sparkles([
            [206, 36, 18],
            [292, 84, 16, ink.purple],
          ]),
      ),
    ),
  ),
  DOCK_ON_DETAIL5: raised(
    294,
    ink.purple,
    headline(44, { heading: ["동네가 깨끗해질수록", "포인트도 커져요"], color: ink.white, size: 24 }),
    circle(188, 226, 84, ink.purplePale),
    place(mascot({ mood: "happy", arms: "up" }), 122, 144, 132),
    centred(coin(), 72, 196, 60, -12),
    centred(coin(), 306, 206, 52, 12),
    sparkles([
      [104, 150, 18, ink.lime],
      [272, 146, 20, ink.white],
    ]),
  ),
  DOCK_ON_DETAIL6: page(
    596,
    cream,
    headline(40, { heading: ["반복하면 황금 킥보드가", "지도에 나타나요"], note: ["최대 3,000P를 받을 수 있어요"] }),
    glow(188, 380, 140, ink.yellowSoft),
    centred(goldenScooter(), 188, 376, 240),
    sparkles([
      [60, 300, 26],
      [316, 292, 30],
      [300, 470, 20, ink.purple],
    ]),
  ),
  DOCK_ON_DETAIL7: page(
    640,
    cream,
    headline(40, {
      step: "2단계",
      heading: ["QR 코드를 촬영하고", "잠금이 풀릴 때까지 기다려요"],
      note: ["풀리기 전에는 움직이지 말아 주세요"],
    }),
    phoneAt(208, onPhone(scanning())),
    centred(lock(true), 318, 560, 76, 10),
  ),
  DOCK_ON_DETAIL8: page(
    640,
    cream,
    headline(40, {
      step: "3단계",
      heading: ["가까운 스테이션까지", "걸어서 옮겨요"],
      note: ["타지 않고 꼭 끌고 가요. 제한시간은 3분!"],
    }),
    at(
      214,
      scene(
        380,
        sun(262, 56, 20) +
          clouds([[70, 58, 66]]) +
          building(18, 254, 4, 7) +
          trees(254, [
            [112, 76],
            [306, 92],
          ]) +
          road(327, 312, 68) +
          stand(station(), 256, 306, 116) +
          place(walker(), 6, 190, 170) +
          line("M176 318h0M192 318h0M208 318h0", ink.white, 7),
      ),
    ),
  ),
  DOCK_ON_SQUARE: picture(64, 64, box(0, 0, 64, 64, 16, ink.purplePale), place(walker(), 5, 4, 54)),
};

// Riding and parking, on a dark page

const night = { color: ink.white, soft: ink.grey5, accent: ink.purple };
/**
 * Background for this mission's pages, to be paired with the night colours: each headline on it
 * spreads them in, since black text would vanish here. Inside cover() the same name means its
 * boolean parameter, which hides this constant, so the cover asks for its dark palette by passing
 * true instead of a colour.
 */
const dark = ink.black;

/**
 * Here the steps do follow the keys, with steps 1 to 3 on DETAIL2 to DETAIL4. The framed scenes
 * stay light on the black page because scene() takes a sky colour but has no dark option; three of
 * them only swap the default sky. On the map the pins carry empty labels, where the walking
 * mission writes points, and the chosen one is set apart by its height of 64 and its purple. It
 * comes last so that it lies over its neighbours if they overlap.
 */
const dockOut: Pictures = {
  DOCK_OUT_DETAIL_BACKGROUND: cover(
    ink.grey9,
    ink.grey8,
    { heading: ["타고, 심고,", "룰렛을 돌려요"], note: ["목적지 근처 스테이션에 주차하는 타고심기"] },
    place(rider({ color: ink.yellow }), 72, 250, 232) +
      line("M20 366h52M8 398h44M30 430h36", ink.grey7, 7) +
      sparkles([
        [318, 286, 24],
        [72, 282, 18, ink.lime],
      ]),
    true,
  ),
  DOCK_OUT_DETAIL1: page(
    515,
    dark,
    headline(52, {
      ...night,
      heading: ["빌려 탄 킥보드도", "스테이션에 주차해 주세요"],
      note: ["다음 사람이 바로 탈 수 있어요"],
    }),
    at(
      200,
      scene(
        262,
        clouds([[60, 40, 54]]) +
          parkedRow(82, 222, 118, [ink.lime, ink.purple, ink.yellow]) +
          sparkles([
            [250, 60, 24],
            [292, 100, 16, ink.purple],
          ]),
        ink.purplePale,
      ),
    ),
  ),
  DOCK_OUT_DETAIL2: page(
    596,
    dark,
    headline(40, {
      ...night,
      step: "1단계",
      heading: ["지도에서 탈 수 있는", "킥보드를 찾아요"],
      note: ["모듈이 달린 킥보드만 골라 주세요"],
    }),
    phoneAt(
      206,
      onPhone(
        townMap(360, 480),
        here(140, 330),
        scooterPin(90, 210, "", { color: ink.leaf }),
        scooterPin(290, 330, "", { color: ink.yellowDeep }),
        scooterPin(200, 250, "", { height: 64, color: ink.purpleDeep }),
      ),
    ),
  ),
  DOCK_OUT_DETAIL3: page(
    627,
    dark,
    headline(40, {
      ...night,
      step: "2단계",
      heading: ["대여한 뒤 헬멧을 쓰고", "안전하게 달려요"],
      note: ["한 대에는 한 명만 탈 수 있어요"],
    }),
    at(
      212,
      scene(
        366,
        sun(264, 62, 22) +
          clouds([[74, 62, 64]]) +
          trees(246, [
            [30, 86],
            [296, 74],
          ]) +
          road(327, 296, 70) +
          place(rider(), 56, 124, 212),
        ink.blueMist,
      ),
    ),
  ),
  DOCK_OUT_DETAIL4: page(
    420,
    dark,
    headline(32, { ...night, step: "3단계", heading: ["스테이션에 먼저 주차하고", "앱에서 반납해요"] }),
    at(
      164,
      scene(
        206,
        stand(station(), 92, 178, 112) + stand(scooter(ink.lime), 186, 178, 92) + centred(checkBadge(), 268, 70, 54),
        ink.purplePale,
      ),
    ),
  ),
  DOCK_OUT_DETAIL5: raised(
    294,
    ink.grey9,
    headline(40, { ...night, heading: ["룰렛 돌리고 최대 3,000P!"], size: 24 }),
    centred(rouletteWheel, 188, 190, 168),
    actor({ mood: "happy", arms: "up" }, 66, 268, 84),
    centred(coin(), 316, 214, 54, 12),
    sparkles([
      [300, 130, 22],
      [84, 140, 16, ink.lime],
    ]),
  ),
  DOCK_OUT_SQUARE: picture(
    64,
    64,
    box(0, 0, 64, 64, 16, ink.bluePale),
    place(rider({ color: ink.blueDeep }), 5, 3, 54),
  ),
};

// Planting grapes and harvesting them

const grapeFarm = (height: number): Art =>
  scene(
    height,
    clouds([[96, 38, 54]]) +
      sun(296, 40, 15) +
      stand(tree(), 62, height * 0.74, 128) +
      centred(grapes(), 42, height * 0.74 - 88, 36) +
      centred(grapes(), 84, height * 0.74 - 80, 32) +
      stand(tree(), 270, height * 0.74, 112) +
      centred(grapes(), 254, height * 0.74 - 74, 32) +
      centred(grapes(), 290, height * 0.74 - 68, 28) +
      [40, 92, 238, 290].map((x) => stand(seed(), x, height * 0.92, 34)).join("") +
      actor({ mood: "happy", arms: "wave", holds: grapes() }, 164, height * 0.94, 138),
    ink.blueMist,
  );

/**
 * Laid out on the 360 by 480 map, from back to front: map, pin, sheet, then the sheet's contents.
 * The sheet starts at 214, so the pin at 180 stays above its edge, and anything moved ahead of
 * sheetFrom() could be covered by it. The button is centred because 36 + 288 + 36 = 360. The shop
 * picture sits in the middle of its tile: 36 + 46 = 82 across and 242 + 46 = 288 down, so move
 * both together.
 */
const storeSheet = onPhone(
  townMap(360, 480),
  spotPin("store", 180, 180, 62),
  sheetFrom(214),
  box(36, 242, 92, 92, 16, ink.bluePale),
  centred(store(ink.red), 82, 288, 76),
  title(276, "우리 동네 빵집", { x: 212, size: 18 }),
  label(196, 308, "포도 심기 가능", { size: 12, color: ink.purple, background: ink.purplePale }),
  button({ x: 36, y: 380, width: 288, height: 56 }, "포도 심기"),
);

/**
 * DETAIL5 and DETAIL6 share grapeFarm(), which derives its positions from the height. At 300 the
 * trees stand at 222, the seeds at 276 and the mascot at 282, while the grapes hang a fixed
 * distance above the tree's foot, as in 222 - 88 = 134, because the trees keep their size. DETAIL1
 * spaces its three stages 114 apart, at 74, 188 and 302, and draws an arrow after the first two
 * only. The join("") matters: adding the bare array to a string would put commas into the markup.
 * The square's key starts with GRAPE_HARVEST, unlike the rest.
 */
const spotHarvest: Pictures = {
  SPOT_HARVEST_DETAIL_BACKGROUND: cover(
    "#F1FCDA",
    ink.purplePale,
    { heading: ["동네 가게에 포도를 심고", "팜에서 수확해요"], note: ["체크인으로 키우는 나의 포도밭"] },
    stand(tree(), 286, 460, 176) +
      centred(grapes(), 262, 336, 50) +
      centred(grapes(), 318, 350, 42) +
      actor({ mood: "happy", arms: "wave", holds: grapes() }, 128, 476, 198) +
      sparkles([
        [40, 300, 24],
        [208, 282, 18, ink.purple],
      ]),
  ),
  SPOT_HARVEST_DETAIL1: page(
    315,
    ink.white,
    headline(40, { heading: ["산책길마다 포도가 자라요"], note: ["심은 포도는 7일 안에 수확해 주세요"] }),
    [0, 1, 2]
      .map(
        (index) =>
          circle(74 + index * 114, 222, 48, ink.purpleMist) +
          centred([seed(), tree(), grapes()][index], 74 + index * 114, 220, 62) +
          (index < 2 ? line(`M${128 + index * 114} 222h8m-4-5l5 5l-5 5`, ink.purple, 4) : ""),
      )
      .join(""),
  ),
  SPOT_HARVEST_DETAIL2: page(
    596,
    ink.white,
    headline(40, {
      step: "1단계",
      heading: ["매장 페이지에서", "포도 심기를 눌러요"],
      note: ["팜 한 곳에서 매일 5개까지 심을 수 있어요"],
    }),
    phoneAt(206, storeSheet),
  ),
  SPOT_HARVEST_DETAIL3: page(
    454,
    ink.white,
    headline(32, { step: "2단계", heading: ["포도가 자라는 팜을 찾아가요"] }),
    at(
      140,
      scene(
        280,
        neighbourhood(327, 186, 74) +
          centred(placePin(grapes(ink.white, ink.purplePale)), 232, 62, 88) +
          actor({ mood: "happy", legs: "walk" }, 96, 264, 112),
        ink.blueMist,
      ),
    ),
  ),
  SPOT_HARVEST_DETAIL4: page(
    580,
    ink.white,
    headline(32, { step: "3단계", heading: ["팜에서 체크인하면", "포도를 수확해요"] }),
    phoneAt(
      176,
      onPhone(
        townMap(360, 480),
        glow(180, 196, 84, ink.purplePale),
        centred(placePin(grapes(ink.white, ink.purplePale)), 180, 190, 130),
        here(180, 290),
        button({ x: 36, y: 392, width: 288, height: 56 }, "체크인하고 수확하기"),
      ),
    ),
  ),
  SPOT_HARVEST_DETAIL5: page(
    520,
    ink.purpleMist,
    headline(56, { heading: ["수확한 만큼", "포인트로 돌려드려요"], note: ["전체 팜에서 매일 최대 15개까지"] }),
    at(208, grapeFarm(264)),
  ),
  SPOT_HARVEST_DETAIL6: page(520, ink.white, headline(48, { heading: ["포도밭을 가꿔요"] }), at(150, grapeFarm(300))),
  SPOT_HARVEST_DETAIL7: page(
    520,
    ink.white,
    headline(48, { heading: ["이웃의 가게도 함께 자라요"] }),
    at(150, scene(300, neighbourhood(327, 200, 92) + actor({ mood: "happy", arms: "up" }, 164, 282, 110))),
  ),
  GRAPE_HARVEST_SQUARE: picture(64, 64, box(0, 0, 64, 64, 16, ink.limePale), centred(grapes(), 32, 32, 48)),
};

// Once around the town, for its fruits

const fruits: Art[] = [apple("happy"), banana("happy"), strawberry("happy")];

/**
 * The fruits are matched by index with circle colours, captions and map positions, so reordering
 * or extending that array means changing those lists too. Index 1, for example, is the banana: x
 * 188, yellow circle, caption 바나나. DETAIL3 draws one path twice, a wide white band and then a thin
 * purple line along its middle, and both copies must change together. Its T command mirrors the
 * previous control point, turning (90, 330) around (180, 372) into (270, 414), so editing the
 * first bend also reshapes the second.
 */
const goAroundTown: Pictures = {
  GO_AROUND_TOWN_DETAIL_BACKGROUND: cover(
    ink.blueMist,
    ink.bluePale,
    { heading: ["오르베팜 한 바퀴"], note: ["동네를 돌며 제철 과일을 모아요"] },
    sun(312, 52, 18) +
      neighbourhood(PAGE, 404, 90) +
      fruitRun(PAGE, 486, 92) +
      sparkles([
        [46, 250, 22],
        [330, 244, 20, ink.purple],
      ]),
  ),
  GO_AROUND_TOWN_DETAIL1: page(
    452,
    ink.white,
    headline(52, {
      heading: ["팜마다 다른 과일이", "기다리고 있어요"],
      note: ["이번 기간에 모을 과일을 먼저 확인해요"],
    }),
    fruits
      .map(
        (fruit, index) =>
          circle(74 + index * 114, 306, 52, [ink.redPale, ink.yellowPale, ink.redPale][index]) +
          centred(fruit, 74 + index * 114, 304, 74) +
          label(74 + index * 114, 384, ["사과", "바나나", "딸기"][index], { size: 13 }),
      )
      .join(""),
  ),
  GO_AROUND_TOWN_DETAIL2: page(
    596,
    ink.white,
    headline(40, {
      step: "1단계",
      heading: ["지도에서 과일이 열린", "팜을 찾아요"],
      note: ["모아야 하는 과일인지 꼭 확인해 주세요"],
    }),
    phoneAt(
      206,
      onPhone(
        townMap(360, 480),
        here(180, 340),
        [
          [92, 170],
          [272, 206],
          [150, 262],
        ]
          .map(([x, y], index) =>
            centred(mapPin(ink.purple, circle(50, 40, 27, ink.white) + centred(fruits[index], 50, 39, 42)), x, y, 104),
          )
          .join(""),
      ),
    ),
  ),
  GO_AROUND_TOWN_DETAIL3: page(
    692,
    ink.white,
    headline(40, {
      step: "2단계",
      heading: ["산책하듯 찾아가서", "체크인하면 수확 완료!"],
      note: ["과일은 팜에서 바로 담을 수 있어요"],
    }),
    at(
      212,
      scene(
        430,
        sun(270, 60, 22) +
          clouds([[70, 66, 70]]) +
          neighbourhood(327, 290, 84) +
          line("M20 412Q90 330 180 372T316 332", ink.white, 16) +
          line("M20 412Q90 330 180 372T316 332", ink.purple, 4, "1 11") +
          centred(mapPin(ink.red), 286, 272, 64) +
          actor({ mood: "happy", legs: "walk", arms: "wave", holds: handFlag(ink.red) }, 132, 408, 148),
        ink.blueMist,
      ),
    ),
  ),
  GO_AROUND_TOWN_DETAIL4: page(
    420,
    ink.white,
    headline(32, {
      step: "3단계",
      heading: ["스탬프와 포인트를 받아요"],
      note: ["정해진 과일을 모두 모으면 미션 성공"],
    }),
    [0, 1, 2]
      .map(
        (index) =>
          circle(82 + index * 106, 246, 42, ink.purplePale) +
          centred(fruits[index], 82 + index * 106, 242, 58) +
          centred(checkBadge(ink.purple), 112 + index * 106, 278, 28),
      )
      .join(""),
  ),
  GO_AROUND_TOWN_DETAIL5: raised(
    294,
    ink.purplePale,
    headline(44, { heading: ["오늘은 어느 길로 걸어 볼까요?"], size: 22 }),
    fruitRun(PAGE, 262, 92),
    sparkles([
      [40, 128, 20],
      [334, 120, 22, ink.purple],
    ]),
  ),
  GO_AROUND_TOWN_SQUARE: picture(
    64,
    64,
    box(0, 0, 64, 64, 16, ink.limePale),
    place(mascot({ mood: "happy", legs: "walk", arms: "wave", holds: apple() }), 3, 6, 54),
  ),
};

// Banners over the lists of missions done

const banner = (color: string, art: Art) => picture(160, 120, ellipse(80, 110, 72, 9, color), art);

/**
 * The first picture has its own size and its own ellipse, so it bypasses banner(). Its mascot is
 * drawn without legs, and the running fruits are added afterwards so that they pass in front. The
 * others share a 160 by 120 canvas whose ellipse spans y 101 to 119. Figures standing at 112 or
 * 114 therefore have their feet within it, and it is painted first so that it stays beneath them.
 */
const missions: Pictures = {
  MISSION_GO_AROUND_TOWN: picture(
    211,
    271,
    ellipse(106, 254, 92, 12, ink.purplePale),
    circle(106, 122, 100, ink.purpleMist),
    place(mascot({ mood: "happy", legs: "none", arms: "wave", holds: handFlag(ink.red) }), 16, 70, 176),
    fruitRun(211, 256, 66),
  ),
  MISSION_GRAPE_HARVEST: banner(
    ink.purplePale,
    stand(tree(), 112, 112, 84) + actor({ mood: "happy", arms: "wave", holds: grapes() }, 54, 114, 86),
  ),
  MISSION_KICK_HARVEST: banner(ink.purplePale, stand(station(), 44, 112, 76) + place(rider(), 62, 18, 98)),
  MISSION_KICK_PLANT: banner(ink.purplePale, stand(station(), 124, 112, 76) + place(walker(), 2, 12, 104)),
};

/**
 * No key occurs in two of these records, so their order here has no effect. That changes if one is
 * repeated, because a later spread silently replaces an earlier entry. The same holds in the
 * index, where the families spread after this one, from onboarding to tutorialScooters, would win
 * over a key of the same name.
 */
export const missionDetails: Pictures = { ...dockOn, ...dockOut, ...spotHarvest, ...goAroundTown, ...missions };
