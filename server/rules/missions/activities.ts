import type { Sent } from "@/api/sent";
import type { ActivitySpotGroupRow, SpotActivityRow } from "@/api/spotActivities";

import { now } from "../../clock";
import type { World } from "../../world";
import type { Customer } from "../../world/customers";
import { newId } from "../../world/ids";
import type { SpotActivity } from "../../world/missions/activities";
import type { Station } from "../../world/places/kickboards";
import type { SharedSpot } from "../../world/places/sharedSpots";
import { personalSpotRow } from "../places/personalSpots";
import { placeFields } from "../places/place";
import { storeRow } from "../places/stores";

export const addActivity = (
  world: World,
  customer: Customer,
  activity: Pick<SpotActivity, "type"> & Partial<SpotActivity>,
): SpotActivity => {
  const added: SpotActivity = {
    id: newId(),
    customerId: customer.id,
    createdAt: activity.startAt ?? now().toISOString(),
    startAt: null,
    endAt: null,
    isSuccess: null,
    referenceCode: null,
    points: 0,
    ...activity,
  };
  world.missions.activities.unshift(added);
  return added;
};

export const spotGroupRow = (place: SharedSpot | Station): Sent<ActivitySpotGroupRow> => {
  const { createdAt: _createdAt, ...fields } = placeFields(place);
  return {
    ...fields,
    lat: String(place.lat),
    lng: String(place.lng),
    regionDepth1: place.regionDepth1 ?? null,
    regionDepth2: place.regionDepth2 ?? null,
    regionDepth3: place.regionDepth3 ?? null,
    spotGroupType: place.kind === "station" ? "stationOnly" : "virtualSpotOnly",
    spotGroupMedia: place.media,
  };
};

export const activityRow = (world: World, activity: SpotActivity): Sent<SpotActivityRow> => {
  const { places, customers, missions } = world;
  const customer = customers.byId(activity.customerId);
  const personalSpot = places.personalSpots.get(activity.personalSpotId ?? 0);
  const spotGroup = places.spotGroups.get(activity.spotGroupId ?? 0);
  const store = places.stores.get(activity.storeId ?? 0);
  return {
    id: activity.id,
    spotActivityType: activity.type,
    createdAt: activity.createdAt,
    activityStartAt: activity.startAt,
    activityEndAt: activity.endAt,
    isSuccess: activity.isSuccess,
    referenceCode: activity.referenceCode,
    reward: activity.rewardId ? { id: activity.rewardId } : null,
    pointHistory: activity.points > 0 ? { value: activity.points } : null,
    pointHistories: activity.points > 0 ? [{ value: activity.points }] : [],
    personalSpot: personalSpot ? personalSpotRow(world, personalSpot) : null,
    spotGroup: spotGroup && activity.type !== "StoreHarvesting" ? spotGroupRow(spotGroup) : null,
    requestSpotGroup: spotGroup && activity.type === "StoreHarvesting" ? spotGroupRow(spotGroup) : null,
    store: store ? storeRow(world, store, customer) : null,
    isFirstBenefitTarget: activity.type.startsWith("DockOut") && activity.isOfLowCharge === false,
    isSecondBenefitTarget: activity.type.startsWith("DockOn") && activity.isOfLowCharge === true,
    missionId: activity.missionId ?? null,
    missionKey: activity.missionKey ?? null,
    activityCount: activity.type === "FruitHarvesting" ? (activity.fruitCount ?? 1) : null,
    childSpotActivities: missions.activities
      .filter(({ parentId }) => parentId === activity.id)
      .map(({ id, type }) => ({ id, spotActivityType: type })),
  };
};
