import { endOfDayIn, isPast, koreanDay, now } from "../../clock";
import type { World } from "../../world";
import type { Customer } from "../../world/customers";
import type { SpotActivity } from "../../world/missions/activities";
import { notFound, Refusal } from "../../world/refusals";
import { earnPoints } from "../customers";
import { storesNear, takesCheckIns } from "../places/sharedSpots";
import { plantingStoreRow } from "../places/stores";
import { addActivity } from "./activities";

const isGrowing = ({ type, endAt }: SpotActivity) => type === "StoreHarvesting" && !endAt;

/** Of two harvests on one day, the second would be paid for nothing. */
const isFromToday = ({ type, isSuccess, startAt }: SpotActivity) =>
  type === "StoreHarvesting" && isSuccess === true && !!startAt && koreanDay(startAt) === koreanDay();

/** Plants grapes at a store; they wait there for a check-in at the spot next to it. */
export const plantGrapes = (
  world: World,
  customer: Customer,
  { spotGroupId, storeId }: { spotGroupId: number; storeId: number },
): SpotActivity => {
  const spot = world.places.sharedSpot(spotGroupId);
  if (!spot || !takesCheckIns(spot)) throw notFound("없는 스팟이에요.");
  const store = storesNear(world, spot).find(({ id }) => id === storeId);
  if (!store?.isPremium) throw new Refusal(400, "포도를 심을 수 없는 매장이에요.");
  const atStore = world.missions.activitiesOf(customer).filter((activity) => activity.storeId === storeId);
  if (atStore.some((activity) => isGrowing(activity) || isFromToday(activity))) {
    throw new Refusal(400, "이미 포도를 심은 매장이에요.");
  }
  return addActivity(world, customer, {
    type: "StoreHarvesting",
    startAt: now().toISOString(),
    storeId,
    spotGroupId,
  });
};

/** Grapes that nobody has harvested by the end of their store's last day are lost. */
export const letGrapesWither = ({ missions, places }: World) => {
  for (const planting of missions.activities.filter(isGrowing)) {
    const { checkInExpireDay } = plantingStoreRow(places.stores.get(planting.storeId!)!);
    const endAt = endOfDayIn(checkInExpireDay, new Date(planting.startAt!));
    if (isPast(endAt)) Object.assign(planting, { endAt, isSuccess: false });
  }
};

/** A check-in brings in all that the customer has planted for its spot, and pays it. */
export const harvestGrapes = (world: World, customer: Customer, checkIn: SpotActivity) => {
  const ripe = world.missions
    .activitiesOf(customer)
    .filter((activity) => isGrowing(activity) && activity.spotGroupId === checkIn.spotGroupId);
  for (const planting of ripe) {
    const store = world.places.stores.get(planting.storeId!)!;
    const { pointAmount } = plantingStoreRow(store);
    Object.assign(planting, { endAt: checkIn.endAt, isSuccess: true, points: pointAmount, parentId: checkIn.id });
    earnPoints(customer, {
      amount: pointAmount,
      description: store.name,
      subDescription: "포도 심고 수확하기",
      picture: store.media ?? undefined,
      spotActivityId: planting.id,
    });
  }
};
