/*
 * Holds the words and pictures of the guides as plain data, looked up by `TutorialCardKey`. For
 * each key there is a title, a cover and a list of pages, and the `Record` types make the compiler
 * ask for all three when a key is added. Pictures are given by name and looked up in `images`
 * where they are drawn. Where a page has a target, its place is written by hand to fit that one
 * picture, so a new picture needs its numbers checked again.
 */
import type { ImageName } from "@/assets";
import type { TutorialCardKey } from "@/models";

/** The feature's name, as in "... 튜토리얼을 완료했어요." */
export const guideTitle: Record<TutorialCardKey, string> = {
  "personal-spot": "내 스팟 만들기",
  "check-in": "체크인하기",
  "neighborhood-spot": "동네스팟 개설",
  "dock-on": "zuva",
  "dock-on-plus": "zuva 플러스",
};

/**
 * These are the props of `TutorialCover` without `onPress`. `image` is a name, not a source.
 */
type Cover = { title: string; description: string; image: ImageName };

/**
 * The line breaks in the texts are chosen by hand. A line too long for a narrow screen still
 * wraps, which adds to the breaks written here.
 */
export const coverResource: Record<TutorialCardKey, Cover> = {
  "personal-spot": {
    title: "내 스팟\n가이드",
    description: "내 스팟은 나만 볼 수 있고,\n나만 체크인할 수 있는 스팟",
    image: "TUTORIAL_GUIDE_COVER1",
  },
  "check-in": {
    title: "체크인\n가이드",
    description: "체크인이란 스팟에\n직접 방문해서 출석 인증하는 활동",
    image: "TUTORIAL_GUIDE_COVER2",
  },
  "neighborhood-spot": {
    title: "동네스팟 개설\n가이드",
    description: "동네 스팟은 우리 동네 이웃과 함께\n체크인할 수 있는 스팟",
    image: "TUTORIAL_GUIDE_COVER3",
  },
  "dock-on": {
    title: "zuva\n가이드",
    description: "길거리에 방치되어 있는 킥보드를\n직접 끌어서 스테이션에 정리하는 활동",
    image: "TUTORIAL_GUIDE_COVER4",
  },
  "dock-on-plus": {
    title: "zuva 플러스\n가이드",
    description: "이동이 시급하거나, 장기간 방치된 킥보드를\n타고 이동하여 주차 위치에 정리하는 활동",
    image: "TUTORIAL_GUIDE_COVER5",
  },
};

/** The poses of the one who tells the lessons. */
export const guideCharacterType = {
  1: "TUTORIAL_GUIDE_GRAPE1",
  2: "TUTORIAL_GUIDE_GRAPE2",
  3: "TUTORIAL_GUIDE_GRAPE3",
  4: "TUTORIAL_GUIDE_GRAPE4",
  5: "TUTORIAL_GUIDE_GRAPE5",
  6: "TUTORIAL_GUIDE_GRAPE6",
  7: "TUTORIAL_GUIDE_GRAPE7",
} as const satisfies Record<number, ImageName>;

/** The place of the picture that leads on, in hundredths of the picture. */
export type TapTarget = {
  /**
   * With `left`, this is the upper left corner. A target with top 15, left 15, width 21 and height
   * 10 covers 15 to 36 across and 15 to 25 down.
   */
  top: number;
  left: number;
  /**
   * `left` plus `width`, like `top` plus `height`, stays within 100 on the pages below; more would
   * reach past the picture's edge.
   */
  width: number;
  height: number;
  /** Where the hand that points at it begins, in hundredths of the target: under its top, or over its bottom. */
  hand: { below: number } | { above: number; turn: number; right?: number };
};

export type GuidePage = {
  /**
   * Not unique within a guide, as two pages may show the same picture, so it can't serve as a key
   * for a page.
   */
  picture: ImageName;
  /**
   * Limited by the type to the numbers that have a pose above, so a pose can't be removed while a
   * page still uses it without a type error.
   */
  character: keyof typeof guideCharacterType;
  /** Three lines at most. */
  caption: string;
  /** Without one the page has a button in its bubble. */
  target?: TapTarget;
};

