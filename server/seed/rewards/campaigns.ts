/*
 * Turns two tables, both keyed by a numeric kind, into the reward campaigns of a world. The kind
 * picks the steps for taking part, is stored as sub_type and decides the range the campaign's id
 * falls in. The offers of a kind are pushed in table order, so where an offer stands in its list
 * decides its id and which picture it gets.
 */
import type { World } from "../../world";
import { picture, type Scene } from "../pictures";

/**
 * Only the name is required. Reward, price and refusal are copied as they stand, so one left out
 * is stored as undefined. A scene is drawn into a single ctv entry; without a scene the ctv list
 * is empty, not missing.
 */
type Offer = { name: string; reward?: string; price?: number; scene?: Scene; refusal?: number };

/** How one takes part, by the kind of campaign. */
const ways: Record<number, string> = {
  0: "1. 참여하기 버튼을 눌러주세요.\n2. 이벤트 페이지에서 응모를 마쳐주세요.",
  1: "1. 지도에서 매장을 찾아주세요.\n2. 저장 버튼을 누르면 참여가 끝나요.",
  2: "1. 안내 페이지에서 힌트를 찾아주세요.\n2. 정답을 입력하면 바로 적립돼요.",
  3: "1. 스토어 페이지에서 찜하기를 눌러주세요.\n2. 찜이 확인되면 적립돼요.",
  4: "1. 스토어 페이지에서 알림받기를 눌러주세요.\n2. 알림이 켜지면 적립돼요.",
  5: "1. 상품 페이지를 10초 동안 살펴봐 주세요.\n2. 다 보고 돌아오면 적립돼요.",
  6: "1. 소개된 계정을 팔로우해 주세요.\n2. 팔로우가 확인되면 적립돼요.",
};

/** The kinds: other, place, quiz, store, store alerts, participation, social network. */
const offers: Record<number, Offer[]> = {
  0: [
    { name: "여의도 재즈 페스티벌 초대권", reward: "응모만 해도 적립", price: 15, scene: "stage" },
    { name: "우리 동네 설문 3문항", reward: "1분이면 끝나요", price: 30 },
  ],
  1: [
    { name: "빵굽는 골목 저장하기", reward: "지도에 저장하면 적립", price: 20, scene: "bakery" },
    { name: "샛강 커피로스터스 저장하기", reward: "지도에 저장하면 적립", price: 20, scene: "cafe" },
    { name: "한강뷰 국숫집 저장하기", reward: "지도에 저장하면 적립", price: 25, scene: "restaurant" },
    { name: "윤중로 꽃집 저장하기", reward: "지도에 저장하면 적립", price: 20, scene: "flowers" },
  ],
  2: [
    { name: "커피 원두 퀴즈", reward: "정답을 맞히면 적립", price: 10, scene: "coffee" },
    { name: "제철 과일 초성 퀴즈", reward: "ㅂㅅㅇ은 무엇일까요?", price: 10 },
    { name: "자전거 안전 수칙 퀴즈", reward: "헬멧은 언제 쓸까요?", price: 12 },
    { name: "동네 책방 이름 맞히기", reward: "힌트는 안내 페이지에", price: 10, scene: "books" },
    { name: "라면 물 맞추기 퀴즈", reward: "선착순 마감", price: 10, refusal: 500 },
    ...["우유", "두부", "식빵", "생수", "귤", "감자", "달걀"].map((goods) => ({
      name: `${goods} 상식 퀴즈`,
      reward: "정답을 맞히면 적립",
      price: 8,
    })),
  ],
  3: [
    { name: "포근한 겨울 양말 찜하기", reward: "찜하면 적립", price: 18 },
    { name: "수제 그래놀라 찜하기", reward: "찜하면 적립", price: 18 },
    { name: "캠핑 머그컵 찜하기", price: 16 },
  ],
  4: [
    { name: "제주 감귤농장 소식 받기", reward: "알림받기하면 적립", price: 40 },
    { name: "반려식물 가게 소식 받기", reward: "알림받기하면 적립", price: 40 },
  ],
  5: [
    { name: "가벼운 러닝화 구경하기", reward: "10초만 보면 적립", price: 5 },
    { name: "동네 축제 영상 미리보기", reward: "적립 없이 즐기는 영상이에요", scene: "street" },
  ],
  6: [
    { name: "한강 러닝크루 팔로우", reward: "팔로우하면 적립", price: 35 },
    { name: "골목 사진가 팔로우", reward: "팔로우하면 적립", price: 35 },
    { name: "동네 베이커리 소식 팔로우", reward: "팔로우하면 적립", price: 30, refusal: 502 },
    { name: "여의도 고양이 일기 팔로우", reward: "팔로우하면 적립", price: 30 },
  ],
};

/** Those without a picture of their own show the one of their kind. */
export const seedCampaigns = (world: World) => {
  // Object.entries gives the keys as strings, which is why the kind goes through Number before it
  // is used in sums or stored.
  for (const [kind, list] of Object.entries(offers)) {
    // The third quiz, kind 2 at index 2, gets 3000 + 200 + 2 = 3202. A kind has room for 100
    // offers before its ids run into the next kind's, and an offer put in the middle of a list
    // renumbers those after it.
    list.forEach(({ name, reward, price, scene, refusal }, index) =>
      world.rewards.campaigns.all.push({
        campid: 3000 + Number(kind) * 100 + index,
        name,
        sub_type: Number(kind),
        rewarddesc: reward,
        joindesc: ways[Number(kind)],
        price,
        ctv: scene ? [{ type: 1, url: picture(world, scene, index).largeFullUrl }] : [],
        refusal,
      }),
    );
  }
};
