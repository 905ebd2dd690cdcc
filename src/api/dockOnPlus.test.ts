/** @jest-environment node */
import { stationIds } from "../../server/seed/placeIds";
import { testService } from "../../server/testing";
import { DEFAULT_LOCATION } from "../constants";
import { requestFetchUser } from "./account";
import {
  requestCheckPlusDeviceValidate,
  requestCreateDriversLicense,
  requestCreatePlusActivity,
  requestCreatePlusCounting,
  requestCreatePlusReservation,
  requestFetchDeviceProgressStatus,
  requestFetchDriversLicense,
  requestFetchGBikeCoupon,
  requestFetchPlusActivity,
  requestFetchPlusActivityHistories,
  requestFetchPlusActivityHistory,
  requestFetchPlusOngoingActivity,
  requestFetchPlusParkingStatus,
  requestFetchPlusPmDeviceNew,
  requestFetchTargetStation,
  requestUpdatePlusActivity,
  requestUpdatePlusReservation,
  requestValidateDriversLicense,
} from "./dockOnPlus";
import { requestFetchPlusMapElement } from "./mapElements";
import { requestCheckDockOn } from "./spotActivities";

const service = testService();
beforeEach(async () => {
  await service.reset();
  await service.signIn("rich");
  // With null for both, a ride isn't meant to move on by itself: the tests bring about the unlock
  // and the end through `control`, so that the states between can be read without a race.
  await service.control("mission-pace", { unlock: null, ride: null });
});

const { latitude, longitude } = DEFAULT_LOCATION;
const targetPmId = 501;

const status = async () => (await requestFetchPlusParkingStatus()).row;
const balance = async () => (await requestFetchUser()).row.totalPoint;

/**
 * A reservation joins a kickboard to a station, so the first station offered for it is looked up.
 * Its id is returned because later requests have to name the same one.
 */
const reserve = async (id = targetPmId) => {
  const [{ spotGroup }] = await requestFetchTargetStation(id);
  await requestCreatePlusReservation({ targetPmId: id, spotGroupId: spotGroup.id, latitude, longitude });
  return spotGroup.id;
};

/**
 * Needs no `reserve` before it: some tests start a ride without one.
 */
const ride = async (id = targetPmId) =>
  (await requestCreatePlusActivity({ targetPmId: id, latitude, longitude })).row.activityId;

test("rides a mission from the reservation to the reward", async () => {
  const points = await balance();
  const { successCnt = 0 } = await requestFetchPlusActivityHistories();
  const spotGroupId = await reserve();
  // The client turns the service's null into undefined but leaves the key in place.
  // `toMatchObject` wants that key: a field left out altogether would fail here.
  expect(await status()).toMatchObject({ reservationStatus: "예약중", activityStatus: undefined, spotGroupId });
  // The status is told from the user's own mission: with 501 reserved, 502 is reported as held up
  // by another device in progress.
  expect(await requestFetchDeviceProgressStatus(targetPmId)).toBe("예약중");
  expect(await requestFetchDeviceProgressStatus(502)).toBe("타 기기 진행중");

  const { pmDevice, spotGroup } = await requestFetchPlusPmDeviceNew({ targetPmId, spotGroupId, latitude, longitude });
  const scanned = { qrPmId: pmDevice.pmId, pickedPmId: pmDevice.pmServerDevice?.serial_number };
  expect((await requestCheckPlusDeviceValidate(scanned)).row).toEqual({ isSameDevice: true, targetPmId });
  await expect(requestCheckPlusDeviceValidate({ ...scanned, qrPmId: "XG1" })).rejects.toMatchObject({
    errorCode: "DIFFERENT_DEVICE_WITH_RESERVATION",
  });

  const activityId = await ride();
  // The tracker takes anything else, even before the unlock, for the ride's end.
  expect(await status()).toMatchObject({ reservationStatus: "예약확정", activityStatus: "활동중", activityId });
  // The start costs 1000, and docking brings 2500: the 1000 back and 1500 as reward. Somebody with
  // 5000 points goes to 4000 and then to 6500, which is the `points + 1500` below.
  expect(await balance()).toBe(points - 1000);
  expect((await requestFetchPlusActivity(activityId)).row).toMatchObject({
    activeStartAt: undefined,
    deviceStatus: "언락대기",
  });

  await service.control("unlock");
  expect((await requestFetchPlusActivity(activityId)).row.activeStartAt).not.toBeNull();
  expect((await requestFetchPlusOngoingActivity()).onGoingActivity).toMatchObject({ id: activityId, targetPmId });

  await service.control("dock");
  expect(await status()).toMatchObject({ activityStatus: "활동종료" });
  expect(await balance()).toBe(points + 1500);
  expect((await requestFetchPlusActivityHistories()).successCnt).toBe(successCnt! + 1);
  // Three stations have to be listed, the reserved one first; an empty object matches whichever
  // stands in its place.
  expect(await requestFetchPlusActivityHistory(activityId)).toMatchObject({
    isSuccess: true,
    rewardValue: 1500,
    spotGroups: [{ id: spotGroup.id }, {}, {}],
  });
  expect((await requestFetchGBikeCoupon(activityId)).row).toMatch(/^\w+$/);
});

