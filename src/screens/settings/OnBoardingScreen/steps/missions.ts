/*
 * Holds the rows that Step6 draws, from top to bottom.
 */
import { images } from "@/assets";

/**
 * Step6 uses `title` as the key, so no two may be alike.
 */
export const missions = [
  { image: images.ONBOARDING_PERSONAL_SPOT, title: "내 스팟 체크인", reward: "산책하며 동네를 재발견해요" },
  { image: images.ONBOARDING_SHARED_SPOT, title: "동네 스팟 체크인", reward: "체크인 1위는 주인이 될 수 있어요" },
  { image: images.ONBOARDING_KICKBOARD, title: "킥보드 심기", reward: "최대 3,000P를 받을 수 있어요" },
  { image: images.ONBOARDING_INVITE_FRIEND, title: "친구 초대하기", reward: "친구 초대할 때마다 1,000P를 받아요" },
];
