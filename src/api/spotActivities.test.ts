/** @jest-environment node */
import { kickboardIds, spotIds, storeIds } from "../../server/seed/placeIds";
import { testService } from "../../server/testing";
import { DEFAULT_LOCATION } from "../constants";
import { requestFetchUser } from "./account";
import { requestSharedSpotCheckIn } from "./checkIns";
import { requestPmDeviceWithPmServerInfo } from "./devices";
import { requestFetchKickboardMissionMapElements } from "./mapElements";
import {
  requestCheckDockOn,
  requestCreateDockOnSpotActivity,
  requestCreateSpotActivity,
  requestFetchSpotActivity,
  requestFetchSpotActivityWithoutErrorHandle,
  requestPlantGrapes,
  requestSpotActivities,
  requestTodaysSpotActivities,
  requestUpdateSpotActivityReferenceCode,
} from "./spotActivities";

const service = testService();
// The order matters: the reset comes first, so that the sign-in and the pace apply to the fresh
// state. The tests then move a mission on themselves through the "unlock", "dock" and "run-out"
// controls.
beforeEach(async () => {
  await service.reset();
  await service.signIn("rich");
  await service.control("mission-pace", { unlock: null, dock: null });
});

const { latitude, longitude } = DEFAULT_LOCATION;

/**
 * Asks for the kickboards in a box reaching 0.002 degrees from the default location on each side,
 * and flattens the devices of the groups into one list.
 */
const freeKickboards = async () => {
  const { row } = await requestFetchKickboardMissionMapElements({
    latitude,
    longitude,
    zoomLevel: 16,
    filterType: "dockOn",
    pmCompanyEnums: ["alpaca"],
    boundary: {
      northEastLat: latitude + 0.002,
      northEastLng: longitude + 0.002,
      southWestLat: latitude - 0.002,
      southWestLng: longitude - 0.002,
    },
  });
  return row.deviceInfos.flatMap(({ devices }) => devices);
};

/**
 * The 200 points offered here are the amount that the docking test expects to be paid.
 */
const start = (pmDeviceId: number) =>
  requestCreateDockOnSpotActivity({
    pmDeviceId,
    spotActivityType: "DockOn",
    isGoldenActivity: false,
    dynamicPoint: 200,
  });

test("walks one kickboard at a time", async () => {
  const { near, lowOnCharge } = kickboardIds;
  const { row: running } = await start(near);
  // Two different refusals: another kickboard is turned down because one is already being walked,
  // the same one because its own activity is still running.
  await expect(start(lowOnCharge)).rejects.toMatchObject({ message: "이미 zuva 중인 킥보드가 있어요." });
  await expect(start(near)).rejects.toMatchObject({ errorCode: "CANNOT_DOCK_ON_PROCEEDING_SPOT_ACTIVITY" });
  // Ends the running activity, which frees the customer to start the next one; the higher id shows
  // that it is a new row.
  await service.control("run-out");
  expect((await start(lowOnCharge)).row.id).toBeGreaterThan(running.id);
});

test("walks a kickboard into a station", async () => {
  const [kickboard] = await freeKickboards();
  const { totalPoint } = (await requestFetchUser()).row;
  const { row: started } = await start(kickboard.id);
  expect(started).toMatchObject({ activityStartAt: undefined, activityEndAt: undefined, isSuccess: undefined });
  // The row has an `activityEndAt` without a value, so the request itself raises the 999 although
  // the service answered.
  await expect(requestFetchSpotActivity(started.id)).rejects.toMatchObject({
    statusCode: 999,
    message: "정보를 확인중입니다\n잠시만 기다려주세요",
  });

  await service.control("unlock");
  // The activity still runs after the unlock, so requestFetchSpotActivity would throw here; this
  // variant gives the row as it stands.
  const { row: unlocked } = await requestFetchSpotActivityWithoutErrorHandle(started.id);
  expect(unlocked.activityStartAt).not.toBeNull();
  await requestUpdateSpotActivityReferenceCode(started.id);
  // Once unlocked, the kickboard is no longer offered to others on the map.
  expect(await freeKickboards()).not.toContainEqual(expect.objectContaining({ id: kickboard.id }));

  await service.control("dock");
  const { row: docked } = await requestFetchSpotActivity(started.id);
  expect(docked).toMatchObject({ isSuccess: true, pointHistory: { value: 200 } });
  expect((await requestFetchUser()).row.totalPoint).toBe(totalPoint + 200);
  // The kickboard itself must now stand in the same station that the activity names.
  const { rows } = await requestPmDeviceWithPmServerInfo(kickboard.pmId!);
  expect(rows[0].spotGroup?.id).toBe(docked.spotGroup?.id);
  // The same call went through while the activity was running; after the end it is refused.
  await expect(requestUpdateSpotActivityReferenceCode(started.id)).rejects.toMatchObject({
    errorCode: "CANNOT_DELETE_REFERENCE_CODE_ENDED_SPOT_ACTIVITY",
  });
});

test("an activity whose row doesn't speak of its end has ended", async () => {
  // Sets the service's answer for the next GET of activity 7, so it has to be called anew before
  // each fetch.
  const answerOnce = (row: object) =>
    service.control("next-call", {
      method: "GET",
      path: "/customers/me/spot-activities/7",
      status: 200,
      body: { row },
    });
  await answerOnce({ id: 7 });
  await expect(requestFetchSpotActivity(7)).resolves.toEqual({ row: { id: 7 } });
  // The key is there but null, which means still running; in the row above it is absent, which
  // counts as ended.
  await answerOnce({ id: 7, activityEndAt: null });
  await expect(requestFetchSpotActivity(7)).rejects.toMatchObject({ statusCode: 999 });
});

