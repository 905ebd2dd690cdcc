/*
 * Draws the banners for the home feed and for the pages of spots, and the advertisements of
 * stores. Both sets of banners go through one layout and are built when the module loads, while a
 * store's picture is made on demand from its name, coupon and index. The keys of
 * `homeBannerPictures` must stay in the order of the rows in `banners.ts`, which are matched to
 * them by position; spot banners are found by key.
 */
import {
  type Art,
  box,
  circle,
  cloud,
  coin,
  coupon,
  ellipse,
  goldenScooter,
  heart,
  ink,
  map,
  mapPin,
  mascot,
  type Picture,
  picture,
  place,
  puzzlePiece,
  sparkle,
  speech,
  station,
  store,
  tree,
  words,
} from "../../../scripts/art/kit";

type Design = {
  /** A small line above the title, the title in one or two lines, and what it leads to. */
  above: string;
  /**
   * One or two lines: the layout moves the text up as soon as there is more than one, and a third
   * would stand at 92, at the very edge of the 100.
   */
  title: string[];
  background: string;
  /** The round shape behind the art. */
  glow: string;
  color?: string;
  /**
   * Colours the small line above the title; without it that line takes the colour of the title.
   */
  accent?: string;
  art: Art;
};

/**
 * Keeps the text block near the middle of the height: a single title line stands at 60 with the
 * small line at 36, while two stand at 46 and 69 with the small line at 24. The glow is placed
 * from the right edge, so it sits alike in both widths: its middle is at 285 of 335 and at 325 of
 * 375. The art comes last and would cover the words, so it has to stay to the right of them.
 */
const banner = (width: number, { above, title, background, glow, color = ink.black, accent, art }: Design): Picture =>
  picture(
    width,
    100,
    box(0, 0, width, 100, 0, background),
    circle(width - 50, 62, 84, glow),
    words(20, title.length > 1 ? 24 : 36, 11, above, { color: accent ?? color, weight: "medium", align: "start" }),
    ...title.map((line, index) =>
      words(20, (title.length > 1 ? 46 : 60) + index * 23, 17.5, line, { color, align: "start" }),
    ),
    art,
  );

/** Banners of the home feed, 335 by 100. Their count lies over the upper right corner, 40 by 32. */
export const homeBannerPictures = {
  goldenKickboard: banner(335, {
    above: "황금 킥보드 찾기",
    title: ["주워 심으면", "최대 3,000P!"],
    background: ink.purple,
    glow: ink.purplePale,
    color: ink.white,
    accent: ink.lime,
    art:
      place(goldenScooter(), 200, 18, 78) +
      place(mascot({ mood: "happy", wears: "helmet", arms: "up" }), 256, 22, 72) +
      place(sparkle(), 222, 12, 18) +
      place(sparkle(ink.lime), 172, 20, 13),
  }),
  riverWalk: banner(335, {
    above: "주말 산책",
    title: ["강변 스팟 걷고", "20P씩 모으기"],
    background: ink.bluePale,
    glow: ink.blueSoft,
    accent: ink.blueDeep,
    art:
      place(cloud(), 176, 4, 40) +
      place(tree(), 218, 22, 66) +
      place(mapPin(), 194, 52, 34) +
      place(mascot({ mood: "laugh", legs: "walk", wears: "cap" }), 250, 26, 72),
  }),
  yeouidoStations: banner(335, {
    above: "여의도 스테이션",
    title: ["이제 역 앞에서", "바로 충전해요"],
    background: ink.limePale,
    glow: ink.mint,
    accent: ink.leaf,
    art: place(station(), 204, 14, 80) + place(mascot({ mood: "wink", arms: "hips" }), 264, 35, 62),
  }),
  cleanRiver: banner(335, {
    above: "한강공원과 함께",
    title: ["걸으면서 줍는", "토요일 플로깅"],
    background: ink.yellowPale,
    glow: ink.yellowSoft,
    accent: ink.yellowDeep,
    art:
      place(tree(), 204, 22, 70) +
      place(mascot({ mood: "proud", legs: "walk", holds: heart() }), 246, 35, 62) +
      place(sparkle(ink.leafSoft), 262, 10, 13),
  }),
  helpEachOther: banner(335, {
    above: "해주세요 게시판",
    title: ["동네 이웃에게", "부탁해 보세요"],
    background: ink.redPale,
    glow: ink.redSoft,
    accent: ink.redDeep,
    art:
      place(speech(ink.white, place(heart(), 32, 24, 36)), 208, 6, 52) +
      place(mascot({ mood: "smile", arms: "wave", color: { body: ink.yellow, shade: ink.yellowDeep } }), 206, 44, 54) +
      place(mascot({ mood: "happy", arms: "forward", holds: coin() }), 258, 35, 62),
  }),
} satisfies Record<string, Picture>;

