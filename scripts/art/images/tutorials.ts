import {
  type Art,
  box,
  checkBadge,
  circle,
  circlePath,
  clockFace,
  coin,
  coinBadge,
  coupon,
  crown,
  cut,
  flag,
  gift,
  handFlag,
  heart,
  helmet,
  house,
  ink,
  line,
  lock,
  mapPin,
  mascot,
  type MascotLook,
  picture,
  type Picture,
  type Pictures,
  place,
  placeSign,
  scooter,
  station,
  store,
  symbol,
  words,
} from "../kit";
import {
  button,
  card,
  checkInMap,
  here,
  note,
  onPhone,
  row,
  scanning,
  scooterPin,
  searchField,
  shade,
  sheetFrom,
  spotPin,
  target,
  title,
  townMap,
} from "./appScreens";
import {
  actor,
  bubble,
  building,
  centred,
  clouds,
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

const friend = { body: ink.yellow, shade: ink.yellowDeep };
const neighbour = { body: ink.redSoft, shade: ink.red };

// The four pages of the first start, for tall and for wide screens. They lie on a pale purple area
// that reaches further than the picture, so each scene is a round window without edges of its own.

type Scene = (middle: number) => Art;

const HEIGHT = 460;

const windowOn = (middle: number, scenery: Art): Art => cut(`<g transform="translate(${middle - 188} 0)">${scenery}</g>`, circlePath(middle, 226, 176));

const view = (sky: string, far: string, things: Art): Art => outdoors(375, HEIGHT, { sky, far, ground: 300, roofs: 118 }) + things;

const tidyTown: Scene = (middle) =>
  windowOn(middle, view(ink.white, "#CDB9F5", sun(272, 108, 22) + clouds([[104, 106, 62]]) + building(62, 304, 4, 7) + trees(306, [[156, 74], [330, 96]]) + road(375, 352, 70))) +
  stand(scooter(ink.yellow), middle + 132, 372, 112) +
  stand(station(), middle + 62, 374, 168) +
  place(walker(), middle - 170, 226, 206) +
  sparkles([[middle - 34, 186, 28], [middle + 150, 92, 24, ink.purple], [middle - 158, 116, 20, ink.lime]]);

const discovery: Scene = (middle) =>
  windowOn(middle, view(ink.blueMist, ink.bluePale, clouds([[90, 120, 58], [290, 104, 50]]) + neighbourhood(375, 306, 92) + line("M20 420Q120 330 196 372T380 340", ink.white, 18) + line("M20 420Q120 330 196 372T380 340", ink.purpleSoft, 4, "1 12"))) +
  centred(placePin(placeSign("shared")), middle - 112, 150, 88) +
  centred(placePin(placeSign("store"), ink.red), middle + 4, 96, 74) +
  centred(placePin(placeSign("personal"), ink.leaf), middle + 120, 160, 82) +
  actor({ mood: "happy", legs: "walk", arms: "wave", holds: handFlag(ink.red) }, middle + 4, 424, 186) +
  sparkles([[middle - 158, 268, 24], [middle + 152, 276, 20, ink.purple]]);

const talk: Scene = (middle) =>
  windowOn(middle, view(ink.yellowPale, ink.yellowSoft, trees(306, [[44, 110], [336, 120]]))) +
  centred(placePin(placeSign("shared")), middle, 212, 184) +
  bubble(middle - 160, 100, 94, 60, centred(heart(), 47, 30, 34)) +
  bubble(middle + 62, 76, 106, 64, [30, 53, 76].map((x) => circle(x, 32, 6, ink.purple)).join(""), ink.white, true) +
  actor({ mood: "happy", arms: "wave" }, middle - 112, 404, 136) +
  actor({ mood: "laugh", arms: "up", color: friend }, middle + 114, 404, 130) +
  actor({ mood: "happy", arms: "down", color: neighbour }, middle + 2, 430, 112) +
  sparkles([[middle - 30, 62, 24, ink.purple]]);

const earnings: Scene = (middle) =>
  windowOn(middle, view("#F1FCDA", "#D6F78F", stand(store(ink.red), 78, 340, 92) + stand(store(ink.purple), 300, 340, 92))) +
  centred(coin(), middle, 104, 118) +
  centred(coupon(), middle - 118, 168, 100, -14) +
  centred(gift(), middle + 122, 162, 90, 8) +
  centred(coin(), middle - 92, 70, 42, -14) +
  centred(coin(), middle + 92, 66, 48, 12) +
  actor({ mood: "happy", arms: "up" }, middle, 428, 226) +
  sparkles([[middle - 160, 88, 26], [middle + 166, 94, 22, ink.lime], [middle - 166, 276, 18, ink.lime]]);

/** Short screens cut the upper and the lower edge, so the scene keeps away from them. */
const inside = (middle: number, scene: Scene): Art => `<g transform="translate(${middle * 0.07} 10) scale(0.93)">${scene(middle)}</g>`;

const startPage = (number: number, scene: Scene): Pictures => ({
  [`TUTORIAL${number}`]: picture(375, HEIGHT, inside(188, scene)),
  [`TUTORIAL${number}_586_460`]: picture(586, HEIGHT, inside(293, scene)),
});

// The guides' covers stand on purple, 375 × 360

const cover = (...art: Art[]): Picture => picture(375, 360, circle(188, 190, 158, ink.purpleSoft), circle(188, 190, 134, ink.purpleMist), art.join(""));

const covers: Pictures = {
  TUTORIAL_GUIDE_COVER1: cover(stand(house(ink.white, ink.yellow), 236, 322, 172), actor({ mood: "happy", arms: "up" }, 128, 334, 160), centred(placePin(placeSign("personal"), ink.leafSoft), 252, 92, 92), sparkles([[64, 92, 26], [330, 150, 20, ink.lime]])),
  TUTORIAL_GUIDE_COVER2: cover(centred(placePin(placeSign("shared", ink.red), ink.red), 250, 180, 170), actor({ mood: "happy", legs: "walk", arms: "wave", holds: handFlag(ink.lime) }, 146, 334, 192), sparkles([[70, 96, 26], [328, 84, 22, ink.lime], [310, 290, 18]])),
  TUTORIAL_GUIDE_COVER3: cover(centred(placePin(placeSign("shared"), ink.lime), 188, 118, 156), actor({ mood: "happy", arms: "up" }, 188, 338, 138), actor({ mood: "laugh", arms: "up", color: friend }, 82, 326, 112), actor({ mood: "happy", arms: "up", color: neighbour }, 294, 326, 112), sparkles([[60, 110, 22], [318, 96, 26]])),
  TUTORIAL_GUIDE_COVER4: cover(stand(station(ink.yellow), 274, 326, 150), place(walker(), 42, 142, 196), sparkles([[78, 92, 24], [208, 84, 20, ink.lime], [334, 128, 18]])),
  TUTORIAL_GUIDE_COVER5: cover(line("M18 214h56M6 250h48M26 286h40", ink.white, 8), place(rider({ color: ink.yellow }), 66, 74, 260), centred(clockFace(ink.red), 318, 86, 64, 10), sparkles([[58, 92, 24], [214, 48, 18, ink.lime]])),
};

// The guide character looks out from behind the bubble, 150 × 110

const guide = (look: MascotLook, extra: Art = "") => picture(150, 110, place(mascot({ legs: "none", ...look }), 14, 4, 118), extra);

const characters: Pictures = {
  TUTORIAL_GUIDE_GRAPE1: guide({ mood: "smile", arms: "wave" }),
  TUTORIAL_GUIDE_GRAPE2: guide({ mood: "smile", wears: "glasses", arms: "forward" }),
  TUTORIAL_GUIDE_GRAPE3: guide({ mood: "happy", wears: "cap", arms: "wave" }),
  TUTORIAL_GUIDE_GRAPE4: guide({ mood: "surprised", arms: "up" }),
  TUTORIAL_GUIDE_GRAPE5: guide({ mood: "wink", arms: "hips" }),
  TUTORIAL_GUIDE_GRAPE6: guide({ mood: "happy", arms: "up" }, sparkles([[14, 26, 16], [140, 22, 13, ink.lime]])),
  TUTORIAL_GUIDE_GRAPE7: guide({ mood: "love", wears: "crown", arms: "up" }),
};

// Checking in

const places = (height = 50): Art => spotPin("store", 76, 330, height * 0.9) + spotPin("shared", 306, 316, height * 0.9) + spotPin("personal", 222, 372, height * 0.9);
const myPin = (height: number) => spotPin("personal", 131, 200, height);
const ourPin = (height: number) => spotPin("shared", 243, 186, height);

const pointBar = (y: number, text: string): Art => box(60, y, 240, 44, 22, ink.yellowPale) + centred(coin(), 92, y + 22, 26) + words(192, y + 22, 15, text, { color: ink.black });

const stamp = (x: number, y: number, size: number, isDone: boolean): Art =>
  circle(x, y, size / 2, isDone ? ink.purplePale : ink.grey2) + (isDone ? centred(mascot({ mood: "happy", arms: "none", legs: "none" }), x, y - size * 0.04, size * 0.86) : "");

const checkIns: Pictures = {
  TUTORIAL_CHECK_IN1: onPhone(checkInMap("전체", places(), myPin(52), ourPin(48), here(180, 268))),
  TUTORIAL_CHECK_IN2: onPhone(checkInMap("전체", places(), ourPin(44), shade(0.25), glow(131, 172, 46, ink.white).replaceAll("<circle", '<circle opacity="0.7"'), myPin(66)), label(131, 226, "나만의 집", { size: 13, color: ink.black, background: ink.white })),
  TUTORIAL_CHECK_IN3: onPhone(
    checkInMap("전체", places(), myPin(44), shade(0.25), ourPin(58)),
    sheetFrom(296),
    title(334, "동네 스팟 체크인 랭킹", { size: 16 }),
    [3, 1, 2].map((rank) => {
      const x = { 1: 180, 2: 88, 3: 272 }[rank] as number;
      const size = rank === 1 ? 76 : 58;
      return centred(mascot({ mood: "happy", arms: "none", legs: "none", color: rank === 2 ? friend : rank === 3 ? neighbour : undefined }), x, 408, size) + (rank === 1 ? centred(crown(), 180, 364, 26) : "") + label(x, 448, `${rank}위`, { size: 10, background: rank === 1 ? ink.yellow : ink.grey6 });
    }).join(""),
  ),
  TUTORIAL_CHECK_IN4: onPhone(checkInMap("전체", places(44), myPin(44), spotPin("shared", 190, 262, 62), here(176, 282)), circle(180, 396, 44, ink.white), circle(180, 396, 37, ink.purple), centred(flag(ink.lime), 182, 388, 32), words(180, 413, 11, "체크인", { color: ink.white })),
  TUTORIAL_CHECK_IN5: onPhone(
    box(0, 0, 360, 480, 0, ink.white),
    centred(checkBadge(ink.purple), 180, 96, 84),
    title(164, "체크인 성공!"),
    note(192, "체크인 스탬프를 획득했어요!"),
    [0, 1, 2, 3, 4].map((index) => stamp(60 + index * 60, 260, 52, index < 3)).join(""),
    pointBar(324, "하루 5번까지 포인트"),
    button({ x: 36, y: 396, width: 288, height: 50 }, "스팟으로 이동"),
  ),
};

// Walking a scooter home

const stationsOnMap: Art = spotPin("station", 92, 360, 46) + spotPin("station", 282, 220, 46);

const scooterSheet = (y: number, points: string): Art =>
  sheetFrom(y) + box(32, y + 28, 92, 92, 18, ink.purpleMist) + centred(scooter(), 78, y + 74, 78) + words(142, y + 48, 17, "킥보드 X2048", { color: ink.black, align: "start" }) + words(142, y + 74, 13, "도보 2분 · 120m", { color: ink.grey7, weight: "medium", align: "start" }) + label(176, y + 102, points, { size: 12, color: ink.black, background: ink.yellowSoft });

const waiting = (thing: Art): Art => box(0, 0, 360, 480, 0, ink.grey10) + thing + title(366, "잠금을 열심히 풀고 있어요..", { color: ink.white, size: 18 }) + [0, 1, 2].map((index) => circle(160 + index * 20, 410, 5, index ? ink.purpleSoft : ink.white)).join("");

const popup = (y: number, height: number): Art => shade(0.5) + card(40, y, 280, height, ink.white, 22);

const golden: Art = scooter(ink.yellow, ink.yellowDeep);

const findScooters = onPhone(townMap(360, 480), stationsOnMap, scooterPin(84, 196, "100P"), scooterPin(288, 352, "500P"), here(180, 340), scooterPin(177, 266, "300P", { height: 56, color: ink.purpleDeep }));

const startWalk = onPhone(townMap(360, 480), scooterPin(180, 206, "300P", { height: 56 }), here(96, 214), scooterSheet(272, "최대 3,000P"), button({ x: 43, y: 420, width: 144, height: 46 }, "zuva"), button({ x: 197, y: 420, width: 120, height: 46 }, "길찾기", { color: ink.grey2, ink: ink.grey9 }));

const unlockFirst = onPhone(waiting(place(mascot({ mood: "proud", arms: "down" }), 36, 138, 160) + stand(scooter(ink.lime, ink.grey6), 244, 292, 150) + centred(lock(), 200, 168, 62)));

const inTime = onPhone(
  outdoors(360, 480, { ground: 300, roofs: 110 }),
  building(24, 304, 3, 6),
  trees(304, [[120, 74], [332, 90]]),
  road(360, 398, 82),
  stand(station(), 274, 372, 128),
  place(walker(), 16, 214, 172),
  box(100, 44, 160, 60, 30, ink.black),
  centred(clockFace(), 132, 73, 34),
  words(200, 74, 26, "2:48", { color: ink.white }),
  line("M186 350h0M200 350h0M214 350h0", ink.purple, 7),
);

const success = onPhone(
  townMap(360, 480),
  popup(70, 350),
  title(112, "킥보드를 주워심으셨네요!", { size: 18 }),
  cut295(parkedRow(92, 294, 108, [ink.purple, ink.lime])),
  note(322, "길거리 정리에 도움이 되었어요!"),
  button({ x: 81, y: 350, width: 198, height: 48 }, "다음"),
  sparkles([[74, 158, 20], [282, 150, 24, ink.purple]]),
);

function cut295(art: Art): Art {
  return box(60, 140, 240, 162, 16, ink.purpleMist) + box(60, 276, 240, 26, 8, "#E3F8BB") + art;
}

const goldenAppears = onPhone(townMap(360, 480), stationsOnMap, shade(0.35), glow(178, 146, 56, ink.yellowPale), scooterPin(178, 192, "", { height: 84, color: ink.yellow }), button({ x: 77, y: 206, width: 198, height: 48 }, "황금 킥보드 생성!", { color: ink.yellowSoft, ink: ink.black, radius: 24 }), sparkles([[92, 126, 26], [268, 112, 22], [252, 176, 14, ink.white]]));

const goldenPrize = onPhone(box(0, 0, 360, 480, 0, ink.yellowPale), glow(180, 206, 136, ink.yellowSoft), centred(golden, 180, 200, 230), label(180, 74, "최대 3,000P", { size: 24, color: ink.black, background: ink.white }), centred(coin(), 70, 132, 52, -12), centred(coin(), 296, 146, 44, 14), actor({ mood: "love", arms: "up" }, 180, 452, 132), sparkles([[54, 258, 24], [310, 252, 20, ink.purple]]));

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
  TUTORIAL_DOCK_ON7: onPhone(townMap(360, 480), stationsOnMap, here(120, 300), scooterPin(196, 238, "최대 3,000P", { height: 66, color: ink.yellow })),
  TUTORIAL_DOCK_ON8: goldenPrize,
};

