/*
 * Builds the tutorial guides' pictures as SVG text and gathers them by catalogue key into the one
 * exported table. Three kinds of canvas are used: round-backed covers, the small character that
 * looks out from behind a bubble, and phone screens laid out in 360 × 480 points. Small helpers
 * draw what several pages repeat, and the tables call them with positions in the points of their
 * canvas. Everything runs once on import, so a helper has to stand above the first table that
 * calls it. Art is joined in argument order, so a later piece covers an earlier one. The final
 * merge lets a later family silently replace an equal key of an earlier one.
 */
import {
  type Art,
  box,
  boxPath,
  checkBadge,
  circle,
  clockFace,
  coin,
  coinBadge,
  crown,
  cut,
  handFlag,
  house,
  ink,
  line,
  mapPin,
  mascot,
  type MascotLook,
  move,
  picture,
  type Picture,
  type Pictures,
  place,
  placeSign,
  solidSymbol,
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
  popup,
  row,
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
  building,
  centred,
  friend,
  glow,
  label,
  neighbour,
  outdoors,
  placePin,
  rider,
  sparkles,
  stand,
  sun,
  trees,
  walker,
} from "./scenery";

// The guides' covers stand on purple, 375 × 360

const cover = (...art: Art[]): Picture =>
  picture(375, 360, circle(188, 190, 158, ink.purpleSoft), circle(188, 190, 134, ink.purpleMist), art.join(""));

/**
 * Arguments run from back to front over the two pale circles that `cover` lays down first, with
 * the sparkles last so that nothing hides them. In the second cover the flag ends up in the raised
 * hand because `arms: "wave"` makes `mascot` place what it holds high. In the third the two
 * friends stand at 82 and 294, 106 to either side of the middle figure at 188, and are drawn after
 * it, so they overlap its edges.
 */
const covers: Pictures = {
  TUTORIAL_GUIDE_COVER1: cover(
    stand(house(ink.white, ink.yellow), 236, 322, 172),
    actor({ mood: "happy", arms: "up" }, 128, 334, 160),
    centred(placePin(placeSign("personal"), ink.leafSoft), 252, 92, 92),
    sparkles([
      [64, 92, 26],
      [330, 150, 20, ink.lime],
    ]),
  ),
  TUTORIAL_GUIDE_COVER2: cover(
    centred(placePin(placeSign("shared", ink.red), ink.red), 250, 180, 170),
    actor({ mood: "happy", legs: "walk", arms: "wave", holds: handFlag(ink.lime) }, 146, 334, 192),
    sparkles([
      [70, 96, 26],
      [328, 84, 22, ink.lime],
      [310, 290, 18],
    ]),
  ),
  TUTORIAL_GUIDE_COVER3: cover(
    centred(placePin(placeSign("shared"), ink.lime), 188, 118, 156),
    actor({ mood: "happy", arms: "up" }, 188, 338, 138),
    actor({ mood: "laugh", arms: "up", color: friend }, 82, 326, 112),
    actor({ mood: "happy", arms: "up", color: neighbour }, 294, 326, 112),
    sparkles([
      [60, 110, 22],
      [318, 96, 26],
    ]),
  ),
  TUTORIAL_GUIDE_COVER4: cover(
    stand(station(ink.yellow), 274, 326, 150),
    place(walker(), 42, 142, 196),
    sparkles([
      [78, 92, 24],
      [208, 84, 20, ink.lime],
      [334, 128, 18],
    ]),
  ),
  TUTORIAL_GUIDE_COVER5: cover(
    line("M18 214h56M6 250h48M26 286h40", ink.white, 8),
    place(rider({ color: ink.yellow }), 66, 74, 260),
    centred(clockFace(ink.red), 318, 86, 64, 10),
    sparkles([
      [58, 92, 24],
      [214, 48, 18, ink.lime],
    ]),
  ),
};

// The guide character looks out from behind the bubble, 150 × 110

const guide = (look: MascotLook, extra: Art = "") =>
  picture(150, 110, place(mascot({ legs: "none", ...look }), 14, 4, 118), extra);

/**
 * `guide` sets `legs: "none"` before it spreads the look, so an entry could still bring its own
 * legs. The 118-point square starts at y 4 and reaches past the 110-point canvas, but the round
 * body ends at 87 of its 100 units: 4 + 87 × 1.18 is about 107, so it just fits, while standing
 * feet would be cut off. The sparkles of the sixth entry are in canvas points, not in the mascot's
 * units.
 */
