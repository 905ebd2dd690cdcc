/** @jest-environment node */
import * as api from "@/api";
import { DEFAULT_LOCATION } from "@/constants/limits";
import { providerAccounts } from "@/platform/signIn/accounts";

import { couponIds, spotIds } from "./seed/placeIds";
import { testService } from "./testing";

/**
 * Points `client` at the service inside this process, so it has to run before the first request.
 * It also holds the token between calls.
 */
const service = testService();

const { latitude, longitude } = DEFAULT_LOCATION;
const location = { latitude, longitude };

/** The balance must be what the newest entry of the history says, and what all entries make together. */
const balance = async () => {
  const { totalPoint } = (await api.requestFetchUser()).row;
  const { rows } = await api.requestPointHistories({ pageSize: 100 });
  // Relies on the newest entry standing first, and fails on an empty history.
  expect(rows[0]).toMatchObject({ totalPoint });
  // Spent points count as negative values. The sum can only match while the whole history fits on
  // the one page of 100.
  expect(rows.reduce((sum, { value }) => sum + value, 0)).toBe(totalPoint);
  return totalPoint;
};

test("a new customer walks through the town, and every number along the way is right", async () => {
  await service.reset();
  await service.control("mission-pace", { unlock: null, dock: null, ride: null });
  await api.requestSignUp({
    signUpParams: {
      socialParams: { provider: "kakao", pId: providerAccounts.stranger.pId, accessToken: "token" },
      optionalTermsIds: [],
      authResult: { resSeq: "NICE_1" },
      nickname: "처음이",
      inviteCode: "ORV00001",
    },
  });
  expect(await balance()).toBe(500);

  const checkIn = await api.requestSharedSpotCheckIn({ location, spotId: spotIds.stage });
  // A check-in may bring no points, and then the balance has to stay at 500.
  expect(await balance()).toBe(500 + (checkIn.point ?? 0));
  expect((await api.requestFetchUser()).row.checkInCnt).toBe(1);
  expect((await api.requestFetchCheckInRewards()).rows).toHaveLength(1);

  await api.requestDownloadCoupon(couponIds.everybody);
  const box = { isUsedOrExpired: false, page: 1, pageSize: 10 };
  expect((await api.requestFetchDownloadedCoupons(box)).rows).toHaveLength(1);

  const postId = await api.requestCreatePost({ body: "여의도는 처음이에요", postSubjectId: 1 });
  expect((await api.requestFetchPost({ postId })).row).toMatchObject({ customer: { nick: "처음이" } });

  const { row: map } = await api.requestFetchKickboardMissionMapElements({
    ...location,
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
  // Read anew instead of reckoned from 500, so the check after docking measures the mission alone.
  const beforeDockOn = await balance();
  // Takes the first device that the map returned, so the boundary, 0.002 degrees to each side,
  // must contain one.
  const { row: dockOn } = await api.requestCreateDockOnSpotActivity({
    pmDeviceId: map.deviceInfos[0].devices[0].id,
    spotActivityType: "DockOn",
    isGoldenActivity: false,
    dynamicPoint: 200,
  });
  await service.control("unlock");
  await service.control("dock");
  expect((await api.requestFetchSpotActivity(dockOn.id)).row.isSuccess).toBe(true);
  expect(await balance()).toBe(beforeDockOn + 200);

  const ride = { targetPmId: 501, ...location };
  // Has to be tried before the 1000 points are given below: the ride costs 1000, and the sign-up
  // and the mission have brought 500 and 200.
  await expect(api.requestCreatePlusActivity(ride)).rejects.toMatchObject({ errorCode: "INSUFFICIENT_POINT" });
  await service.control("earn-points", { amount: 1000, description: "이벤트" });
  const beforeRide = await balance();
  await api.requestCreatePlusActivity(ride);
  expect(await balance()).toBe(beforeRide - 1000);
  await service.control("unlock");
  await service.control("dock");
  // Docking brings 2500, which is 1500 more than the ride cost: a balance of 1700 would fall to
  // 700 and end at 3200.
  expect(await balance()).toBe(beforeRide + 1500);

  // It stands where it was wanted, which its page still tells.
  const [{ spotGroup }] = await api.requestFetchTargetStation(501);
  // The same device and the station it now stands at: the refusal depends on the docking above.
  const wish = { ...ride, spotGroupId: spotGroup.id };
  await expect(api.requestCreatePlusReservation(wish)).rejects.toThrow("오늘 이미 스테이션에 주차된 킥보드예요.");
});