// Riding one to where it is needed

const stationCard = (x: number, y: number, width: number, number: number, points: string, distance: string): Art =>
  card(x, y, width, 138) + centred(station(ink.blueDeep), x + width / 2, y + 38, 52) + words(x + width / 2, y + 78, 12, `스테이션 ${number}`, { color: ink.grey10 }) + words(x + width / 2, y + 99, 14, points, { color: ink.purple }) + words(x + width / 2, y + 120, 11, distance, { color: ink.grey7, weight: "medium" });

const wayMap: Art = townMap(360, 480) + line("M180 240Q150 180 92 150M180 240Q240 190 284 176M180 240Q210 280 268 300", ink.purple, 5, "1 11") + spotPin("station", 92, 152, 48) + spotPin("station", 284, 178, 48) + spotPin("station", 270, 302, 48);

const timer = (text: string): Art => button({ x: 108, y: 30, width: 144, height: 46 }, text, { color: ink.black, radius: 23 });

const bottomBar = (left: Art, right: Art): Art => sheetFrom(396) + left + right;

const plus: Pictures = {
  TUTORIAL_DOCK_ON_PLUS1: onPhone(townMap(360, 480), scooterPin(82, 178, "1,000P", { color: ink.leaf }), scooterPin(290, 330, "1,200P", { color: ink.leaf }), here(110, 340), scooterPin(180, 258, "1,500P", { height: 60, color: ink.leaf })),
  TUTORIAL_DOCK_ON_PLUS2: onPhone(wayMap, scooterPin(180, 258, "", { height: 52, color: ink.leaf }), box(8, 306, 344, 180, 24, ink.grey2), stationCard(30, 320, 94, 1, "1,500P", "350m"), stationCard(133, 320, 94, 2, "1,200P", "420m"), stationCard(236, 320, 94, 3, "1,000P", "510m")),
  TUTORIAL_DOCK_ON_PLUS3: onPhone(wayMap, scooterPin(180, 258, "1,500P", { height: 56, color: ink.leaf }), bottomBar(button({ x: 61, y: 424, width: 101, height: 42 }, "예약하기", { color: ink.purplePale, ink: ink.purple }), button({ x: 172, y: 424, width: 130, height: 42 }, "QR 촬영"))),
  TUTORIAL_DOCK_ON_PLUS4: onPhone(townMap(360, 480), line("M110 378Q130 300 180 262", ink.purple, 6, "1 12"), here(108, 386), scooterPin(184, 262, "", { height: 62, color: ink.leaf }), label(250, 214, "예약 완료", { size: 13, color: ink.black, background: ink.lime }), timer("09:59")),
  TUTORIAL_DOCK_ON_PLUS5: onPhone(townMap(360, 480), here(166, 282), scooterPin(194, 262, "", { height: 74, color: ink.leaf }), timer("06:12"), bottomBar(button({ x: 36, y: 424, width: 106, height: 42 }, "예약취소", { color: ink.grey2, ink: ink.grey9 }), button({ x: 151, y: 424, width: 151, height: 42 }, "QR 촬영"))),
  TUTORIAL_DOCK_ON_PLUS6: onPhone(scanning(true), label(180, 376, "X2048", { size: 16, background: ink.leaf })),
  TUTORIAL_DOCK_ON_PLUS7: onPhone(
    title(66, "안전하게 타고 가요", { size: 19 }),
    [
      [helmet(), "헬멧 착용"],
      [scooter(), "킥보드 상태 확인"],
      [circle(50, 50, 42, ink.redPale) + line("M28 72L72 28", ink.redDeep, 9) + `<circle cx="50" cy="50" r="36" fill="none" stroke="${ink.redDeep}" stroke-width="9"/>`, "음주운전 금지"],
      [mascot({ mood: "happy", arms: "none" }), "한 명만 탑승"],
    ].map(([thing, text], index) => card(36, 98 + index * 74, 288, 64, ink.grey1, 16) + centred(thing, 72, 130 + index * 74, 42) + words(110, 130 + index * 74, 15, text, { color: ink.grey10, align: "start" })).join(""),
    button({ x: 43, y: 413, width: 274, height: 50 }, "참여할래요"),
  ),
  TUTORIAL_DOCK_ON_PLUS8: onPhone(waiting(place(mascot({ mood: "happy", wears: "helmet", arms: "up" }), 96, 126, 172) + centred(lock(true), 290, 150, 60, 10))),
  TUTORIAL_DOCK_ON_PLUS9: onPhone(wayMap, place(rider(), 112, 214, 150), timer("12:30")),
  TUTORIAL_DOCK_ON_PLUS10: onPhone(box(0, 0, 360, 480, 0, "#F1FCDA"), title(76, "주차 성공!", { size: 24 }), note(108, "포인트를 받았어요"), glow(180, 238, 104, ink.white), place(rider(), 90, 142, 180), label(180, 352, "+1,500P", { size: 22, color: ink.black, background: ink.yellow }), button({ x: 45, y: 408, width: 270, height: 50 }, "다른 킥보드 찾기"), sparkles([[58, 170, 24], [304, 176, 22, ink.purple]])),
};

