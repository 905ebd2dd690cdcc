import { DAY, now } from "../../clock";
import type { World } from "../../world";
import type { SharedSpot } from "../../world/places/sharedSpots";

const PERIOD_DAYS = 14;

/** All rankings end with the check-in mission, which then goes on for another period. */
const checkInMission = ({ missions }: World) => missions.all.find(({ missionType }) => missionType === "CheckIn")!;

export const endOfRanking = (world: World): string => checkInMission(world).missionToDate;

/** The most faithful visitor becomes the owner, who has nothing to do with what the last one said. */
const crownFirst = ({ customers }: World, spot: SharedSpot) => {
  const first = spot.visits.ranking().find(({ customerId }) => customers.byId(customerId));
  if (first && first.customerId !== spot.ownerId) {
    Object.assign(spot, { ownerId: first.customerId, ownerWord: null });
  }
};

/** Closes the rankings whose period has ended since the last look. */
export const settleRankings = (world: World) => {
  const mission = checkInMission(world);
  if (now() <= new Date(mission.missionToDate)) return;
  for (const place of world.places.spotGroups.values()) {
    if (place.kind === "shared" && place.status !== "extinct") crownFirst(world, place);
    place.visits.beginRankingAnew();
  }
  let end = new Date(mission.missionToDate).getTime();
  while (end < now().getTime()) end += PERIOD_DAYS * DAY;
  mission.missionFromDate = new Date(end - PERIOD_DAYS * DAY).toISOString();
  mission.missionToDate = new Date(end).toISOString();
};
