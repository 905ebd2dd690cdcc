/*
 * Assembles the how-to guide's step pictures, grouped by the section that shows them. Screens are
 * composed from shared app parts on a layout 360 wide, then step, wholeStep, half or narrow scales
 * them into a panel or phone. A red ring from focus, or a plain circle, marks what to press and is
 * painted after the control it surrounds. Some steps reuse finished pictures from the tutorials,
 * badges and roulette modules, so a change there shows here too. All of it is evaluated at load,
 * which makes the order of declarations matter.
 */
import {
  type Art,
  barrier,
  bell,
  box,
  boxPath,
  checkBadge,
  circle,
  coin,
  coupon,
  cut,
  gift,
  goldenScooter,
  greyed,
  heart,
  helmet,
  ink,
  line,
  mascot,
  picture,
  type Picture,
  type Pictures,
  place,
  placeSign,
  ring,
  scooter,
  speech,
  star,
  station,
  store,
  symbol,
  type SymbolName,
  words,
} from "../kit";
import {
  type Area,
  button,
  card,
  checkInMap,
  here,
  kickboardMap,
  note,
  onPhone,
  row,
  scanning,
  scooterPin,
  sheetFrom,
  spotPin,
  title,
  townMap,
} from "./appScreens";
import { badges } from "./badges";
import { screenshot } from "./pages";
import { rouletteWheel } from "./roulette";
import {
  actor,
  centred,
  clouds,
  friend,
  glow,
  label,
  neighbour,
  outdoors,
  parkedRow,
  placePin,
  road,
  sparkles,
  stand,
  trees,
  walker,
} from "./scenery";
import { tutorials } from "./tutorials";

// The steps of the how-to guide: the app's screens, with a ring around what is to be pressed.

const framed = (width: number, height: number, sky: string, art: Art): Picture =>
  picture(width, height, cut(box(0, 0, width, height, 0, sky) + art, boxPath(0, 0, width, height, 16)));

/** The upper part of a screen on a pale panel. */
const step = (screen: Picture, { height = 300, sky = ink.purpleMist as string } = {}): Picture =>
  framed(291, height, sky, screenshot(screen, 32, 22, 227));

/** The whole screen on a panel that is higher than others. */
const wholeStep = (screen: Picture, height: number): Picture =>
  framed(291, height, ink.purpleMist, screenshot(screen, 22, (height - 329) / 2, 247));

/** A narrow phone, as high as the picture; its screen is 360 wide. */
const narrow = (width: number, height: number, ...art: Art[]): Picture => {
  // The picture's height in screen units: 221 high at 123 wide gives 221 * 360 / 123, about 647,
  // and 348 at 220 gives about 569. Art below that value is not seen.
  const bottom = (height * 360) / width;
  // Layers from back to front: black body, white screen with the art clipped to it, then the black
  // bar at the top. The clip lies 9 units inside the body on every side, so backgrounds can be
  // drawn over the full 360 without covering the rim. The scale wraps everything, so callers think
  // in screen units alone.
  return picture(
    width,
    height,
    `<g transform="scale(${width / 360})">${
      box(0, 0, 360, bottom, 40, ink.black) +
      cut(box(0, 0, 360, bottom, 0, ink.white) + art.join(""), boxPath(9, 9, 342, bottom - 18, 32)) +
      box(140, 18, 80, 11, 5.5, ink.black)
    }</g>`,
  );
};
/** One of two pictures side by side; 647 points of its screen are seen. */
const half = (...art: Art[]): Picture => narrow(123, 221, ...art);
/**
 * Runs down to y 680, past the 647 that half shows, so the lower rounded corners, which begin at
 * 652, never come into view. It starts at x 9 and is 342 wide, the same as the clipped screen.
 */
const lowerSheet = (y: number): Art => box(9, y, 342, 680 - y, 28, ink.white) + box(160, y + 12, 40, 5, 2.5, ink.grey4);

/** Where to press. */
const focus = ({ x, y, width, height }: Area, radius = 18): Art =>
  `<rect x="${x - 7}" y="${y - 7}" width="${width + 14}" height="${height + 14}" rx="${radius}" fill="none" stroke="${ink.red}" stroke-width="5"/>`;