// Making a place of one's own

const pickPlace = (field: Art, ...art: Art[]): Picture => onPhone(townMap(360, 480), field, ...art, button({ x: 36, y: 410, width: 288, height: 48 }, "이 위치로 설정"));

const form = (create: Art, photo: Art, name: string): Picture =>
  onPhone(
    place(symbol("arrowLeft", ink.grey10, 2), 28, 44, 26),
    create,
    box(110, 104, 140, 140, 28, ink.purpleMist),
    photo,
    circle(244, 238, 20, ink.purple),
    centred(symbol("camera", ink.white, 2.2), 244, 238, 22),
    words(40, 284, 13, "스팟 이름", { color: ink.grey7, align: "start" }),
    box(36, 300, 288, 48, 14, ink.grey2),
    words(54, 324, 15, name, { color: ink.black, align: "start" }),
    words(40, 376, 13, "위치", { color: ink.grey7, align: "start" }),
    box(36, 392, 288, 48, 14, ink.grey2),
    centred(mapPin(), 62, 416, 26),
    words(84, 416, 14, "한강로 12", { color: ink.grey9, align: "start", weight: "medium" }),
  );

const park: Art = cutPhoto(outdoors(140, 140, { ground: 92, roofs: 0, sky: ink.bluePale }) + sun(108, 30, 11) + trees(96, [[34, 66], [112, 52]]) + stand(station(ink.purple), 72, 118, 0));

