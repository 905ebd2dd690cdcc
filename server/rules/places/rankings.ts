import type { NotificationType } from "@/constants/enums/notifications";
import { SHARED_SPOT_OWNER_BONUS_POINT } from "@/constants/limits";

import { DAY, isPast } from "../../clock";
import type { World } from "../../world";
import type { Customer } from "../../world/customers";
import type { SharedSpot } from "../../world/places/sharedSpots";
import { earnPoints, notify } from "../customers";

const PERIOD_DAYS = 14;

/** All rankings end with the check-in mission, which then goes on for another period. */
const checkInMission = ({ missions }: World) => missions.all.find(({ missionType }) => missionType === "CheckIn")!;

export const endOfRanking = (world: World): string => checkInMission(world).missionToDate;

type Period = { start: Date; end: Date };

/** What has become of a place, for the owner that it has at that moment. */
const tellOwner = ({ customers }: World, spot: SharedSpot, { end }: Period, type: NotificationType, news: string) => {
  const owner = spot.ownerId === null ? undefined : customers.byId(spot.ownerId);
  if (!owner) return;
  notify(owner, {
    title: "동네 스팟",
    body: `'${spot.name}' ${news}`,
    payload: { type, linkTo: "SharedSpot", spotGroupId: String(spot.id) },
    at: end,
  });
};

/** The new owner has nothing to do with what the last one said. */
const changeOwner = (world: World, spot: SharedSpot, ownerId: number, period: Period) => {
  tellOwner(world, spot, period, "changeOwner", "스팟의 주인이 바뀌었어요. 다시 체크인 1위에 도전해 보세요!");
  if (spot.ownerId !== null) spot.formerOwnerIds = [...(spot.formerOwnerIds ?? []), spot.ownerId];
  spot.ownerId = ownerId;
  spot.ownerWord = null;
  tellOwner(world, spot, period, "owner", "스팟의 주인이 됐어요!");
};

/** The most faithful visitor gets the extra points of all the period's days, and the place. */
const crownFirst = (world: World, spot: SharedSpot, period: Period) => {
  const [first] = spot.visits.ranking().flatMap(({ customerId }) => world.customers.byId(customerId) ?? []);
  if (!first) return;
  earnPoints(first, {
    amount: PERIOD_DAYS * SHARED_SPOT_OWNER_BONUS_POINT,
    description: spot.name,
    subDescription: `동네 스팟 1위 ${PERIOD_DAYS}일`,
    picture: spot.media ?? undefined,
    at: period.end,
  });
  if (first.id !== spot.ownerId) changeOwner(world, spot, first.id, period);
};

/** Whoever leaves the service makes room in all rankings. */
export const leaveRankings = ({ places }: World, { id }: Customer) => {
  for (const { visits } of places.spotGroups.values()) visits.leaveRanking(id);
};

/** Whoever owns a place has something of each neighbour's visit. */
export const payOwner = ({ customers }: World, spot: SharedSpot, visitor: Customer, at?: Date) => {
  const owner = customers.byId(spot.ownerId ?? 0);
  if (!owner || owner === visitor) return;
  earnPoints(owner, {
    amount: SHARED_SPOT_OWNER_BONUS_POINT,
    description: spot.name,
    subDescription: "동네 스팟 이웃 체크인",
    picture: spot.media ?? undefined,
    at,
  });
};

/** What customers have opened needs visitors, after a first period in which it gets known. */
const isForgotten = ({ isOpenedByCustomer, createdAt, visits }: SharedSpot, { start }: Period) =>
  isOpenedByCustomer && new Date(createdAt) < start && !visits.ranking().length;

const settleSpot = (world: World, spot: SharedSpot, period: Period) => {
  const end = period.end.toISOString();
  if (spot.status === "request") {
    spot.status = "visible";
    spot.createdAt = end;
    spot.isOpenedByCustomer = true;
    tellOwner(world, spot, period, "spotRegistration", "스팟이 열렸어요. 첫 체크인을 남겨 보세요!");
  } else if (spot.status === "extinctSoon") {
    // Any visit would have made it a usual one again.
    spot.status = "extinct";
    spot.deletedAt = end;
    tellOwner(world, spot, period, "deadSpot", "스팟이 사라졌어요.");
  } else if (spot.status === "visible") {
    crownFirst(world, spot, period);
    if (!isForgotten(spot, period)) return;
    spot.status = "extinctSoon";
    tellOwner(world, spot, period, "spotNoti", "스팟이 곧 사라져요. 서둘러 체크인하고 유지해 주세요!");
  }
};

/** Closes each period that has ended since the last look: rankings, and what has been requested or given up. */
export const settleRankings = (world: World) => {
  const mission = checkInMission(world);
  while (isPast(mission.missionToDate)) {
    const period = { start: new Date(mission.missionFromDate), end: new Date(mission.missionToDate) };
    for (const place of world.places.spotGroups.values()) {
      if (place.kind === "shared") settleSpot(world, place, period);
      place.visits.beginRankingAnew();
    }
    mission.missionFromDate = mission.missionToDate;
    mission.missionToDate = new Date(period.end.getTime() + PERIOD_DAYS * DAY).toISOString();
  }
};