/**
 * Button and ring take the same area, so they cannot drift apart. The ring lies 7 units outside on
 * each side: a button at (36, 546) of 288 × 62 gets a ring at (29, 539) of 302 × 76. Leave that
 * much room around it.
 */
const pressed = (area: Area, text: string, color: string = ink.purple): Art =>
  button(area, text, { color }) + focus(area);

/**
 * y is the upper edge of a row 72 high, and the sign sits on its middle at y + 36. A chosen row
 * changes its tint and also gets a ring that reaches 7 units above and below, so rows need a
 * larger gap than that. The callers set them 82 or 92 apart.
 */
const listRow = (y: number, sign: Art, text: string, detail: string, isChosen = false): Art =>
  card(30, y, 300, 72, isChosen ? ink.purpleMist : ink.grey1) +
  centred(sign, 68, y + 36, 46) +
  words(104, y + 27, 15, text, { color: ink.black, align: "start" }) +
  words(104, y + 49, 12, detail, { color: ink.grey8, align: "start", weight: "medium" }) +
  (isChosen ? focus({ x: 30, y, width: 300, height: 72 }, 24) : "");

/**
 * Here y is the middle of the entry and not its upper edge: the ring spans y - 20 to y + 20 before
 * its margin. The chosen entry has the ring in place of the dividing line, which would otherwise
 * show between it and the next one. Entries are set 56 apart.
 */
const menu = (y: number, name: SymbolName, text: string, isChosen = false): Art =>
  row(y, name, text) +
  place(symbol("chevronRight", ink.grey6, 2.2), 304, y - 9, 18) +
  (isChosen ? focus({ x: 32, y: y - 20, width: 296, height: 40 }) : line(`M36 ${y + 26}h288`, ink.grey3, 1.5));

// Walking a scooter home

const scooterCard = (y: number, points: string): Art =>
  lowerSheet(y) +
  box(32, y + 36, 100, 100, 20, ink.purpleMist) +
  centred(scooter(), 82, y + 86, 84) +
  words(150, y + 60, 22, "킥보드 X2048", { color: ink.black, align: "start" }) +
  words(150, y + 90, 16, "도보 2분", { color: ink.grey7, align: "start", weight: "medium" }) +
  label(186, y + 122, points, { size: 15, color: ink.black, background: ink.yellowSoft });

/**
 * The radius of 9.5 is half the height, which makes the ends fully round. The width does not
 * follow from the text, so it has to be chosen for each word.
 */
const tag = (width: number, text: string): Picture =>
  picture(width, 19, box(0, 0, width, 19, 9.5, ink.purple), words(width / 2, 9.5, 10.5, text, { color: ink.white }));

/**
 * One station scene for both lamp states, told apart by lamp colour, background and extra art.
 * Within this function said is the parameter, painted last over the lamp, and not the speech row
 * declared further down. An empty string adds nothing, as in the red state.
 */
const light = (color: string, pale: string, said: Art): Picture =>
  framed(
    110,
    110,
    pale,
    stand(station(), 50, 104, 78) + glow(82, 32, 24, ink.white) + circle(82, 32, 13, color) + said,
  );

/**
 * Most entries are phone screens made with half, so their coordinates run to 360 × 647. On
 * DOCK_ON1_2 the scanner is moved down by 70; the dark ground lies behind it, and a second dark
 * box from y 540 covers the foot of the screen. Where a pin or round button is to be pressed, a
 * ring circle is given by hand with the same x as its target, so both must move together.
 */
