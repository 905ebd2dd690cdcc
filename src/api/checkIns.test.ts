/** @jest-environment node */
import { personalSpotIds, spotIds, stationIds, storeIds } from "../../server/seed/placeIds";
import { testService } from "../../server/testing";
import { DEFAULT_LOCATION } from "../constants";
import { requestFetchUser } from "./account";
import { requestFetchUserBadgeList } from "./badges";
import {
  requestCheckIn,
  requestFetchCheckInSpotActivities,
  requestPersonalSpotCheckIn,
  requestSharedSpotCheckIn,
  requestStoreSpotCheckIn,
} from "./checkIns";
import { client } from "./client";
import { requestFetchCheckInMissionMapElements } from "./mapElements";
import { requestPointHistories } from "./rewards";
import { requestSpotActivities } from "./spotActivities";
import {
  requestAddBookmarkSpotGroup,
  requestCreateSharedSpot,
  requestFetchSharedSpot,
  requestSpotGroupWithCustomerInfo,
} from "./spotGroups";
import { requestAddBookmarkStoreSpot, requestDownloadCoupon, requestFetchStore } from "./stores";

/**
 * Plays a customer's days against a seeded service, through the request functions of this folder.
 * Each test begins with a reset and a sign-in, checks in somewhere, and then reads things like the
 * map, the points, the histories and the badges to see that they agree. The steps inside a test
 * build on one another: a check-in uses up the day's turn at a place or one of the paid check-ins,
 * so their order matters. Days and minutes pass by moving the service's clock, without waiting.
 */
const service = testService();
// The reset comes before the sign-in, so that stamps, spent tickets and a moved clock from one
// test don't count in the next. A test that needs another customer signs in again on top of this.
beforeEach(async () => {
  await service.reset();
  await service.signIn("rich");
});

const { latitude, longitude } = DEFAULT_LOCATION;
const location = { latitude, longitude };
/**
 * Half the side of the map's box, in degrees: 0.004 of latitude is some 440 m. A place that
 * `elementOnMap` is to find must lie within that box.
 */
const half = 0.004;
const boundary = {
  northEastLat: latitude + half,
  northEastLng: longitude + half,
  southWestLat: latitude - half,
  southWestLng: longitude - half,
};

/**
 * The type has to match as well as the id, since a personal spot and a shared spot can bear the
 * same id. A place that the map doesn't show gives undefined, on which `toMatchObject` fails.
 */
const elementOnMap = async (type: "spotGroup" | "personalSpot" | "store", id: number) => {
  const { rows } = await requestFetchCheckInMissionMapElements({
    ...location,
    zoomLevel: 16,
    filterType: "all",
    boundary,
  });
  return rows.find((row) => row.type === type && row.id === id);
};

const listOf = async (path: string) => (await client.get<{ rows: { spotGroupId?: number }[] }>(path)).data.rows;

test("carries a check-in through the whole town, up to a spot of one's own", async () => {
  // A function and not a value, because the counts are read once before the check-in and again
  // after it.
  const spot = async () => (await client.get(`/customers/me/spot-groups/${spotIds.stage}`)).data.row;
  const before = await spot();
  const { totalPoint } = (await requestFetchUser()).row;
  expect(await elementOnMap("spotGroup", spotIds.stage)).toMatchObject({
    rewardStatus: "yellow",
    rewardAvailable: true,
  });
  // Refused while the customer holds 29 stamps. The same position is accepted after the check-in
  // below, so the refusal is about the stamps and not about the place.
  await expect(requestCreateSharedSpot({ location: { latitude: 37.5225, longitude: 126.933 } })).rejects.toThrow(
    "30개",
  );

  const activity = await requestSharedSpotCheckIn({ location, spotId: spotIds.stage });
  // In the pattern, `goldSpot: undefined` demands that the check-in brought no gold spot; leaving
  // the key out would let one pass.
  expect(activity).toMatchObject({ point: 20, goldSpot: undefined, spotGroup: { id: spotIds.stage } });

  expect(await spot()).toMatchObject({
    totalCheckInCnt: before.totalCheckInCnt + 1,
    myCheckInCnt: before.myCheckInCnt + 1,
    rewardStatus: "gray",
  });
  expect(await elementOnMap("spotGroup", spotIds.stage)).toMatchObject({
    rewardStatus: "gray",
    rewardAvailable: false,
  });
  expect((await requestFetchUser()).row.totalPoint).toBe(totalPoint + 20);
  // Filtered by the new activity, the history must hold one entry: the 20 points were booked, and
  // booked once.
  expect((await requestPointHistories({ spotActivityId: activity.id })).rows).toHaveLength(1);
  expect((await requestFetchCheckInSpotActivities({ filterType: "spotGroup", page: 1 })).rows[0].id).toBe(activity.id);

  // It was the thirtieth stamp: its ticket opens one spot, and only one.
  expect(await listOf("/customers/me/check-in-rewards")).toHaveLength(30);
  const created = await requestCreateSharedSpot({ location: { latitude: 37.5225, longitude: 126.933 } });
  expect(created.status).toBe("request");
  expect(created.id).toBeGreaterThan(Math.max(...Object.values(spotIds)));
  expect(await listOf("/customers/me/owned-spot-groups")).toContainEqual(
    expect.objectContaining({ spotGroupId: created.id, status: "request" }),
  );
  // The position differs from the one just used, so it is the spent ticket that refuses here, not
  // a spot that already stands there.
  await expect(requestCreateSharedSpot({ location: { latitude: 37.5235, longitude: 126.924 } })).rejects.toThrow(
    "30개",
  );
});

