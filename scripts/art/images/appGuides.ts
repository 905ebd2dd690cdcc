/*
 * Draws the pictures for the steps of the app's guides and gathers them in one record under the
 * names of the guides. A step is either a panel, which clips a phone screen from onPhone into a
 * pale rounded frame, or a scene, which has no phone and sets its art straight on a coloured
 * ground. Positions inside a phone count in 360 × 480, those in a scene in 291 × 300, so numbers
 * can't be carried from one to the other. Art is a string of SVG, and what comes later in an
 * argument list covers what comes before. All pictures are built once, when the module loads.
 */
import {
  type Art,
  box,
  checkBadge,
  coin,
  crown,
  grapes,
  ink,
  mascot,
  type Picture,
  picture,
  type Pictures,
  place,
  placeSign,
  qrCode,
  scooter,
  seed,
  star,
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
  sheetFrom,
  spotPin,
  title,
  townMap,
} from "./appScreens";
import { screenshot } from "./pages";
import { centred, glow, label, parkedRow, placePin, rider, sparkles, walker } from "./scenery";

// Pictures of a step in the guides, 291 × 300: the upper part of the app's screen on a pale panel.

const panel = (screen: Picture, sky: string = ink.purpleMist): Picture =>
  picture(
    291,
    300,
    `<clipPath id="panel"><rect width="291" height="300" rx="16"/></clipPath><g clip-path="url(#panel)">${box(0, 0, 291, 300, 0, sky)}${screenshot(screen, 32, 22, 227)}</g>`,
  );

/**
 * The corner radius of 16 matches the clip in panel, so both kinds of step have the same outline.
 * Here nothing is clipped: the box only paints the ground, and art that reaches past a rounded
 * corner would show there.
 */
const scene = (sky: string, ...art: Art[]): Picture => picture(291, 300, box(0, 0, 291, 300, 16, sky), art.join(""));

/**
 * Here x and y go to centred, while spotPin takes its y as the tip of the pin. Swapping one helper
 * for the other at the same numbers therefore shifts the pin on the map.
 */
const farmPin = (x: number, y: number, size: number): Art =>
  centred(placePin(grapes(ink.white, ink.purplePale)), x, y, size);
/**
 * The town map comes first because it paints its whole area opaque; art put before it would
 * vanish. The pieces keep their order, so a sheet must come after the pins it covers and before
 * the title and row that lie on it.
 */
const farmMap = (...art: Art[]) => onPhone(townMap(360, 480), art.join(""));

/**
 * One shop in a list, with y as the top of its card. The card is 78 high, so both icons sit on its
 * middle at y + 39. Lists step y by 90, which leaves a gap of 12: rows at 94, 184 and 274 end at
 * 172, 262 and 352. The flag changes the second line of text and the icon at the right together,
 * so the two can't disagree.
 */
const storeRow = (y: number, name: string, isPlanted: boolean): Art =>
  card(30, y, 300, 78, ink.grey1) +
  centred(store(ink.red), 72, y + 39, 50) +
  words(110, y + 30, 16, name, { color: ink.black, align: "start" }) +
  words(110, y + 54, 13, isPlanted ? "포도가 자라고 있어요" : "포도를 심을 수 있어요", {
    color: ink.grey8,
    align: "start",
    weight: "medium",
  }) +
  centred(isPlanted ? grapes() : seed(), 298, y + 39, 36);

/**
 * The steps tell one story and share their details: the bakery picked in the second step is the
 * first row of the third, the heading of the fourth and a planted row in the seventh. The third
 * and seventh repeat the same three rows and differ only in which are planted, so a changed name
 * or position belongs in both. The sixth is the one scene, placed in 291 × 300, with its glow
 * first so that the mascot stands in front. Buttons at x 36 and 288 wide leave 36 on either side
 * of the 360 screen.
 */