/**
 * The order of `pages` is the order of the lessons, as the screen counts through them by index
 * from 0. `heading` is separate from `guideTitle`, which the completion sheet gets, so a renamed
 * feature needs both changed.
 */
type Guide = { heading: string; pages: GuidePage[] };

/**
 * On the first page the hand is 80 hundredths of the target's height of 10 below its top, which is
 * 15 + 8 = 23 of the picture. On the fourth, `above: 100` counts a full height of 15 up from the
 * bottom at 90, which is the target's top edge at 75.
 */
const checkIn: Guide = {
  heading: "체크인 가이드",
  pages: [
    {
      picture: "TUTORIAL_CHECK_IN1",
      character: 1,
      caption: "체크인 지도에서 내 스팟과\n동네 스팟을 볼 수 있어요.",
      target: { top: 15, left: 15, width: 21, height: 10, hand: { below: 80 } },
    },
    {
      picture: "TUTORIAL_CHECK_IN2",
      character: 4,
      caption: "내 스팟은 나만\n체크인할 수 있어요.",
      target: { top: 28, left: 27, width: 19, height: 14, hand: { below: 80 } },
    },
    {
      picture: "TUTORIAL_CHECK_IN3",
      character: 7,
      caption: "동네 스팟은 이웃과 함께\n체크인해요. 체크인 랭킹\n1위는 스팟 주인이 돼요.",
      target: { top: 28, left: 60, width: 15, height: 10, hand: { below: 100 } },
    },
    {
      picture: "TUTORIAL_CHECK_IN4",
      character: 1,
      caption: "스팟 근처에 가면\n체크인 버튼이 켜져요.\n버튼을 눌러 체크인해요.",
      target: { top: 75, left: 40, width: 20, height: 15, hand: { above: 100, turn: 180 } },
    },
    { picture: "TUTORIAL_CHECK_IN5", character: 6, caption: "스팟 체크인 포인트는\n하루 5번까지 받을 수 있어요." },
  ],
};

/**
 * Half of the eight pages have no target and go on by the button in the bubble. The second page's
 * target ends at 88 + 12 = 100, the picture's lower edge, so its hand is placed from above.
 * Minutes and points in the captions are fixed text and don't follow the service's values.
 */
const dockOn: Guide = {
  heading: "zuva 가이드",
  pages: [
    {
      picture: "TUTORIAL_DOCK_ON1_1",
      character: 3,
      caption: "zuva 지도에서 킥보드를 찾아요.\n킥보드마다 포인트가 달라요.",
      target: { top: 43, left: 40, width: 18, height: 13, hand: { below: 100 } },
    },
    {
      picture: "TUTORIAL_DOCK_ON2_1",
      character: 5,
      caption: "'zuva' 버튼을 누르면\nzuva가 시작돼요.",
      target: { top: 88, left: 12, width: 40, height: 12, hand: { above: 80, turn: 180 } },
    },
    { picture: "TUTORIAL_DOCK_ON3", character: 2, caption: "킥보드의 QR 코드를 찍으면\n잠금이 풀려요." },
    {
      picture: "TUTORIAL_DOCK_ON4_1",
      character: 4,
      caption: "잠금이 풀릴 때까지 킥보드를\n움직이지 말고 기다려 주세요.",
    },
    { picture: "TUTORIAL_DOCK_ON5_1", character: 3, caption: "3분 안에 스테이션에\n주차하면 성공이에요!" },
    {
      picture: "TUTORIAL_DOCK_ON6",
      character: 4,
      caption: "성공! 덕분에 길거리가\n깨끗해졌어요.",
      target: { top: 73, left: 22.5, width: 55, height: 10, hand: { below: 80 } },
    },
    {
      picture: "TUTORIAL_DOCK_ON6_1",
      character: 4,
      caption: "zuva를 계속하면 지도에\n황금 킥보드가 나타나요.",
      target: { top: 43, left: 21.5, width: 55, height: 10, hand: { below: 80 } },
    },
    { picture: "TUTORIAL_DOCK_ON8", character: 3, caption: "황금 킥보드를 정리하면\n최대 3,000P를 받아요!" },
  ],
};