const dockOn: Pictures = {
  CIRCLE: picture(24, 24, ring(12, 12, 8.5, ink.leaf, 3.5)),
  CROSS: picture(24, 24, line("M5 5l14 14M19 5L5 19", ink.redDeep, 3.5)),
  DOCK_ON1_2: half(
    box(0, 0, 360, 647, 0, ink.grey10),
    `<g transform="translate(0 70)">${scanning()}</g>`,
    box(0, 540, 360, 120, 0, ink.grey10),
  ),
  DOCK_ON1_5: half(
    townMap(360, 647),
    scooterPin(96, 220, "", { height: 62 }),
    scooterPin(262, 320, "", { height: 62 }),
    here(176, 400),
    circle(180, 548, 50, ink.purple),
    centred(symbol("qr", ink.white, 2.2), 180, 548, 56),
    ring(180, 548, 62, ink.red, 6),
  ),
  DOCK_ON1_6: half(
    townMap(360, 647),
    scooterPin(82, 210, "", { height: 56 }),
    scooterPin(284, 470, "", { height: 56 }),
    here(112, 440),
    scooterPin(186, 340, "", { height: 96, color: ink.purpleDeep }),
    label(186, 216, "300P", { size: 22, color: ink.black, background: ink.yellowSoft }),
    ring(186, 284, 92, ink.red, 6),
  ),
  DOCK_ON1_7: half(
    townMap(360, 647),
    scooterPin(180, 250, "", { height: 84 }),
    scooterCard(370, "300P"),
    pressed({ x: 36, y: 546, width: 288, height: 62 }, "zuva"),
  ),
  DOCK_ON1_FOOTER_HEADING: tag(47, "TIP!"),
  DOCK_ON2: framed(
    291,
    252,
    ink.white,
    outdoors(291, 252, { ground: 168, roofs: 70 }) +
      trees(172, [
        [30, 64],
        [206, 52],
      ]) +
      road(291, 206, 46) +
      stand(station(), 240, 204, 86) +
      place(walker(), 34, 82, 136) +
      label(146, 30, "3:00", { size: 15, background: ink.black }),
  ),
  DOCK_ON3_1: framed(
    252,
    187,
    ink.white,
    outdoors(252, 187, { ground: 126, roofs: 54 }) +
      parkedRow(52, 164, 88, [ink.purple, ink.lime]) +
      sparkles([
        [36, 34, 18],
        [214, 40, 16, ink.purple],
      ]),
  ),
  DOCK_ON3_2: light(ink.leafSoft, ink.limePale, sparkles([[22, 22, 16, ink.leaf]])),
  DOCK_ON3_3: light(ink.redDeep, ink.redPale, ""),
  DOCK_ON3_HEADING: tag(41, "체크"),
  DOCK_ON4_1: narrow(
    220,
    348,
    title(92, "zuva 성공!", { size: 30 }),
    note(128, "길거리 정리에 도움이 되었어요", { size: 16 }),
    box(34, 158, 292, 214, 24, ink.purpleMist),
    parkedRow(104, 350, 112, [ink.purple, ink.lime]),
    centred(coin(), 92, 424, 62, -8),
    words(212, 424, 36, "+300P", { color: ink.purple }),
    button({ x: 36, y: 480, width: 288, height: 58 }, "확인"),
    sparkles([
      [66, 190, 26],
      [296, 196, 22, ink.purple],
    ]),
  ),
  DOCK_ON5_3: half(
    townMap(360, 647),
    glow(180, 290, 120, ink.yellowPale),
    scooterPin(180, 368, "", { height: 152, color: ink.yellow }),
    label(180, 470, "황금 킥보드 생성!", { size: 25, color: ink.black, background: ink.yellowSoft }),
    sparkles([
      [72, 196, 40],
      [292, 172, 34],
    ]),
  ),
  DOCK_ON5_4: half(
    box(0, 0, 360, 647, 0, ink.yellowPale),
    label(180, 110, "최대 3,000P", { size: 30, color: ink.black, background: ink.white }),
    glow(180, 300, 140, ink.yellowSoft),
    centred(goldenScooter(), 180, 290, 230),
    actor({ mood: "love", arms: "up" }, 180, 610, 170),
    centred(coin(), 64, 470, 62, -12),
    centred(coin(), 298, 478, 56, 12),
  ),
  DOCK_ON5_5: half(
    townMap(360, 647),
    scooterPin(110, 250, "", { height: 62 }),
    scooterPin(270, 340, "", { height: 62 }),
    here(160, 420),
    pressed({ x: 86, y: 530, width: 188, height: 62 }, "현황목록", ink.black),
  ),
  DOCK_ON5_6: half(
    title(92, "zuva 현황", { size: 28 }),
    [0, 1, 2, 3]
      .map((index) => {
        // Cards are 98 high and start every 116 units, at 140, 256, 372 and 488. The last ends at
        // 586, still within the 647 that half shows; a fifth would start at 604 and be cut off.
        const y = 140 + index * 116;
        // Odd rows get the leaf colour and even rows purple, so neighbouring scooters differ.
        return (
          card(26, y, 308, 98, ink.grey1) +
          centred(scooter(index % 2 ? ink.leaf : ink.purple), 78, y + 49, 70) +
          words(128, y + 36, 20, "주차 완료", { color: ink.black, align: "start" }) +
          words(128, y + 66, 19, "+300P", { color: ink.purple, align: "start" })
        );
      })
      .join(""),
  ),
};