function cutPhoto(art: Art): Art {
  return `<svg x="110" y="104" width="140" height="140" viewBox="0 0 140 140">${art}</svg>`;
}

const sharedSpots: Pictures = {
  TUTORIAL_SHARED_SPOT1: onPhone(
    title(62, "체크인 스탬프 30개", { size: 19 }),
    Array.from({ length: 30 }, (_, index) => stamp(52 + (index % 6) * 51, 112 + Math.floor(index / 6) * 46, 40, true)).join(""),
    box(28, 344, 304, 92, 20, ink.purpleMist),
    centred(crown(), 62, 389, 34),
    words(86, 380, 13, "동네 스팟", { color: ink.grey8, align: "start", weight: "medium" }),
    words(86, 400, 14, "생성권 1회", { color: ink.black, align: "start" }),
    button({ x: 176, y: 364, width: 112, height: 50 }, "만들기"),
  ),
  TUTORIAL_SHARED_SPOT2: pickPlace(searchField(target(15, 10, 80, 10), "주소로 검색해 보세요"), spotPin("shared", 180, 268, 84), line("M126 286h-26M100 286l9-8M100 286l9 8M234 286h26M260 286l-9-8M260 286l-9 8", ink.purpleDeep, 5)),
  TUTORIAL_SHARED_SPOT3: form(button(target(8, 65, 22, 8), "만들기", { radius: 19 }), park, "우리 동네 공원"),
  TUTORIAL_SHARED_SPOT4: onPhone(townMap(360, 480), popup(56, 382), title(100, "동네 스팟이 만들어졌어요!", { size: 18 }), glow(180, 208, 82, ink.purplePale), centred(placePin(placeSign("shared")), 180, 204, 140), actor({ mood: "happy", arms: "up" }, 92, 332, 82), actor({ mood: "happy", arms: "up", color: friend }, 268, 332, 82), note(352, "2주에 한 번 만들 수 있어요"), button({ x: 72, y: 374, width: 216, height: 44 }, "스팟 보러 가기")),
  TUTORIAL_SHARED_SPOT5: onPhone(
    box(0, 0, 360, 250, 0, ink.purplePale),
    glow(180, 146, 72, ink.yellowPale),
    centred(mascot({ mood: "happy", wears: "crown", arms: "up" }), 180, 142, 150),
    label(180, 232, "스팟 주인", { size: 15 }),
    [friend, neighbour, { body: ink.limeDeep, shade: ink.leaf }].map((color, index) => {
      const y = 292 + index * 58;
      return card(30, y - 24, 300, 50, ink.grey1, 16) + centred(mascot({ mood: "happy", arms: "none", legs: "none", color }), 60, y, 40) + words(92, y, 14, "이웃이 체크인했어요", { color: ink.grey9, align: "start", weight: "medium" }) + centred(coinBadge(), 300, y, 28);
    }).join(""),
  ),
};

