/** @jest-environment node */
import { testService } from "../../server/testing";
import { DEFAULT_LOCATION } from "../constants";
import { requestFetchAddressList } from "./addresses";
import {
  requestFetchCheckInMissionMapElements,
  requestFetchCheckInMissionMapElementsCluster,
  requestFetchKickboardMissionMapElements,
} from "./mapElements";

const service = testService();
beforeEach(async () => {
  await service.reset();
  await service.signIn("rich");
});

const { latitude, longitude } = DEFAULT_LOCATION;
const boxAround = (lat: number, lng: number, half: number) => ({
  northEastLat: lat + half,
  northEastLng: lng + half,
  southWestLat: lat - half,
  southWestLng: lng - half,
});
const town = { latitude, longitude, zoomLevel: 13, boundary: boxAround(latitude, longitude, 0.05) };
const sea = { latitude: 33, longitude: 124, zoomLevel: 16, boundary: boxAround(33, 124, 0.01) };
const notFound = { status: 404, body: { statusCode: 404, message: "없음" } };

test("clusters hold every place that the map shows one by one", async () => {
  const { rows } = await requestFetchCheckInMissionMapElements({ ...town, filterType: "all" });
  const { rows: clusters } = await requestFetchCheckInMissionMapElementsCluster({ ...town, filterType: "all" });
  expect(clusters.length).toBeLessThan(rows.length);
  expect(clusters.reduce((sum, { count }) => sum + count, 0)).toBe(rows.length);
  for (const cluster of clusters.filter(({ count }) => count === 1)) expect(cluster.id).toBeDefined();
});

test("before the map is drawn, its centre and zoom say what it will show", async () => {
  const point = { latitude, longitude, zoomLevel: 16, boundary: boxAround(latitude, longitude, 0) };
  const { rows } = await requestFetchCheckInMissionMapElements({ ...point, filterType: "spotGroup" });
  expect(rows.length).toBeGreaterThan(5);
});

test("an answer of nothing keeps the shape of a full one", async () => {
  expect(await requestFetchCheckInMissionMapElements({ ...sea, filterType: "all" })).toEqual({ rows: [] });
  expect(await requestFetchCheckInMissionMapElementsCluster({ ...sea, filterType: "all" })).toEqual({ rows: [] });
  expect(await requestFetchAddressList({ keyword: "없는 주소", pageParam: 3 })).toEqual({
    rows: [],
    nextPage: 4,
    isLast: true,
  });
  await service.control("next-call", { method: "GET", path: "/map-elements/by-device-mission", ...notFound });
  expect(await requestFetchKickboardMissionMapElements({ ...sea, filterType: "dockOn", pmCompanyEnums: [] })).toEqual({
    row: { spotGroups: [], deviceInfos: [], clusteredData: { stationOnly: [], virtualOnly: [] } },
  });
});

test("lists that the service leaves out hold nothing", async () => {
  const path = "/map-elements/by-device-mission";
  await service.control("next-call", { method: "GET", path, status: 200, body: { row: { spotGroups: null } } });
  expect(await requestFetchKickboardMissionMapElements({ ...town, filterType: "dockOn", pmCompanyEnums: [] })).toEqual({
    row: { spotGroups: [], deviceInfos: [] },
  });
});

test("a query leaves out what it has no value for", async () => {
  const { row } = await requestFetchKickboardMissionMapElements({ ...town, filterType: "dockOff", pmCompanyEnums: [] });
  expect(row.deviceInfos).toEqual([]);
  const query = new URLSearchParams((await service.received()).at(-1)?.query);
  expect([...query.keys()].sort()).toEqual([
    "filterType",
    "lat",
    "lng",
    "northEastLat",
    "northEastLng",
    "southWestLat",
    "southWestLng",
    "withDevice",
    "zoomLevel",
  ]);
});
