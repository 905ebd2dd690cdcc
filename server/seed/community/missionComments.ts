/*
 * Fills the world's mission comments from a short list, replies included. An entry's place in the
 * list decides its age, and a reply's age follows from that of its post. Posts and replies end up
 * in one flat list, where only `parentId` tells them apart.
 */
import { ago, HOUR } from "../../clock";
import type { World } from "../../world";
import type { MissionComment } from "../../world/community/missionComments";
import { picture, type Scene } from "../pictures";
import { writerId } from "./posts";
import type { Writer } from "./talk";

type Seeded = { by: Writer; body: string; scenes?: Scene[]; hearts?: number; replies?: [by: Writer, body: string][] };

/** The newest first, some hours apart. */
const comments: Seeded[] = [
  {
    by: 3,
    body: "오늘 미션으로 킥보드 세 대 심었어요. 스테이션까지 걸으니 만 보가 금방이네요!",
    scenes: ["station", "scooter"],
    hearts: 31,
    replies: [
      ["rich", "저도 한 대 보태고 왔습니다!"],
      [4, "정리왕님 발자국 따라가는 중이에요"],
    ],
  },
  {
    by: "rich",
    body: "체크인 29번째! 내일이면 동네 스팟을 만들 수 있어요. 이름 추천받습니다.",
    hearts: 18,
    replies: [[0, "‘산책의 시작’ 어때요?"]],
  },
  { by: 7, body: "퇴근길 코스에 황금 킥보드가 있었는데 한발 늦었어요 ㅠㅠ", hearts: 9 },
  { by: 0, body: "동네 한바퀴 미션 사과 농장은 샛강 입구에 있어요.", scenes: ["park"], hearts: 22 },
  { by: "left", body: "모두 즐겁게 걸으세요!", hearts: 14 },
  { by: 8, body: "콩이랑 체크인 스탬프 모으는 재미에 푹 빠졌어요.", scenes: ["dog"], hearts: 40 },
  { by: 5, body: "비 오는 날은 미션이 쉬어가네요. 저도 쉬어갑니다.", hearts: 6 },
  { by: 10, body: "첫 zuva 플러스 성공! 20분이 생각보다 넉넉해요.", hearts: 12 },
  { by: 1, body: "스테이션 빈자리가 지도에 바로 보여서 편해요.", hearts: 5 },
  { by: 9, body: "윤중로 구간은 사람이 많으니 킥보드는 끌고 가 주세요.", hearts: 27 },
  { by: 2, body: "주말 아침 미션, 같이하실 분 계신가요?", hearts: 3 },
  { by: 11, body: "심은 킥보드 옆에 꽃도 심고 싶어지는 봄날이에요.", scenes: ["flowers"], hearts: 16 },
];

export const seedMissionComments = (world: World) => {
  // Counts through posts and replies alike: the first post is 7001, its replies 7002 and 7003, the
  // next post 7004.
  let id = 7000;
  const comment = (by: Writer, body: string, hoursAgo: number): MissionComment => ({
    id: ++id,
    parentId: null,
    customerId: writerId(by),
    body,
    medias: [],
    createdAt: ago(hoursAgo * HOUR).toISOString(),
    heartedBy: new Set(),
  });
  comments.forEach(({ by, body, scenes = [], hearts = 0, replies = [] }, index) => {
    // The first is 3 hours old, the second 10, the twelfth 80. Moving an entry changes its age.
    const hoursAgo = 3 + index * 7;
    const post = comment(by, body, hoursAgo);
    post.medias = scenes.map((scene) => picture(world, scene, index));
    post.heartedBy = new Set(Array.from({ length: hearts }, (_, place) => 1000 + place));
    // Replies start an hour after their post and follow at half-hour steps: for the first post, 2
    // and 1.5 hours ago. `parentId` stands after the spread because `comment` sets it to null.
    const answers = replies.map(([writer, text], place) => ({
      ...comment(writer, text, hoursAgo - 1 - place * 0.5),
      parentId: post.id,
    }));
    world.community.missionComments.all.push(post, ...answers);
  });
};
