/*
 * Draws the illustrations of the story page, the round cards that lead to the stories and the tips
 * shown after a check-in. Each group has a helper that supplies the setting, and the entries add
 * only what happens in it: the mascot, its friends, pins, shops and scooters. Positions are in the
 * coordinates of the whole picture, even inside a helper, and what is listed later lies in front.
 * The groups are built when the module loads and joined into one record at the end.
 */
import {
  type Art,
  chest,
  coin,
  coupon,
  gift,
  goldenScooter,
  handFlag,
  heart,
  house,
  ink,
  mascot,
  picture,
  type Picture,
  type Pictures,
  place,
  placeSign,
  puzzlePiece,
  station,
  store,
  words,
} from "../kit";
import { headline } from "./pages";
import {
  actor,
  bubble,
  building,
  centred,
  clouds,
  fallenScooter,
  friend,
  glow,
  neighbour,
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

// Pictures of the story page, 375 × 256 and one tall one

const story = (height: number, sky: string, ...art: Art[]): Picture =>
  picture(
    375,
    height,
    outdoors(375, height, { sky, ground: height * 0.66, roofs: height * 0.28 }),
    clouds([
      [52, 42, 58],
      [330, 60, 44],
    ]),
    art.join(""),
  );

/**
 * The helper starts the ground at 66% of the height, which is 168.96 for the usual 256, so things
 * standing far back use a ground of 172 to 176 and the figures in front about 232 to 236. Clouds
 * are painted before the art handed in and so stay behind it. The third page is tall, with its own
 * sky, horizon at 430 and glow, and therefore builds its picture directly. Art inside a bubble is
 * measured from the bubble's corner: 46, 26 is the middle of one that is 92 × 52.
 */
const storyPages: Pictures = {
  ORVESTA_STORY1: story(
    256,
    ink.purpleMist,
    sun(272, 48, 18),
    trees(172, [
      [26, 78],
      [352, 88],
    ]),
    stand(station(), 284, 220, 104),
    actor({ mood: "happy", arms: "up" }, 178, 232, 148),
    centred(placePin(placeSign("shared")), 78, 108, 74),
    sparkles([
      [116, 72, 20],
      [246, 96, 18, ink.lime],
    ]),
  ),
  ORVESTA_STORY2: story(
    256,
    ink.blueMist,
    neighbourhood(375, 176, 76),
    centred(placePin(placeSign("personal"), ink.leaf), 92, 66, 66),
    centred(placePin(placeSign("personal"), ink.leaf), 320, 62, 74),
    actor({ mood: "happy", legs: "walk", arms: "wave", holds: handFlag(ink.red) }, 242, 236, 112),
  ),
  ORVESTA_STORY3: picture(
    375,
    572,
    outdoors(375, 572, { sky: "#F1FCDA", far: ink.purplePale, ground: 430, roofs: 110 }),
    glow(188, 212, 148, ink.white),
    centred(coin(), 188, 146, 128),
    centred(coupon(), 74, 226, 104, -14),
    centred(gift(), 302, 218, 96, 8),
    centred(coin(), 92, 92, 48, -12),
    centred(coin(), 288, 84, 54, 12),
    stand(store(ink.red), 68, 470, 112),
    stand(store(ink.purple), 310, 470, 112),
    actor({ mood: "happy", arms: "up" }, 188, 532, 216),
    sparkles([
      [44, 148, 26],
      [338, 138, 22, ink.purple],
      [60, 320, 20, ink.purple],
      [322, 326, 24],
    ]),
  ),
  ORVESTA_STORY4: story(
    256,
    ink.yellowPale,
    actor({ mood: "happy", arms: "wave" }, 110, 232, 118),
    actor({ mood: "laugh", arms: "up", color: friend }, 262, 232, 112),
    bubble(146, 40, 92, 52, centred(heart(), 46, 26, 28)),
  ),
  ORVESTA_STORY5: story(
    256,
    ink.purpleMist,
    fallenScooter(78, 208, 134),
    fallenScooter(174, 234, 126, ink.red),
    actor({ mood: "surprised", arms: "up" }, 284, 234, 118),
  ),
  ORVESTA_STORY6: story(
    256,
    ink.purpleMist,
    road(375, 214, 42),
    place(walker(), 40, 92, 142),
    stand(station(), 292, 216, 110),
  ),
  ORVESTA_STORY7: story(256, ink.blueMist, road(375, 214, 42), place(rider(), 112, 70, 154)),
  ORVESTA_STORY8: story(
    256,
    "#F1FCDA",
    centred(chest(), 188, 156, 132),
    centred(coin(), 92, 96, 42),
    centred(coin(), 286, 88, 46),
    actor({ mood: "love", arms: "up" }, 66, 236, 86),
  ),
  ORVESTA_STORY9: story(
    256,
    ink.purpleMist,
    building(24, 174, 4, 6),
    trees(174, [[126, 66]]),
    road(375, 212, 44),
    parkedRow(98, 214, 108, [ink.purple, ink.lime, ink.yellow]),
    sparkles([
      [292, 104, 22],
      [214, 96, 16, ink.purple],
    ]),
  ),
};

// The cards that lead to the stories, on light grey

const card = (color: string, art: Art) => picture(120, 120, `<circle cx="62" cy="62" r="52" fill="${color}"/>`, art);

/**
 * The disc behind each card spans 10 to 114 in the 120 box, and the figures may reach past its
 * edge. On the check-in card the pin is added before the mascot, because their boxes overlap and
 * the mascot should stay in front. The sign on that pin is given the same red as the pin itself.
 */
const storyCards: Pictures = {
  ORVESTA_STORY_ORVESTA_STORY: card(ink.purplePale, place(mascot({ mood: "happy", arms: "up" }), 14, 14, 96)),
  ORVESTA_STORY_CHECK_IN_STORY: card(
    ink.limePale,
    centred(placePin(placeSign("shared", ink.red), ink.red), 84, 46, 62) +
      place(mascot({ mood: "happy", arms: "wave", holds: handFlag(ink.purple) }), 4, 32, 80),
  ),
  ORVESTA_STORY_DOCK_ON_STORY: card(ink.yellowPale, place(walker(), 6, 10, 106)),
  ORVESTA_STORY_RIDING_STORY: card(ink.bluePale, place(rider(), 6, 8, 106)),
};

// The tips after a check-in: a card of 375 × 460 with one thing to know

const tip = (sky: string, grass: string, heading: string[], note: string[], scene: Art): Picture =>
  picture(
    375,
    460,
    `<clipPath id="tip"><rect x="20" y="8" width="335" height="444" rx="24"/></clipPath><g clip-path="url(#tip)">${outdoors(375, 460, { sky, far: ink.white, grass, ground: 336, roofs: 0 })}${headline(62, { step: "오르베스타 팁", heading, note, size: 23, soft: ink.grey9 })}${scene}</g>`,
  );

/**
 * A tip is cut to a rounded card from 20, 8 to 355, 452, so anything reaching outside disappears.
 * The ground starts at 336 and roofs of 0 leave the skyline out, which keeps the space under the
 * heading calm. Drawings must agree with their texts: the first tip speaks of five check-ins and
 * shows five coins, at x 68 to 308 in steps of 60, alternately at 268 and 252. The puzzle pieces
 * mix numbers and colours in one list, so they are converted back for the type checker. The gift
 * is recoloured by replacing a colour in its markup.
 */
const tips: Pictures = {
  ORVESTA_TIP1: tip(
    ink.purplePale,
    ink.purpleSoft,
    ["체크인은 하루 5번까지", "포인트가 쌓여요"],
    ["산책길에 들러 보세요"],
    [0, 1, 2, 3, 4].map((index) => centred(coin(), 68 + index * 60, index % 2 ? 252 : 268, 46)).join("") +
      actor({ mood: "happy", arms: "up" }, 188, 424, 122),
  ),
  ORVESTA_TIP2: tip(
    "#E3F8BB",
    ink.mint,
    ["집, 회사, 단골 카페도", "내 스팟이 돼요"],
    ["최대 5개까지 만들 수 있어요"],
    stand(house(ink.white, ink.purple), 98, 396, 104) +
      stand(store(ink.red), 280, 396, 104) +
      centred(placePin(placeSign("personal"), ink.leaf), 98, 262, 52) +
      centred(placePin(placeSign("personal"), ink.leaf), 280, 262, 52) +
      actor({ mood: "happy", legs: "walk" }, 190, 430, 96),
  ),
  ORVESTA_TIP3: tip(
    ink.yellowPale,
    ink.yellowSoft,
    ["랭킹 1위가 되면", "스팟의 주인이 돼요"],
    ["랭킹은 2주마다 새로 시작해요"],
    glow(188, 320, 90, ink.white) +
      centred(mascot({ mood: "proud", wears: "crown", arms: "hips" }), 188, 326, 176) +
      sparkles([
        [76, 262, 24, ink.purple],
        [300, 254, 22, ink.white],
      ]),
  ),
  ORVESTA_TIP4: tip(
    ink.bluePale,
    ink.blueSoft,
    ["스탬프 30개를 모으면", "동네 스팟을 열 수 있어요"],
    ["이웃과 함께 체크인해요"],
    centred(placePin(placeSign("shared")), 188, 276, 96) +
      actor({ mood: "happy", arms: "up" }, 188, 432, 94) +
      actor({ mood: "laugh", arms: "up", color: friend }, 86, 418, 92) +
      actor({ mood: "happy", arms: "up", color: neighbour }, 290, 418, 92),
  ),
  ORVESTA_TIP5: tip(
    ink.purplePale,
    ink.purpleSoft,
    ["길에 놓인 킥보드는", "스테이션으로!"],
    ["걸어서 옮기고 포인트를 받아요"],
    stand(station(ink.yellow), 284, 404, 124) + place(walker(), 30, 246, 170),
  ),
  ORVESTA_TIP6: tip(
    ink.yellowPale,
    ink.yellowSoft,
    ["황금 킥보드를 찾으면", "최대 3,000P"],
    ["지도에서 노란 핀을 찾아 보세요"],
    glow(188, 318, 104, ink.white) +
      centred(goldenScooter(), 188, 320, 182) +
      sparkles([
        [70, 268, 28, ink.purple],
        [310, 260, 24, ink.white],
        [306, 390, 18, ink.purple],
      ]),
  ),
  ORVESTA_TIP7: tip(
    ink.redPale,
    ink.redSoft,
    ["매장 스팟에서는", "쿠폰도 받을 수 있어요"],
    ["체크인하고 혜택을 확인해요"],
    stand(store(ink.red), 150, 408, 168) +
      centred(coupon(ink.purple), 288, 286, 92, 12) +
      actor({ mood: "love", arms: "up" }, 290, 430, 96),
  ),
  ORVESTA_TIP8: tip(
    ink.bluePale,
    ink.blueSoft,
    ["매일 출석하면", "퍼즐 한 조각!"],
    ["하루도 빠짐없이 맞춰 보세요"],
    [
      [116, 292, ink.purple, -8],
      [196, 262, ink.yellow, 10],
      [274, 300, ink.red, -4],
    ]
      .map(([x, y, color, turn]) => centred(puzzlePiece(String(color)), Number(x), Number(y), 84, Number(turn)))
      .join("") + actor({ mood: "happy", arms: "up" }, 192, 434, 106),
  ),
  ORVESTA_TIP9: tip(
    "#E3F8BB",
    ink.mint,
    ["동네 이야기를", "커뮤니티에 남겨 보세요"],
    ["궁금한 것도 이웃에게 물어봐요"],
    bubble(70, 220, 104, 62, centred(heart(), 52, 31, 32)) +
      bubble(212, 208, 104, 62, words(52, 31, 30, "?", { color: ink.purple }), ink.white, true) +
      actor({ mood: "happy", arms: "wave" }, 110, 430, 124) +
      actor({ mood: "laugh", arms: "up", color: friend }, 274, 430, 118),
  ),
  ORVESTA_TIP10: tip(
    ink.purplePale,
    ink.purpleSoft,
    ["친구와 함께 걸으면", "동네가 더 즐거워요"],
    ["친구를 초대하고 1,000P를 받아요"],
    centred(gift(ink.red).replaceAll(ink.purpleSoft, ink.redDeep), 188, 306, 74) +
      actor({ mood: "happy", arms: "up" }, 94, 428, 128) +
      actor({ mood: "love", arms: "up", color: friend }, 282, 428, 122),
  ),
};

/**
 * A key used twice would silently take the later group's picture; the three prefixes keep the
 * names apart. The cards' keys also start with ORVESTA_STORY, but continue with an underscore
 * instead of a number.
 */
export const stories: Pictures = { ...storyPages, ...storyCards, ...tips };
