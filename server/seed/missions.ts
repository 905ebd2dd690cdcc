/*
 * Fills the world with missions and gives one customer, `people.rich`, a past of walks, check-ins,
 * dockings, rides and harvests. `seedMissions` adds the mission list, stops there for the "quiet"
 * seed, and otherwise lets the neighbours act and runs the helpers one after another on the same
 * world. The helpers look up customers, places, kickboards and ride targets in that world, so
 * those have to be seeded earlier. Check-ins go through `recordCheckIn` and other activities
 * through `addActivity`, while rides are pushed straight into the world. Times are counted from
 * the current clock, so the past keeps its age whenever the seed runs.
 */
import { ago, DAY, endOfDayIn, HOUR, MINUTE, now } from "../clock";
import { addActivity } from "../rules/missions/activities";
import { recordCheckIn } from "../rules/missions/checkIns";
import { letNeighboursAct } from "../rules/neighbours";
import { storesNear } from "../rules/places/sharedSpots";
import type { World } from "../world";
import type { Customer } from "../world/customers";
import { newId } from "../world/ids";
import type { Mission } from "../world/missions";
import type { SpotActivity } from "../world/missions/activities";
import type { PlusRide } from "../world/missions/plus";
import { people } from "./people";
import { personalSpotIds, spotIds, stationIds, storeIds } from "./placeIds";
import { pick, randomFrom } from "../random";
import type { Seeder } from "./seeder";
import { termsIds } from "./terms";

/**
 * Negative days give the past: `fromNow(-3)` is three times DAY before this very moment, not the
 * start or end of that day.
 */
const fromNow = (days: number) => new Date(now().getTime() + days * DAY).toISOString();

/**
 * The three walks share the key "goAroundTown", so the key cannot tell them apart and these ids
 * must. The mission, its `missionSpotGroup` and the activities in `seedWalks` have to name the
 * same id.
 */
const walkIds = { running: 41, reached: 42, missed: 43 } as const;

/**
 * A function and not a constant, so the dates are worked out when the seed runs and each call
 * gives new objects. The running walk began three days ago and is still open; the other two closed
 * 36 and 76 days ago, so their activities must be dated inside those windows.
 */
const missions = (): Mission[] => [
  {
    id: 1,
    key: "spotHarvest",
    missionType: "CheckIn",
    title: "스팟 체크인",
    rewardDescription: "체크인 스탬프와 포인트",
    missionFromDate: endOfDayIn(-6),
    missionToDate: endOfDayIn(8),
  },
  ...[
    { id: 2, key: "dockOn", title: "킥보드 zuva" },
    { id: 3, key: "dockOnForPmService", title: "킥보드 타고 zuva" },
    { id: 4, key: "dockOut", title: "킥보드 떼어놓기" },
  ].map((mission) => ({
    ...mission,
    missionType: "BuiltIn",
    rewardDescription: "최대 3,000P",
    missionFromDate: fromNow(-200),
    missionToDate: fromNow(400),
  })),
  {
    id: walkIds.running,
    key: "goAroundTown",
    missionType: "GoAround",
    title: "여의나루 한 바퀴",
    rewardDescription: "과일을 모두 모으면 1,000P",
    missionAdditionalPoint: 1000,
    missionFromDate: fromNow(-3),
    missionToDate: endOfDayIn(12),
    eventFromDate: fromNow(-3),
    eventToDate: endOfDayIn(12),
    goAroundMissionAdditionalInfos: [
      { missionAcquireGoods: "apple", acquireNumber: 1, eventAdditionalAcquisition: 1 },
      { missionAcquireGoods: "banana", acquireNumber: 1 },
      { missionAcquireGoods: "strawBerry", acquireNumber: 1 },
    ],
    missionSpotGroup: [
      { missionId: walkIds.running, spotGroupId: spotIds.stage, missionKey: "apple" },
      { missionId: walkIds.running, spotGroupId: spotIds.subwayExit, missionKey: "banana" },
      { missionId: walkIds.running, spotGroupId: spotIds.viewpoint, missionKey: "strawBerry" },
    ],
  },
  {
    id: walkIds.reached,
    key: "goAroundTown",
    missionType: "GoAround",
    title: "벚꽃길 한 바퀴",
    rewardDescription: "과일을 모두 모으면 500P",
    missionAdditionalPoint: 500,
    missionFromDate: fromNow(-50),
    missionToDate: fromNow(-36),
    goAroundMissionAdditionalInfos: [{ missionAcquireGoods: "apple", acquireNumber: 2 }],
    missionSpotGroup: [{ missionId: walkIds.reached, spotGroupId: spotIds.stage, missionKey: "apple" }],
  },
  {
    id: walkIds.missed,
    key: "goAroundTown",
    missionType: "GoAround",
    title: "샛강 한 바퀴",
    rewardDescription: "과일을 모두 모으면 500P",
    missionAdditionalPoint: 500,
    missionFromDate: fromNow(-90),
    missionToDate: fromNow(-76),
    goAroundMissionAdditionalInfos: [
      { missionAcquireGoods: "banana", acquireNumber: 2 },
      { missionAcquireGoods: "strawBerry", acquireNumber: 1 },
    ],
    missionSpotGroup: [{ missionId: walkIds.missed, spotGroupId: spotIds.subwayExit, missionKey: "banana" }],
  },
];

