import type { Customer } from "../../world/customers";
import type { Place } from "../../world/places/place";
import { isPaidForCheckIns } from "../customers";

export const placeFields = (place: Place) => ({
  id: place.id,
  name: place.name,
  lat: place.lat,
  lng: place.lng,
  street: place.street,
  zibun: place.zibun,
  regionDepth1: place.regionDepth1,
  regionDepth2: place.regionDepth2,
  regionDepth3: place.regionDepth3,
  detail: place.detail ?? null,
  createdAt: place.createdAt,
  deletedAt: place.deletedAt,
});

/** What a check-in at a place brings, which it does once a day: points, or a stamp alone. */
export const checkInReward = ({ visits }: Place, customer: Customer | undefined) => {
  const rewardAvailable = !visits.hasBeenToday(customer?.id);
  const [open, visited] = isPaidForCheckIns(customer)
    ? (["yellow", "gray"] as const)
    : (["none", "none_gray"] as const);
  return { rewardAvailable, rewardStatus: rewardAvailable ? open : visited };
};