// Renting one

const onStreet: Art = scooterPin(92, 176, "") + scooterPin(268, 248, "", { color: ink.leaf });
/**
 * The action comes in as finished markup and is painted last, on top of the sheet. Since the label
 * is centred at y 308, the action has to start below it, as the button at 344 does; the pin
 * belonging to the sheet must stay above 196, or the sheet covers it.
 */
const rentalSheet = (action: Art): Art =>
  sheetFrom(196) +
  box(32, 226, 96, 96, 18, ink.purpleMist) +
  centred(scooter(), 80, 274, 82) +
  words(146, 252, 18, "킥보드 X2048", { color: ink.black, align: "start" }) +
  words(146, 278, 13, "도보 2분 · 배터리 92%", { color: ink.grey7, align: "start", weight: "medium" }) +
  label(184, 308, "분당 180원", { size: 11, color: ink.purple, background: ink.purplePale }) +
  action;

/**
 * On RENTAL1_1 the ring repeats the filter box's numbers by hand. Its radius of 28 is the box's 21
 * plus the 7 units of distance, which keeps the two outlines parallel round the corners. Buttons
 * end at y 420 at the latest, because step shows just the upper part of a screen and would cut
 * anything lower. The last picture changes the panel colour and leaves height at its default.
 */
const rental: Pictures = {
  RENTAL1_1: step(
    onPhone(
      kickboardMap("빌려타기", onStreet, spotPin("station", 176, 178, 46), here(156, 290)),
      box(238, 354, 92, 42, 21, ink.white),
      centred(symbol("filter", ink.black, 2.2), 262, 375, 20),
      words(296, 375, 15, "필터", { color: ink.black, weight: "medium" }),
      focus({ x: 238, y: 354, width: 92, height: 42 }, 28),
    ),
  ),
  RENTAL2_1: step(
    onPhone(
      townMap(360, 480),
      onStreet,
      here(118, 344),
      scooterPin(190, 316, "", { height: 86, color: ink.purpleDeep }),
      ring(190, 268, 66, ink.red, 5),
    ),
  ),
  RENTAL3_1: step(
    onPhone(
      townMap(360, 480),
      scooterPin(180, 156, "", { height: 70 }),
      rentalSheet(pressed({ x: 36, y: 344, width: 288, height: 54 }, "빌려타기")),
    ),
  ),
  RENTAL4_1: step(
    onPhone(
      box(0, 0, 360, 92, 0, ink.leaf),
      words(180, 58, 20, "킥보드 브랜드 앱", { color: ink.white }),
      listRow(112, helmet(), "헬멧 착용", "안전을 위해 꼭 써 주세요"),
      listRow(194, barrier(), "보도 주행 금지", "자전거 도로로 달려 주세요"),
      listRow(276, mascot({ mood: "happy", arms: "none", legs: "none" }), "한 명만 탑승", "둘이 타면 위험해요"),
      button({ x: 36, y: 366, width: 288, height: 54 }, "대여하기", { color: ink.leaf }),
    ),
    { sky: ink.limePale },
  ),
};

// Checking in

