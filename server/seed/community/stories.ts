/*
 * Places stories and reviews around the default position and adds the comments under them. An
 * entry's offset becomes a position, the world's geography gives the address for it, and the place
 * in the list decides id and age. The comments join those on spots in one list, told apart by
 * `on`.
 */
import type { NeighborhoodType } from "@/api/neighborhood";

import { ago, HOUR } from "../../clock";
import type { World } from "../../world";
import { at } from "../geography";
import { picture, type Scene } from "../pictures";
import { writerId } from "./posts";
import type { Writer } from "./talk";

type Seeded = {
  type: NeighborhoodType;
  by: Writer;
  topic: string;
  /**
   * Set for the reviews below and left out for the stories, whose title is then undefined.
   */
  title?: string;
  description: string;
  /** Metres from the default position. */
  east: number;
  /**
   * Reviews of the same shop repeat its offset, as the two of the bakery do, and so share position
   * and address.
   */
  north: number;
  scenes?: Scene[];
  comments?: [by: Writer, description: string][];
};

/**
 * Newest first, since age grows with the index: 5 hours, 16, 27 and so on up to 82. An entry put
 * in the middle shifts the ids and ages of those after it.
 */
const stories: Seeded[] = [
  {
    type: "Story",
    by: 9,
    topic: "Everyday",
    description: "출근길에 만난 무지개! 빌딩 사이로 반쪽만 보였지만 하루 종일 기분이 좋았어요.",
    east: 40,
    north: 55,
    scenes: ["rainbow", "river"],
    comments: [
      [4, "저도 봤어요! 다리 위에서 보니 끝까지 이어져 있더라고요"],
      ["rich", "사진으로라도 보니 좋네요"],
    ],
  },
  {
    type: "Story",
    by: "rich",
    topic: "BuyTogether",
    description: "귤 10kg 같이 나누실 분? 제주에서 바로 와요.",
    east: -70,
    north: 20,
  },
  {
    type: "Story",
    by: 1,
    topic: "LookingFor",
    description: "여의동로에서 분홍색 아이 장갑 한 짝을 찾고 있어요.",
    east: 110,
    north: -60,
    scenes: ["street"],
  },
  {
    type: "Story",
    by: 7,
    topic: "HobbyLife",
    description: "목요일 저녁 어반스케치 모임에서 그린 다리 풍경이에요.",
    east: -150,
    north: 120,
    scenes: ["river", "books", "park", "blossom"],
  },
  {
    type: "Review",
    by: 5,
    topic: "Bakery",
    title: "나루 베이커리",
    description: "겉은 바삭하고 속은 촉촉한 소금빵. 세 시에 가면 따뜻해요.",
    east: -60,
    north: -38,
    scenes: ["bread"],
    comments: [[2, "내일 세 시에 줄 서겠습니다"]],
  },
  {
    type: "Review",
    by: 2,
    topic: "Cafe",
    title: "카페 물결",
    description: "창가 자리에서 강이 보여요. 오래 앉아도 눈치 주지 않으세요.",
    east: 47,
    north: 31,
    scenes: ["cafe", "coffee"],
  },
  {
    type: "Review",
    by: "rich",
    topic: "CultureOrArt",
    title: "강변 책방",
    description: "주인장이 골라주는 책은 늘 성공이에요.",
    east: -128,
    north: 20,
    scenes: ["books"],
  },
  {
    type: "Review",
    by: "rich",
    topic: "Bakery",
    title: "나루 베이커리",
    description: "밤식빵은 오전에 다 팔려요. 전화로 맡아두실 수 있어요.",
    east: -60,
    north: -38,
  },
];

export const seedStories = (world: World) => {
  // Renamed because `stories` here is the list of entries above.
  const { stories: known, comments } = world.community;
  stories.forEach((story, index) => {
    const position = at(story.east, story.north);
    // Parts of an address may be missing; they are stored as empty text.
    const { regionDepth1, regionDepth2, regionDepth3, street, zibun } = world.places.geography.addressAt(position);
    const id = 8001 + index;
    known.all.push({
      id,
      type: story.type,
      topic: story.topic,
      title: story.title,
      description: story.description,
      ...position,
      regionDepth1: regionDepth1 ?? "",
      regionDepth2: regionDepth2 ?? "",
      regionDepth3: regionDepth3 ?? "",
      street: street ?? "",
      zibun: zibun ?? "",
      customerId: writerId(story.by),
      medias: (story.scenes ?? []).map((scene) => picture(world, scene, index)),
      createdAt: ago((5 + index * 11) * HOUR).toISOString(),
      likedBy: new Set(),
    });
    // Ids leave ten places for each story: the first has 8101 and 8102, the fifth 8141. An
    // eleventh comment would take an id of the next story. The first comment comes an hour after
    // its story, the others an hour apart.
    story.comments?.forEach(([by, description], place) =>
      comments.all.push({
        id: 8101 + index * 10 + place,
        on: { kind: "story", id },
        parentId: null,
        customerId: writerId(by),
        description,
        medias: [],
        createdAt: ago((4 + index * 11 - place) * HOUR).toISOString(),
        likedBy: new Set(),
      }),
    );
  });
};