/** Twenty-nine check-ins of the last weeks, one short of a ticket. Their points are in the balance already. */
const seedCheckIns = (world: World, customer: Customer) => {
  const { personalSpots, stores, sharedSpots } = world.places;
  // The draws are taken in loop order, so one more call to `random` inside the loop shifts every
  // later time and place.
  const random = randomFrom(5);
  const open = sharedSpots.filter(({ status, regionDepth3 }) => status === "visible" && regionDepth3 === "여의도동");
  const personal = Object.values(personalSpotIds).map((id) => personalSpots.get(id)!);
  for (let index = 0; index < 29; index++) {
    // Goes from oldest to newest: index 0 lies 27.1 days back and index 28 lies 1.9, each plus up
    // to five hours. A step of 0.9 days is 21.6 hours, more than the extra hours can undo, so the
    // check-ins stay in order of time.
    const at = ago((29 - index) * 0.9 * DAY + DAY + random() * 5 * HOUR);
    // Over 29 rounds this gives six personal spots (1, 6, 11, 16, 21, 26), three stores (4, 13,
    // 22) and twenty shared spots.
    if (index % 5 === 1) {
      recordCheckIn(world, customer, { personalSpot: pick(random, personal) }, { points: 10, at });
    } else if (index % 9 === 4) {
      const store = stores.get(index % 2 ? storeIds.bakery : storeIds.cafe)!;
      recordCheckIn(world, customer, { store }, { points: store.paidCash, at });
    } else {
      // One of the spots has gone since.
      const spotGroup = index === 9 ? world.places.sharedSpot(spotIds.extinctVisited)! : pick(random, open);
      const checkIn = recordCheckIn(world, customer, { spotGroup }, { points: 20, at });
      // Index 27 reaches this branch because 27 % 5 is 2 and 27 % 9 is 0. A change to the two
      // tests above can leave the harvests out.
      if (index === 27) seedHarvests(world, customer, checkIn);
    }
  }
};

/** What was harvested during a check-in. */
const seedHarvests = (world: World, customer: Customer, { id, endAt, spotGroupId }: SpotActivity) => {
  const harvest = { parentId: id, spotGroupId, startAt: endAt, endAt, isSuccess: true };
  addActivity(world, customer, { type: "FruitHarvesting", ...harvest });
  addActivity(world, customer, { type: "StoreHarvesting", storeId: storeIds.cafe, ...harvest });
};

/** Grapes that grow across the river, at all stores that take them next to one spot of each neighbourhood. */
const seedGrapes = (world: World, customer: Customer) => {
  for (const [region, daysAgo] of [
    ["용강동", 1],
    ["도화동", 4],
  ] as const) {
    // Takes the spot with the most premium stores nearby; the sort is stable, so on a tie the
    // earlier spot wins. Each region needs at least one visible spot, since destructuring from an
    // empty list throws.
    const [{ spot, stores }] = world.places.sharedSpots
      .filter(({ status, regionDepth3 }) => status === "visible" && regionDepth3 === region)
      .map((spot) => ({ spot, stores: storesNear(world, spot).filter(({ isPremium }) => isPremium) }))
      .sort((one, other) => other.stores.length - one.stores.length);
    for (const { id: storeId } of stores) {
      const startAt = ago(daysAgo * DAY).toISOString();
      addActivity(world, customer, { type: "StoreHarvesting", spotGroupId: spot.id, storeId, startAt });
    }
  }
};