/**
 * The one guide whose last page has a target, so it too is left by a tap on the picture. Two pages
 * set `right` and turn the hand by -135 instead of 180; the type allows these fields only together
 * with `above`.
 */
const dockOnPlus: Guide = {
  heading: "zuva 플러스 가이드",
  pages: [
    {
      picture: "TUTORIAL_DOCK_ON_PLUS1",
      character: 3,
      caption: "zuva 플러스 지도의 킥보드 핀에서\n받을 포인트를 확인해요.",
      target: { top: 41, left: 41, width: 18, height: 12, hand: { below: 90 } },
    },
    {
      picture: "TUTORIAL_DOCK_ON_PLUS2",
      character: 2,
      caption: "주차할 수 있는 곳은 세 곳이에요.\n포인트와 거리가\n서로 달라요.",
      target: { top: 65, left: 15, width: 70, height: 32, hand: { above: 80, turn: 180 } },
    },
    {
      picture: "TUTORIAL_DOCK_ON_PLUS3",
      character: 4,
      caption: "킥보드를 예약하거나\nQR 코드를 찍어\n바로 시작할 수 있어요.",
      target: { top: 90, left: 17, width: 28, height: 10, hand: { above: 80, turn: 180 } },
    },
    {
      picture: "TUTORIAL_DOCK_ON_PLUS4",
      character: 3,
      caption: "예약했다면 10분 안에\n킥보드에 도착해야 해요.",
      target: { top: 6, left: 30, width: 40, height: 10, hand: { below: 80 } },
    },
    {
      picture: "TUTORIAL_DOCK_ON_PLUS5",
      character: 1,
      caption: "예약한 킥보드에 도착했다면\n이제 QR 코드를 찍을\n차례예요.",
      target: { top: 90, left: 42, width: 42, height: 10, hand: { above: 80, turn: 180 } },
    },
    { picture: "TUTORIAL_DOCK_ON_PLUS6", character: 5, caption: "예약한 킥보드의\nQR 코드를 찍어 주세요." },
    {
      picture: "TUTORIAL_DOCK_ON_PLUS7",
      character: 6,
      caption: "타기 전에 안전 수칙을 읽고\n'참여할래요'를 눌러요.",
      target: { top: 86, left: 12, width: 76, height: 12, hand: { right: 10, above: 60, turn: -135 } },
    },
    {
      picture: "TUTORIAL_DOCK_ON_PLUS8",
      character: 4,
      caption: "잠금이 풀릴 때까지 기다려요.\n헬멧도 꼭 챙겨 주세요.",
    },
    {
      picture: "TUTORIAL_DOCK_ON_PLUS9",
      character: 3,
      caption: "제한 시간 안에 세 곳 중\n한 곳에 주차하면\n포인트를 받아요.",
      target: { top: 6, left: 30, width: 40, height: 10, hand: { below: 80 } },
    },
    {
      picture: "TUTORIAL_DOCK_ON_PLUS10",
      character: 6,
      caption: "주차하고 포인트도 받았어요!\n방치된 킥보드를\n또 찾아볼까요?",
      target: { top: 84, left: 12.5, width: 75, height: 12, hand: { right: 3, above: 60, turn: -135 } },
    },
  ],
};

/**
 * The third caption breaks off in mid-sentence and the fourth completes it, so these two pages
 * must stay next to each other. The last two share a picture, and between them just the pose and
 * the caption change.
 */
