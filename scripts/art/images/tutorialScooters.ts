/*
 * Draws the phone screens for two tutorials: walking a scooter to a station, and riding one to
 * where it is needed. Each screen is a stack of layers on a 360 × 480 surface, with the map or
 * plain ground first, then pins and sheets, then buttons and labels. Screens and shared layers are
 * constants worked out while the module loads, so a helper has to be declared above the first
 * screen that calls it. Two records then give the screens their keys and are merged for export.
 */
import {
  type Art,
  box,
  circle,
  clockFace,
  coin,
  goldenScooter,
  helmet,
  ink,
  line,
  lock,
  mascot,
  type Pictures,
  place,
  scooter,
  station,
  words,
} from "../kit";
import {
  button,
  card,
  here,
  kickboardMap,
  note,
  onPhone,
  popup,
  scanning,
  scooterPin,
  shade,
  sheetFrom,
  spotPin,
  title,
  townMap,
} from "./appScreens";
import {
  actor,
  building,
  centred,
  glow,
  label,
  outdoors,
  parkedRow,
  rider,
  road,
  sparkles,
  stand,
  trees,
  walker,
} from "./scenery";

// Walking a scooter home

const stationsOnMap: Art = spotPin("station", 92, 360, 46) + spotPin("station", 282, 220, 46);

/**
 * Everything is measured from the sheet's upper edge, so the whole block moves with y. The label
 * is placed by its middle: at 176 the text "최대 3,000P", about 67 wide, begins near 142.6, in line
 * with the two rows above it. A text of another length needs another x.
 */
const scooterSheet = (y: number, points: string): Art =>
  sheetFrom(y) +
  box(32, y + 28, 92, 92, 18, ink.purpleMist) +
  centred(scooter(), 78, y + 74, 78) +
  words(142, y + 48, 17, "킥보드 X2048", { color: ink.black, align: "start" }) +
  words(142, y + 74, 13, "도보 2분 · 120m", { color: ink.grey7, weight: "medium", align: "start" }) +
  label(176, y + 102, points, { size: 12, color: ink.black, background: ink.yellowSoft });

/**
 * The dark ground comes first because it covers the whole screen, and the art handed in lies on
 * it. Only the first of the three dots is white, since index 0 counts as false.
 */
const waiting = (thing: Art): Art =>
  box(0, 0, 360, 480, 0, ink.grey10) +
  thing +
  title(366, "잠금을 열심히 풀고 있어요..", { color: ink.white, size: 18 }) +
  [0, 1, 2].map((index) => circle(160 + index * 20, 410, 5, index ? ink.purpleSoft : ink.white)).join("");

/**
 * The middle pin is listed last, larger and darker, so it stays in front of its neighbours.
 */
const findScooters = onPhone(
  kickboardMap(
    "zuva",
    stationsOnMap,
    scooterPin(84, 196, "100P"),
    scooterPin(288, 352, "500P"),
    here(180, 340),
    scooterPin(177, 266, "300P", { height: 56, color: ink.purpleDeep }),
  ),
);

/**
 * The buttons follow the sheet, which would otherwise cover them. Together with their gap of 10
 * they run from 43 to 317, leaving 43 free on both sides.
 */
const startWalk = onPhone(
  townMap(360, 480),
  scooterPin(180, 206, "300P", { height: 56 }),
  here(96, 214),
  scooterSheet(272, "최대 3,000P"),
  button({ x: 43, y: 420, width: 144, height: 46 }, "zuva"),
  button({ x: 197, y: 420, width: 120, height: 46 }, "길찾기", { color: ink.grey2, ink: ink.grey9 }),
);

/**
 * The scooter is drawn in its variant for dark grounds, as the waiting screen is nearly black.
 */
const unlockFirst = onPhone(
  waiting(
    place(mascot({ mood: "proud", arms: "down" }), 36, 138, 160) +
      stand(scooter(ink.lime, ink.grey6, { onDark: true }), 244, 292, 150) +
      centred(lock(), 200, 168, 62),
  ),
);

/**
 * The black pill is 60 high with a radius of 30, which makes its ends round, and spans 100 to 260,
 * centred on the screen. The path of three strokes without length shows as dots through the line's
 * caps; they fill the gap between the walker, who ends at 188, and the station, which starts near
 * 207.
 */
const inTime = onPhone(
  outdoors(360, 480, { ground: 300, roofs: 110 }),
  building(24, 304, 3, 6),
  trees(304, [
    [120, 74],
    [332, 90],
  ]),
  road(360, 398, 82),
  stand(station(), 274, 372, 128),
  place(walker(), 16, 214, 172),
  box(100, 44, 160, 60, 30, ink.black),
  centred(clockFace(), 132, 73, 34),
  words(200, 74, 26, "2:48", { color: ink.white }),
  line("M186 350h0M200 350h0M214 350h0", ink.purple, 7),
);

/**
 * The pale box ends at 302 and the green strip covers its last 26, from 276. The scooters stand at
 * 294, inside that strip, so changing the box means moving strip and row too.
 */