const way = line("M92 330Q110 250 176 240T262 176", ink.purple, 7, "1 14");

/**
 * The first and last steps show tutorial screens unchanged, so editing those alters this section
 * as well. On CHECK_IN2 the way is painted before pin and mascot, which cover its ends: it stops
 * at (262, 176) and the pin stands at (264, 172). On CHECK_IN3 the position mark and the pin share
 * (180, 150), which is what shows the arrival.
 */
const checkIn: Pictures = {
  CHECK_IN1: step(tutorials.TUTORIAL_CHECK_IN1),
  CHECK_IN2: step(
    onPhone(
      townMap(360, 480),
      way,
      spotPin("shared", 264, 172, 96),
      actor({ mood: "happy", legs: "walk", arms: "wave" }, 96, 384, 128),
      label(264, 204, "우리 동네 공원", { size: 14, color: ink.black, background: ink.white }),
    ),
  ),
  CHECK_IN3: step(
    onPhone(
      townMap(360, 480),
      here(180, 150),
      spotPin("shared", 180, 150, 88),
      sheetFrom(226),
      title(270, "우리 동네 공원"),
      note(300, "스팟에 도착했어요"),
      pressed({ x: 36, y: 334, width: 288, height: 56 }, "체크인"),
    ),
  ),
  CHECK_IN4: step(tutorials.TUTORIAL_CHECK_IN5),
};

// The kinds of spot

const arrival = (kind: "personal" | "shared", name: string): Picture =>
  onPhone(
    townMap(360, 480),
    glow(180, 170, 84, ink.white),
    spotPin(kind, 196, 190, 108),
    actor({ mood: "happy", arms: "up" }, 116, 262, 96),
    sheetFrom(284),
    title(322, name, { size: 18 }),
    pressed({ x: 36, y: 350, width: 288, height: 52 }, "체크인"),
  );

/**
 * Face and bubble share the middle line at y + 28, half of the bubble's 56. Passing undefined as
 * the colour sets none and leaves the choice to mascot. The callers place the rows 74 apart, so 18
 * units stay free between bubbles.
 */
const said = (y: number, color: { body: string; shade: string } | undefined, text: string): Art =>
  centred(mascot({ mood: "happy", arms: "none", legs: "none", color }), 58, y + 28, 50) +
  card(94, y, 236, 56, ink.grey2) +
  words(112, y + 28, 14, text, { color: ink.grey10, align: "start", weight: "medium" });

/**
 * The personal and the shared arrival come from one function, so their layout stays the same and
 * just the pin and the name differ. On the ranking screen the coloured band ends at y 232 and the
 * first row starts at 262; the label at 226 is painted after the mascot and lies across the band's
 * lower edge.
 */
const suggestFarm: Pictures = {
  SPOT_GUIDE_PERSONAL1: step(tutorials.TUTORIAL_PERSONAL_SPOT5),
  SPOT_GUIDE_PERSONAL2: step(arrival("personal", "우리 집")),
  SPOT_GUIDE_PERSONAL3: step(
    onPhone(
      centred(checkBadge(ink.purple), 180, 96, 76),
      title(160, "체크인 성공!"),
      box(110, 186, 140, 44, 22, ink.yellowPale),
      centred(coin(), 140, 208, 26),
      words(192, 208, 17, "+10P", { color: ink.black }),
      words(40, 262, 14, "오늘의 한 줄", { color: ink.grey8, align: "start" }),
      box(36, 280, 288, 92, 16, ink.grey2),
      words(56, 312, 14, "노을이 예쁜 저녁이었어요", { color: ink.grey10, align: "start", weight: "medium" }),
      centred(symbol("pencil", ink.purple, 2.2), 298, 346, 24),
    ),
  ),
  SPOT_GUIDE_SHARED1: step(
    onPhone(
      checkInMap(
        "동네 스팟",
        spotPin("shared", 92, 216, 62),
        spotPin("shared", 266, 240, 62),
        spotPin("shared", 214, 384, 62),
        here(150, 316),
      ),
    ),
  ),
  SPOT_GUIDE_SHARED2: step(arrival("shared", "우리 동네 공원")),
  SPOT_GUIDE_SHARED3: step(
    onPhone(
      title(66, "우리 동네 공원"),
      box(116, 88, 128, 38, 19, ink.yellowPale),
      centred(coin(), 144, 107, 23),
      words(192, 107, 15, "+20P", { color: ink.black }),
      said(150, friend, "벚꽃이 활짝 폈어요"),
      said(224, neighbour, "저도 방금 다녀왔어요!"),
      said(298, undefined, "내일 같이 산책해요"),
      centred(heart(), 306, 378, 30),
    ),
  ),
  SPOT_GUIDE_SHARED4: step(
    onPhone(
      box(0, 0, 360, 232, 0, ink.purplePale),
      title(62, "체크인 랭킹", { size: 19 }),
      centred(mascot({ mood: "happy", wears: "crown", arms: "up" }), 180, 146, 128),
      label(180, 226, "1위 · 스팟 주인", { size: 14, background: ink.yellow, color: ink.black }),
      listRow(262, mascot({ mood: "happy", arms: "none", legs: "none", color: friend }), "2위", "체크인 18회"),
      listRow(344, mascot({ mood: "happy", arms: "none", legs: "none", color: neighbour }), "3위", "체크인 15회"),
    ),
  ),
};

