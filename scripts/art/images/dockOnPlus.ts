/*
 * Draws the guide art of a scooter mission: small maps for the heads of sheets, a sample licence
 * and eleven tall pages. Small helpers return markup, which mapHead, framed, phoneAt and page
 * place into finished pictures. Routes, zones and pins share plain coordinates, so moving a pin
 * means moving the end of its route as well. Art is painted in the order it is passed, which is
 * why ways come before pins and outlines come last. Everything is built once at load, so helpers
 * stand above their users.
 */
import {
  type Art,
  barrier,
  box,
  boxPath,
  camera,
  checkBadge,
  circle,
  clockFace,
  coin,
  helmet,
  ink,
  line,
  mascot,
  picture,
  type Picture,
  type Pictures,
  place,
  scooter,
  station,
  words,
} from "../kit";
import { restingWay } from "../lotties/signs";
import { here, onPhone, scanning, scooterPin, spotPin, townMap } from "./appScreens";
import { framed, headline, page, PAGE, points, said, screenshot } from "./pages";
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
} from "./scenery";

// Maps at the head of the guide sheets, 335 × 120

const HEAD = { width: 335, height: 120 };

/** Its roads are as white as the sheet around it, so it has an edge of its own. */
const mapHead = (...art: Art[]): Picture =>
  picture(
    HEAD.width,
    HEAD.height,
    `<g transform="translate(0 -96)">${townMap(HEAD.width, 320)}</g>`,
    line(boxPath(0, 0, HEAD.width, HEAD.height, 12), ink.grey4, 3),
    art.join(""),
  );

/**
 * Two strokes on the same path: a white one 9 wide and, over it, a coloured one 4 wide with a dash
 * of 1 and a gap of 9, so a mark starts every 10 units. The white must come first or it would hide
 * the marks.
 */
const dottedWay = (d: string, color: string = ink.purple): Art => line(d, ink.white, 9) + line(d, color, 4, "1 9");

/**
 * A string pattern in replace changes just the first match, so the opacity lands on the filled
 * box; the dashed border is added afterwards and stays at full strength. The map shows through the
 * fill. For (112, 18, 116, 84) the zone covers x 112 to 228 and y 18 to 102.
 */
const forbidden = (x: number, y: number, width: number, height: number): Art =>
  box(x, y, width, height, 12, ink.red).replace("<rect", '<rect opacity="0.28"') +
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="12" fill="none" stroke="${ink.red}" stroke-width="2.500" stroke-dasharray="7 5"/>`;

/**
 * On a grid of 100: radius 46 under radius 40 leaves a white rim of 6, which sets the sign off
 * from the red zones it is laid on.
 */
const noEntry: Art =
  circle(50, 50, 46, ink.white) + circle(50, 50, 40, ink.redDeep) + box(24, 43, 52, 14, 3, ink.white);

/** Corners of a camera's view around what it looks at. */
const viewfinder = (x: number, y: number, width: number, height: number, color: string = ink.white): Art =>
  line(
    `M${x} ${y + 16}V${y}H${x + 16}M${x + width - 16} ${y}H${x + width}V${y + 16}M${x + width} ${y + height - 16}V${y + height}H${x + width - 16}M${x + 16} ${y + height}H${x}V${y + height - 16}`,
    color,
    4,
  );

/**
 * The coordinates in mapHead are those of the 335 × 120 strip, because only the town map is
 * shifted up by 96, not the art on it. Pins follow the ways so that they cover their ends: the
 * reservation route runs from (72, 92) to (196, 88), under the marks at (66, 92) and (206, 94).
 * PARKING_PHOTO_MAP is a street scene instead of a map, so it calls picture directly and has no
 * outline.
 */
const heads: Pictures = {
  DOCK_ON_PLUS_MAP: mapHead(
    dottedWay("M168 96Q120 84 72 60M168 96Q190 60 176 44M168 96Q220 90 272 62"),
    spotPin("station", 68, 62, 44),
    spotPin("station", 178, 46, 40),
    spotPin("station", 276, 66, 44),
    scooterPin(168, 114, "", { height: 40, color: ink.leaf }),
  ),
  RESERVATION_MAP: mapHead(
    dottedWay("M72 92Q140 110 196 88"),
    here(66, 92),
    scooterPin(206, 94, "", { height: 52, color: ink.leaf }),
    centred(clockFace(), 268, 50, 46),
    label(268, 92, "10분", { size: 13 }),
  ),
  NO_PARKING_ZONE_MAP: mapHead(
    forbidden(112, 18, 116, 84),
    scooterPin(170, 84, "", { height: 46, color: ink.grey7 }),
    centred(noEntry, 216, 26, 30),
    spotPin("station", 52, 86, 44),
    spotPin("station", 290, 78, 44),
  ),
  PARKING_PHOTO_MAP: picture(
    HEAD.width,
    HEAD.height,
    outdoors(HEAD.width, HEAD.height, { ground: 78, roofs: 42 }),
    building(236, 82, 4, 3),
    trees(82, [
      [46, 52],
      [212, 46],
    ]),
    stand(station(), 116, 106, 62),
    stand(scooter(ink.lime), 170, 108, 60),
    viewfinder(76, 14, 146, 98, ink.purple),
    centred(camera(), 284, 88, 48),
  ),
  DOCK_ON_PLUS_STATUS_NORMAL: picture(24, 90, restingWay),
};

/**
 * Has no fill, so the text inside stays legible, and is painted last on the licence. The boxes are
 * fitted by hand: the second spans x 224 to 282 and y 127 to 151, with its middle at (253, 139),
 * just where the serial number is set. Moving a text means moving its box.
 */
const marked = (x: number, y: number, width: number, height: number): Art =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="8" fill="none" stroke="${ink.red}" stroke-width="3"/>`;