test("refuses a check-in from 100 m away, and a second one on the same day", async () => {
  await expect(requestSharedSpotCheckIn({ location, spotId: spotIds.schoolWall })).rejects.toMatchObject({
    errorCode: "NEED_MORE_CLOSE_DISTANCE_METER",
  });
  // This first check-in has to succeed, or the second would have nothing to be refused for.
  await requestPersonalSpotCheckIn({ location, spotId: personalSpotIds.home });
  await expect(requestPersonalSpotCheckIn({ location, spotId: personalSpotIds.home })).rejects.toThrow("오늘은 이미");
  // A shared spot with the same id is another place.
  expect((await requestSharedSpotCheckIn({ location, spotId: spotIds.golden })).goldSpot).toMatchObject({
    goldLevel: 6,
  });

  // 24 × 60 = 1440 minutes lead to the next day, when the same spot pays its 10 points again.
  await service.control("move-clock", { minutes: 24 * 60 });
  expect((await requestPersonalSpotCheckIn({ location, spotId: personalSpotIds.home })).point).toBe(10);
});

test("pays what a store can pay, and gives its coupons to whom they are for", async () => {
  expect((await requestStoreSpotCheckIn({ location, spotId: storeIds.cafe })).point).toBe(50);
  expect((await requestFetchStore(storeIds.florist)).checkInAd?.cash).toBe(500);
  // The advertisement's cash of 500 isn't part of the check-in: `point` stays 0, though the store
  // does offer `checkInAd`.
  expect((await requestStoreSpotCheckIn({ location, spotId: storeIds.florist })).point).toBe(0);
  await expect(requestStoreSpotCheckIn({ location, spotId: storeIds.snackBar })).rejects.toThrow();

  const { coupons } = await requestFetchStore(storeIds.cafe);
  // Goes by the order of the cafe's coupons in the seed: the first is for everybody, the second
  // has run out, the third is for those who bookmarked the store. Reordering them there breaks the
  // expectations below.
  const [forAll, soldOut, forBookmarkers] = coupons.map(({ id }) => id);
  expect((await requestDownloadCoupon(forAll)).data.row.downloadedCoupon).toMatchObject({ isUsed: false });
  await expect(requestDownloadCoupon(forAll)).rejects.toMatchObject({ errorCode: "ALREADY_DOWNLOADED_COUPON" });
  await expect(requestDownloadCoupon(soldOut)).rejects.toMatchObject({ errorCode: "INVALID_DOWNLOAD_COUPON_STATE" });
  await expect(requestDownloadCoupon(forBookmarkers)).rejects.toMatchObject({ errorCode: "INVALID_COUPON_TARGET" });
  // The bookmark is all that changes between the refusal of the third coupon and its download.
  await requestAddBookmarkStoreSpot(storeIds.cafe);
  expect((await requestDownloadCoupon(forBookmarkers)).data.row.isDownloaded).toBe(true);
});

