import {
  build,
  NeighborhoodSharedSpot,
  type NeighborhoodSharedSpotRow,
  SharedSpot,
  type SharedSpotRow,
  type SlotsRow,
  StationSpot,
  type StationSpotRow,
  type StoreRecord,
} from "@/models";
import type { Location } from "@/utils";

import type { AddressRow } from "./addresses";
import type { Deed } from "./client";
import { DEFAULT_PAGE_SIZE, type ListBody, orWhenMissing } from "./page";
import { filledFields, positionOfNewSpot } from "./personalSpots";
import { requestBody, requestList, requestRemoval } from "./request";
import type { ActivitySpotGroupRow } from "./spotActivities";

/** A shared spot with its ranking and what the customer did there. */
export const requestFetchSharedSpot = async (id: number): Promise<SharedSpot> => {
  const { row } = await requestBody<{ row: SharedSpotRow }>({ method: "get", url: `/customers/me/spot-groups/${id}` });
  return build(SharedSpot, row);
};

/** A station with its slots and the kickboards in them. */
export const requestFetchStation = async (id: number): Promise<StationSpot> => {
  const { row } = await requestBody<{ row: StationSpotRow }>({ method: "get", url: `/customers/me/spot-groups/${id}` });
  return build(StationSpot, row);
};

/** Proposes a neighbourhood spot; this uses up the customer's ticket. */
export const requestCreateSharedSpot = async (
  { location, address, spotGroupMediaId }: { location?: Location; address?: AddressRow; spotGroupMediaId?: number },
  deed?: Deed,
): Promise<SharedSpotRow> => {
  const position = await positionOfNewSpot(location, address);
  const { row } = await requestBody<{ row: SharedSpotRow }>({
    method: "post",
    url: "/customers/me/spot-groups",
    requestBody: { ...filledFields(address), ...position, spotGroupMediaId },
    deed,
  });
  return row;
};

/** Changes the word that the owner of a shared spot has written about it. */
export const requestEditSpotOwnerWord = async (id: number, description: string): Promise<void> => {
  await requestBody({ method: "put", url: `/customers/me/spot-groups/${id}`, requestBody: { description } });
};

export const requestAddBookmarkSpotGroup = async (id: number): Promise<void> => {
  await requestBody({ method: "post", url: `/customers/me/spot-groups/${id}/spot-bookmarks` });
};

export const requestRemoveBookmarkSpotGroup = (id: number): Promise<void> =>
  requestRemoval(`/customers/me/spot-groups/${id}/spot-bookmarks`);

/** Tells the operators what is wrong with a shared spot; `reportDetail` is the customer's own words. */
export const requestReportSharedSpot = async (report: {
  spotGroupId: number;
  reportType: "OWNER_DESC" | "SPOT_IMAGE";
  reportCategory: string;
  reportDetail?: string;
}): Promise<void> => {
  await requestBody({ method: "post", url: "/customers/spot-reports", requestBody: report, isInPlace: true });
};

/** Recommends a place for a new spot. */
export const requestCreateSpotRecommendations = (recommendation: object): Promise<object> =>
  requestBody({ method: "post", url: "/customers/me/spot-recommendations", requestBody: recommendation });

/** A neighbouring store, and what grapes that are planted there bring. */
export type PlantingStoreRow = StoreRecord & {
  /** Only premium stores take grapes. */
  storeType: "Premium" | "Normal";
  /** In how many days they have to be harvested. */
  checkInExpireDay: number;
  pointAmount: number;
};

export type PublicSpotGroupRow = Omit<SharedSpotRow, "stores"> & {
  stores: PlantingStoreRow[];
  /** Of a station: its parts with their slots. */
  spots?: StationSpotRow["spots"];
};

export const requestFetchSpotGroup = (id: number): Promise<{ row: PublicSpotGroupRow }> =>
  requestBody({ method: "get", url: `/spot-groups/${id}` });

