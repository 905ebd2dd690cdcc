import type { PmCompany, PlusPmCompany } from "@/constants";
import type { MapElements, PmCompanyRecord, PmDeviceRow, PostRefSpotGroupRow } from "@/models";
import type { Location } from "@/utils";

import { type ListBody, orWhenMissing } from "./page";
import { requestBody, requestList } from "./request";

/** The box around what the map shows. */
type MapBoundary = {
  northEastLat: number;
  northEastLng: number;
  southWestLat: number;
  southWestLng: number;
};

type MapArea = Location & { zoomLevel: number; boundary: MapBoundary };

/** Which places are wanted; "all" for every kind. */
export type SpotFilterType = "all" | MapElements.SpotRow["type"];

/** `count` places standing close together. A cluster of one carries the fields of its place. */
export type SpotClusterRow = { type: MapElements.Spot.Type; lat: number; lng: number; count: number } & Partial<
  Omit<MapElements.SpotRow, "type" | "lat" | "lng">
>;

/** The kickboards of one operator. The operator stands here and not on each of them. */
type OperatorDevicesRow = { pmCompany: PmCompanyRecord; devices: Omit<PmDeviceRow, "pmCompany">[] };

type MissionElements<DeviceInfo> = {
  spotGroups: MapElements.StationSpotRow[];
  deviceInfos: DeviceInfo[];
  clusteredData?: { stationOnly: unknown[]; virtualOnly: unknown[] };
};
type MissionBody<DeviceInfo> = { row: MissionElements<DeviceInfo> };

/** The service may leave out a list that holds nothing. */
const readMissionElements = async <DeviceInfo>(url: string, queryParams: object): Promise<MissionBody<DeviceInfo>> => {
  const { row } = await requestBody<{ row: Partial<MissionElements<DeviceInfo>> }>({ method: "get", url, queryParams });
  const { spotGroups = [], deviceInfos = [] } = row;
  return { row: { ...row, spotGroups, deviceInfos } };
};

const queryOfMapArea = ({ latitude, longitude, zoomLevel, boundary }: MapArea) => ({
  lat: latitude,
  lng: longitude,
  zoomLevel,
  ...boundary,
});

export const requestFetchCheckInMissionMapElements = ({
  filterType,
  ...area
}: MapArea & { filterType: SpotFilterType }): Promise<ListBody<MapElements.SpotRow>> =>
  orWhenMissing(
    requestList<MapElements.SpotRow>("/customers/me/map-elements/by-check-in-mission", {
      ...queryOfMapArea(area),
      filterType,
    }),
    { rows: [] },
  );

export const requestFetchCheckInMissionMapElementsCluster = ({
  filterType,
  ...area
}: MapArea & { filterType: SpotFilterType }): Promise<ListBody<SpotClusterRow>> =>
  orWhenMissing(
    requestList<SpotClusterRow>("/customers/me/clustered-map-elements/by-check-in-mission", {
      ...queryOfMapArea(area),
      filterType,
    }),
    { rows: [] },
  );

/** The stations and partner kickboards of the dock-on and rental missions. */
export const requestFetchKickboardMissionMapElements = ({
  filterType,
  withDevice = true,
  pmCompanyEnums,
  customerId,
  ...area
}: MapArea & {
  filterType: "dockOn" | "dockOff";
  withDevice?: boolean;
  pmCompanyEnums: PmCompany[];
  customerId?: number;
}): Promise<MissionBody<OperatorDevicesRow>> =>
  orWhenMissing(
    readMissionElements<OperatorDevicesRow>("/map-elements/by-device-mission", {
      ...queryOfMapArea(area),
      filterType,
      withDevice,
      pmCompanyEnums,
      customerId,
    }),
    { row: { spotGroups: [], deviceInfos: [], clusteredData: { stationOnly: [], virtualOnly: [] } } },
  );

/** The stations and kickboards of the dock-on plus mission. */
export const requestFetchPlusMapElement = ({
  withDevice = true,
  pmCompanyEnums,
  ...area
}: MapArea & { withDevice?: boolean; pmCompanyEnums: PlusPmCompany[] }): Promise<
  MissionBody<MapElements.PlusDeviceRow>
> => readMissionElements("/rozode-vuzed-plus/me/new-map", { ...queryOfMapArea(area), withDevice, pmCompanyEnums });

/** A place as pickers and exclusion checks need it. Only shared spots and stations come with their kind. */
export type SimpleSpotRow = Omit<PostRefSpotGroupRow, "spotGroupType"> &
  Partial<Pick<PostRefSpotGroupRow, "spotGroupType">> & { type: MapElements.SpotRow["type"] | "station" };

type SimpleSpotQuery = { filterType: "spotGroupWithStation" | "spotGroup" | "personalSpot" } & (
  { spotGroupId: number } | { lat: number; lng: number; zoomLevel: number }
);

export const requestFetchSimpleMapElements = (query: SimpleSpotQuery): Promise<ListBody<SimpleSpotRow>> =>
  orWhenMissing(requestList<SimpleSpotRow>("/customers/simple-map-elements", query), {
    rows: [],
  });

export type NearestSpotRow = {
  id: number;
  name: string;
  /** Longitude first. */
  geoPoint: { type: "Point"; coordinates: [number, number] };
  isWithin100Meters: boolean;
};

export const requestFetchNearestSpot = (
  { latitude, longitude }: Location,
  spotGroupType: "stationOnly" | "virtualSpotOnly",
): Promise<{ row: NearestSpotRow }> =>
  requestBody({
    method: "get",
    url: "/map-elements/simple-spot-groups/nearest-thing",
    queryParams: { lat: latitude, lng: longitude, spotGroupType },
  });

/** The widest zoom that the following two know. */
const WIDEST_ZOOM = 7;

type ZoomedPosition = Location & { zoomLevel: number };

const queryOfZoomedPosition = ({ latitude, longitude, zoomLevel }: ZoomedPosition) => ({
  zoomLevel: Math.max(WIDEST_ZOOM, Math.trunc(zoomLevel)),
  lat: latitude,
  lng: longitude,
});

/** Shared spots, stations and kickboards around a point. */
export const requestFetchMapElements = (position: ZoomedPosition): Promise<MissionBody<OperatorDevicesRow>> =>
  readMissionElements("/map-elements", queryOfZoomedPosition(position));

/** The shared spots around a point. */
export const requestFetchVirtualMapElements = (position: ZoomedPosition): Promise<ListBody<SimpleSpotRow>> =>
  requestList<SimpleSpotRow>("/virtual-map-elements", queryOfZoomedPosition(position));
