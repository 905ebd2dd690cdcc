/*
 * Seeds the shared spots: a hand-placed set around the centre with chosen states, then the
 * landmarks of each neighbourhood at random positions. Both go through the same inner function,
 * which spreads the visits over the neighbours, takes the owner from their ranking and stores the
 * spot. In the quiet seed the places are there, but without visits, bookmarks or spots in a
 * special state. One run of random numbers is used in order throughout, so adding a spot changes
 * the visits and positions of those after it.
 */
import { ago, DAY, HOUR } from "../../clock";
import type { World } from "../../world";
import { Visits } from "../../world/places/place";
import type { SharedSpot } from "../../world/places/sharedSpots";
import { addressFor, at, somewhereIn } from "../geography";
import { neighbours, people } from "../people";
import { picture, type Scene } from "../pictures";
import { spotIds } from "../placeIds";
import { pick, type Random, randomFrom } from "../../random";
import type { SeedName } from "../seeder";

/**
 * The stored visits are an object that records who came and when, so that field is left out and
 * replaced below by a pair of plain totals. Anything else given here overrides the default in the
 * stored spot.
 */
type Near = Pick<SharedSpot, "id" | "name"> &
  Partial<Omit<SharedSpot, "visits">> & {
    east: number;
    north: number;
    scene: Scene;
    /** How often the neighbours have been there altogether, and how often the rich customer has. */
    visits?: [neighbours: number, rich: number];
  };

/**
 * The stage lies 99.9 m north and the school wall 100.1 m south, one on either side of 100 m, so
 * these offsets shouldn't be rounded. Entries with a status are left out of the quiet seed.
 */
const nearSpots: Near[] = [
  {
    id: spotIds.golden,
    name: "물빛광장 분수대",
    east: -35,
    north: 62,
    scene: "fountain",
    visits: [173, 64],
    isGold: true,
    ownerWord: "해 질 무렵이 제일 예뻐요. 돗자리 하나 들고 오세요!",
  },
  {
    id: spotIds.subwayExit,
    name: "여의나루역 2번 출구 앞",
    east: 68,
    north: -12,
    scene: "street",
    visits: [78, 9],
    isGold: true,
    ownerWord: "출근길에 매일 찍는 곳이에요. 다들 좋은 하루 보내세요.",
  },
  { id: spotIds.stage, name: "한강공원 버스킹 무대", east: 0, north: 99.9, scene: "stage", visits: [41, 3] },
  {
    id: spotIds.schoolWall,
    name: "초등학교 담장 벽화길",
    east: 0,
    north: -100.1,
    scene: "mural",
    visits: [26, 5],
  },
  { id: spotIds.viewpoint, name: "마포대교 남단 전망쉼터", east: -81, north: -24, scene: "sunset", visits: [33, 2] },
  {
    id: spotIds.requested,
    name: "여의동로 파라솔 쉼터",
    east: 205,
    north: -130,
    scene: "park",
    status: "request",
    ownerId: people.rich,
  },
  {
    id: spotIds.extinctSoon,
    name: "오래된 느티나무 벤치",
    east: -176,
    north: -120,
    scene: "park",
    visits: [4, 0],
    status: "extinctSoon",
  },
  { id: spotIds.unvisited, name: "자전거 공기주입대", east: 262, north: -44, scene: "street" },
  {
    id: spotIds.extinctOwned,
    name: "옛 선착장 매표소",
    east: -320,
    north: 90,
    scene: "river",
    visits: [3, 11],
    status: "extinct",
  },
  {
    id: spotIds.extinctVisited,
    name: "골목 끝 작은 화단",
    east: 310,
    north: -260,
    scene: "flowerbed",
    visits: [12, 2],
    status: "extinct",
  },
];

/** What there is to see in each neighbourhood, by its id. */
const landmarks: Record<number, [name: string, scene: Scene][]> = {
  1: [
    ["여의도공원 자전거광장", "park"],
    ["샛강생태공원 입구", "river"],
    ["윤중로 벚꽃길", "blossom"],
    ["국회의사당 앞 잔디마당", "park"],
    ["앙카라공원 포도나무길", "park"],
    ["자매근린공원 그네", "playground"],
    ["증권가 점심 산책로", "street"],
    ["방송국 뒤 느티나무", "park"],
    ["한강 자전거 쉼터", "river"],
    ["여의도 환승정류장", "street"],
    ["광장아파트 단풍길", "autumn"],
    ["여의도 작은도서관", "books"],
  ],
  2: [
    ["당산공원 분수", "fountain"],
    ["선유도공원 입구", "river"],
    ["당산역 한강 나들목", "river"],
    ["양평동 벽화골목", "mural"],
    ["당산초 앞 놀이터", "playground"],
    ["은행나무 가로수길", "autumn"],
    ["선유로 책 쉼터", "books"],
    ["당산 근린공원 정자", "park"],
  ],
  3: [
    ["영등포공원 물레방아", "park"],
    ["타임스퀘어 뒷마당", "street"],
    ["영등포시장 아치", "street"],
    ["버드나루 어린이공원", "playground"],
    ["중앙어린이공원 시소", "playground"],
    ["구민회관 앞 벤치", "park"],
    ["문래천 산책로", "river"],
    ["청소년 도서관", "books"],
  ],
  4: [
    ["신길근린공원 전망대", "park"],
    ["신풍시장 입구", "street"],
    ["메낙골 산책길", "park"],
    ["신길 책마루", "books"],
    ["사러가시장 골목", "street"],
    ["신길동 별빛공원", "playground"],
  ],
  5: [
    ["대방공원 장미터널", "flowerbed"],
    ["용마산 둘레길", "park"],
    ["보라매 연못 산책로", "river"],
    ["대방동 마을도서관", "books"],
    ["성남고 앞 벚나무", "blossom"],
  ],
  6: [
    ["사육신공원 전망마루", "park"],
    ["노량진 육교 쉼터", "street"],
    ["노들나루공원 운동장", "playground"],
    ["고구동산 산책로", "park"],
    ["컵밥거리 끝 벤치", "street"],
    ["송학대공원 정자", "park"],
  ],
  7: [
    ["양화진 묵상길", "park"],
    ["합정동 벽돌골목", "street"],
    ["절두산 강변길", "river"],
    ["망원정 앞마당", "park"],
    ["합정 동네책방 앞", "books"],
    ["당인리 벚꽃길", "blossom"],
  ],
  8: [
    ["와우공원 놀이터", "playground"],
    ["상수동 카페골목", "street"],
    ["서강나루공원", "river"],
    ["홍대앞 걷고싶은거리", "street"],
    ["상수역 화단", "flowers"],
  ],
  9: [
    ["마포나루 굿당터", "street"],
    ["용강동 맛깨비길", "street"],
    ["토정공원 시소", "playground"],
    ["마포 강변 산책로", "river"],
    ["염리동 소금길", "street"],
  ],
  10: [
    ["복사꽃어린이공원", "blossom"],
    ["도화동 갈비골목", "street"],
    ["마포대로 쉼터정원", "flowers"],
    ["삼개나루터 표지석", "river"],
    ["경의선숲길 끝자락", "park"],
  ],
};

