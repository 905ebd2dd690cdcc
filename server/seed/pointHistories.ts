/*
 * Gives a customer a past of point changes from a fixed list. Each entry becomes one call of
 * `earnPoints`, spendings included, as these are entries with a negative amount. Its age in days
 * is turned into a time, and its scene into a picture.
 */
import { ago, DAY } from "../clock";
import { earnPoints } from "../rules/customers";
import type { World } from "../world";
import type { Customer } from "../world/customers";
import { picture, type Scene } from "./pictures";

/** Oldest first; together they make 12,340 points. */
const changes: { daysAgo: number; amount: number; description: string; subDescription?: string; scene: Scene }[] = [
  { daysAgo: 88, amount: 500, description: "친구초대로 가입", scene: "gift" },
  { daysAgo: 80, amount: 900, description: "튜토리얼 카드 모두 완료", subDescription: "시작 미션", scene: "books" },
  {
    daysAgo: 71,
    amount: 3000,
    description: "황금 킥보드 랜덤 포인트",
    subDescription: "이벤트",
    scene: "goldenScooter",
  },
  { daysAgo: 64, amount: 500, description: "두부집사님 초대", scene: "gift" },
  { daysAgo: 57, amount: -1000, description: "zuva 플러스 참여", scene: "scooter" },
  { daysAgo: 57, amount: 1000, description: "zuva 플러스 참여 포인트 반환", scene: "scooter" },
  { daysAgo: 57, amount: 1200, description: "zuva 플러스 성공", subDescription: "여의도역 스테이션", scene: "station" },
  { daysAgo: 49, amount: -2000, description: "아메리카노 한 잔 교환", scene: "coffee" },
  { daysAgo: 42, amount: 3000, description: "룰렛 당첨", subDescription: "룰렛", scene: "gift" },
  { daysAgo: 35, amount: 100, description: "킥보드 주차", subDescription: "샛강역 스테이션", scene: "station" },
  { daysAgo: 30, amount: 130, description: "퍼즐 완성", subDescription: "출석 퍼즐", scene: "books" },
  {
    daysAgo: 26,
    amount: 3000,
    description: "황금 킥보드 랜덤 포인트",
    subDescription: "이벤트",
    scene: "goldenScooter",
  },
  { daysAgo: 19, amount: -1000, description: "zuva 플러스 참여", scene: "scooter" },
  { daysAgo: 19, amount: 1000, description: "zuva 플러스 참여 포인트 반환", scene: "scooter" },
  {
    daysAgo: 19,
    amount: 1500,
    description: "zuva 플러스 성공",
    subDescription: "국회의사당역 스테이션",
    scene: "station",
  },
  { daysAgo: 12, amount: 500, description: "해주세요 답변 채택", subDescription: "커뮤니티", scene: "street" },
  { daysAgo: 6, amount: -50, description: "궁금해요 사례\n빵집 추천해 주셔서 고마워요", scene: "bakery" },
  { daysAgo: 4, amount: 20, description: "샛강 생태공원", subDescription: "동네 스팟 체크인", scene: "park" },
  { daysAgo: 3, amount: 20, description: "한강 전망 계단", subDescription: "동네 스팟 체크인", scene: "river" },
  { daysAgo: 2, amount: 10, description: "우리 집 앞", subDescription: "내 스팟 체크인", scene: "street" },
  { daysAgo: 1, amount: 10, description: "회사 앞 벤치", subDescription: "내 스팟 체크인", scene: "park" },
];

/**
 * The calls follow the list, so its order counts where ages are equal: 57 days ago there are
 * -1000, +1000 and +1200, which together make 1200. The index is handed to `picture` as its
 * number, so an entry put in at the front shifts the numbers of all that follow. `daysAgo` and
 * `scene` are taken out, and the rest goes on as it stands: the first entry passes 500 points with
 * picture number 0 and a time of 88 days ago.
 */
export const seedPointHistories = (world: World, customer: Customer) =>
  changes.forEach(({ daysAgo, scene, ...change }, index) =>
    earnPoints(customer, { ...change, picture: picture(world, scene, index), at: ago(daysAgo * DAY) }),
  );