test("pays five check-ins a day, counts each once, and tells before where there are no points left", async () => {
  const counts = async () =>
    Object.fromEntries((await requestFetchUserBadgeList()).rows.map(({ key, count }) => [key, count]));
  const before = await counts();
  const points: (number | null | undefined)[] = [];
  // One after another, not in parallel: the service counts the paid check-ins of the day, and
  // `points` must keep their order.
  for (const spotId of [spotIds.golden, spotIds.subwayExit, spotIds.stage, spotIds.viewpoint]) {
    points.push((await requestSharedSpotCheckIn({ location, spotId })).point);
  }
  // Asked again at each call, as the answer differs before and after the fifth check-in.
  const home = () => elementOnMap("personalSpot", personalSpotIds.home);
  expect(await home()).toMatchObject({ rewardStatus: "yellow" });
  expect((await requestFetchStore(storeIds.cafe)).rewardStatus).toBe("yellow_with_point");
  points.push((await requestPersonalSpotCheckIn({ location, spotId: personalSpotIds.home })).point);

  // The fifth paid check-in was at this very spot, so neither points nor a stamp are left here
  // today. The school wall, not visited yet, loses its points but can still be checked in at:
  // `rewardAvailable` stays true.
  expect(await home()).toMatchObject({ rewardStatus: "none_gray", rewardAvailable: false });
  expect(await elementOnMap("spotGroup", spotIds.schoolWall)).toMatchObject({
    rewardStatus: "none",
    rewardAvailable: true,
  });
  expect((await requestFetchStore(storeIds.cafe)).rewardStatus).toBe("yellow");
  points.push((await requestStoreSpotCheckIn({ location, spotId: storeIds.cafe })).point);
  // Four shared spots at 20 and the personal one at 10 make the five that pay. The sixth, at the
  // cafe, gives 0 instead of its usual 50, yet the badge counts all six.
  expect(points).toEqual([20, 20, 20, 20, 10, 0]);
  expect((await counts())["regular-spot"]).toBe(before["regular-spot"] + 6);

  await service.control("move-clock", { minutes: 24 * 60 });
  expect((await requestStoreSpotCheckIn({ location, spotId: storeIds.cafe })).point).toBe(50);
});

test("a spot gets its owner when the ranking's period ends", async () => {
  const days = (count: number) => service.control("move-clock", { minutes: count * 24 * 60 });
  const spot = (id: number = spotIds.subwayExit) => requestFetchSharedSpot(id);
  // Checks in from the spot's own position, so that distance can't refuse it.
  const checkIn = async (spotId: number) =>
    requestSharedSpotCheckIn({ location: (await spot(spotId)).location, spotId });
  const { owner, ownerWord } = await spot();
  // Both must be there at the start; otherwise the comparisons below would hold for a spot that
  // never had an owner.
  expect([owner, ownerWord]).not.toContain(undefined);
  await days(14);

  await service.signIn("newcomer");
  await checkIn(spotIds.subwayExit);
  // Being first in the ranking isn't enough: the newcomer has rank 1 with a single check-in, while
  // the former owner and their word stay.
  expect(await spot()).toMatchObject({ owner, ownerWord, rank: 1, checkInCount: 1 });
  await days(14);
  const passed = await spot();
  // The period's end hands the spot to the leader, sets the count back from 1 to 0, and drops the
  // former owner's word.
  expect(passed).toMatchObject({ owner: { nick: "새봄이" }, checkInCount: 0 });
  expect(passed.ownerWord).toBeFalsy();

  expect(passed.rankResetAt).toBeDefined();
});

test.each([
  ["station", stationIds.near, "DockCheckIn"],
  ["spot", spotIds.stage, "VirtualCheckIn"],
] as const)("takes the earlier check-in at a %s every ten minutes", async (_, spotId, spotActivityType) => {
  // Takes the count out of the rest; `before` then serves to tell whether the customer has a
  // bookmark there, which at the start is so for the stage alone.
  const { myCheckInCnt, ...before } = await requestSpotGroupWithCustomerInfo(spotId);
  expect("spotBookMarks" in before).toBe(spotId === spotIds.stage);
  // A refusal is passed over, since the stage is bookmarked already. The check for `spotBookMarks`
  // at the end still demands a bookmark at both places.
  await requestAddBookmarkSpotGroup(spotId).catch(() => {});

  await requestCheckIn({ location, spotId });
  // This request leaves the client's error unwrapped, so the status is found under `response` and
  // not on an `AppError`.
  await expect(requestCheckIn({ location, spotId })).rejects.toMatchObject({ response: { status: 400 } });
  await service.control("move-clock", { minutes: 10 });
  expect(await requestCheckIn({ location, spotId })).toMatchObject({ point: 0 });

  const after = await requestSpotGroupWithCustomerInfo(spotId);
  // Two and not three: the refused check-in in between must not count.
  expect(after).toMatchObject({ myCheckInCnt: myCheckInCnt + 2, spotBookMarks: expect.anything() });
  // Asks for both types, so the first row shows which one the service recorded for this kind of
  // place.
  const { rows } = await requestSpotActivities({ spotActivityTypes: ["VirtualCheckIn", "DockCheckIn"] });
  expect(rows[0]).toMatchObject({ spotActivityType, spotGroup: { id: spotId } });
});
