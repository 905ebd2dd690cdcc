/*
 * Holds the constant list of missions with a picture, a name and the text of the reward, in the
 * order in which they are shown.
 */
import { images } from "@/assets";
import { INVITE_FRIEND_POINT, PERSONAL_SPOT_CHECK_IN_POINT, SHARED_SPOT_OWNER_BONUS_POINT } from "@/constants";

const { APPLE_BANANA_STRAWBERRY_SQUARE, DOCK_ON_SQUARE, DOCK_OUT_SQUARE, GO_AROUND_TOWN_SQUARE } = images;

/** The most own spots that somebody can have. */
const MOST_SPOTS = 5;

/**
 * Some rewards are computed from the shared constants and follow them: 100 points a check-in would
 * read 5 * 100 = "500P" at most. The ones written as "3,000P" have to be changed by hand.
 */
export const missions = [
  {
    image: APPLE_BANANA_STRAWBERRY_SQUARE,
    name: "내 스팟 체크인",
    reward: `최대 ${MOST_SPOTS * PERSONAL_SPOT_CHECK_IN_POINT}P`,
  },
  {
    image: APPLE_BANANA_STRAWBERRY_SQUARE,
    name: "동네 스팟 1위",
    reward: `매일 ${SHARED_SPOT_OWNER_BONUS_POINT}P 추가 포인트`,
  },
  { image: DOCK_ON_SQUARE, name: "공유 킥보드 주차하고", reward: "최대 3,000P" },
  { image: DOCK_OUT_SQUARE, name: "공유 킥보드 빌려타고", reward: "최대 3,000P" },
  { image: GO_AROUND_TOWN_SQUARE, name: "동네 한바퀴 산책하고", reward: "최대 3,000P" },
  { image: APPLE_BANANA_STRAWBERRY_SQUARE, name: "친구 초대하기", reward: `${INVITE_FRIEND_POINT}P` },
];