const characters: Pictures = {
  TUTORIAL_GUIDE_GRAPE1: guide({ mood: "smile", arms: "wave" }),
  TUTORIAL_GUIDE_GRAPE2: guide({ mood: "smile", wears: "glasses", arms: "forward" }),
  TUTORIAL_GUIDE_GRAPE3: guide({ mood: "happy", wears: "cap", arms: "wave" }),
  TUTORIAL_GUIDE_GRAPE4: guide({ mood: "surprised", arms: "up" }),
  TUTORIAL_GUIDE_GRAPE5: guide({ mood: "wink", arms: "hips" }),
  TUTORIAL_GUIDE_GRAPE6: guide(
    { mood: "happy", arms: "up" },
    sparkles([
      [14, 26, 16],
      [140, 22, 13, ink.lime],
    ]),
  ),
  TUTORIAL_GUIDE_GRAPE7: guide({ mood: "love", wears: "crown", arms: "up" }),
};

// Checking in

const places = (height = 50): Art =>
  spotPin("store", 76, 330, height * 0.9) +
  spotPin("shared", 306, 316, height * 0.9) +
  spotPin("personal", 222, 372, height * 0.9);
/**
 * The place is fixed and only the height varies, so the pin keeps its spot from page to page while
 * its size tells which one the lesson is about: 66 on the page about it, 44 when the shared pin
 * has its turn.
 */
const myPin = (height: number) => spotPin("personal", 131, 200, height);
/**
 * The shared counterpart, fixed in the same way. The fourth check-in page doesn't use it, as its
 * shared pin stands elsewhere, next to the visitor.
 */
const ourPin = (height: number) => spotPin("shared", 243, 186, height);

const pointBar = (y: number, text: string): Art =>
  box(60, y, 240, 44, 22, ink.yellowPale) +
  centred(coin(), 92, y + 22, 26) +
  words(192, y + 22, 15, text, { color: ink.black });

/**
 * `x` and `y` are the middle of the disc and `size` its diameter. The berry's body is centred at
 * 54 of its 100 units, so at 0.86 of the size it would hang about 3.4% too low, which the lift of
 * 4% makes up for. A stamp not yet earned is only the grey disc.
 */
const stamp = (x: number, y: number, size: number, isDone: boolean): Art =>
  circle(x, y, size / 2, isDone ? ink.purplePale : ink.grey2) +
  (isDone ? centred(mascot({ mood: "happy", arms: "none", legs: "none" }), x, y - size * 0.04, size * 0.86) : "");

/**
 * What `shade` dims depends on where it stands among the arguments: pins before it fall back, the
 * one after it stays bright. The second page therefore lists our pin, shade, glow, my pin, and the
 * third swaps the two pins. The `replaceAll` there edits the glow's SVG text to make it
 * translucent; it relies on the glow being made of `<circle` tags without an opacity of their own,
 * since a repeated attribute is malformed XML. On the last page `index < 3` fills three of the
 * five stamps.
 */
