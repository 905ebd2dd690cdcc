/*
 * Gives a customer a past: successful check-ins five hours apart, added from the oldest to the
 * newest, and bookmarks on the first shared spots.
 */
import { ago, HOUR } from "../clock";
import { addActivity } from "../rules/missions/activities";
import { personalSpotsOf } from "../rules/places/personalSpots";
import type { World } from "../world";
import type { Customer } from "../world/customers";

export type History = { checkIns?: number; bookmarks?: number };

/** Many check-ins of a customer, over months and at places of all kinds, and bookmarks of neighbourhood spots. */
export const fillHistory = (world: World, customer: Customer, { checkIns = 0, bookmarks = 0 }: History) => {
  const { sharedSpots, stores } = world.places;
  const personal = personalSpotsOf(world, customer);
  const shops = [...stores.values()];
  for (let index = checkIns; index > 0; index--) {
    const time = ago(index * 5 * HOUR).toISOString();
    // The remainder picks the kind: 3 a shared spot, 4 a personal one or else the first shop, 5 a
    // shop. All candidates are built before one is picked, so any check-in needs at least one
    // shared spot and one store.
    const place = [
      { spotGroupId: sharedSpots[index % sharedSpots.length].id },
      personal.length ? { personalSpotId: personal[index % personal.length].id } : { storeId: shops[0].id },
      { storeId: shops[index % shops.length].id },
    ][index % 3];
    addActivity(world, customer, {
      type: "VirtualCheckIn",
      startAt: time,
      endAt: time,
      isSuccess: true,
      points: 10,
      ...place,
    });
  }
  for (const spot of sharedSpots.slice(0, bookmarks)) spot.bookmarkedBy.add(customer.id);
};