/** Banners on the pages of shared spots and stations, 375 by 100. */
export const spotBannerPictures = {
  puzzle: banner(375, {
    above: "매일 한 조각씩",
    title: ["출석 퍼즐 완성하면 100P"],
    background: ink.purpleMist,
    glow: ink.purplePale,
    accent: ink.purple,
    art: place(puzzlePiece(ink.lime), 268, 12, 50) + place(mascot({ mood: "proud", arms: "hips" }), 300, 30, 66),
  }),
  gallery: banner(375, {
    above: "동네 이야기",
    title: ["이웃의 골목을 만나보세요"],
    background: ink.yellowPale,
    glow: ink.yellowSoft,
    accent: ink.yellowDeep,
    art: place(map(), 262, 20, 56) + place(mascot({ mood: "love", arms: "up" }), 302, 30, 66),
  }),
  suwon: banner(375, {
    above: "수원 이웃이라면",
    title: ["행궁동 스테이션에 세워요"],
    background: ink.limePale,
    glow: ink.mint,
    accent: ink.leaf,
    art: place(mapPin(ink.red), 268, 8, 46) + place(mascot({ legs: "walk", arms: "wave" }), 300, 30, 66),
  }),
} satisfies Record<string, Picture>;

/**
 * `awning` also colours the coupon or heart beside the shop, and `letters` the name of the store.
 */
const storeColors = [
  { background: ink.purplePale, awning: ink.purple, letters: ink.purpleDeep },
  { background: ink.redPale, awning: ink.red, letters: ink.redDeep },
  { background: ink.bluePale, awning: ink.blue, letters: ink.blueDeep },
  { background: ink.limePale, awning: ink.leaf, letters: ink.leaf },
];

/**
 * The advertisement of a store, 335 by 220. Cards cut it down to a strip: words and things stand between 44 and 176
 * from the top, and only sky and ground lie beyond.
 */
export const storeAdPicture = (name: string, couponName: string | undefined, index: number): Picture => {
  // The colours repeat after four stores: index 5 gives the red set again, as index 1 does.
  const { background, awning, letters } = storeColors[index % storeColors.length];
  // Without a coupon, a general sentence takes the place of its name and a heart that of the
  // ticket. The opacity is written into the finished markup of the ellipse, which works as long as
  // that contains "<ellipse"; otherwise the ground would stay opaque. The mascot's mood changes
  // with each index: happy for even ones, in love for odd ones.
  return picture(
    335,
    220,
    box(0, 0, 335, 220, 0, background),
    ellipse(190, 232, 260, 76, ink.white).replace("<ellipse", '<ellipse opacity="0.6"'),
    words(24, 60, 14, name, { color: letters, align: "start" }),
    words(24, 86, 22, couponName ?? "이웃을 기다려요", { color: ink.black, align: "start" }),
    words(24, 111, 12.5, "산책길에 들러보세요", { color: ink.grey8, weight: "medium", align: "start" }),
    place(store(awning), 212, 76, 106),
    place(couponName ? coupon(awning) : heart(awning), 26, 128, 46),
    place(mascot({ mood: index % 2 ? "love" : "happy", arms: "wave" }), 150, 108, 68),
  );
};
