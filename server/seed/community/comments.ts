/*
 * Fills the world with comments on shared and personal spots, some with replies. Hand-written
 * entries and two weekly series are joined in one list when the module loads; `seedComments` then
 * stores each entry, its age counted back from the moment of the call. A parent is added before
 * its replies, because they carry its id.
 */
import { ago, HOUR } from "../../clock";
import type { World } from "../../world";
import type { Comment, CommentTarget } from "../../world/community/comments";
import { personalSpotIds, spotIds } from "../placeIds";
import { picture, type Scene } from "../pictures";
import { writerId } from "./posts";
import type { Writer } from "./talk";

type Seeded = {
  by: Writer;
  on: CommentTarget;
  /**
   * Should be larger than the number of replies, or the last of them would be dated now or later.
   */
  hoursAgo: number;
  description: string;
  scenes?: Scene[];
  likes?: number;
  replies?: [by: Writer, description: string][];
};

const spot = (id: number): CommentTarget => ({ kind: "spotGroup", id });
const own = (id: number): CommentTarget => ({ kind: "personalSpot", id });

const comments: Seeded[] = [
  {
    by: "rich",
    on: spot(spotIds.golden),
    hoursAgo: 9,
    description: "분수 물줄기가 음악에 맞춰 춤춰요.\n아이들 여벌 옷은 꼭 챙기세요!",
    scenes: ["fountain", "park", "playground"],
    likes: 23,
    replies: [
      [0, "저희 아이는 벌써 흠뻑 젖었어요 ㅎㅎ"],
      [5, "수건은 관리소에서 빌려주더라고요"],
    ],
  },
  {
    by: 4,
    on: spot(spotIds.golden),
    hoursAgo: 20,
    description: "아침 러닝 코스의 반환점. 여기서 물 한 모금 마시고 돌아갑니다.",
    scenes: ["river", "street", "park"],
    likes: 108,
    replies: [
      ["rich", "내일 아침엔 저도 뛰어볼게요!"],
      [8, "콩이도 함께 뛸래요"],
    ],
  },
  { by: 9, on: spot(spotIds.golden), hoursAgo: 50, description: "밤에는 조명이 켜져서 더 예뻐요.", likes: 12 },
  {
    by: "left",
    on: spot(spotIds.subwayExit),
    hoursAgo: 70,
    description: "비 오는 날 우산 씌워주신 분, 고마웠어요.",
    likes: 41,
  },
  {
    by: 2,
    on: spot(spotIds.stage),
    hoursAgo: 31,
    description: "금요일 7시 공연이 제일 좋아요.",
    scenes: ["stage"],
    likes: 9,
  },
  {
    by: "rich",
    on: spot(spotIds.extinctVisited),
    hoursAgo: 24 * 40,
    description: "골목 끝에 이런 화단이 숨어 있었네요.",
    scenes: ["flowerbed"],
    likes: 3,
  },
  { by: "rich", on: own(personalSpotIds.home), hoursAgo: 12, description: "오늘도 무사히 퇴근.", scenes: ["street"] },
  { by: "rich", on: own(personalSpotIds.work), hoursAgo: 33, description: "새로 생긴 벤치에서 커피 한 잔." },
  { by: "rich", on: own(personalSpotIds.gym), hoursAgo: 24 * 6, description: "스쿼트 100개. 다리가 내 다리가 아니다." },
];

/** Enough for more than one page of the rich customer's own list; a week lies between two of them. */
const diary = [
  "퇴근길에 고양이 세 마리를 만났다.",
  "비가 그쳐서 우산 없이 걸었다. 흙냄새가 좋았다.",
  "새로 이사 온 이웃과 인사했다.",
  "벚나무에 꽃봉오리가 맺혔다.",
  "오늘은 한 정거장 먼저 내려서 걸어왔다.",
  "저녁 노을이 유난히 붉었다.",
  "골목 빵집에서 첫 소금빵을 샀다.",
  "오랜만에 달렸다. 3km도 길다.",
  "주말 아침, 아무도 없는 길.",
  "첫눈. 발자국을 내가 먼저 남겼다.",
];
const remarks = [
  "의자가 새로 칠해졌어요. 아직 마르지 않았으니 조심하세요!",
  "해 질 무렵이 제일 예쁜 곳이에요.",
  "가로등이 고쳐져서 밤에도 환해요.",
  "자전거 거치대가 생겼어요.",
  "강아지 물그릇이 놓여 있더라고요. 고마운 분!",
  "주말엔 사람이 많으니 평일 아침을 추천해요.",
  "단풍이 절정이에요. 이번 주가 마지막일 것 같아요.",
  "바람이 시원해서 한참 앉아 있었어요.",
  "공사가 끝나서 다시 지나갈 수 있어요.",
  "여기서 보는 불꽃놀이가 명당입니다.",
];
const ownPlaces = [personalSpotIds.home, personalSpotIds.work, personalSpotIds.gym];
const sharedPlaces = [spotIds.golden, spotIds.stage, spotIds.subwayExit, spotIds.viewpoint];
/**
 * Begins two weeks back and goes one week further with each text: index 0 gives 336 hours, index 9
 * gives 1848, which is eleven weeks.
 */
const weekly = (texts: string[], on: (index: number) => CommentTarget): Seeded[] =>
  texts.map((description, index) => ({ by: "rich", on: on(index), hoursAgo: 24 * 7 * (index + 2), description }));
// Runs once, on loading, so seeding a second world doesn't lengthen the list. The places take
// turns: with three own places, diary entries 0, 3, 6 and 9 are at home.
comments.push(
  ...weekly(diary, (index) => own(ownPlaces[index % ownPlaces.length])),
  ...weekly(remarks, (index) => spot(sharedPlaces[index % sharedPlaces.length])),
);

export const seedComments = (world: World) => {
  const { all } = world.community.comments;
  // Raised before use, so the first id is 6001. Comments on stories go into the same list from
  // 8101 on, and these ids must stay below that.
  let id = 6000;
  const add = (comment: Pick<Comment, "on" | "customerId" | "description"> & Partial<Comment>): Comment => {
    // The given fields replace the defaults, and `id` comes last so that no caller can override
    // it. The set is made anew for each comment, so likes are not shared.
    const added = { parentId: null, medias: [], createdAt: "", likedBy: new Set<number>(), ...comment, id: ++id };
    all.push(added);
    return added;
  };
  for (const { by, on, hoursAgo, description, scenes = [], likes = 0, replies = [] } of comments) {
    // Likes are given as a number and become that many distinct customer ids: 23 likes are the ids
    // 1000 to 1022.
    const { id: parentId } = add({
      on,
      customerId: writerId(by),
      description,
      medias: scenes.map((scene, index) => picture(world, scene, hoursAgo + index)),
      createdAt: ago(hoursAgo * HOUR).toISOString(),
      likedBy: new Set(Array.from({ length: likes }, (_, index) => 1000 + index)),
    });
    // Each reply comes an hour after the one before: a comment 9 hours old gets its two replies at
    // 8 and 7 hours ago.
    replies.forEach(([writer, text], index) =>
      add({
        on,
        parentId,
        customerId: writerId(writer),
        description: text,
        createdAt: ago((hoursAgo - index - 1) * HOUR).toISOString(),
      }),
    );
  }
};