/**
 * The numbers given to wholeStep are panel heights: 365 leaves (365 - 329) / 2 = 18 above the
 * screen and 362 leaves 16.5. The menu screen uses a panel of 267 instead of 300, which cuts the
 * screen higher up because its last entry sits at y 354. On the third step the two arrows start 64
 * units to either side of x 180, the pin's position, so they must be moved with it.
 */
const createSharedSpot: Pictures = {
  CREATE_SHARED_SPOT1_1: wholeStep(tutorials.TUTORIAL_SHARED_SPOT1, 365),
  CREATE_SHARED_SPOT2_1: step(
    onPhone(
      title(66, "내정보", { size: 20 }),
      centred(mascot({ mood: "happy", arms: "none", legs: "none" }), 66, 122, 58),
      words(108, 122, 17, "여의도산책러", { color: ink.black, align: "start" }),
      menu(186, "pin", "내 스팟"),
      menu(242, "flag", "동네 스팟 개설하기", true),
      menu(298, "gift", "교환함"),
      menu(354, "coupon", "쿠폰함"),
    ),
    { height: 267 },
  ),
  CREATE_SHARED_SPOT3: step(
    onPhone(
      townMap(360, 480),
      here(120, 330),
      spotPin("shared", 180, 236, 104),
      line("M116 250h-30M86 250l10-9M86 250l10 9M244 250h30M274 250l-10-9M274 250l-10 9", ink.purpleDeep, 6),
      pressed({ x: 36, y: 346, width: 288, height: 52 }, "이 위치로 설정"),
    ),
  ),
  CREATE_SHARED_SPOT4_1: wholeStep(tutorials.TUTORIAL_SHARED_SPOT4, 362),
};

// Spending points

const rewardPage = (chosen: "coupon" | "badge"): Picture =>
  onPhone(
    title(64, "리워드"),
    box(30, 90, 300, 96, 20, ink.purple),
    words(54, 122, 13, "보유 포인트", { color: ink.purplePale, align: "start", weight: "medium" }),
    words(54, 154, 27, "12,300P", { color: ink.white, align: "start" }),
    centred(coin(), 286, 138, 54),
    listRow(208, coupon(), "모바일 쿠폰 교환", "편의점, 커피, 빵집", chosen === "coupon"),
    listRow(300, star(), "배지 교환", "스페셜 배지를 굿즈로", chosen === "badge"),
  );

/**
 * Turns an index into a cell of three columns, counted row by row: index 4 gives column 1 and row
 * 1, so x 30 + 104 = 134 and y 158 + 124 = 282. The third column ends at 330, as far from the
 * right edge as the first is from the left. Two rows are the limit: index 6 would start at y 406
 * and end at 514, below a screen of 480.
 */