const success = onPhone(
  townMap(360, 480),
  popup(70, 350),
  title(112, "킥보드를 주워심으셨네요!", { size: 18 }),
  box(60, 140, 240, 162, 16, ink.purpleMist),
  box(60, 276, 240, 26, 8, "#E3F8BB"),
  parkedRow(106, 294, 108, [ink.purple, ink.lime]),
  note(322, "길거리 정리에 도움이 되었어요!"),
  button({ x: 81, y: 350, width: 198, height: 48 }, "다음"),
  sparkles([
    [74, 158, 20],
    [282, 150, 24, ink.purple],
  ]),
);

/**
 * The order makes the effect: map and stations lie under the shade and look dimmed, while the
 * glow, golden pin and button come after it and keep their full colour.
 */
const goldenAppears = onPhone(
  townMap(360, 480),
  stationsOnMap,
  shade(0.35),
  glow(178, 146, 56, ink.yellowPale),
  scooterPin(178, 192, "", { height: 84, color: ink.yellow }),
  button({ x: 77, y: 206, width: 198, height: 48 }, "황금 킥보드 생성!", {
    color: ink.yellowSoft,
    ink: ink.black,
    radius: 24,
  }),
  sparkles([
    [92, 126, 26],
    [268, 112, 22],
    [252, 176, 14, ink.white],
  ]),
);

/**
 * The glow is 136 in radius and lies behind the scooter, whose box is 230 wide; the coins and the
 * mascot are painted over both.
 */
const goldenPrize = onPhone(
  box(0, 0, 360, 480, 0, ink.yellowPale),
  glow(180, 206, 136, ink.yellowSoft),
  centred(goldenScooter(), 180, 200, 230),
  label(180, 74, "최대 3,000P", { size: 24, color: ink.black, background: ink.white }),
  centred(coin(), 70, 132, 52, -12),
  centred(coin(), 296, 146, 44, 14),
  actor({ mood: "love", arms: "up" }, 180, 452, 132),
  sparkles([
    [54, 258, 24],
    [310, 252, 20, ink.purple],
  ]),
);

/**
 * Steps 1, 2, 4 and 5 share one picture with their _1 variant, so a change to the constant reaches
 * both keys. Step 6 differs: its variant shows the golden scooter appearing, which leads to steps
 * 7 and 8. The prize of up to 3,000P is written separately on the sheet of step 2, the pin of step
 * 7 and the label of step 8, and must be changed in each.
 */
const dockOn: Pictures = {
  TUTORIAL_DOCK_ON1: findScooters,
  TUTORIAL_DOCK_ON1_1: findScooters,
  TUTORIAL_DOCK_ON2: startWalk,
  TUTORIAL_DOCK_ON2_1: startWalk,
  TUTORIAL_DOCK_ON3: onPhone(scanning()),
  TUTORIAL_DOCK_ON4: unlockFirst,
  TUTORIAL_DOCK_ON4_1: unlockFirst,
  TUTORIAL_DOCK_ON5: inTime,
  TUTORIAL_DOCK_ON5_1: inTime,
  TUTORIAL_DOCK_ON6: success,
  TUTORIAL_DOCK_ON6_1: goldenAppears,
  TUTORIAL_DOCK_ON7: onPhone(
    townMap(360, 480),
    stationsOnMap,
    here(120, 300),
    scooterPin(196, 238, "최대 3,000P", { height: 66, color: ink.yellow }),
  ),
  TUTORIAL_DOCK_ON8: goldenPrize,
};

// Riding one to where it is needed

const stationCard = (x: number, y: number, width: number, number: number, points: string, distance: string): Art =>
  card(x, y, width, 138) +
  centred(station(ink.blueDeep), x + width / 2, y + 38, 52) +
  words(x + width / 2, y + 78, 12, `스테이션 ${number}`, { color: ink.grey10 }) +
  words(x + width / 2, y + 99, 14, points, { color: ink.purple }) +
  words(x + width / 2, y + 120, 11, distance, { color: ink.grey7, weight: "medium" });

/**
 * Three dotted ways leave 180, 240 and end beneath the station pins, which are painted afterwards
 * to cover the ends. The dashes are 1 long with gaps of 11, so they read as dots. Several screens
 * draw on this map, so moving a station moves it in those too.
 */
const wayMap: Art =
  townMap(360, 480) +
  line("M180 240Q150 180 92 150M180 240Q240 190 284 176M180 240Q210 280 268 300", ink.purple, 5, "1 11") +
  spotPin("station", 92, 152, 48) +
  spotPin("station", 284, 178, 48) +
  spotPin("station", 270, 302, 48);

/**
 * Centred on the screen, 108 + 72 being 180; the radius of 23 is half the height and rounds the
 * ends. The time is fixed text, nothing counts down.
 */
const timer = (text: string): Art =>
  button({ x: 108, y: 30, width: 144, height: 46 }, text, { color: ink.black, radius: 23 });

/**
 * Only the sheet is placed here; the buttons bring their own screen coordinates and have to lie
 * below 396, as those at 424 do.
 */
const bottomBar = (left: Art, right: Art): Art => sheetFrom(396) + left + right;

