/*
 * Draws the guides about points: how to earn and spend them, the kinds of place, points in the
 * community, and how a coupon is registered in an operator's app. Four tables, one for each
 * subject, are built from small helpers that fix the frame and the repeated parts, such as a post,
 * a reply or a coupon row. App screens are drawn in full size by the phone helpers and then shrunk
 * into a page. The tables are merged at the end into the one export, and all of it is made while
 * the module loads.
 */
import {
  type Art,
  box,
  checkBadge,
  circle,
  coin,
  coupon,
  crown,
  ellipse,
  gift,
  goldenScooter,
  handFlag,
  heart,
  house,
  ink,
  line,
  mascot,
  type MascotLook,
  operators,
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
import { button, onPhone, scooterPin, sheetFrom, title, townMap } from "./appScreens";
import { framed, headline, page, said, screenshot } from "./pages";
import {
  actor,
  bubble,
  centred,
  clouds,
  friend,
  glow,
  label,
  neighbour,
  neighbourhood,
  outdoors,
  placePin,
  sparkles,
  stand,
  sun,
  trees,
  walker,
} from "./scenery";

/**
 * Taken from the mascot's own look, so it follows any change there. It includes undefined, which
 * the pages pass for the author of a post.
 */
type Colors = MascotLook["color"];

// How to earn and to spend points, 375 × 300, on light grey cards

const guide = (...art: Art[]): Picture => picture(375, 300, art.join(""));

/**
 * Apart from the upright first one, the numbered guides share a floor ellipse around y 276 and a
 * disc behind the subject, so they look alike side by side. In the bottom background the sky is
 * white, and anything white in the neighbourhood would vanish against it; replaceAll tints those
 * parts instead.
 */
const points: Pictures = {
  // Upright, as most of its screens show it
  POINT_GUIDE1: picture(
    232,
    300,
    box(6, 6, 220, 288, 110, ink.purplePale),
    centred(placePin(placeSign("personal"), ink.leaf), 48, 118, 54),
    centred(placePin(placeSign("shared")), 188, 106, 58),
    centred(coin(), 116, 66, 80),
    actor({ mood: "happy", legs: "walk", arms: "wave", holds: handFlag(ink.red) }, 112, 270, 150),
    sparkles([
      [62, 52, 17],
      [170, 48, 14, ink.white],
    ]),
  ),
  POINT_GUIDE2: guide(
    ellipse(188, 276, 150, 12, ink.purplePale),
    circle(188, 158, 116, ink.purplePale),
    centred(coupon(), 98, 112, 110, -12),
    centred(gift(), 288, 122, 100, 8),
    centred(coin(), 188, 62, 60),
    actor({ mood: "love", arms: "up" }, 188, 282, 146),
    sparkles([
      [46, 64, 20],
      [334, 58, 22, ink.lime],
    ]),
  ),
  POINT_GUIDE3: guide(
    ellipse(188, 276, 150, 12, ink.purplePale),
    circle(188, 158, 116, ink.yellowPale),
    stand(store(ink.red), 128, 276, 168),
    centred(coupon(ink.purple), 268, 116, 104, 12),
    actor({ mood: "happy", arms: "up" }, 278, 282, 106),
  ),
  POINT_GUIDE4: guide(
    ellipse(188, 276, 160, 12, ink.purplePale),
    circle(188, 158, 116, "#E3F8BB"),
    stand(station(), 290, 276, 140),
    place(walker(), 26, 92, 190),
    centred(coin(), 196, 58, 56, 10),
    sparkles([
      [60, 78, 22],
      [252, 62, 18, ink.purple],
    ]),
  ),
  POINT_GUIDE5: guide(
    ellipse(188, 276, 150, 12, ink.yellowSoft),
    glow(188, 156, 112, ink.yellowPale),
    centred(goldenScooter(), 188, 160, 218),
    label(188, 274, "최대 3,000P", { size: 18, color: ink.black, background: ink.yellow }),
    centred(coin(), 62, 106, 50, -12),
    centred(coin(), 318, 112, 56, 12),
    sparkles([
      [106, 48, 26],
      [276, 44, 22, ink.purple],
    ]),
  ),
  ADDITIONAL_POINT_GUIDE_BOTTOM_BACKGROUND: picture(
    375,
    344,
    outdoors(375, 344, { sky: ink.white, far: ink.purpleMist, ground: 236, roofs: 92 }),
    neighbourhood(375, 240, 80).replaceAll(ink.white, ink.purpleMist),
    centred(coin(), 74, 84, 44, -12),
    centred(coin(), 300, 70, 52, 12),
    actor({ mood: "happy", arms: "up" }, 188, 288, 134),
    sparkles([
      [126, 58, 20],
      [248, 104, 18, ink.purple],
    ]),
  ),
};

// Heads of the sheets that explain the kinds of place, 335 × 120

const head = (sky: string, ...art: Art[]): Picture =>
  picture(335, 120, outdoors(335, 120, { sky, ground: 82, roofs: 40 }), art.join(""));

/**
 * Feet are set between 102 and 116, below the ground line at 82, so everybody stands on the grass.
 * Whoever stands lower is drawn later and so appears nearer, like the small neighbour at 116 in
 * front of the two friends at 112.
 */
const spots: Pictures = {
  PERSONAL_SPOT_GUIDE_IMAGE: head(
    ink.blueMist,
    sun(304, 24, 10),
    stand(house(ink.white, ink.purple), 92, 102, 74),
    trees(98, [
      [36, 50],
      [286, 56],
    ]),
    centred(placePin(placeSign("personal"), ink.leaf), 156, 40, 50),
    actor({ mood: "happy", arms: "up" }, 216, 112, 76),
  ),
  SHARED_SPOT_GUIDE_IMAGE: head(
    ink.purpleMist,
    clouds([[44, 24, 36]]),
    centred(placePin(placeSign("shared")), 168, 42, 70),
    centred(crown(), 168, 8, 0),
    actor({ mood: "happy", arms: "up" }, 92, 112, 70),
    actor({ mood: "laugh", arms: "up", color: friend }, 240, 112, 68),
    actor({ mood: "happy", arms: "up", color: neighbour }, 168, 116, 48),
  ),
  STORE_SPOT_GUIDE_IMAGE: head(
    ink.redPale,
    stand(store(ink.red), 96, 106, 84),
    stand(store(ink.purple), 252, 106, 76),
    centred(coupon(), 174, 28, 46, -10),
    actor({ mood: "happy", legs: "walk" }, 176, 114, 68),
  ),
};

// Points in the community: seven pages on a dark ground

const dusk = "#262C38";
/**
 * One step lighter than the page, for the discs behind the friends and the cards of the four
 * steps. It has to differ from dusk, or those shapes disappear.
 */
const panel = "#363D4C";
/**
 * Replaces the headline's defaults, black and dark grey, which would be hard to read on dusk. It
 * is spread first, so a page can still override it. The notes in the four steps repeat the soft
 * grey as a literal, so change both together.
 */
const bright = { color: ink.white, soft: "#B6B8BA" };

/**
 * A question as a white card, with margins of 30 on both sides of the page. Its height doesn't
 * follow the text: rows start at y + 82 and are 25 apart, and none is wrapped, so the caller picks
 * line breaks and a height that fit. On the second page a card at 218 with height 158 ends at 376,
 * which leaves 20 before the reply at 396.
 */
const post = (y: number, subject: string, text: string[], reward: string, color: Colors, height = 150): Art =>
  box(30, y, 315, height, 22, ink.white) +
  circle(66, y + 38, 20, ink.purpleMist) +
  centred(mascot({ mood: "happy", arms: "none", legs: "none", color }), 66, y + 36, 34) +
  label(126, y + 38, subject, { size: 13 }) +
  text
    .map((row, index) =>
      words(50, y + 82 + index * 25, 16, row, { color: ink.black, align: "start", weight: "medium" }),
    )
    .join("") +
  box(254, y + 22, 74, 32, 16, ink.yellowPale) +
  centred(coin(), 272, y + 38, 20) +
  words(306, y + 38, 13, reward, { color: ink.black });

/**
 * An answer, set in by 24 from the post's left edge but ending at the same right edge, 345. Being
 * chosen changes the ground, the mood and adds the coin, and these belong together. With a height
 * of 62, replies at 168 and 246 keep a gap of 16.
 */
const reply = (y: number, text: string, color: Colors, isChosen: boolean): Art =>
  box(54, y, 291, 62, 18, isChosen ? ink.yellowPale : ink.grey2) +
  centred(mascot({ mood: isChosen ? "love" : "smile", arms: "none", legs: "none", color }), 86, y + 30, 40) +
  words(114, y + 31, 15, text, { color: ink.black, align: "start", weight: "medium" }) +
  (isChosen ? centred(coin(), 318, y + 31, 32) : "");

/**
 * Heights and positions are set by hand, so a longer heading or another row means moving what
 * follows and raising the page's height. The four steps are 150 apart with cards 112 high. Each
 * dotted line is drawn before its card: the first runs from 250 to 316, but the card covers it
 * down to 288, so only the gap shows dots. The last step has no line, as nothing follows it. On
 * the third page the screen shrinks by 291 / 360, and the highlighted amount matches the 100P
 * above it.
 */
const community: Pictures = {
  COMMUNITY_POINT_GUIDE1: page(
    923,
    dusk,
    headline(130, {
      ...bright,
      heading: ["이웃에게 묻고,", "포인트로 고마움을 전해요"],
      note: ["커뮤니티 포인트 안내"],
      size: 28,
    }),
    circle(188, 512, 168, panel),
    bubble(46, 330, 118, 76, words(59, 38, 42, "?", { color: ink.purple })),
    bubble(222, 312, 112, 76, centred(heart(), 56, 38, 40), ink.white, true),
    actor({ mood: "happy", arms: "wave" }, 110, 640, 168),
    actor({ mood: "love", arms: "up", color: friend }, 268, 640, 158),
    centred(coin(), 188, 474, 76),
    sparkles([
      [188, 388, 24],
      [44, 470, 18, ink.lime],
      [334, 470, 20, ink.white],
    ]),
    post(724, "궁금해요", ["주말에 여는 빵집 있을까요?"], "50P", undefined, 118),
  ),
  COMMUNITY_POINT_GUIDE2: page(
    532,
    dusk,
    headline(48, { ...bright, step: "궁금해요", heading: ["동네 궁금증을", "포인트를 걸고 물어봐요"] }),
    post(218, "궁금해요", ["산책하기 좋은 길", "추천해 주세요!"], "100P", undefined, 158),
    reply(396, "강변길이 좋아요", friend, false),
  ),
  COMMUNITY_POINT_GUIDE3: page(
    659,
    dusk,
    headline(40, { ...bright, heading: ["글을 쓸 때", "포인트를 정해요"], note: ["10P부터 걸 수 있어요"] }),
    screenshot(
      onPhone(
        title(70, "포인트 걸기", { size: 19 }),
        centred(coin(), 180, 160, 104),
        box(36, 240, 288, 64, 18, ink.grey2),
        words(180, 272, 28, "100P", { color: ink.black }),
        [10, 50, 100]
          .map(
            (amount, index) =>
              box(36 + index * 100, 324, 88, 40, 20, index === 2 ? ink.purplePale : ink.grey2) +
              words(80 + index * 100, 344, 14, `+${amount}`, { color: index === 2 ? ink.purple : ink.grey9 }),
          )
          .join(""),
        button({ x: 36, y: 396, width: 288, height: 52 }, "완료"),
      ),
      42,
      230,
      291,
    ),
  ),
  COMMUNITY_POINT_GUIDE4: page(
    424,
    dusk,
    headline(32, { ...bright, heading: ["마음에 드는 댓글을 골라", "포인트를 보내요"] }),
    reply(168, "강변길이 좋아요", friend, false),
    reply(246, "도서관 뒷길 추천!", neighbour, true),
    sparkles([
      [338, 236, 24, ink.white],
      [60, 330, 20],
    ]),
    centred(mascot({ mood: "happy", arms: "none", legs: "none" }), 188, 386, 88),
  ),
  COMMUNITY_POINT_GUIDE5: page(
    976,
    dusk,
    headline(64, {
      ...bright,
      step: "해주세요",
      accent: ink.leaf,
      heading: ["작은 부탁도", "이웃에게 맡겨 보세요"],
      note: ["부탁할 일과 기간, 포인트를 적어요"],
    }),
    post(264, "해주세요", ["공원 벤치 사진을", "찍어 주세요!"], "300P", undefined, 158),
    framed(
      30,
      448,
      315,
      300,
      outdoors(315, 300, { sky: ink.blueMist, far: ink.bluePale, ground: 196, roofs: 66 }) +
        sun(262, 52, 18) +
        trees(200, [
          [46, 110],
          [276, 96],
        ]) +
        box(96, 206, 124, 12, 5, "#B9743A") +
        box(96, 184, 124, 10, 5, "#B9743A") +
        box(108, 186, 8, 54, 3, ink.grey9) +
        box(200, 186, 8, 54, 3, ink.grey9) +
        actor({ mood: "happy", arms: "wave", color: friend }, 254, 286, 112),
    ),
    reply(772, "찍어 왔어요!", friend, true),
    label(188, 892, "기간 안에 댓글을 골라 주세요", { size: 16, color: ink.black, background: ink.lime }),
  ),
  COMMUNITY_POINT_GUIDE6: page(
    855,
    dusk,
    headline(48, { ...bright, heading: ["부탁부터 감사까지", "이렇게 이어져요"] }),
    [
      ["글 올리기", "할 일, 기간, 포인트를 정해요", symbol("pencil", ink.purple, 2)],
      ["댓글로 답하기", "이웃이 해낸 일을 알려줘요", symbol("bubbleDots", ink.purple, 2)],
      ["댓글 고르기", "고마운 댓글 하나를 선택해요", symbol("check", ink.purple, 2.4)],
      ["포인트 보내기", "고른 이웃에게 바로 전해져요", coin()],
    ]
      .map(([name, note, art], index) =>
        said(
          `${name}: ${note}`,
          (index < 3 ? line(`M76 ${250 + index * 150}v66`, ink.purpleSoft, 4, "1 11") : "") +
            box(30, 176 + index * 150, 315, 112, 24, panel) +
            circle(76, 232 + index * 150, 32, ink.purplePale) +
            centred(art, 76, 232 + index * 150, index === 3 ? 42 : 34) +
            words(126, 218 + index * 150, 19, name, { color: ink.white, align: "start" }) +
            words(126, 248 + index * 150, 14.5, note, { color: "#B6B8BA", align: "start", weight: "medium" }),
        ),
      )
      .join(""),
  ),
  COMMUNITY_POINT_GUIDE7: page(
    769,
    dusk,
    headline(64, { ...bright, heading: ["서로 도울수록", "동네가 가까워져요"], size: 28 }),
    circle(188, 490, 180, panel),
    neighbourhoodNight(),
    actor({ mood: "happy", arms: "up" }, 188, 670, 184),
    actor({ mood: "laugh", arms: "up", color: friend }, 72, 648, 132),
    actor({ mood: "happy", arms: "up", color: neighbour }, 304, 648, 132),
    centred(heart(), 188, 370, 78),
    sparkles([
      [88, 358, 24],
      [292, 348, 26, ink.lime],
    ]),
  ),
  COMMUNITY_POINT_GUIDE8: page(
    424,
    dusk,
    headline(48, { ...bright, heading: ["이제 커뮤니티에서", "이웃을 만나 보세요"] }),
    actor({ mood: "happy", arms: "wave" }, 188, 392, 190),
  ),
};

/**
 * A function declaration on purpose of order: the community table calls it further up while the
 * module loads, which works because declarations are hoisted. As a const arrow in this place it
 * would throw there.
 */
function neighbourhoodNight(): Art {
  // The opacity sits on the group, so the two houses fade as one layer and their own parts don't
  // shine through each other. They stand at 556, above the friends' feet at 648 and 670, and are
  // painted before them, which puts them in the distance.
  return `<g opacity="0.9">${stand(house(ink.purplePale, ink.purple), 98, 556, 104)}${stand(house(ink.purplePale, ink.purpleSoft), 280, 556, 104)}</g>`;
}

// Registering a coupon in the operator's app, 375 × 385

const green = operators.gbike.color;
/**
 * Shared by the page where the number is copied and the page where it is entered, so that both
 * show the same one.
 */
const COUPON_NUMBER = "ORVE-2048";

/**
 * The background colours a disc and not the whole picture. With radius 172 around 188, 200 it
 * spans y 28 to 372, which stays inside the 385 of height.
 */
const couponGuide = (background: string, ...art: Art[]): Picture =>
  picture(375, 385, circle(188, 200, 172, background), art.join(""));

/**
 * Shrinks a phone screen to 252 / 360 = 0.7, so its 480 of height becomes 336 and ends at y 360 in
 * the picture. Art passed in uses the screen's units: a button 288 wide shows at about 202.
 */
const inApp = (...art: Art[]): Art => screenshot(onPhone(...art), 62, 24, 252);

/**
 * An opaque bar over the full width of the screen. On the page with the map it has to come after
 * the map, whose upper 84 units it covers.
 */
const operatorHead = (text: string): Art =>
  box(0, 0, 360, 84, 0, green) + words(180, 54, 20, text, { color: ink.white });

/**
 * Leaves 36 on both sides, as 36 + 288 + 36 = 360, in line with the coupon row. Only the height on
 * the screen and the text vary; the colour is the operator's, not the button's own.
 */
const operatorButton = (y: number, text: string): Art =>
  button({ x: 36, y, width: 288, height: 54 }, text, { color: green });

/**
 * The row is 92 high and the coupon sits at its middle, y + 46. Being chosen tints the row and
 * adds the tick, whose 30 units around x 298 end at 313, inside the row's edge at 324. On the
 * rental page the row runs from 248 to 340, which leaves 36 before the button at 376.
 */
const couponRow = (y: number, isChosen: boolean): Art =>
  box(36, y, 288, 92, 18, isChosen ? "#E6F7EC" : ink.grey1) +
  centred(coupon(green), 84, y + 46, 62) +
  words(130, y + 34, 16, "zuva 플러스 쿠폰", { color: ink.black, align: "start" }) +
  words(130, y + 60, 14, "3,000원 · 10분", { color: ink.grey8, align: "start", weight: "medium" }) +
  (isChosen ? centred(checkBadge(green), 298, y + 24, 30) : "");

/**
 * The pages follow the coupon's way: copy its number, open the coupons in the operator's app,
 * enter the number, rent, then apply it. The three menu tiles are 88 wide and 100 apart, so they
 * fill 36 to 324 with gaps of 12, and index 1, the coupons, is lit. The cast to "user" is there
 * because the list's names are typed as plain strings; the compiler therefore doesn't check them,
 * and a new name must be one that symbol knows.
 */
const coupons: Pictures = {
  GBIKE_COUPON_GUIDE1: couponGuide(
    "#E6F7EC",
    centred(coupon(green), 188, 116, 172, -8),
    stand(scooter(green), 268, 346, 148),
    actor({ mood: "happy", arms: "up" }, 122, 354, 164),
    sparkles([
      [60, 96, 26],
      [322, 76, 22, ink.purple],
      [330, 186, 18],
    ]),
  ),
  GBIKE_COUPON_GUIDE2: couponGuide(
    ink.purpleMist,
    inApp(
      title(80, "지쿠 쿠폰을 복사해요", { size: 19 }),
      centred(coupon(green), 180, 176, 130),
      box(36, 262, 288, 64, 18, ink.purpleMist),
      words(56, 294, 18, COUPON_NUMBER, { color: ink.black, align: "start" }),
      box(234, 276, 76, 36, 18, ink.purple),
      words(272, 294, 14, "복사", { color: ink.white }),
      button({ x: 36, y: 376, width: 288, height: 54 }, "지쿠 앱으로 이동"),
    ),
  ),
  GBIKE_COUPON_GUIDE3: couponGuide(
    "#E6F7EC",
    inApp(
      townMap(360, 480),
      operatorHead("지쿠"),
      scooterPin(120, 210, "", { color: green }),
      scooterPin(262, 250, "", { color: green }),
      sheetFrom(296),
      [
        ["user", "내 정보"],
        ["coupon", "쿠폰"],
        ["clock", "이용 기록"],
      ]
        .map(
          ([name, text], index) =>
            box(36 + index * 100, 330, 88, 104, 18, index === 1 ? green : ink.grey2) +
            centred(symbol(name as "user", index === 1 ? ink.white : ink.grey8, 2), 80 + index * 100, 370, 36) +
            words(80 + index * 100, 410, 14, text, { color: index === 1 ? ink.white : ink.grey9 }),
        )
        .join(""),
    ),
  ),
  GBIKE_COUPON_GUIDE4: couponGuide(
    "#E6F7EC",
    inApp(
      operatorHead("쿠폰 등록"),
      words(40, 130, 15, "쿠폰 번호", { color: ink.grey8, align: "start" }),
      `<rect x="36" y="150" width="288" height="62" rx="16" fill="${ink.white}" stroke="${green}" stroke-width="3"/>`,
      words(56, 181, 19, COUPON_NUMBER, { color: ink.black, align: "start" }),
      operatorButton(236, "등록하기"),
      centred(coupon(green), 180, 382, 116, -8),
    ),
  ),
  GBIKE_COUPON_GUIDE5: couponGuide(
    "#E6F7EC",
    inApp(
      operatorHead("킥보드 대여"),
      centred(scooter(green), 180, 164, 130),
      couponRow(248, true),
      operatorButton(376, "대여하기"),
    ),
  ),
  GBIKE_COUPON_GUIDE6: couponGuide(
    "#E6F7EC",
    inApp(
      operatorHead("이용 중"),
      words(180, 132, 40, "04:12", { color: ink.black }),
      centred(scooter(green), 180, 210, 96),
      couponRow(274, true),
      operatorButton(392, "쿠폰 적용하기"),
    ),
  ),
};

/**
 * With spreads, a key that appears twice silently takes the later table's picture. The four tables
 * use different names, so new keys should keep to the prefix or ending of their own table.
 */
export const pointGuides: Pictures = { ...points, ...spots, ...community, ...coupons };