test("shows a reserved kickboard to whom it is kept for, and to nobody else", async () => {
  const isOnMap = async () => {
    const { row } = await requestFetchPlusMapElement({
      latitude,
      longitude,
      zoomLevel: 14,
      pmCompanyEnums: ["gbike", "xingxing"],
      boundary: {
        northEastLat: latitude + 0.05,
        northEastLng: longitude + 0.05,
        southWestLat: latitude - 0.05,
        southWestLng: longitude - 0.05,
      },
    });
    return row.deviceInfos.some(({ id }) => id === targetPmId);
  };
  const spotGroupId = await reserve();
  expect(await isOnMap()).toBe(true);
  // Read while the person who reserved is still signed in, as the request names that reservation's
  // station.
  const { pmId } = (await requestFetchPlusPmDeviceNew({ targetPmId, spotGroupId, latitude, longitude })).pmDevice;
  await service.signIn("newcomer");
  expect(await isOnMap()).toBe(false);
  // Being off the map isn't all: somebody who has the kickboard's code is refused as well.
  await expect(requestCheckDockOn({ pmId, location: DEFAULT_LOCATION })).rejects.toMatchObject({
    errorCode: "CANNOT_DOCK_ON_PROCEEDING_SPOT_ACTIVITY",
  });
});

test("forgets the last ride with the next reservation, and the ride that never unlocked at once", async () => {
  const activityId = await ride();
  await requestUpdatePlusActivity({ activityId, latitude: 0, longitude: 0 });
  expect(await status()).toMatchObject({ activityStatus: "활동취소" });
  // The ride was stopped with the position 0, 0. Comparing the whole body shows that neither
  // coordinate is sent, only the activity.
  const stop = (await service.received()).find(({ path }) => path.endsWith("/stopActivity"));
  expect(JSON.parse(stop!.body)).toEqual({ activityId });

  // The new reservation takes the place of the cancelled ride in the status. When it runs out, the
  // old ride doesn't come back.
  await reserve(502);
  await service.control("run-out");
  expect(await status()).toMatchObject({ reservationStatus: "타임아웃", activityStatus: undefined });

  // Read before the ride is paid for. After a failed unlock the ride is out of the status, though
  // it can still be fetched by its id, and the balance is back where it began.
  const points = await balance();
  const secondId = await ride(502);
  await service.control("unlock", { isFailing: true });
  expect(await status()).toMatchObject({ activityStatus: undefined });
  expect((await requestFetchPlusActivity(secondId)).row).toMatchObject({
    activeStartAt: undefined,
    deviceStatus: "언락실패",
  });
  expect(await balance()).toBe(points);
});

test("lets nobody take part beyond the day's limits", async () => {
  // Each round gives its reservation up again, so the same kickboard can be reserved anew and the
  // failures add up. At 3 of 3 the counting still resolves, with the numbers in `message`.
  for (let attempt = 0; attempt < 3; attempt++) {
    await reserve();
    await requestUpdatePlusReservation((await status()).reservationId!);
  }
  const { message } = await requestCreatePlusCounting(targetPmId);
  expect(message).toMatchObject({ reservationFailCount: 3, reservationFailLimitCount: 3 });

  await requestUpdatePlusActivity({ activityId: await ride() });
  // One stopped ride is enough to bar 501 for the day. 502 can still be ridden, so this limit
  // holds for each kickboard by itself.
  await expect(ride()).rejects.toThrow("오늘은 이 킥보드로 zuva 플러스를 할 수 없어요.");
  await ride(502);
  await service.control("dock", { stationId: stationIds.suwon });
  await service.control("plus-limits", { failLimitCount: 2 });
  await requestUpdatePlusActivity({ activityId: await ride(503) });
  // Turns the rejection into a value, so that two things can be checked on it. Its `message` is
  // JSON in a string, unlike the object in the successful answer above, and has to be parsed.
  const refusal = await requestCreatePlusCounting(targetPmId).catch((error: { message: string }) => error);
  expect(refusal).toMatchObject({ errorCode: "ERROR_OVER_FAIL_COUNT" });
  expect(JSON.parse(refusal.message as string)).toEqual({ failLimitCount: 2, successLimitCount: 99 });
});

test("certifies a licence that can be one", async () => {
  await service.signIn("newcomer");
  const license = {
    name: "이새봄",
    jumin: "950314",
    lncAreaNumber: "11",
    lncYearNumber: "15",
    lncSerialNumber: "123456",
    lncNumber: "78",
    pwdSerialNumber: "AB12CD",
  };
  // `jumin` begins with a birth date as year, month and day; in 951399 the month would be 13 and
  // the day 99.
  const impossible = { ...license, jumin: "951399" };
  // Saving accepts even this licence. The validation is what refuses it, and the licence stays
  // uncertified until a possible one has been saved and validated.
  await requestCreateDriversLicense(impossible);
  await expect(requestValidateDriversLicense(impossible)).rejects.toMatchObject({
    errorCode: "DRIVING_LICENCE_CERTIFICATE_FAIL_001",
  });
  expect(await requestFetchDriversLicense()).toMatchObject({ isDrivingLicenseCertificated: false });
  await requestCreateDriversLicense(license);
  await requestValidateDriversLicense(license);
  expect(await requestFetchDriversLicense()).toMatchObject({ isDrivingLicenseCertificated: true });
});