/**
 * The screens tell one ride, so their texts hang together: the 1,500P on the first pin returns on
 * the first station card, on the pin of step 3 and in the reward of step 10. The three station
 * cards are 94 wide with gaps of 9, which fills 30 to 330. In the safety list the rows are 74
 * apart and 64 high, so the fourth ends at 384, above the button at 413; a fifth would run into
 * it.
 */
const plus: Pictures = {
  TUTORIAL_DOCK_ON_PLUS1: onPhone(
    kickboardMap(
      "zuva 플러스",
      scooterPin(82, 196, "1,000P", { color: ink.leaf }),
      scooterPin(290, 330, "1,200P", { color: ink.leaf }),
      here(110, 340),
      scooterPin(180, 258, "1,500P", { height: 60, color: ink.leaf }),
    ),
  ),
  TUTORIAL_DOCK_ON_PLUS2: onPhone(
    wayMap,
    scooterPin(180, 258, "", { height: 52, color: ink.leaf }),
    box(8, 306, 344, 180, 24, ink.grey2),
    stationCard(30, 320, 94, 1, "1,500P", "350m"),
    stationCard(133, 320, 94, 2, "1,200P", "420m"),
    stationCard(236, 320, 94, 3, "1,000P", "510m"),
  ),
  TUTORIAL_DOCK_ON_PLUS3: onPhone(
    wayMap,
    scooterPin(180, 258, "1,500P", { height: 56, color: ink.leaf }),
    bottomBar(
      button({ x: 61, y: 424, width: 101, height: 42 }, "예약하기", { color: ink.purplePale, ink: ink.purple }),
      button({ x: 172, y: 424, width: 130, height: 42 }, "QR 촬영"),
    ),
  ),
  TUTORIAL_DOCK_ON_PLUS4: onPhone(
    townMap(360, 480),
    line("M110 378Q130 300 180 262", ink.purple, 6, "1 12"),
    here(108, 386),
    scooterPin(184, 262, "", { height: 62, color: ink.leaf }),
    label(250, 214, "예약 완료", { size: 13, color: ink.black, background: ink.lime }),
    timer("09:59"),
  ),
  TUTORIAL_DOCK_ON_PLUS5: onPhone(
    townMap(360, 480),
    here(166, 282),
    scooterPin(194, 262, "", { height: 74, color: ink.leaf }),
    timer("06:12"),
    bottomBar(
      button({ x: 36, y: 424, width: 106, height: 42 }, "예약취소", { color: ink.grey2, ink: ink.grey9 }),
      button({ x: 151, y: 424, width: 151, height: 42 }, "QR 촬영"),
    ),
  ),
  TUTORIAL_DOCK_ON_PLUS6: onPhone(scanning(true), label(180, 376, "X2048", { size: 16, background: ink.leaf })),
  TUTORIAL_DOCK_ON_PLUS7: onPhone(
    title(66, "안전하게 타고 가요", { size: 19 }),
    [
      [helmet(), "헬멧 착용"],
      [scooter(), "킥보드 상태 확인"],
      [
        circle(50, 50, 42, ink.redPale) +
          line("M28 72L72 28", ink.redDeep, 9) +
          `<circle cx="50" cy="50" r="36" fill="none" stroke="${ink.redDeep}" stroke-width="9"/>`,
        "음주운전 금지",
      ],
      [mascot({ mood: "happy", arms: "none" }), "한 명만 탑승"],
    ]
      .map(
        ([thing, text], index) =>
          card(36, 98 + index * 74, 288, 64, ink.grey1, 16) +
          centred(thing, 72, 130 + index * 74, 42) +
          words(110, 130 + index * 74, 15, text, { color: ink.grey10, align: "start" }),
      )
      .join(""),
    button({ x: 43, y: 413, width: 274, height: 50 }, "참여할래요"),
  ),
  TUTORIAL_DOCK_ON_PLUS8: onPhone(
    waiting(
      place(mascot({ mood: "happy", wears: "helmet", arms: "up" }), 96, 126, 172) +
        centred(lock(true), 290, 150, 60, 10),
    ),
  ),
  TUTORIAL_DOCK_ON_PLUS9: onPhone(wayMap, place(rider(), 112, 214, 150), timer("12:30")),
  TUTORIAL_DOCK_ON_PLUS10: onPhone(
    box(0, 0, 360, 480, 0, "#F1FCDA"),
    title(76, "주차 성공!", { size: 24 }),
    note(108, "포인트를 받았어요"),
    glow(180, 238, 104, ink.white),
    place(rider(), 90, 142, 180),
    label(180, 352, "+1,500P", { size: 22, color: ink.black, background: ink.yellow }),
    button({ x: 45, y: 408, width: 270, height: 50 }, "다른 킥보드 찾기"),
    sparkles([
      [58, 170, 24],
      [304, 176, 22, ink.purple],
    ]),
  ),
};

/**
 * The PLUS in the second group's keys keeps them from replacing those of the first.
 */
export const tutorialScooters: Pictures = { ...dockOn, ...plus };