/** A licence card with what has to be legible on it. */
const licence: Picture = picture(
  335,
  180,
  box(0, 0, 335, 180, 16, ink.grey2),
  box(48, 20, 240, 142, 14, ink.grey4),
  box(48, 17, 240, 142, 14, ink.white),
  box(48, 17, 240, 30, 14, ink.leafSoft) + box(48, 34, 240, 13, 0, ink.leafSoft),
  words(168, 33, 14, "자동차운전면허증", { color: ink.white }),
  box(62, 60, 58, 72, 6, ink.purplePale),
  centred(mascot({ mood: "smile", arms: "none", legs: "none" }), 91, 98, 56),
  words(134, 69, 13, "11-24-123456-78", { color: ink.black, align: "start" }),
  words(134, 97, 12, "오르베", { color: ink.grey9, align: "start", weight: "medium" }),
  words(134, 114, 11, "000101-*******", { color: ink.grey7, align: "start", weight: "regular" }),
  line("M134 132h66M134 145h46", ink.grey3, 5),
  // The small portrait, with the serial number under it
  box(239, 91, 28, 30, 4, ink.purpleMist) +
    centred(mascot({ mood: "smile", arms: "none", legs: "none" }), 253, 108, 24),
  words(253, 139, 12, "A1B2C3", { color: ink.black }),
  marked(128, 56, 122, 26),
  marked(224, 127, 58, 24),
);

// The mission's own pages: eleven of them, the first on a green band

const green = "#69E66E";
/**
 * The x is half of what the width leaves of the page, so any width stays centred; callers choose
 * 290 to 330 to suit the page's height.
 */
const phoneAt = (y: number, screen: Picture, width = 262) => screenshot(screen, (PAGE - width) / 2, y, width);
/**
 * Just a part of the headline's options, to be spread beside heading and note, so all numbered
 * steps share one accent colour.
 */
const step = (text: string) => ({ step: text, accent: ink.leaf });

/**
 * The three ways start together at (180, 250) and end within a few units of their pins, such as
 * (92, 152) for the pin at (92, 154). Page 8 lays the rider over the common start.
 */
const threeWays: Art =
  townMap(360, 480) +
  dottedWay("M180 250Q140 180 92 152M180 250Q240 200 284 178M180 250Q210 290 268 330") +
  spotPin("station", 92, 154, 54) +
  spotPin("station", 284, 180, 54) +
  spotPin("station", 270, 334, 54);

/**
 * Picture, title and note, in the order page 7 shows them. Tiles begin at 228 + index * 110, so
 * the four start at 228, 338, 448 and 558 and the last ends at 654. A fifth would reach 764 and
 * run into the mascot at the foot.
 */
const safety: [Art, string, string][] = [
  [helmet(), "헬멧 착용", "안전을 위해 꼭 써 주세요"],
  [scooter(), "킥보드 상태 확인", "브레이크와 바퀴를 살펴봐요"],
  [noEntry, "음주운전 금지", "술을 마셨다면 타지 않아요"],
  [mascot({ mood: "happy", arms: "none" }), "한 명만 탑승", "둘이 타면 위험해요"],
];

/**
 * Everything hangs on y, the upper edge, with the middle at y + 48 of 96. The circle ends at x 108
 * and the text starts at 124, so the art must stay within its 46 units. said receives title and
 * note joined in one string along with the drawing, so the wording is written once.
 */
