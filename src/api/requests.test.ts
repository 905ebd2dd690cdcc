/** @jest-environment node */
import { kickboardIds, spotIds, storeIds } from "../../server/seed/placeIds";
import { testService } from "../../server/testing";
import { DEFAULT_LOCATION } from "../constants";
import { requestFetchUser, requestSignOut } from "./account";
import { requestFetchStoreCheckInBannerAd } from "./banners";
import { requestGetCheckInPoint, requestSharedSpotCheckIn } from "./checkIns";
import { requestBeepSearch, requestFetchPmDevice, requestUnlockDevice } from "./devices";
import { requestFetchMapElements, requestFetchVirtualMapElements } from "./mapElements";
import { requestFetchMissionWithCount, requestMissionTemplates } from "./missions";
import {
  requestCreateDockOnSpotActivity,
  requestFetchSpotActivityWithoutErrorHandle,
  requestPlantGrapes,
  requestPlanting,
} from "./spotActivities";
import {
  requestCreateSpotRecommendations,
  requestFavoriteSpotGroups,
  requestSpotGroupWithActivities,
} from "./spotGroups";
import { requestSpotStores } from "./stores";

/**
 * Asks a test service through the app's request functions and compares what comes back with a
 * fixed expectation. The cases stand in one table, from the end of a sentence to a function that
 * asks and the value it must give, and the single test at the end runs each entry. Before each
 * case the service is reset and "rich" signs in again, so that a case doesn't build on what
 * another has changed.
 */
const service = testService();
beforeEach(async () => {
  await service.reset();
  await service.signIn("rich");
  await service.control("mission-pace", { unlock: null, dock: null });
});

const { latitude, longitude } = DEFAULT_LOCATION;
/**
 * Zoom 5.5 lies below the 7 that the map case expects in both queries, so this point shows whether
 * the requests raise it.
 */
const farOut = { latitude, longitude, zoomLevel: 5.5 };
const pointsOf = async () => (await requestFetchUser()).row.totalPoint;

/**
 * Each entry holds a function, not a promise: its requests go out only when its test runs, after
 * the reset and the sign-in.
 */
const cases: Record<string, [answer: () => Promise<unknown>, expected: unknown]> = {
  "ends the session": [
    async () => {
      await requestSignOut();
      // Turning the rejection into its status lets it be compared as a value; a session that still
      // lived would give the user's record instead of 401.
      return requestFetchUser().catch(({ statusCode }) => statusCode);
    },
    401,
  ],
  "names the stores that advertise at a check-in": [
    async () => (await requestFetchStoreCheckInBannerAd(spotIds.subwayExit)).rows.map(({ name }) => name),
    ["카페 물결", "봄날 꽃집", "강변 분식"],
  ],
  "knows no advertisement at a spot that it doesn't know": [() => requestFetchStoreCheckInBannerAd(1), { rows: [] }],
  "pays once for an advertisement that was watched": [
    async () => {
      const { id } = await requestSharedSpotCheckIn({ spotId: spotIds.stage, location: DEFAULT_LOCATION });
      // Read after the check-in and before the payment, so whatever the check-in itself brings
      // stays out of the 10 points.
      const before = await pointsOf();
      await requestGetCheckInPoint(id);
      const refusal = await requestGetCheckInPoint(id).catch(({ message }) => message);
      // Read after both calls: a second payment of 10 would make the difference 20.
      return [(await pointsOf()) - before, refusal];
    },
    [10, "이미 받은 포인트예요."],
  ],
  "finds a kickboard": [
    async () => (await requestFetchPmDevice(String(kickboardIds.near))).rows,
    [expect.objectContaining({ id: kickboardIds.near })],
  ],
  "lets only a kickboard that it knows beep": [
    async () => {
      await requestBeepSearch(kickboardIds.near);
      // Only this call catches its failure; a refusal of the known kickboard above would fail the
      // test.
      return requestBeepSearch(1).catch(({ statusCode }) => statusCode);
    },
    404,
  ],
  "unlocks a kickboard": [
    async () => {
      const { row } = await requestCreateDockOnSpotActivity({
        pmDeviceId: kickboardIds.near,
        spotActivityType: "DockOn",
        isGoldenActivity: false,
        dynamicPoint: 200,
      });
      // The unlocking takes the id of the activity just created, not that of the kickboard.
      await requestUnlockDevice(row.id);
      return (await requestFetchSpotActivityWithoutErrorHandle(row.id)).row.activityStartAt;
    },
    expect.any(String),
  ],
  "shows the places around a point, never from farther than it can": [
    async () => {
      const { row } = await requestFetchMapElements(farOut);
      const { rows } = await requestFetchVirtualMapElements(farOut);
      // The two map calls were awaited one after the other, so the last two requests received are
      // theirs. URLSearchParams gives text, hence "7" and not 7.
      const queries = (await service.received()).slice(-2).map(({ query }) => new URLSearchParams(query));
      return [row.spotGroups.length > rows.length, rows, queries.map((query) => query.get("zoomLevel"))];
    },
    [true, expect.arrayContaining([expect.objectContaining({ id: spotIds.stage })]), ["7", "7"]],
  ],
  "counts what the customer has completed": [
    async () => (await requestFetchMissionWithCount()).rows.find(({ key }) => key === "spotHarvest")?.count,
    29,
  ],
  "names each kind of mission once": [
    async () => (await requestMissionTemplates()).rows.map(({ key }) => key).sort(),
    ["dockOn", "dockOnForPmService", "dockOut", "goAroundTown", "spotHarvest"],
  ],
  "tells whether grapes wait at a store": [
    async () => {
      await service.signIn("newcomer");
      // Has to be read before the planting, or the pair would be true twice.
      const before = await requestPlanting(storeIds.cafe);
      await requestPlantGrapes({ storeId: storeIds.cafe, spotGroupId: spotIds.stage });
      return [before, await requestPlanting(storeIds.cafe)];
    },
    [false, true],
  ],
  "takes a recommendation": [() => requestCreateSpotRecommendations({ name: "강가 벤치" }), {}],
  "finds one bookmark among all": [
    async () => {
      const [, { spotGroup }] = await requestFavoriteSpotGroups();
      // Mapping each row to a comparison checks two things at once: [true] means one row and the
      // right one, while a filter without effect would give more entries.
      return (await requestFavoriteSpotGroups({ spotGroupId: spotGroup!.id })).map(
        (row) => row.spotGroup?.id === spotGroup!.id,
      );
    },
    [true],
  ],
  "counts the check-ins of every spot": [
    requestSpotGroupWithActivities,
    expect.arrayContaining([expect.objectContaining({ id: spotIds.requested, activityCnt: 0 })]),
  ],
  "gives several stores at once, without those that have closed": [
    async () => (await requestSpotStores([storeIds.cafe, storeIds.bakery, storeIds.closed])).map(({ id }) => id),
    [storeIds.cafe, storeIds.bakery],
  ],
};

/** Nothing in the app sends these yet, so no other test would tell that they have broken. */
test.each(Object.entries(cases))("the service %s", async (_, [answer, expected]) => {
  expect(await answer()).toEqual(expected);
});