const grapeSteps: Pictures = {
  APP_GUIDE_GRAPE_LIFETIME1: panel(farmMap(farmPin(96, 150, 76), farmPin(252, 196, 92), here(170, 300))),
  APP_GUIDE_GRAPE_LIFETIME2: panel(
    farmMap(farmPin(180, 134, 104), sheetFrom(214), title(254, "강변 팜"), storeRow(280, "우리 동네 빵집", false)),
  ),
  APP_GUIDE_GRAPE_LIFETIME3: panel(
    onPhone(
      title(64, "팜의 매장"),
      storeRow(94, "우리 동네 빵집", false),
      storeRow(184, "골목 꽃집", false),
      storeRow(274, "모퉁이 서점", false),
    ),
  ),
  APP_GUIDE_GRAPE_LIFETIME4: panel(
    onPhone(
      box(0, 0, 360, 190, 0, ink.redPale),
      centred(store(ink.red), 180, 126, 140),
      title(224, "우리 동네 빵집"),
      button({ x: 36, y: 262, width: 288, height: 58 }, "포도 심기"),
    ),
  ),
  APP_GUIDE_GRAPE_LIFETIME5: panel(
    farmMap(farmPin(180, 150, 116), here(180, 250), button({ x: 36, y: 300, width: 288, height: 58 }, "체크인")),
  ),
  APP_GUIDE_GRAPE_LIFETIME6: scene(
    ink.purplePale,
    glow(146, 140, 96, ink.white),
    place(mascot({ mood: "happy", arms: "wave", holds: grapes() }), 62, 56, 160),
    label(146, 258, "포도 수확 완료!", { size: 16 }),
    centred(coin(), 50, 74, 44, -12),
    centred(coin(), 248, 62, 38, 12),
  ),
  APP_GUIDE_GRAPE_LIFETIME7: panel(
    onPhone(
      title(64, "심은 포도"),
      storeRow(94, "우리 동네 빵집", true),
      storeRow(184, "골목 꽃집", true),
      storeRow(274, "모퉁이 서점", false),
    ),
  ),
};

// Guides that no screen shows at present

const scooterMap = (points: string[]): Picture =>
  onPhone(
    townMap(360, 480),
    here(176, 306),
    [
      [92, 180],
      [196, 232],
      [290, 176],
    ]
      .map(([x, y], index) => scooterPin(x, y, points[index] ?? ""))
      .join(""),
  );
/**
 * The map stays visible only above y 120, where the sheet begins. The sheet runs on to 500, past
 * the screen's 480, so that onPhone cuts off its lower rounded corners. The thing is centred at
 * 204 with a size of 118 and so ends near 263, clear of the title at 284 and the button from 316
 * to 370.
 */
const sheet = (thing: Art, text: string, action: string): Picture =>
  onPhone(
    townMap(360, 480),
    sheetFrom(120),
    centred(thing, 180, 204, 118),
    title(284, text),
    button({ x: 36, y: 316, width: 288, height: 54 }, action),
  );

/**
 * scooterMap([]) still draws its three scooters: a missing entry becomes an empty text, and
 * scooterPin then leaves out the label. With three entries, as in the first planting step, each
 * pin gets its own. Likewise scanning() shows the bright line across the code, and scanning(true)
 * drops it for the moment the code is found. Pins given to checkInMap lie under its tabs and
 * filters, which are added last.
 */
