/*
 * Builds the posters as finished pictures when the module loads. Each design gives its words,
 * colours and art, and one function lays them out, so that they share the same places for plate,
 * title and sentence. The art has to keep to the lower part, below the words.
 */
import {
  type Art,
  box,
  circle,
  cloud,
  coin,
  coupon,
  ellipse,
  ink,
  line,
  mapPin,
  mascot,
  type Picture,
  picture,
  place,
  scooter,
  sparkle,
  station,
  store,
  tree,
  words,
} from "../../scripts/art/kit";

const [WIDTH, HEIGHT] = [335, 435];

type Design = {
  /** A small line on a plate, the title in two lines, and a sentence below. */
  above: string;
  /**
   * Exactly two lines, as the layout has room for no more: they stand at 112 and 150, and the
   * sentence follows at 187.
   */
  title: [string, string];
  below: string;
  background: string;
  color?: string;
  accent: string;
  art: Art;
};

const poster = ({ above, title, below, background, color = ink.black, accent, art }: Design): Picture => {
  // Estimates the width from the number of characters, at 12 each with 10 to spare at either end,
  // since the text is not measured. "주말 산책" has 5, space included, so its plate is 80 wide and
  // starts at (335 - 80) / 2 = 127.5.
  const plateWidth = above.length * 12 + 20;
  // Plate and words come after the art, so they stay readable where the two meet. The plate must
  // precede `above`, which is written in white on it.
  return picture(
    WIDTH,
    HEIGHT,
    box(0, 0, WIDTH, HEIGHT, 0, background),
    art,
    box((WIDTH - plateWidth) / 2, 52, plateWidth, 28, 14, accent),
    words(WIDTH / 2, 66, 13, above, { color: ink.white, weight: "medium" }),
    ...title.map((text, index) => words(WIDTH / 2, 112 + index * 38, 30, text, { color })),
    words(WIDTH / 2, 187, 14.5, below, { color, weight: "medium" }),
  );
};

/** What pops up when the app opens, 335 by 435. */
export const posters = {
  riverWalk: poster({
    above: "주말 산책",
    title: ["동네 한 바퀴", "같이 걸어요"],
    below: "강변 스팟에 체크인할 때마다 20P와 스탬프",
    background: ink.bluePale,
    accent: ink.blueDeep,
    art:
      place(cloud(), 14, 196, 54) +
      place(cloud(), 262, 214, 44) +
      ellipse(60, 400, 210, 90, ink.lime) +
      ellipse(290, 410, 190, 84, ink.limeDeep) +
      box(0, 392, WIDTH, 43, 0, ink.blueSoft) +
      line("M30 410h44M120 422h60M236 408h50", ink.white, 4) +
      place(tree(), 8, 238, 104) +
      place(tree(), 254, 262, 84) +
      place(mapPin(ink.red), 214, 214, 48) +
      place(mascot({ mood: "laugh", legs: "walk", wears: "cap" }), 92, 232, 152),
  }),
  storeCoupons: poster({
    above: "여의도 산책길",
    title: ["갓 구운 빵에", "쿠폰 한 장"],
    below: "지도에서 가게를 누르고 바로 받아요",
    background: ink.yellowPale,
    accent: ink.yellowDeep,
    art:
      circle(168, 400, 170, ink.yellowSoft) +
      place(store(ink.red), 20, 228, 150) +
      place(coupon(ink.red, "%"), 236, 218, 62, { turn: 12 }) +
      place(sparkle(ink.yellowDeep), 196, 222, 20) +
      place(sparkle(ink.red), 300, 292, 14) +
      place(mascot({ mood: "love", arms: "up" }), 158, 262, 144),
  }),
  newStations: poster({
    above: "새로 열었어요",
    title: ["여의도에", "스테이션 세 곳"],
    below: "킥보드를 제자리에 세우고 포인트도 받아요",
    background: ink.purple,
    color: ink.white,
    accent: ink.purpleDeep,
    art:
      circle(168, 420, 190, ink.purplePale) +
      place(station(ink.lime), 18, 236, 132) +
      place(scooter(ink.yellow), 208, 262, 112) +
      place(coin(), 268, 214, 40) +
      place(sparkle(ink.lime), 30, 214, 18) +
      place(mascot({ mood: "happy", wears: "helmet", arms: "wave" }), 106, 262, 138),
  }),
} satisfies Record<string, Picture>;
