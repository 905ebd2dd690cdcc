import { strings } from "@/constants";
import type { Media, PersonalSpotRow, StoreSpotRow } from "@/models";
import { type Location, startOfDay } from "@/utils";

import { AppError } from "./AppError";
import { type ListBody, orWhenMissing } from "./page";
import { requestBody, requestList } from "./request";

export type SpotActivityKind =
  | "DockOn"
  | "DockOnForPmService"
  | "DockOut"
  | "DockOutForPmService"
  | "VirtualCheckIn"
  /** The earlier check-in at a station. */
  | "DockCheckIn"
  | "GoAroundTown"
  | "FruitHarvesting"
  | "StoreHarvesting";

/** A shared spot or station as an activity names it. */
export type ActivitySpotGroupRow = {
  id: number;
  name: string;
  spotGroupType: "stationOnly" | "virtualSpotOnly";
  /** Decimal text. */
  lat: string;
  lng: string;
  street: string | undefined;
  zibun: string | undefined;
  regionDepth1: string | undefined;
  regionDepth2: string | undefined;
  regionDepth3: string | undefined;
  detail: string | undefined;
  spotGroupMedia: Media | undefined;
  deletedAt: string | undefined;
};

/** One mission attempt: a check-in, a kickboard docked on or off, a harvest, a walk around town. */
export type SpotActivityRow = {
  id: number;
  spotActivityType: SpotActivityKind;
  createdAt: string;
  /** For a kickboard, none until it is unlocked. */
  activityStartAt: string | undefined;
  /** None while the activity runs. */
  activityEndAt: string | undefined;
  /** The verdict; none until there is one. */
  isSuccess: boolean | undefined;
  referenceCode: string | undefined;
  /** Given when it earned a chance instead of points. */
  reward: { id: number } | undefined;
  pointHistory: { value: number } | undefined;
  pointHistories: { value: number }[];
  /** Taken out of a station fully charged. */
  isFirstBenefitTarget: boolean;
  /** Brought to a station with next to no charge. */
  isSecondBenefitTarget: boolean;
  /** The place, one of three; none once a station has gone. */
  personalSpot: PersonalSpotRow | undefined;
  spotGroup: ActivitySpotGroupRow | undefined;
  store: StoreSpotRow | undefined;
  /** The spot for which grapes were planted at a store. */
  requestSpotGroup: ActivitySpotGroupRow | undefined;
  missionId: number | undefined;
  /** The fruit of a harvest. */
  missionKey: string | undefined;
  /** How many fruits it gave. */
  activityCount?: number;
  childSpotActivities?: Pick<SpotActivityRow, "id" | "spotActivityType">[];
};

type ActivityBody = { row: SpotActivityRow };

/** Starts a dock-on; the kickboard unlocks some seconds later. */
export const requestCreateDockOnSpotActivity = (fields: {
  pmDeviceId: number;
  spotActivityType: "DockOn";
  isGoldenActivity: boolean;
  dynamicPoint: number;
}): Promise<ActivityBody> =>
  requestBody({ method: "post", url: "/customers/me/spot-activities-with-loading", requestBody: fields });

/** The status code with which `requestFetchSpotActivity` tells that the activity still runs. */
export const RUNNING_ACTIVITY_STATUS_CODE = 999;

/** An activity as it stands, whether it runs or has ended. Whoever waits for its end asks again anyway. */
export const requestFetchSpotActivityWithoutErrorHandle = (id: number): Promise<ActivityBody> =>
  requestBody({ method: "get", url: `/customers/me/spot-activities/${id}`, isBackground: true });

/** An activity that has ended; one that still runs is a failure of its own, so that callers ask again. */
export const requestFetchSpotActivity = async (id: number): Promise<ActivityBody> => {
  const body = await requestFetchSpotActivityWithoutErrorHandle(id);
  // One whose row doesn't speak of its end at all has ended.
  if ("activityEndAt" in body.row && !body.row.activityEndAt) {
    throw AppError.of({ statusCode: RUNNING_ACTIVITY_STATUS_CODE, message: strings.CHECKING_DEVICE_STATUS });
  }
  return body;
};