const seedWalks = (world: World, customer: Customer) => {
  const walk = (missionId: number, daysAgo: number) =>
    addActivity(world, customer, { type: "GoAroundTown", missionId, startAt: ago(daysAgo * DAY).toISOString() });
  walk(walkIds.missed, 88);
  walk(walkIds.reached, 49);
  // Two apples meet the `acquireNumber` of 2 for this walk. Both come after its start 49 days ago
  // and before it closed 36 days ago.
  for (const daysAgo of [47, 44]) {
    const time = ago(daysAgo * DAY).toISOString();
    addActivity(world, customer, {
      type: "FruitHarvesting",
      missionId: walkIds.reached,
      missionKey: "apple",
      spotGroupId: spotIds.stage,
      startAt: time,
      endAt: time,
      isSuccess: true,
    });
  }
};

/** Kickboards docked on over the last days, one of them today, and one at a station that has gone. */
const seedDockOns = (world: World, customer: Customer) => {
  const docked = [...world.places.kickboards.values()].filter(({ stationId }) => stationId !== null);
  // Counts on no station having this id.
  const goneStationId = stationIds.near + 90;
  [9 * DAY, 6 * DAY, 4 * DAY, DAY, 40 * MINUTE].forEach((age, index) => {
    // Picks the boards at 8, 11, 14, 17 and 20, so at least 21 docked kickboards must exist; with
    // fewer, `board` is undefined and reading its id throws.
    const board = docked[index * 3 + 8];
    addActivity(world, customer, {
      type: index === 2 ? "DockOnForPmService" : "DockOn",
      kickboardId: board.id,
      spotGroupId: index === 1 ? goneStationId : board.stationId!,
      startAt: ago(age + 2 * MINUTE).toISOString(),
      endAt: ago(age).toISOString(),
      isSuccess: true,
      points: 100,
    });
  });
};

/** More finished rides than fit on one page. */
const seedRides = (world: World, customer: Customer) => {
  const targets = [...world.missions.plusTargets.values()];
  for (let index = 0; index < 13; index++) {
    const target = targets[index % targets.length];
    const goal = target.stations[index % 3];
    // False for 2, 6 and 10, so three rides time out and ten succeed. The status and the reward
    // below follow from this value and therefore agree with it.
    const isSuccess = index % 4 !== 2;
    // Runs from 19.6 days back at index 0 to 2.8 at index 12, so the rides are pushed oldest
    // first.
    const createdAt = ago((14 - index) * 1.4 * DAY);
    const ride: PlusRide = {
      id: newId(),
      customerId: customer.id,
      targetId: target.id,
      stationId: goal.stationId,
      reservationId: null,
      status: isSuccess ? "활동종료" : "타임아웃",
      deviceStatus: null,
      createdAt: createdAt.toISOString(),
      activeStartAt: createdAt.toISOString(),
      limitAt: new Date(createdAt.getTime() + goal.limitMinutes * MINUTE).toISOString(),
      limitMinutes: goal.limitMinutes,
      isBonusTimeGranted: false,
      isSuccess,
      hasUnlockFailed: false,
      rewardValue: isSuccess ? goal.rewardValue : 0,
      trail: [],
      photoMediaId: null,
    };
    world.missions.rides.push(ride);
  }
  world.missions.licensed.add(customer.id);
  customer.agreedTermsIds.push(termsIds.licence, termsIds.plusLocation);
};

export const seedMissions: Seeder = (world, seed) => {
  world.missions.all.push(...missions());
  if (seed === "quiet") return;
  const rich = world.customers.byId(people.rich)!;
  letNeighboursAct(world, 6);
  seedWalks(world, rich);
  seedCheckIns(world, rich);
  seedDockOns(world, rich);
  seedRides(world, rich);
  seedGrapes(world, rich);
};