const tileAt = (index: number): Area => ({
  x: 30 + (index % 3) * 104,
  y: 158 + Math.floor(index / 3) * 124,
  width: 92,
  height: 108,
});
/**
 * Signs and names are matched by position, so both lists need the same length and order. chosen
 * counts from 0, and a number outside the list would leave every tile unmarked. Each ring is
 * painted with its own tile, before the next ones: it reaches 9.5 units out, 7 plus half of its
 * stroke of 5, and the columns are 12 apart. A narrower gap would let the next tile cover part of
 * it.
 */
const chosenOf = (signs: Art[], names: string[], chosen: number): Art =>
  signs
    .map((sign, index) => {
      const area = tileAt(index);
      return (
        card(area.x, area.y, area.width, area.height, index === chosen ? ink.purpleMist : ink.grey1) +
        centred(sign, area.x + 46, area.y + 42, 58) +
        words(area.x + 46, area.y + 88, 13, names[index], { color: ink.grey10 }) +
        (index === chosen ? focus(area, 24) : "")
      );
    })
    .join("");

/**
 * The lid follows the body and overlaps it by 4 units, from y 30 to 34, so no gap opens between
 * them; the white band goes over both colours last.
 */
const cup: Art =
  box(24, 30, 52, 62, 10, ink.yellowSoft) + box(18, 20, 64, 14, 7, ink.grey9) + box(24, 50, 52, 20, 0, ink.white);

/**
 * Passed straight to map, which also hands over an index and the array; taking one parameter keeps
 * those out. A key that badges does not hold would make the destructuring throw while the module
 * loads, so renaming a badge there means renaming it here.
 */
const badgeSign = (key: string): Art => {
  const { width, height, art } = badges[key];
  // A nested svg brings a badge of any size onto the grid of 100 that centred scales from. The
  // viewBox is the badge's own size, so its art needs no change, and one that is not square is
  // fitted whole and centred, not stretched.
  return `<svg width="100" height="100" viewBox="0 0 ${width} ${height}">${art}</svg>`;
};

/**
 * y is the line of the name, and the input box follows from y + 14 to y + 60 with its text on the
 * middle at y + 37. The address screen sets fields 84 apart, so the third, at 280, ends at 340 and
 * clears the button at 366.
 */
const field = (y: number, name: string, text: string): Art =>
  words(40, y, 13, name, { color: ink.grey7, align: "start" }) +
  box(36, y + 14, 288, 46, 14, ink.grey2) +
  words(54, y + 37, 14, text, { color: ink.black, align: "start", weight: "medium" });

/**
 * The coupon and badge routes start on the same reward page, with the ring on another row. On
 * POINT_GUIDE2 the filter and the grid each mark index 1, but they are separate numbers and do not
 * follow each other. On POINT_GUIDE4 greyed wraps the whole last row, sign and text together, to
 * set the used coupon apart from the two that still work.
 */