const checkIns: Pictures = {
  TUTORIAL_CHECK_IN1: onPhone(checkInMap("전체 스팟", places(), myPin(52), ourPin(48), here(180, 268))),
  TUTORIAL_CHECK_IN2: onPhone(
    checkInMap(
      "전체 스팟",
      places(),
      ourPin(44),
      shade(0.25),
      glow(131, 172, 46, ink.white).replaceAll("<circle", '<circle opacity="0.7"'),
      myPin(66),
    ),
    label(54, 172, "나만의 집", { size: 13, color: ink.black, background: ink.white }),
  ),
  TUTORIAL_CHECK_IN3: onPhone(
    checkInMap("전체 스팟", places(), myPin(44), shade(0.25), ourPin(58)),
    sheetFrom(296),
    title(334, "동네 스팟 체크인 랭킹", { size: 16 }),
    [3, 1, 2]
      .map((rank) => {
        // The lookup sets the places as on a podium: first in the middle, second left, third
        // right. The order of the list therefore doesn't decide who stands where. The cast drops
        // the undefined case, so a rank added to the list needs an entry here too, or its
        // coordinates break without a type error.
        const x = { 1: 180, 2: 88, 3: 272 }[rank] as number;
        const size = rank === 1 ? 76 : 58;
        // The crown comes after the head so that it lies on top of it. Rank 1 passes no colour and
        // so keeps the mascot's own purple.
        return (
          centred(
            mascot({
              mood: "happy",
              arms: "none",
              legs: "none",
              color: rank === 2 ? friend : rank === 3 ? neighbour : undefined,
            }),
            x,
            408,
            size,
          ) +
          (rank === 1 ? centred(crown(), 180, 364, 26) : "") +
          label(x, 448, `${rank}위`, { size: 10, background: rank === 1 ? ink.yellow : ink.grey6 })
        );
      })
      .join(""),
  ),
  TUTORIAL_CHECK_IN4: onPhone(
    checkInMap("전체 스팟", places(44), myPin(44), spotPin("shared", 190, 262, 62), here(176, 282)),
    circle(180, 396, 44, ink.white),
    circle(180, 396, 39, ink.purple),
    centred(solidSymbol("flag", ink.white), 181, 396, 40),
  ),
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

// Making a place of one's own

const pickPlace = (field: Art, ...art: Art[]): Picture =>
  onPhone(townMap(360, 480), field, ...art, button({ x: 36, y: 410, width: 288, height: 48 }, "이 위치로 설정"));

/**
 * `create` and `photo` must arrive already placed in screen points, as nothing is moved here. The
 * photo belongs over the 140 × 140 square at 110, 104, either through `asPhoto` or centred near
 * 180, 174. The camera button is drawn after it because it overlaps the photo's lower right
 * corner.
 */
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

/** Art of 140 × 140 in the place of the form's photo. */
const asPhoto = (art: Art): Art => move(cut(art, boxPath(0, 0, 140, 140, 28)), 110, 104);

/**
 * Drawn in its own 140 × 140 space, unlike the screens around it; `asPhoto` then clips it to the
 * same 28-point corners as the form's square and moves it there. Coordinates here stay within 0 to
 * 140, since the clip cuts off what lies beyond.
 */
const park: Art = asPhoto(
  outdoors(140, 140, { ground: 92, roofs: 0, sky: ink.bluePale }) +
    sun(108, 30, 11) +
    trees(96, [
      [34, 66],
      [112, 52],
    ]) +
    stand(station(ink.purple), 72, 118, 0),
);

/**
 * The first page lays its 30 stamps in six columns and five rows: the remainder of index / 6 gives
 * the column, the whole part the row. Index 29 lands at 52 + 5 × 51 = 307 and 112 + 4 × 46 = 296,
 * so the last row ends at 316, clear of the panel that begins at 344. More rows would run into
 * that panel.
 */
const sharedSpots: Pictures = {
  TUTORIAL_SHARED_SPOT1: onPhone(
    title(62, "체크인 스탬프 30개", { size: 19 }),
    Array.from({ length: 30 }, (_, index) =>
      stamp(52 + (index % 6) * 51, 112 + Math.floor(index / 6) * 46, 40, true),
    ).join(""),
    box(28, 344, 304, 92, 20, ink.purpleMist),
    centred(crown(), 62, 389, 34),
    words(86, 380, 13, "동네 스팟", { color: ink.grey8, align: "start", weight: "medium" }),
    words(86, 400, 14, "생성권 1회", { color: ink.black, align: "start" }),
    button({ x: 176, y: 364, width: 112, height: 50 }, "만들기"),
  ),
  TUTORIAL_SHARED_SPOT2: pickPlace(
    searchField(target(15, 10, 80, 10), "주소로 검색해 보세요"),
    spotPin("shared", 180, 268, 84),
    line("M126 286h-26M100 286l9-8M100 286l9 8M234 286h26M260 286l-9-8M260 286l-9 8", ink.purpleDeep, 5),
  ),
  TUTORIAL_SHARED_SPOT3: form(button(target(8, 65, 22, 8), "만들기", { radius: 19 }), park, "우리 동네 공원"),
  TUTORIAL_SHARED_SPOT4: onPhone(
    townMap(360, 480),
    popup(56, 382),
    title(100, "동네 스팟이 만들어졌어요!", { size: 18 }),
    glow(180, 208, 82, ink.purplePale),
    centred(placePin(placeSign("shared")), 180, 204, 140),
    actor({ mood: "happy", arms: "up" }, 92, 332, 82),
    actor({ mood: "happy", arms: "up", color: friend }, 268, 332, 82),
    note(352, "2주에 한 번 만들 수 있어요"),
    button({ x: 72, y: 374, width: 216, height: 44 }, "스팟 보러 가기"),
  ),
  TUTORIAL_SHARED_SPOT5: onPhone(
    box(0, 0, 360, 250, 0, ink.purplePale),
    glow(180, 146, 72, ink.yellowPale),
    centred(mascot({ mood: "happy", wears: "crown", arms: "up" }), 180, 142, 150),
    label(180, 232, "스팟 주인", { size: 15 }),
    [friend, neighbour, { body: ink.limeDeep, shade: ink.leaf }]
      .map((color, index) => {
        // The middle line of each row: 292, 350 and 408. Cards 50 high at steps of 58 leave gaps
        // of 8, and the last one ends at 434.
        const y = 292 + index * 58;
        // The card goes first as the ground for the rest. Each colour is a pair of body and shade,
        // as `mascot` needs both.
        return (
          card(30, y - 24, 300, 50, ink.grey1, 16) +
          centred(mascot({ mood: "happy", arms: "none", legs: "none", color }), 60, y, 40) +
          words(92, y, 14, "이웃이 체크인했어요", { color: ink.grey9, align: "start", weight: "medium" }) +
          centred(coinBadge(), 300, y, 28)
        );
      })
      .join(""),
  ),
};

/**
 * The fourth page draws the purple outline separately over the search field, so both must keep the
 * same rectangle. Its dividers lie halfway between rows 52 apart (152 and 204 give 178), with none
 * after the last. On the seventh page each entry mixes text and numbers, so TypeScript sees every
 * part as either one; `Number` and `String` settle the type without changing the value.
 */
const personalSpots: Pictures = {
  TUTORIAL_PERSONAL_SPOT1: onPhone(
    checkInMap("내 스팟", spotPin("personal", 131, 232, 56), spotPin("personal", 262, 322, 56), here(180, 300)),
  ),
  TUTORIAL_PERSONAL_SPOT2: onPhone(
    checkInMap("내 스팟", spotPin("personal", 131, 232, 56), here(180, 300)),
    box(212, 402, 104, 42, 21, ink.white),
    centred(symbol("plus", ink.black, 2.2), 232, 423, 18),
    words(274, 423, 14, "스팟 추가", { color: ink.black, weight: "medium" }),
  ),
  TUTORIAL_PERSONAL_SPOT3: pickPlace(
    searchField({ x: 54, y: 58, width: 252, height: 46 }, "한강로 12"),
    spotPin("personal", 180, 268, 88),
    line("M126 286h-26M100 286l9-8M100 286l9 8M234 286h26M260 286l-9-8M260 286l-9 8", ink.leaf, 5),
  ),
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
  TUTORIAL_PERSONAL_SPOT5: form(
    button(target(5, 65, 22, 8), "만들기", { radius: 19 }),
    centred(house(ink.white, ink.purple), 180, 172, 112),
    "우리 집",
  ),
  TUTORIAL_PERSONAL_SPOT6: onPhone(
    townMap(360, 480),
    popup(72, 340),
    title(118, "내 스팟을 만들었어요!", { size: 19 }),
    note(146, "최대 5개까지 만들 수 있어요"),
    glow(180, 236, 68, ink.limePale),
    centred(placePin(placeSign("personal"), ink.leaf), 180, 232, 120),
    button({ x: 62, y: 336, width: 92, height: 50 }, "닫기", { color: ink.grey2, ink: ink.grey9 }),
    button({ x: 164, y: 336, width: 132, height: 50 }, "확인"),
    sparkles([
      [94, 206, 20],
      [268, 190, 24, ink.purple],
    ]),
  ),
  TUTORIAL_PERSONAL_SPOT7: onPhone(
    outdoors(360, 480, { sky: ink.blueMist, far: ink.bluePale, ground: 300, roofs: 100 }),
    sun(300, 76, 22),
    stand(house(ink.white, ink.purple), 78, 316, 104),
    building(150, 312, 4, 9, ink.white, ink.bluePale),
    stand(store(ink.red), 288, 316, 104),
    [
      ["집", 78, 172],
      ["직장", 180, 112],
      ["카페", 288, 172],
    ]
      .map(
        ([text, x, y]) =>
          centred(placePin(placeSign("personal"), ink.leaf), Number(x), Number(y), 58) +
          label(Number(x), Number(y) + 44, String(text), { size: 13, color: ink.black, background: ink.white }),
      )
      .join(""),
    actor({ mood: "happy", legs: "walk", arms: "wave", holds: coin() }, 176, 446, 142),
  ),
};

/**
 * A page of a feature guide (`TUTORIAL_CHECK_IN1` ...) is a phone screen, 3 wide to 4 high. A finger shows the place
 * in it that leads on, so what is to be pressed has to stand there: `src/screens/start/TutorialGuideScreen/guides.ts` says
 * where, in hundredths of the picture. Covers lie on purple, and the grapes are the one who tells the lessons.
 */
export const tutorials: Pictures = { ...covers, ...characters, ...checkIns, ...sharedSpots, ...personalSpots };