const personalSpots: Pictures = {
  TUTORIAL_PERSONAL_SPOT1: onPhone(checkInMap("내 스팟", spotPin("personal", 131, 232, 56), spotPin("personal", 262, 322, 56), here(180, 300))),
  TUTORIAL_PERSONAL_SPOT2: onPhone(checkInMap("내 스팟", spotPin("personal", 131, 232, 56), here(180, 300)), box(216, 400, 92, 44, 22, ink.black), centred(symbol("plus", ink.white, 2.6), 236, 422, 18), words(274, 422, 13, "스팟 추가", { color: ink.white })),
  TUTORIAL_PERSONAL_SPOT3: pickPlace(searchField({ x: 54, y: 58, width: 252, height: 46 }, "한강로 12"), spotPin("personal", 180, 268, 88), line("M126 286h-26M100 286l9-8M100 286l9 8M234 286h26M260 286l-9-8M260 286l-9 8", ink.leaf, 5)),
  TUTORIAL_PERSONAL_SPOT4: onPhone(
    searchField({ x: 54, y: 58, width: 252, height: 46 }, "한강로"),
    `<rect x="54" y="58" width="252" height="46" rx="14" fill="none" stroke="${ink.purple}" stroke-width="2.500"/>`,
    row(152, "pin", "한강로 12"),
    row(204, "pin", "한강로 24 행복아파트"),
    row(256, "pin", "한강로 31 도서관"),
    row(308, "pin", "한강로 47"),
    [178, 230, 282].map((y) => line(`M36 ${y}h288`, ink.grey3, 1.5)).join(""),
    centred(mascot({ mood: "smile", wears: "glasses", arms: "none", legs: "none" }), 180, 412, 120),
  ),
  TUTORIAL_PERSONAL_SPOT5: form(button(target(5, 65, 22, 8), "만들기", { radius: 19 }), centred(house(ink.white, ink.purple), 180, 172, 112), "우리 집"),
  TUTORIAL_PERSONAL_SPOT6: onPhone(townMap(360, 480), popup(72, 340), title(118, "내 스팟을 만들었어요!", { size: 19 }), note(146, "최대 5개까지 만들 수 있어요"), glow(180, 236, 68, ink.limePale), centred(placePin(placeSign("personal"), ink.leaf), 180, 232, 120), button({ x: 62, y: 336, width: 92, height: 50 }, "닫기", { color: ink.grey2, ink: ink.grey9 }), button({ x: 164, y: 336, width: 132, height: 50 }, "확인"), sparkles([[94, 206, 20], [268, 190, 24, ink.purple]])),
  TUTORIAL_PERSONAL_SPOT7: onPhone(
    outdoors(360, 480, { sky: ink.blueMist, far: ink.bluePale, ground: 300, roofs: 100 }),
    sun(300, 76, 22),
    stand(house(ink.white, ink.purple), 78, 316, 104),
    building(150, 312, 4, 9, ink.white, ink.bluePale),
    stand(store(ink.red), 288, 316, 104),
    [["집", 78, 172], ["직장", 180, 112], ["카페", 288, 172]].map(([text, x, y]) => centred(placePin(placeSign("personal"), ink.leaf), Number(x), Number(y), 58) + label(Number(x), Number(y) + 44, String(text), { size: 13, color: ink.black, background: ink.white })).join(""),
    actor({ mood: "happy", legs: "walk", arms: "wave", holds: coin() }, 176, 446, 142),
  ),
};

/**
 * A page of a feature guide (`TUTORIAL_CHECK_IN1` ...) is a phone screen, 3 wide to 4 high. A finger shows the place
 * in it that leads on, so what is to be pressed has to stand there: `src/screens/TutorialGuideScreen/guides.ts` says
 * where, in hundredths of the picture. Covers lie on purple, and the grapes are the one who tells the lessons.
 */
export const tutorials: Pictures = {
  ...startPage(1, discovery),
  ...startPage(2, talk),
  ...startPage(3, tidyTown),
  ...startPage(4, earnings),
  ...covers,
  ...characters,
  ...checkIns,
  ...dockOn,
  ...plus,
  ...sharedSpots,
  ...personalSpots,
};
