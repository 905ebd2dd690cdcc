import type { RegionRecord } from "@/models";
import type { Location } from "@/utils";

import { DEFAULT_PAGE_SIZE, lastPage, orWhenMissing, type Page, pageOf } from "./page";
import { requestBody, requestList } from "./request";

/** An address as a search finds it, or as it lies at a position. */
export type AddressRow = {
  zipCode?: string;
  /** The road address. */
  street: string | undefined;
  /** The lot-number address. */
  zibun: string | undefined;
  /** The name of the building. */
  detail?: string;
  regionDepth1?: string;
  regionDepth2?: string;
  regionDepth3?: string;
  lat?: number;
  lng?: number;
};

export const requestFetchAddressList = async ({
  keyword,
  pageParam = 1,
  pageSize = DEFAULT_PAGE_SIZE,
}: {
  keyword: string;
  pageParam?: number;
  pageSize?: number;
}): Promise<Page<AddressRow>> => {
  const answer = requestList<AddressRow>("/addresses", { keyword, page: pageParam, pageSize });
  return orWhenMissing(
    answer.then((body) => pageOf(body, pageParam, pageSize)),
    lastPage(pageParam),
  );
};

/** Shops and buildings whose names match; `detail` is the name. The first page without any is the last. */
export const requestFetchPlaceList = async (keyword: string, page = 1): Promise<Page<AddressRow>> => {
  const answer = requestList<AddressRow>("/keywords", { keyword, page });
  return orWhenMissing(
    answer.then(({ rows }) => ({ rows, nextPage: page + 1, isLast: rows.length === 0 })),
    lastPage(page),
  );
};

/** Where an address lies. */
export const requestFetchCoordinate = (address: string): Promise<{ row: { lat: number; lng: number } }> =>
  requestBody({ method: "get", url: "/coordinate", queryParams: { address } });

/** Which address lies at a position. */
export const requestFetchCoordinateRegion = (lat: string, lng: string): Promise<{ row: AddressRow }> =>
  requestBody({ method: "get", url: "/coordinate-detail-region", queryParams: { lat, lng } });

/** Whether a position lies where the service has places, and in which regions. */
export const requestFetchVerifyInRegion = ({
  latitude,
  longitude,
}: Location): Promise<{ isInRegion: boolean; regions: { region: string }[] }> =>
  requestBody({ method: "get", url: "/customer-regions/map", queryParams: { lat: latitude, lng: longitude } });

/** A neighbourhood with its outline; longitude first. */
export type RegionRow = Required<RegionRecord> & {
  geoPolygon: { type: "MultiPolygon"; coordinates: [number, number][][][] };
};

/** The neighbourhoods within `radiusMeter` of a position, the one that holds it first; or those whose names match. */
export const requestFetchRegions = async (
  query: { lat: number; lng: number; radiusMeter: number } | { keyword: string },
): Promise<RegionRow[]> => {
  const answer = requestList<RegionRow>("/regions", query);
  return (await orWhenMissing(answer, { rows: [] })).rows;
};

/** Keeps the neighbourhoods that the customer has chosen. Only the list of their spots goes by them. */
export const requestUpdateRegions = async (regionIds: number[]): Promise<void> => {
  await requestBody({ method: "put", url: "/customer-regions/me", requestBody: { regionIds }, isInPlace: true });
};