const point: Pictures = {
  POINT_GUIDE1: step(rewardPage("coupon")),
  POINT_GUIDE2: step(
    onPhone(
      title(64, "모바일 쿠폰 교환"),
      ["전체", "5천원", "1만원"]
        .map(
          (text, index) =>
            box(30 + index * 84, 92, 74, 36, 18, index === 1 ? ink.black : ink.grey2) +
            words(67 + index * 84, 110, 13, text, { color: index === 1 ? ink.white : ink.grey9 }),
        )
        .join(""),
      chosenOf(
        [store(ink.leaf), cup, store(ink.red), gift(), store(ink.yellow), coupon()],
        ["편의점", "커피", "빵집", "선물", "외식", "상품권"],
        1,
      ),
    ),
  ),
  POINT_GUIDE3: step(
    onPhone(
      box(0, 0, 360, 214, 0, ink.yellowPale),
      centred(cup, 180, 130, 150),
      title(248, "따뜻한 커피 한 잔"),
      words(180, 286, 24, "4,500P", { color: ink.purple }),
      pressed({ x: 36, y: 330, width: 288, height: 56 }, "교환하기"),
    ),
  ),
  POINT_GUIDE4: step(
    onPhone(
      title(64, "교환함"),
      note(92, "내 정보 > 교환함"),
      listRow(122, cup, "따뜻한 커피 한 잔", "사용할 수 있어요", true),
      listRow(214, store(ink.leaf), "편의점 5천원권", "사용할 수 있어요"),
      greyed(listRow(306, gift(), "달콤한 케이크", "사용했어요")),
    ),
  ),
  BADGE_GUIDE1: step(rewardPage("badge")),
  BADGE_GUIDE2: step(
    onPhone(
      title(64, "배지 교환"),
      note(96, "굿즈로 바꿀 배지를 골라 주세요"),
      note(126, "스페셜 배지 6개", { color: ink.purple }),
      chosenOf(
        [
          "BADGE_WELCOME_ACTIVE",
          "BADGE_EXPLORER_ACTIVE",
          "BADGE_GOOD_FARMER_ACTIVE",
          "BADGE_SHARE_ACTIVE",
          "BADGE_MOUNT_ACTIVE",
          "BADGE_SWEET_MANIA_ACTIVE",
        ].map(badgeSign),
        ["환영", "탐험가", "농부", "나눔", "정리왕", "달콤"],
        1,
      ),
    ),
  ),
  BADGE_GUIDE3: step(
    onPhone(
      title(64, "배송지 입력"),
      field(112, "받는 사람", "여의도산책러"),
      field(196, "주소", "한강로 12"),
      field(280, "연락처", "010-0000-0000"),
      button({ x: 36, y: 366, width: 288, height: 54 }, "신청하기"),
    ),
  ),
  BADGE_GUIDE4: step(
    onPhone(
      box(0, 0, 360, 480, 0, ink.purplePale),
      clouds([
        [60, 300, 70],
        [300, 260, 84],
      ]),
      card(24, 62, 312, 84, ink.white, 22),
      centred(bell(), 64, 104, 46),
      words(100, 92, 15, "배송이 시작되었어요", { color: ink.black, align: "start" }),
      words(100, 116, 12, "신청한 배지 굿즈가 출발했어요", { color: ink.grey8, align: "start", weight: "medium" }),
      centred(gift(), 250, 340, 108, 6),
      actor({ mood: "love", arms: "up" }, 142, 408, 178),
    ),
  ),
};

// Riding one to a station

const dockOff: Pictures = {
  DOCK_OFF1: framed(
    291,
    300,
    ink.white,
    outdoors(291, 300, { ground: 198, roofs: 84 }) +
      parkedRow(74, 258, 108, [ink.purple, ink.lime]) +
      centred(placePin(placeSign("station"), ink.blueDeep), 74, 92, 66),
  ),
  DOCK_OFF2: step(
    onPhone(
      box(0, 0, 360, 480, 0, ink.bluePale),
      card(24, 62, 312, 88, ink.white, 22),
      centred(speech(), 64, 106, 50),
      words(100, 94, 15, "주차가 확인되었어요", { color: ink.black, align: "start" }),
      words(100, 118, 12, "룰렛을 돌리고 포인트를 받으세요", { color: ink.grey8, align: "start", weight: "medium" }),
      parkedRow(84, 360, 140, [ink.purple, ink.yellow]),
      focus({ x: 24, y: 62, width: 312, height: 88 }, 28),
    ),
  ),
  DOCK_OFF3: framed(
    291,
    300,
    ink.purplePale,
    centred(rouletteWheel, 146, 124, 210) +
      actor({ mood: "happy", arms: "up" }, 62, 290, 92) +
      centred(coin(), 232, 250, 56, 12) +
      label(146, 262, "최대 3,000P", { size: 14, color: ink.black, background: ink.yellow }),
  ),
};

/** By the section that shows them. */
export const howToGuide: Record<string, Pictures> = {
  CheckInSection: checkIn,
  CreateSharedSpot: createSharedSpot,
  DockOffSection: dockOff,
  DockOnSection: dockOn,
  PointSection: point,
  RentalSection: rental,
  SuggestFarmSection: suggestFarm,
};