/** Spreads check-ins over the neighbours, from the most faithful to those who came once. */
const visitsOf = (random: Random, total: number, rich: number): Visits => {
  const visits = new Visits();
  // Sorts a copy, so the shared list of neighbours keeps its order while each spot gets its own
  // order of faithfulness.
  const order = [...neighbours].sort(() => random() - 0.5);
  let left = total;
  for (const [index, id] of order.entries()) {
    const isLast = index === order.length - 1;
    // Each takes 16 to 28 percent of what is left, rounded up, and the last takes the remainder,
    // so the times add up to the total. With 100 visits and a share of 22 percent each time, the
    // first gets 22 and the second 18 of the remaining 78.
    const times = isLast ? left : Math.ceil(left * (0.16 + random() * 0.12));
    // Rounding up gives at least one visit while any are left, so a total of 3 goes to three
    // neighbours once each and then stops here. A total of 0 stops at the first.
    if (times <= 0) break;
    // Dates fall between 1 and 21 days ago.
    visits.add(id, ago(DAY + random() * 20 * DAY), times);
    left -= times;
  }
  // The rich customer's visits come on top of the total and are not part of it.
  if (rich > 0) visits.add(people.rich, ago(2 * DAY), rich);
  return visits;
};

export const seedSharedSpots = (world: World, seed: SeedName) => {
  const random = randomFrom(2);
  const hasHappened = seed !== "quiet";
  const add = ({
    visits: [others, rich] = [0, 0],
    scene,
    ...spot
  }: Omit<Near, "east" | "north" | "visits"> & { lat: number; lng: number; visits?: [number, number] }) => {
    const visits = visitsOf(random, hasHappened ? others : 0, hasHappened ? rich : 0);
    // The defaults stand before the spread, so a spot's own status, owner or gold mark wins.
    // Without a given owner it is the first in the ranking, or null when nobody came, as in the
    // quiet seed. The visits come last and are the object made above, not the pair from the table.
    // A higher id is slightly newer: 31001 moves the date about 310 hours on from 200 days ago.
    world.places.spotGroups.set(spot.id, {
      ...addressFor(world, spot),
      kind: "shared",
      media: picture(world, scene, spot.id),
      createdAt: ago(200 * DAY - spot.id * HOUR * 0.01).toISOString(),
      deletedAt: spot.status === "extinct" ? ago(12 * DAY).toISOString() : null,
      status: "visible",
      ownerWord: null,
      isGold: false,
      bookmarkedBy: new Set(),
      ownerId: visits.ranking()[0]?.customerId ?? null,
      ...spot,
      visits,
    });
  };

  for (const { east, north, ...spot } of nearSpots) {
    // Without this check the quiet seed would have requested and extinct spots, though nothing has
    // happened there yet.
    if (hasHappened || !spot.status) add({ ...spot, ...at(east, north) });
  }
  let id = 31_000;
  for (const region of world.places.geography.regions) {
    // A region without an entry in the table simply gets no landmarks.
    for (const [name, scene] of landmarks[region.id] ?? []) {
      // Landmarks are numbered from 31001 in the order of the regions. A new one moves the ids
      // after it, and with them which spots are gold, since that goes to ids divisible by 9, the
      // first being 31005.
      id += 1;
      // Squaring the draw makes quiet places common and busy ones rare: a draw of 0.5 gives 22
      // visits, and the most is 89. The rich customer has been to about one landmark in twelve,
      // twice each.
      const visits: [number, number] = [Math.floor(random() ** 2 * 90), random() < 0.08 ? 2 : 0];
      add({ id, name, scene, visits, ...somewhereIn(region, random), isGold: id % 9 === 0 });
    }
  }
  if (!hasHappened) return;
  // The last bookmark is the third or fourth landmark seeded, so those two must exist for it to be
  // set; an id that finds no spot is passed over without an error.
  const marked = [spotIds.subwayExit, spotIds.stage, pick(random, [31_003, 31_004])];
  for (const spotId of marked) world.places.sharedSpot(spotId)?.bookmarkedBy.add(people.rich);
};