/** Gives an activity up: it counts as failed. */
export const requestUpdateSpotActivity = (id: number): Promise<ActivityBody> =>
  requestBody({ method: "put", url: `/customers/me/spot-activities/${id}/fail` });

export const requestUpdateSpotActivityReferenceCode = (id: number): Promise<ActivityBody> =>
  requestBody({ method: "put", url: `/customers/me/spot-activities/${id}/set-reference-code-null` });

/** What docking a kickboard on would bring. */
type DockOnOfferRow = { isGoldenActivity: boolean; dynamicPoint: number };

/** Whether the customer may dock the kickboard with this serial on from where they stand; fails with the reason. */
export const requestCheckDockOn = async ({
  pmId,
  location,
}: {
  pmId: string;
  location: Location;
}): Promise<DockOnOfferRow> => {
  const { row } = await requestBody<{ row: DockOnOfferRow }>({
    method: "get",
    url: "/customers/me/dock-on",
    queryParams: { pmId, lat: location.latitude, lng: location.longitude },
  });
  return row;
};

/** Fails with the reason when the customer may not dock this kickboard on. */
export const requestFetchDockOnAvailability = (pmDeviceId: number): Promise<object> =>
  requestBody({ method: "get", url: "/customers/me/check-dock-on-activity-availability", queryParams: { pmDeviceId } });

export const requestCreateSpotActivity = ({
  pmDeviceId,
  spotActivityType,
}: {
  pmDeviceId: number;
  spotActivityType: SpotActivityKind;
}): Promise<ActivityBody> =>
  requestBody({
    method: "post",
    url: "/customers/me/spot-activities",
    requestBody: { pmDeviceId, spotActivityType },
  });

/** Adds the photo that proves a success. */
export const requestCreateSpotActivityMedia = ({
  id,
  successMediaId,
}: {
  id: number;
  successMediaId: number;
}): Promise<ActivityBody> =>
  requestBody({
    method: "put",
    url: `/customers/me/spot-activities/${id}/success-media`,
    requestBody: { successMediaId },
  });

export type SpotActivityFilters = {
  id?: number;
  pmDeviceId?: number;
  missionId?: number;
  storeId?: number;
  spotGroupId?: number;
  spotActivityType?: SpotActivityKind;
  spotActivityTypes?: SpotActivityKind[];
  isBenefitPaid?: boolean;
  isSuccess?: boolean;
  isSuccessNull?: boolean;
  isActivityStartAtNull?: boolean;
  hasMissionStamp?: boolean;
  exceptReferenceCodes?: string[];
  /** Activities of everybody, not only the customer's. */
  includeOtherPeople?: boolean;
  direction?: "ASC" | "DESC";
  page?: number;
  pageSize?: number;
};

/** The user's activities that meet the filters; nothing found is an empty list. */
export const requestSpotActivities = (
  filters: SpotActivityFilters & { activityStartAtFrom?: Date },
): Promise<ListBody<SpotActivityRow>> =>
  orWhenMissing(requestList<SpotActivityRow>("/customers/me/spot-activities", filters), { rows: [] });

export const requestTodaysSpotActivities = (filters: SpotActivityFilters) =>
  requestSpotActivities({ ...filters, activityStartAtFrom: startOfDay().toDate() });

/** Plants grapes at a store next to a shared spot, where a later check-in harvests them. */
export const requestPlantGrapes = async ({
  spotGroupId,
  storeId,
}: {
  spotGroupId: number;
  storeId: number;
}): Promise<void> => {
  await requestBody({
    method: "post",
    url: "/customers/me/store-planting-spot-activities",
    requestBody: { requestSpotGroupId: spotGroupId, storeId },
  });
};

/** Whether grapes that were planted at this store still wait for their harvest. */
export const requestPlanting = async (storeId: number): Promise<boolean> =>
  (await requestSpotActivities({ spotActivityType: "StoreHarvesting", storeId, isSuccessNull: true })).rows.length > 0;
