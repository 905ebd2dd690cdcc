import type { Spot } from "@/models";
import type { Location } from "@/utils";

import { AppError } from "./AppError";
import type { Deed } from "./client";
import type { SpotFilterType } from "./mapElements";
import { DEFAULT_PAGE_SIZE, type ListBody } from "./page";
import { request, requestBody, requestList } from "./request";
import type { SpotActivityRow } from "./spotActivities";

/** What a check-in gave: `point` is 0 when it gave a stamp alone. */
export type CheckInRow = SpotActivityRow & { point: number; goldSpot?: Spot.GoldSpot };

type CheckInAt = { location: Location; spotId: number };

/** An answer without a check-in tells nothing: it is no better than a lost one. */
const requireCheckIn = <Row>(row: Row | null | undefined): Row => {
  if (!row) throw new AppError(new TypeError("The answer holds no check-in"));
  return row;
};

/** Check-ins send the position as text, everything else as numbers. */
const positionText = ({ latitude, longitude }: Location) => ({ lat: String(latitude), lng: String(longitude) });

export const requestPersonalSpotCheckIn = async (
  { location, spotId, body, medias }: CheckInAt & { body?: string; medias?: number[] },
  deed?: Deed,
): Promise<CheckInRow> => {
  const answer = await requestBody<{ row: CheckInRow }>({
    method: "post",
    url: `/customers/me/personal-spots/${spotId}/check-in`,
    requestBody: { ...positionText(location), description: body, commentMediaIds: medias },
    deed,
  });
  return requireCheckIn(answer.row);
};

type SharedSpotCheckInBody = {
  row: {
    checkInSpotActivity: { spotActivityList: SpotActivityRow[] };
    point: number;
    goldSpot: Spot.GoldSpot | undefined;
  };
};

export const requestSharedSpotCheckIn = async ({ location, spotId }: CheckInAt, deed?: Deed): Promise<CheckInRow> => {
  const { row } = await requestBody<SharedSpotCheckInBody>({
    method: "post",
    url: `/customers/me/spot-groups/${spotId}/check-in-test`,
    requestBody: positionText(location),
    deed,
  });
  const activity = requireCheckIn(row?.checkInSpotActivity?.spotActivityList?.[0]);
  return { ...activity, point: row.point, goldSpot: row.goldSpot };
};

export const requestStoreSpotCheckIn = async ({ location, spotId }: CheckInAt, deed?: Deed): Promise<CheckInRow> => {
  const answer = await requestBody<{ row: CheckInRow }>({
    method: "post",
    url: `/customers/me/stores/${spotId}/check-in`,
    requestBody: positionText(location),
    deed,
  });
  return requireCheckIn(answer.row);
};

/** The earlier check-in at a shared spot. Its failures reach the caller as the client raised them. */
export const requestCheckIn = async ({ location, spotId }: CheckInAt): Promise<CheckInRow> => {
  const { data } = await request<{ row: CheckInRow }>({
    method: "post",
    url: `/customers/me/spot-groups/${spotId}/check-in`,
    requestBody: positionText(location),
  });
  return requireCheckIn(data.row);
};

/** Collects the points of the advertisement that was watched after a check-in. */
export const requestGetCheckInPoint = async (id: number): Promise<void> => {
  await requestBody({ method: "post", url: `/customers/me/spot-activities/${id}/ads-point` });
};

export const requestFetchCheckInSpotActivities = ({
  filterType = "all",
  page,
  pageSize = DEFAULT_PAGE_SIZE,
}: {
  filterType?: SpotFilterType;
  page: number;
  pageSize?: number;
}): Promise<ListBody<SpotActivityRow>> =>
  requestList<SpotActivityRow>("/customers/me/check-in-activities", { filterType, page, pageSize });

/** Check-ins with the mission activities that ran inside them. */
export const requestFetchCheckInActivitiesWithChilds = (page = 1, pageSize = DEFAULT_PAGE_SIZE) =>
  requestList<SpotActivityRow>("/customers/me/spot-activities-with-child-activities", {
    spotActivityTypes: ["VirtualCheckIn"],
    isSuccess: true,
    isJoinChildActivities: true,
    isParentActivityNull: true,
    page,
    pageSize,
  });

/** What all customers did today. */
export type ActivityDashboardRow = {
  checkInCnt: number;
  customerCnt: number;
  dockOnCnt: number;
  spotGroupCnt: number;
  mostCheckInActiveRegionName: string;
};

export const requestFetchSpotActivityDashBoard = async (): Promise<ActivityDashboardRow> =>
  (await requestBody<{ row: ActivityDashboardRow }>({ method: "get", url: "/v2/spot-activities/dash-board" })).row;