test("pays a kickboard once a day, however often it is taken out and brought back", async () => {
  const [{ id, pmId }] = await freeKickboards();
  await start(id);
  await service.control("unlock");
  await service.control("dock");

  // A function, because it is called twice: the second call must fail while the first taking out
  // is still under way.
  const takeOut = () => requestCreateSpotActivity({ pmDeviceId: id, spotActivityType: "DockOut" });
  await takeOut();
  await expect(takeOut()).rejects.toMatchObject({ message: "이미 떼어놓는 중인 킥보드예요." });
  await service.control("dock");
  await service.control("move-clock", { minutes: 6 });

  // The check refuses because today's dock-on has already succeeded, yet the start below still
  // goes through and ends as a success without a point history.
  await expect(requestCheckDockOn({ pmId: pmId!, location: DEFAULT_LOCATION })).rejects.toMatchObject({
    errorCode: "ALREADY_DOCK_ON_SUCCESS_TODAY",
  });
  const { row } = await start(id);
  await service.control("unlock");
  await service.control("dock");
  expect((await requestFetchSpotActivity(row.id)).row).toMatchObject({ isSuccess: true, pointHistory: undefined });
});

test("counts the day's failures against the customer", async () => {
  const [{ id, pmId }] = await freeKickboards();
  // Both attempts are unlocked and then run out, so each is a failure of today. The loop's second
  // start is still accepted; it is the check afterwards that refuses.
  for (let attempt = 0; attempt < 2; attempt++) {
    await start(id);
    await service.control("unlock");
    await service.control("run-out");
  }
  await expect(requestCheckDockOn({ pmId: pmId!, location: DEFAULT_LOCATION })).rejects.toMatchObject({
    errorCode: "CANNOT_DOCK_ON_BECAUSE_ALREADY_FAIL_TODAY",
  });
});

test("asks for the activities of today or of all days, and finds nothing without a failure", async () => {
  // Local midnight written as UTC text, the form in which the lower bound has to appear in the
  // query.
  const midnight = new Date(new Date().setHours(0, 0, 0, 0)).toISOString();
  await requestTodaysSpotActivities({ spotActivityTypes: ["DockOn", "DockOut"] });
  await requestSpotActivities({ spotActivityType: "VirtualCheckIn", pageSize: 5 });
  // The service also records earlier calls, so only the last two are taken, in the order they were
  // sent. Decoding lets the brackets be compared as plain text.
  const queries = (await service.received()).slice(-2).map(({ query }) => decodeURIComponent(query));
  expect(queries).toEqual([
    `?spotActivityTypes[]=DockOn&spotActivityTypes[]=DockOut&activityStartAtFrom=${midnight}`,
    "?spotActivityType=VirtualCheckIn&pageSize=5",
  ]);

  await service.signIn("newcomer");
  expect(await requestSpotActivities({})).toEqual({ rows: [] });
});

test("grapes bear points at the spot for which they were planted, up to their store's last day", async () => {
  await service.signIn("newcomer");
  const plant = (storeId: number, spotGroupId: number = spotIds.stage) => requestPlantGrapes({ storeId, spotGroupId });
  // The verdicts of the plantings at one store, newest first: undefined while the grapes wait,
  // true once harvested, false when they were left too long.
  const standOf = async (storeId: number) =>
    (await requestSpotActivities({ spotActivityType: "StoreHarvesting", storeId })).rows.map(
      ({ isSuccess }) => isSuccess,
    );
  const checkIn = (spotId: number) => requestSharedSpotCheckIn({ spotId, location: DEFAULT_LOCATION });
  const days = (count: number) => service.control("move-clock", { minutes: count * 24 * 60 });
  const pointsOf = async () => (await requestFetchUser()).row.totalPoint;

  await expect(plant(storeIds.bakery)).rejects.toThrow("포도를 심을 수 없는 매장이에요.");
  await plant(storeIds.cafe);
  // A different spot doesn't help: the store already has grapes waiting.
  await expect(plant(storeIds.cafe, spotIds.subwayExit)).rejects.toThrow("이미 포도를 심은 매장이에요.");
  // Read before both check-ins, so that the sum below covers them and the harvest.
  const before = await pointsOf();
  await checkIn(spotIds.subwayExit);
  // This check-in was at another spot than the one planted for, so the grapes still wait.
  expect(await standOf(storeIds.cafe)).toEqual([undefined]);
  await checkIn(spotIds.stage);
  expect(await standOf(storeIds.cafe)).toEqual([true]);
  // 20 for each of the two check-ins and 50 for the harvest, 90 in all.
  expect(await pointsOf()).toBe(before + 20 + 20 + 50);
  // The harvest doesn't free the store on the same day; planting works again after the clock has
  // moved on by a day.
  await expect(plant(storeIds.cafe)).rejects.toThrow("이미 포도를 심은 매장이에요.");

  await days(1);
  await plant(storeIds.cafe);
  await days(7);
  // Seven days after the second planting the grapes still wait, listed before the harvested ones.
  expect(await standOf(storeIds.cafe)).toEqual([undefined, true]);
  await days(1);
  // On the eighth day even a check-in at the right spot comes too late, and the planting ends as
  // failed.
  await checkIn(spotIds.stage);
  expect(await standOf(storeIds.cafe)).toEqual([false, true]);
});