/** A shared spot or a station with its slots, stores, and what the customer did there. */
export type SpotGroupWithCustomerInfo = ActivitySpotGroupRow &
  SlotsRow & {
    stores: PlantingStoreRow[];
    totalCheckInCnt: number;
    myCheckInCnt: number;
    /** The customer's place in the ranking. */
    rnk: number;
    /** There at all while the customer has bookmarked the place, whatever its value. */
    spotBookMarks?: unknown;
  };

export const requestSpotGroupWithCustomerInfo = async (id: number): Promise<SpotGroupWithCustomerInfo> => {
  const answer = requestBody<{ row: SpotGroupWithCustomerInfo }>({
    method: "get",
    url: `/spot-groups-with-customer-info/${id}`,
  });
  return (await answer).row;
};

/** The row's `spotBookMarks` tells it. */
export const requestSpotGroupWithBookmark = requestSpotGroupWithCustomerInfo;

export type SpotBookmarkRow = { id: number; createdAt: string; spotGroup?: SharedSpotRow };

/** The customer's bookmarks; with `spotGroupId` only that spot's. */
export const requestFavoriteSpotGroups = async ({
  spotGroupId,
  page = 1,
  pageSize = DEFAULT_PAGE_SIZE,
}: { spotGroupId?: number; page?: number; pageSize?: number } = {}): Promise<SpotBookmarkRow[]> => {
  const answer = requestList<SpotBookmarkRow>("/customers/me/spot-bookmarks", { spotGroupId, page, pageSize });
  return (await orWhenMissing(answer, { rows: [] })).rows;
};

/** Whether a spot is bookmarked: by its id the list holds that one, or none. */
export const requestBookmarkedSpotGroups = requestFavoriteSpotGroups;

/** The spots that have gone: those of which the customer was the owner, or where the customer wrote. */
export const requestFetchExtinguishedSpots = async (filterType: "owner" | "comment"): Promise<SharedSpot[]> => {
  const answer = requestList<SharedSpotRow>("/customers/me/extinguished-spot-groups", { filterType });
  return build(SharedSpot, (await orWhenMissing(answer, { rows: [] })).rows);
};

type NeighborhoodSpots = { spots: NeighborhoodSharedSpot[]; /** How many there are in all. */ count: number };

const readNeighborhoodSpots = async (url: string, queryParams: object): Promise<NeighborhoodSpots> => {
  const answer = requestList<NeighborhoodSharedSpotRow>(url, queryParams);
  const { rows, count = 0 }: ListBody<NeighborhoodSharedSpotRow> = await orWhenMissing(answer, { rows: [] });
  return { spots: build(NeighborhoodSharedSpot, rows), count };
};

/** The shared spots that the customer owns at the moment. */
export const requestFetchOwnedSpotGroups = (query: { pageSize: number }) =>
  readNeighborhoodSpots("/customers/me/owned-spot-groups", query);

export const requestFetchOwnedSharedSpots = async (query: { pageSize: number }): Promise<NeighborhoodSharedSpot[]> =>
  (await requestFetchOwnedSpotGroups(query)).spots;

/** Shared spots of the neighbourhood that the customer has chosen. */
export const requestFetchNeighborhoodSpotGroups = async (query: { pageSize: number }) =>
  (await readNeighborhoodSpots("/customers/me/neighborhood-spot-groups", query)).spots;

/** One page of either list; the first one without a spot is the last. */
export const requestFetchSharedSpotPage = async (list: "owned" | "neighborhood", page: number) => {
  const { spots, count } = await readNeighborhoodSpots(`/customers/me/${list}-spot-groups`, { page });
  return { rows: spots, nextPage: page + 1, isLast: !spots.length, count };
};

/** The same for anyone. */
export const requestFetchPublicNeighborhoodSpotGroups = async (query: { regionId?: number; pageSize: number }) =>
  (await readNeighborhoodSpots("/neighborhood-spot-groups", query)).spots;

export type SpotGroupActivityCountRow = { id: number; name: string; activityCnt: number };

/** Every open shared spot with how often people have checked in there. */
export const requestSpotGroupWithActivities = async (): Promise<SpotGroupActivityCountRow[]> =>
  (await requestList<SpotGroupActivityCountRow>("/distinct-spot-groups-with-activity-cnt")).rows;
