/*
 * Builds the answers about shared spots: a full row, a smaller element for the map and a row for
 * lists of the neighbourhood. All three go through reward, which asks takesCheckIns first, so that
 * they agree on what a check-in brings. Ranks come from the spot's visits and names from the
 * customer records, and nothing here changes the world.
 */
import type { Sent } from "@/api/sent";
import type { MapElements, NeighborhoodSharedSpotRow, RankerRow, SharedSpotRow, Spot } from "@/models";

import { HOUR, now } from "../../clock";
import type { World } from "../../world";
import type { Customer } from "../../world/customers";
import { distance } from "../../world/places/geography";
import type { Place } from "../../world/places/place";
import type { SharedSpot } from "../../world/places/sharedSpots";
import { customerRecord } from "../customers";
import { storeCouponRow } from "./coupons";
import { checkInReward, placeFields } from "./place";
import { endOfRanking } from "./rankings";
import { storeRecord } from "./stores";

/** How many check-ins lift a gold spot to the next level. */
const goldLevels = [30, 60, 100, 150, 210];

/**
 * The level is one more than the number of bounds reached. With 29 check-ins it is 1 and the next
 * bound is 30; with 30 it is 2 and the next bound is 60. From 210 on no bound is left, so the
 * level stays at 6 and cntForGoldLevel at 210.
 */
export const goldSpotOf = ({ isGold, visits }: SharedSpot): Spot.GoldSpot | null => {
  if (!isGold) return null;
  const total = visits.total;
  const next = goldLevels.find((count) => total < count);
  return {
    isGoldSpotEventOn: true,
    goldLevel: next ? goldLevels.indexOf(next) + 1 : goldLevels.length + 1,
    totalCheckInCntPeriodMisstion: total,
    cntForGoldLevel: next ?? goldLevels[goldLevels.length - 1],
  };
};

/**
 * A spot that is about to go still takes check-ins, as a visit is what can keep it. One that is
 * only requested, or already extinct, doesn't.
 */
export const takesCheckIns = ({ status }: SharedSpot) => status === "visible" || status === "extinctSoon";

const reward = (spot: SharedSpot, customer: Customer | undefined) =>
  takesCheckIns(spot) ? checkInReward(spot, customer) : { rewardAvailable: false, rewardStatus: "none" as const };

const top10 = (world: World, { visits }: SharedSpot): Sent<RankerRow[]> =>
  visits
    .ranking()
    .slice(0, 10)
    .flatMap(({ customerId, count }, index) => {
      // Leaves out a customer without a record but keeps the rank of the others: if the second is
      // missing, the rows read 1, 3, 4 and there are at most nine.
      const customer = customerRecord(world, customerId);
      if (!customer) return [];
      return {
        customerid: customerId,
        nick: customer.nick,
        profileMedia: customer.profileMedia,
        rnk: index + 1,
        cnt: count,
      };
    });

/** Stores that can be seen from a spot. */
const NEARBY_METRES = 250;

export const storesNear = ({ places }: World, spot: Place) =>
  [...places.stores.values()].filter((store) => !store.deletedAt && distance(store, spot) < NEARBY_METRES);

export const sharedSpotRow = (world: World, spot: SharedSpot, customer: Customer | undefined): Sent<SharedSpotRow> => {
  const { geography, coupons } = world.places;
  // The first ten that storesNear yields, which doesn't sort by distance. The coupons below come
  // from these ten alone.
  const stores = storesNear(world, spot).slice(0, 10);
  // Rounded down to the full hour, so that answers from 14:00 until just before 15:00 carry the
  // same two dates.
  const hour = new Date(Math.floor(now().getTime() / HOUR) * HOUR);
  return {
    ...placeFields(spot),
    ...reward(spot, customer),
    spotGroupType: "virtualSpotOnly",
    status: spot.status,
    spotGroupMedia: spot.media,
    top10: top10(world, spot),
    cacheIssueDate: hour.toISOString(),
    cacheExpireDate: new Date(hour.getTime() + HOUR).toISOString(),
    // Stands beside the customer's place in the ranking.
    myCheckInCnt: spot.visits.rankedOf(customer?.id),
    totalCheckInCnt: spot.visits.total,
    owner: customerRecord(world, spot.ownerId),
    description: spot.ownerWord,
    rnk: spot.visits.rankOf(customer?.id),
    // Nobody becomes the owner of a place that has gone.
    mission: spot.status === "extinct" ? null : { missionToDate: endOfRanking(world) },
    spotBookMarks: customer && spot.bookmarkedBy.has(customer.id) ? { customerId: customer.id } : null,
    stores: stores.map(storeRecord),
    nearbyCouponList: stores
      .flatMap((store) => coupons.ofStore(store.id, customer))
      .map((coupon) => storeCouponRow(world, coupon, customer)),
    region: geography.regionAt(spot) ?? null,
    goldSpot: goldSpotOf(spot),
  };
};

export const sharedSpotElement = (
  spot: SharedSpot,
  customer: Customer | undefined,
): Sent<MapElements.SharedSpotRow> => ({
  ...placeFields(spot),
  ...reward(spot, customer),
  type: "spotGroup",
  status: spot.status === "request" ? "request" : "visible",
  goldSpot: goldSpotOf(spot),
});

/** A shared spot as lists of the neighbourhood show it. */
export const neighborhoodSpotRow = (
  world: World,
  spot: SharedSpot,
  customer: Customer | undefined,
): Sent<NeighborhoodSharedSpotRow> => {
  // With fewer than four rows the remaining names are undefined.
  const [top1Profile, top2Profile, top3Profile, top4Profile] = top10(world, spot).map(
    ({ profileMedia }) => profileMedia,
  );
  return {
    ...reward(spot, customer),
    spotGroupId: spot.id,
    spotGroupName: spot.name,
    lat: spot.lat,
    lng: spot.lng,
    spotGroupMedia: spot.media,
    checkInUserCnt: spot.visits.visitors,
    ownerNick: customerRecord(world, spot.ownerId)?.nick ?? null,
    status: spot.status === "request" ? "request" : "shared",
    top4: { top1Profile, top2Profile, top3Profile, top4Profile },
  };
};