const tile = (y: number, art: Art, title: string, note: string, color: string = ink.white): Art =>
  said(
    `${title}: ${note}`,
    box(24, y, 327, 96, 20, color) +
      circle(76, y + 48, 32, ink.purpleMist) +
      centred(art, 76, y + 48, 46) +
      words(124, y + 38, 17, title, { color: ink.black, align: "start" }) +
      words(124, y + 63, 14, note, { color: ink.grey8, align: "start", weight: "medium" }),
  );

/**
 * The first argument of page is its height, fitted by hand to the content, so moving the lowest
 * item means changing it too. Page 3 sets its three columns 112 apart, each 103 wide: they start
 * at 24, 136 and 248 and the last ends at 351. Its nested choice gives index 0 a faded coin, 1 the
 * check badge and 2 a full coin. On page 2 the strokes of length zero show as dots through their
 * line caps alone.
 */
const information: Pictures = {
  DOCK_ON_PLUS_INFORMATION_1: page(
    650,
    green,
    headline(76, { heading: ["타고 이동하면", "포인트가 플러스!"], note: ["zuva 플러스"], size: 32, soft: ink.grey10 }),
    circle(188, 450, 168, "#B9F7BC"),
    trees(566, [
      [34, 112],
      [344, 126],
    ]),
    road(PAGE, 566, 84),
    place(rider({ color: ink.yellow }), 56, 298, 284),
    centred(coin(), 74, 294, 54, -12) + centred(coin(), 308, 270, 64, 12),
    sparkles([
      [124, 250, 22, ink.white],
      [330, 372, 26, ink.white],
      [38, 388, 20],
    ]),
  ),
  DOCK_ON_PLUS_INFORMATION_2: page(
    444,
    ink.white,
    headline(52, {
      heading: ["옮겨야 하는 킥보드를", "타고 가서 주차해요"],
      note: ["오래 서 있거나 급히 옮겨야 하는 킥보드예요"],
    }),
    framed(
      24,
      206,
      327,
      206,
      outdoors(327, 206, { ground: 136, roofs: 60 }) +
        road(327, 168, 38) +
        stand(station(), 270, 182, 86) +
        place(rider(), 40, 62, 126) +
        line("M180 172h0M196 172h0M212 172h0", ink.white, 6),
    ),
  ),
  DOCK_ON_PLUS_INFORMATION_3: page(
    520,
    ink.purpleMist,
    headline(52, {
      heading: ["시작할 때 1,000P,", "성공하면 돌려받아요"],
      note: ["보유 포인트가 1,000P 이상이면 참여할 수 있어요"],
    }),
    [
      ["시작", "-1,000P", ink.grey7],
      ["성공", "+1,000P", ink.purple],
      ["보너스", "성공 포인트", ink.leaf],
    ]
      .map(
        ([name, amount, color], index) =>
          box(24 + index * 112, 236, 103, 190, 20, ink.white) +
          centred(
            index === 2 ? coin() : index ? checkBadge(ink.purple) : place(coin(), 0, 0, 100, { opacity: 0.55 }),
            75 + index * 112,
            290,
            54,
          ) +
          words(75 + index * 112, 346, 14, name, { color: ink.grey8, weight: "medium" }) +
          words(75 + index * 112, 374, 15, amount, { color }),
      )
      .join(""),
  ),
  DOCK_ON_PLUS_INFORMATION_4: page(
    755,
    ink.white,
    headline(56, {
      ...step("1단계"),
      heading: ["플러스 지도에서", "킥보드를 골라요"],
      note: ["핀 위에 적힌 포인트를 받을 수 있어요"],
    }),
    phoneAt(
      240,
      onPhone(
        townMap(360, 480),
        here(108, 350),
        scooterPin(90, 180, "1,000P", { color: ink.leaf }),
        scooterPin(292, 330, "1,200P", { color: ink.leaf }),
        scooterPin(196, 258, "1,500P", { height: 66, color: ink.leaf }),
      ),
      330,
    ),
    points(52, 712, ["예약 없이 바로 시작해도 괜찮아요"]),
  ),
  DOCK_ON_PLUS_INFORMATION_5: page(
    534,
    ink.purpleMist,
    headline(52, {
      ...step("2단계"),
      heading: ["예약하면 10분 동안", "기다려 줘요"],
      note: ["예약은 한 번에 한 대만 할 수 있어요"],
    }),
    circle(188, 372, 128, ink.white),
    stand(scooter(ink.lime), 156, 454, 148),
    centred(clockFace(), 268, 308, 92, 8),
    sparkles([
      [70, 300, 22],
      [300, 430, 18, ink.lime],
    ]),
  ),
  DOCK_ON_PLUS_INFORMATION_6: page(
    983,
    ink.white,
    headline(56, {
      ...step("3단계"),
      heading: ["QR 코드를 촬영하면", "미션이 시작돼요"],
      note: ["킥보드 앞 충전 모듈과 시리얼 번호를 확인해요"],
    }),
    phoneAt(236, onPhone(scanning(true)), 300),
    tile(
      676,
      box(20, 14, 60, 72, 14, ink.black) +
        box(28, 22, 44, 32, 8, ink.purple) +
        circle(50, 38, 8, ink.lime) +
        box(34, 64, 32, 7, 3, ink.lime),
      "충전 모듈",
      "킥보드 앞에 달려 있어요",
      ink.grey1,
    ),
    tile(
      784,
      box(4, 28, 92, 44, 10, ink.black) + words(50, 50, 24, "X2048", { color: ink.white }),
      "시리얼 번호",
      "앱에 보이는 번호와 같은지 봐요",
      ink.grey1,
    ),
  ),
  DOCK_ON_PLUS_INFORMATION_7: page(
    834,
    ink.purpleMist,
    headline(56, { heading: ["출발하기 전에", "꼭 지켜 주세요"], note: ["모두가 안전해야 미션도 성공이에요"] }),
    safety.map(([art, title, note], index) => tile(228 + index * 110, art, title, note)).join(""),
    actor({ mood: "happy", wears: "helmet", arms: "up" }, 188, 806, 118),
  ),
  DOCK_ON_PLUS_INFORMATION_8: page(
    639,
    ink.white,
    headline(44, {
      ...step("4단계"),
      heading: ["스테이션 3곳 중 한 곳에", "제한시간 안에 주차해요"],
      note: ["가까운 곳, 포인트가 큰 곳 어디든 좋아요"],
    }),
    phoneAt(222, onPhone(threeWays, place(rider(), 112, 190, 150)), 290),
  ),
  DOCK_ON_PLUS_INFORMATION_9: page(
    708,
    "#F1FCDA",
    headline(56, {
      ...step("5단계"),
      heading: ["주차하면", "포인트가 바로 들어와요"],
      note: ["지도 핀에 적힌 포인트를 그대로 받아요"],
    }),
    glow(188, 392, 136, ink.white),
    centred(coin(), 188, 328, 120),
    parkedRow(84, 560, 128, [ink.purple, ink.lime, ink.yellow]),
    sparkles([
      [66, 286, 28],
      [318, 270, 26, ink.purple],
      [320, 420, 18],
    ]),
    label(188, 626, "성공 포인트 + 1,000P", { size: 18, color: ink.black, background: ink.yellow }),
  ),
  DOCK_ON_PLUS_INFORMATION_10: page(
    756,
    ink.white,
    headline(56, {
      heading: ["실패했다면", "주차한 모습을 남겨 주세요"],
      note: ["킥보드와 주변이 함께 보이게 촬영해요"],
    }),
    framed(
      24,
      226,
      327,
      246,
      outdoors(327, 246, { ground: 160, roofs: 66 }) +
        building(220, 164, 5, 5) +
        trees(164, [[44, 78]]) +
        stand(scooter(ink.lime), 150, 218, 116) +
        viewfinder(70, 84, 168, 146, ink.purple),
    ),
    framed(
      24,
      492,
      327,
      176,
      townMap(327, 300) + forbidden(92, 22, 140, 116) + centred(barrier(), 162, 84, 66) + centred(noEntry, 222, 34, 38),
    ),
    said(
      "주차금지구역은 견인비가 나올 수 있어요",
      words(188, 704, 15, "주차금지구역은 견인비가 나올 수 있어요", { color: ink.redDeep, weight: "medium" }),
    ),
  ),
  DOCK_ON_PLUS_INFORMATION_11: page(
    748,
    ink.purple,
    headline(72, {
      heading: ["급한 킥보드가", "지금 기다리고 있어요"],
      note: ["동네도 편해지고 포인트도 쌓이는 플러스"],
      color: ink.white,
      soft: ink.purplePale,
      size: 28,
    }),
    circle(188, 462, 178, ink.purpleSoft),
    circle(188, 462, 148, ink.purplePale),
    place(rider({ color: ink.yellow }), 56, 320, 264),
    sparkles([
      [48, 280, 28],
      [330, 296, 24, ink.lime],
      [338, 604, 20, ink.white],
    ]),
  ),
};

/**
 * The groups are spread into one flat record, so a name used twice would silently keep the later
 * picture.
 */
export const dockOnPlus: Pictures = { ...heads, ...information, DRIVERS_LICENSE_EXAMPLE: licence };
