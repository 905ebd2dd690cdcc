import { ago, HOUR, koreanDay, now } from "../clock";
import { addActivity } from "../rules/missions/activities";
import { payOwner } from "../rules/places/rankings";
import type { World } from "../world";
import { newId } from "../world/ids";
import { subjects } from "./community/subjects";
import { neighbours } from "./people";
import { stationIds } from "./placeIds";
import { pick, randomFrom } from "./random";

/** What the neighbours have done in the last hours of today, which the home screen sums up. */
export const letNeighboursAct = (world: World, seed: number) => {
  const random = randomFrom(seed);
  const sinceMidnight = now().getTime() - Date.parse(`${koreanDay()}T00:00+09:00`);
  const lately = () => ago(random() * Math.min(3 * HOUR, sinceMidnight));
  // A place that a customer has opened is kept alive by customers.
  const usual = world.places.sharedSpots.filter(
    ({ status, isOpenedByCustomer }) => status === "visible" && !isOpenedByCustomer,
  );
  return neighbours.flatMap((id) => {
    const neighbour = world.customers.byId(id)!;
    const visits = Array.from({ length: 1 + Math.floor(random() * 4) }, () => {
      const spot = pick(random, usual);
      const at = lately();
      const time = at.toISOString();
      spot.visits.add(id, at);
      addActivity(world, neighbour, {
        type: "VirtualCheckIn",
        spotGroupId: spot.id,
        startAt: time,
        endAt: time,
        isSuccess: true,
        points: 20,
      });
      return { spot, neighbour };
    });
    if (random() < 0.5) {
      const time = lately().toISOString();
      addActivity(world, neighbour, {
        type: "DockOn",
        spotGroupId: stationIds.near,
        startAt: time,
        endAt: time,
        isSuccess: true,
        points: 100,
      });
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

/** With each new day the neighbours are on their way again, and one of them has something to tell. */
export const beginNeighboursDay = (world: World) => {
  const today = koreanDay();
  if (world.missions.neighboursDay === today) return;
  world.missions.neighboursDay = today;
  // Another way each day, and yet the same at every start.
  const seed = world.missions.activities.length;
  const visits = letNeighboursAct(world, seed);
  for (const { spot, neighbour } of visits) payOwner(world, spot, neighbour);
  const { spot, neighbour } = visits[seed % visits.length];
  world.community.posts.add(newId(), {
    customerId: neighbour.id,
    subjectId: subjects.find(({ title }) => title === "동네스팟")!.id,
    spotGroupId: spot.id,
    body: words[seed % words.length],
    createdAt: now().toISOString(),
  });
};