const sharedSpot: Guide = {
  heading: "동네스팟 개설 가이드",
  pages: [
    {
      picture: "TUTORIAL_SHARED_SPOT1",
      character: 1,
      caption: "체크인 스탬프 30개로\n동네 스팟을 하나 만들 수 있어요.\n'만들기'를 눌러요.",
      target: { top: 75, left: 45, width: 35, height: 12, hand: { below: 70 } },
    },
    {
      picture: "TUTORIAL_SHARED_SPOT2",
      character: 3,
      caption: "핀을 옮기거나 주소를 검색해서\n위치를 정해요.",
      target: { top: 15, left: 10, width: 80, height: 10, hand: { below: 70 } },
    },
    {
      picture: "TUTORIAL_SHARED_SPOT3",
      character: 5,
      caption: "스팟 사진을 넣고\n'만들기'를 누르면",
      target: { top: 8, left: 65, width: 22, height: 8, hand: { below: 70 } },
    },
    {
      picture: "TUTORIAL_SHARED_SPOT4",
      character: 1,
      caption: "동네 스팟 완성!\n2주에 한 번 만들 수 있어요.",
      target: { top: 78, left: 20, width: 60, height: 9, hand: { below: 80 } },
    },
    {
      picture: "TUTORIAL_SHARED_SPOT5",
      character: 6,
      caption: "동네 스팟의 체크인 랭킹\n1위가 스팟 주인이 돼요.",
    },
    {
      picture: "TUTORIAL_SHARED_SPOT5",
      character: 7,
      caption: "이웃이 체크인하면\n스팟 주인이 포인트를 받아요.",
    },
  ],
};

/**
 * Here the fifth caption runs on into the sixth, so no page can be put between them. The third
 * page's target spans 40 to 60 both ways, which is the middle of the picture. Only the last page
 * goes on by the button.
 */
const personalSpot: Guide = {
  heading: "내 스팟 만들기",
  pages: [
    {
      picture: "TUTORIAL_PERSONAL_SPOT1",
      character: 1,
      caption: "체크인 지도에서\n'내 스팟'을 선택해요.",
      target: { top: 15, left: 32, width: 18, height: 8, hand: { below: 80 } },
    },
    {
      picture: "TUTORIAL_PERSONAL_SPOT2",
      character: 5,
      caption: "'스팟 추가'를 누르면\n내 스팟을 만들 수 있어요.",
      target: { top: 83, left: 60, width: 25, height: 10, hand: { above: 100, turn: 180 } },
    },
    {
      picture: "TUTORIAL_PERSONAL_SPOT3",
      character: 1,
      caption: "핀을 움직여\n위치를 정해요.",
      target: { top: 40, left: 40, width: 20, height: 20, hand: { below: 100 } },
    },
    {
      picture: "TUTORIAL_PERSONAL_SPOT4",
      character: 2,
      caption: "주소를 검색해서\n정할 수도 있어요.",
      target: { top: 12, left: 15, width: 70, height: 10, hand: { below: 100 } },
    },
    {
      picture: "TUTORIAL_PERSONAL_SPOT5",
      character: 1,
      caption: "스팟 이름과 사진을 넣고\n'만들기'를 누르면",
      target: { top: 5, left: 65, width: 22, height: 8, hand: { below: 100 } },
    },
    {
      picture: "TUTORIAL_PERSONAL_SPOT6",
      character: 4,
      caption: "내 스팟 완성!\n최대 5개까지 만들 수 있어요.",
      target: { top: 69, left: 45, width: 33, height: 12, hand: { below: 100 } },
    },
    {
      picture: "TUTORIAL_PERSONAL_SPOT7",
      character: 6,
      caption: "집, 직장, 학교에 내 스팟을 만들고\n매일 체크인해서\n포인트를 모아요.",
    },
  ],
};

/**
 * The screen also checks a key from its route against this object at run time, so a key missing
 * here counts as unknown there. The constants must be declared above, since they are read as soon
 * as the module loads.
 */
export const guides: Record<TutorialCardKey, Guide> = {
  "personal-spot": personalSpot,
  "check-in": checkIn,
  "neighborhood-spot": sharedSpot,
  "dock-on": dockOn,
  "dock-on-plus": dockOnPlus,
};