const earlier: Pictures = {
  APP_GUIDE_CHECKIN1: panel(
    onPhone(
      checkInMap("전체 스팟", spotPin("personal", 100, 230, 60), spotPin("shared", 262, 260, 60), here(180, 320)),
    ),
  ),
  APP_GUIDE_CHECKIN2: panel(onPhone(checkInMap("내 스팟", spotPin("personal", 180, 270, 96), here(180, 330)))),
  APP_GUIDE_CHECKIN3: panel(onPhone(checkInMap("동네 스팟", spotPin("shared", 180, 270, 96), here(180, 330)))),
  APP_GUIDE_CHECKIN4: panel(sheet(placePin(placeSign("shared")), "우리 동네 공원", "체크인")),
  APP_GUIDE_CHECKIN5: scene(
    ink.purplePale,
    centred(checkBadge(ink.purple), 146, 82, 92),
    place(mascot({ mood: "happy", arms: "up" }), 84, 150, 124),
    sparkles([
      [56, 110, 24],
      [238, 96, 22, ink.lime],
    ]),
  ),
  APP_GUIDE_DOCK_OFF1: panel(sheet(station(), "스테이션", "떼어놓기")),
  APP_GUIDE_DOCK_OFF2: panel(onPhone(scanning())),
  APP_GUIDE_DOCK_OFF3: scene(
    "#E3F8BB",
    parkedRow(76, 206, 96, [ink.purple, ink.lime]),
    sparkles([
      [64, 66, 24],
      [232, 74, 20, ink.purple],
    ]),
  ),
  APP_GUIDE_FARM_SUGGESTION1: panel(
    onPhone(
      townMap(360, 480),
      searchField({ x: 36, y: 60, width: 288, height: 50 }, "팜을 세울 곳은 어디인가요?"),
      centred(placePin(seed()), 180, 232, 116),
    ),
  ),
  APP_GUIDE_FARM_SUGGESTION2: panel(
    onPhone(
      title(70, "이 위치로 제안할까요?"),
      row(130, "pin", "한강로 12"),
      row(188, "camera", "사진 2장"),
      row(246, "pencil", "산책로 바로 앞이에요"),
      button({ x: 36, y: 300, width: 288, height: 54 }, "제안하기"),
    ),
  ),
  APP_GUIDE_FARM_SUGGESTION3: panel(
    onPhone(
      title(76, "살펴보고 있어요"),
      centred(mascot({ mood: "smile", wears: "glasses", arms: "hips" }), 180, 200, 190),
      note(322, "결과는 알림으로 알려드려요"),
    ),
  ),
  APP_GUIDE_FARM_SUGGESTION4: scene(
    "#E3F8BB",
    farmPin(146, 108, 128),
    place(mascot({ mood: "happy", arms: "up" }), 90, 172, 112),
    sparkles([
      [56, 80, 24],
      [238, 92, 22, ink.purple],
    ]),
  ),
  APP_GUIDE_KICK_HARVEST1: panel(scooterMap([])),
  APP_GUIDE_KICK_HARVEST2: panel(sheet(scooter(ink.red), "열매보드", "빌려타기")),
  APP_GUIDE_KICK_HARVEST3: panel(onPhone(scanning(true))),
  APP_GUIDE_KICK_HARVEST4: scene(ink.bluePale, place(rider(), 46, 50, 200)),
  APP_GUIDE_KICK_HARVEST5: scene(ink.purplePale, centred(station(), 146, 150, 200)),
  APP_GUIDE_KICK_HARVEST6: scene("#E3F8BB", parkedRow(76, 206, 96, [ink.red, ink.yellow])),
  APP_GUIDE_KICK_HARVEST7: panel(sheet(checkBadge(), "반납 완료", "확인")),
  APP_GUIDE_KICK_HARVEST8: scene(
    ink.yellowPale,
    centred(coin(), 146, 110, 130),
    place(mascot({ mood: "love", arms: "up" }), 92, 176, 108),
  ),
  APP_GUIDE_KICK_HARVEST9: panel(
    onPhone(
      title(70, "오늘의 활동"),
      row(130, "scooter", "열매보드 수확"),
      row(188, "point", "+300P"),
      row(246, "stamp", "스탬프 1개"),
    ),
  ),
  APP_GUIDE_KICK_PLANT1: panel(scooterMap(["100P", "300P", "500P"])),
  APP_GUIDE_KICK_PLANT2: scene("#E3F8BB", place(walker(), 44, 50, 204)),
  APP_GUIDE_KICK_PLANT3: scene(
    ink.purplePale,
    parkedRow(76, 226, 96, [ink.purple, ink.lime]),
    centred(coin(), 220, 74, 60, 12),
  ),
  APP_GUIDE_RENTAL1: panel(scooterMap([])),
  APP_GUIDE_RENTAL2: panel(sheet(scooter(), "킥보드 X2048", "빌려타기")),
  APP_GUIDE_RENTAL3: scene(
    ink.blueMist,
    centred(qrCode(), 146, 120, 130),
    place(mascot({ mood: "happy", arms: "up" }), 92, 184, 108),
  ),
  APP_GUIDE_RENTAL4: scene(ink.bluePale, place(rider({ color: ink.yellow }), 46, 50, 200)),
  APP_GUIDE15: scene(ink.purplePale, place(mascot({ mood: "happy", arms: "wave" }), 50, 60, 190)),
  APP_GUIDE16: panel(onPhone(checkInMap("전체 스팟", spotPin("store", 180, 280, 90)))),
  APP_GUIDE17: panel(
    onPhone(
      title(70, "내 포인트"),
      centred(coin(), 180, 180, 130),
      words(180, 290, 34, "3,000P", { color: ink.purple }),
    ),
  ),
  APP_GUIDE18: panel(
    onPhone(
      title(70, "체크인 랭킹"),
      centred(mascot({ mood: "proud", wears: "crown" }), 180, 200, 180),
      label(180, 320, "1위", { background: ink.yellow, color: ink.black, size: 18 }),
    ),
  ),
  APP_GUIDE19: panel(
    onPhone(
      title(70, "커뮤니티"),
      row(130, "bubbleDots", "산책길 추천해 주세요"),
      row(188, "heart", "벚꽃이 피었어요"),
      row(246, "camera", "오늘의 동네 풍경"),
    ),
  ),
  APP_GUIDE20: scene(
    ink.yellowPale,
    centred(star(), 146, 112, 130),
    centred(crown(), 146, 46, 0),
    place(mascot({ mood: "happy", arms: "up" }), 92, 180, 108),
  ),
  APP_GUIDE21: scene(
    "#E3F8BB",
    centred(symbol("map", ink.leaf, 1.6), 146, 110, 130),
    place(mascot({ mood: "happy", legs: "walk" }), 92, 180, 108),
  ),
};

/**
 * On a shared key the later spread would win without a warning. The two records have no key in
 * common now, so their order makes no difference.
 */
export const appGuides: Pictures = { ...grapeSteps, ...earlier };
