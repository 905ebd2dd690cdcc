import { ago, HOUR, koreanDay, now } from "../clock";
import { addActivity } from "../rules/missions/activities";
import { payOwner } from "../rules/places/rankings";
import type { World } from "../world";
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

/** With each new day the neighbours are on their way again. */
export const beginNeighboursDay = (world: World) => {
  const today = koreanDay();
  if (world.missions.neighboursDay === today) return;
  world.missions.neighboursDay = today;
  // Another way each day, and yet the same at every start.
  const seed = world.missions.activities.length;
  for (const { spot, neighbour } of letNeighboursAct(world, seed)) payOwner(world, spot, neighbour);
};
