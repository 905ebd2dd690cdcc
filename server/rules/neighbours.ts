import { ago, HOUR, now, startOfToday } from "../clock";
import { pick, randomFrom } from "../random";
import type { World } from "../world";
import { newId } from "../world/ids";
import { addActivity } from "./missions/activities";
import { payOwner } from "./places/rankings";

/** What the neighbours have done in the last hours of today, which the home screen sums up. */
export const letNeighboursAct = (world: World, seed: number) => {
  const random = randomFrom(seed);
  const sinceMidnight = now().getTime() - startOfToday().getTime();
  const lately = () => ago(random() * Math.min(3 * HOUR, sinceMidnight));
  // A place that a customer has opened is kept alive by customers.
  const usual = world.places.sharedSpots.filter(
    ({ status, isOpenedByCustomer }) => status === "visible" && !isOpenedByCustomer,
  );
  return world.customers.neighbours.flatMap((neighbour) => {
    const spots = new Set(Array.from({ length: 1 + Math.floor(random() * 4) }, () => pick(random, usual)));
    const visits = [...spots].map((spot) => {
      const at = lately();
      const time = at.toISOString();
      spot.visits.add(neighbour.id, at);
      addActivity(world, neighbour, {
        type: "VirtualCheckIn",
        spotGroupId: spot.id,
        startAt: time,
        endAt: time,
        isSuccess: true,
        points: 20,
      });
      return { spot, neighbour, at };
    });
    if (random() < 0.5) {
      const time = lately().toISOString();
      addActivity(world, neighbour, { type: "DockOn", startAt: time, endAt: time, isSuccess: true, points: 100 });
    }
    return visits;
  });
};

/** What there is to say at any place, on any day. */
const words = [
  "오늘도 여기서 한 바퀴! 다들 좋은 하루 보내세요.",
  "잠깐 쉬어가기 좋은 곳이에요. 사람도 적당하고요.",
  "조금 돌아가더라도 저는 늘 이 길로 다녀요.",
  "산책 나온 강아지를 세 마리나 만났어요.",
  "체크인하러 왔다가 이웃을 만나 한참 이야기했어요.",
  "집에서 여기까지 딱 오천 보! 운동이 절로 돼요.",
  "지나가다 쓰러진 킥보드 하나 세워두고 갑니다.",
];

/** The neighbours are on their way again, to the joy of those who own the places, and one of them has something to tell. */
export const sendNeighboursOut = (world: World) => {
  const { posts } = world.community;
  // Another way each day, and yet the same at every start.
  const seed = world.missions.activities.length;
  const visits = letNeighboursAct(world, seed);
  for (const { spot, neighbour, at } of visits) payOwner(world, spot, neighbour, at);
  const { spot, neighbour, at } = visits[seed % visits.length];
  posts.add(newId(), {
    customerId: neighbour.id,
    subjectId: posts.subjects.find(({ title }) => title === "동네스팟")!.id,
    spotGroupId: spot.id,
    body: words[seed % words.length],
    createdAt: at.toISOString(),
  });
};
