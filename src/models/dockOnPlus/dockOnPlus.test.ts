/*
 * Checks the dock-on plus models by building them from small rows and reading the results, without
 * any service or screen. The cases dwell on the edges: unknown operators, absent or partial
 * positions, broken path texts and missing results. The operator helpers are tested first, as the
 * masked serials expected further down rest on them.
 */
import { icons } from "@/assets";

import { build } from "../model";
import { getMaskedSerial, getPmCompanyKoName, getPmCompanyLogo } from "../operators";
import {
  ActivityHistory,
  ActivityHistoryDetail,
  PmDeviceDetail,
  type PmDeviceDetailRow,
  TargetStation,
  type TargetStationRow,
} from ".";

// The last two columns are the masks of "ABC123" and "AB". Other operators than "gbike" keep three
// characters and star the rest, but a serial of two characters is starred entirely. No operator at
// all gives an empty name and the neutral logo.
test.each([
  ["xingxing", "씽씽", icons.PROVIDER_XING_ACTIVE, "ABC***", "**"],
  ["gbike", "지쿠", icons.PROVIDER_GBIKE_ACTIVE, "ABC123", "AB"],
  ["alpaca", "알파카", icons.PROVIDER_ALPACA_ACTIVE, "ABC***", "**"],
  [undefined, "", icons.PROVIDER_NONE, "ABC***", "**"],
])("operator %s", (operator, name, logo, serial, shortSerial) => {
  expect([getPmCompanyKoName(operator), getPmCompanyLogo(operator)]).toEqual([name, logo]);
  expect([getMaskedSerial(operator, "ABC123"), getMaskedSerial(operator, "AB")]).toEqual([serial, shortSerial]);
});

describe("kickboard detail", () => {
  const row: PmDeviceDetailRow = { id: 1, pmId: "PM1234", targetPmId: 9, pmCompanyEnum: "xingxing" };
  // Lays the changes over a row of required fields, so a case names just what it is about.
  const detail = (changes: Partial<PmDeviceDetailRow>) => build(PmDeviceDetail, { ...row, ...changes });

  // Minutes are rounded down but never below one: 7.9 gives 7, whereas 0.4 would give 0 and is
  // raised to 1. A missing time counts as 1.
  test.each([
    [undefined, 1],
    [0.4, 1],
    [1, 1],
    [7.9, 7],
    [12, 12],
  ])("%s minutes show as %s", (timeToDevice, minutes) => {
    expect(detail({ timeToDevice }).timeToDevice).toBe(minutes);
  });

  test("position, serial and address", () => {
    // A coordinate of 0 stands for an unknown position, so a longitude of 0 drops the latitude of
    // 37 with it.
    expect([detail({ pmLat: 37, pmLng: 0 }).pmLocation, detail({ pmLat: 37, pmLng: 127 }).pmLocation]).toEqual([
      undefined,
      { latitude: 37, longitude: 127 },
    ]);
    // Without a usable serial from the operator the mask is made from `pmId`, "PM1234".
    expect(detail({ pmServerDevice: { serial_number: "", lat: 37, lng: 127 } }).maskedSerial).toBe("PM1***");
    expect(detail({ address: { street: "", zibun: "12-3" }, rewardValue: 1500 })).toMatchObject({
      fullAddress: "12-3",
      formattedRewardValue: "1,500",
    });
  });
});

describe("target station", () => {
  const row: TargetStationRow = {
    id: 1,
    targetPm: { id: 2, pmLat: 37.5, pmLng: 127, pmDevice: { pmId: "PM1234", pmCompany: { pmCompanyEnum: "gbike" } } },
    movingDistance: 900,
    movingDuration: 5,
    spotGroup: { id: 3, name: "매탄역", lat: 37.6, lng: 127 },
    rewardValue: 1500,
    activityLimitTime: 30,
  };
  const kickboard = { latitude: 37.5, longitude: 127 };
  const station = { latitude: 37.6, longitude: 127 };

  // An empty list is still a path and leads straight from kickboard to station. Text that can't be
  // parsed gives none, and one point without `lng` discards the whole path rather than leaving a
  // gap in it.
  test.each([
    [undefined, undefined],
    ["[]", [kickboard, station]],
    ["[{", undefined],
    ['[{"lat":37.55}]', undefined],
    ['[{"lat":37.55,"lng":127.1}]', [kickboard, { latitude: 37.55, longitude: 127.1 }, station]],
  ])("the path %s leads over %j", (movingPaths, path) => {
    expect(build(TargetStation, { ...row, movingPaths }).movingPathsForMap).toEqual(path);
  });

  test("the walk to the kickboard", () => {
    const { targetPm, formattedRewardValue } = build(TargetStation, row);
    // A point 774 metres due north of the kickboard: the distance over the earth's radius is an
    // angle in radians, turned into about 0.00696 degrees of latitude. The longitude is the same,
    // so it adds nothing.
    const from = { latitude: 37.5 + (774 / 6371000) * (180 / Math.PI), longitude: 127 };
    expect([targetPm.workingDistance(undefined, true), targetPm.workingDuration(undefined, false)]).toEqual(["-", "-"]);
    expect(targetPm.workingDistance(from, true)).toBe("774m");
    expect(Number(targetPm.workingDistance(from, false))).toBeCloseTo(774);
    // Ten minutes for 774 metres holds for a WORKING_SPEED of 1.29 metres a second; a change of
    // that constant changes this number. The method returns text, hence `Number`.
    expect(Number(targetPm.workingDuration(from, false))).toBeCloseTo(10);
    expect([targetPm.pmDevice.maskedSerial, formattedRewardValue]).toEqual(["PM1234", "1,500P"]);
  });
});

test("histories", () => {
  const entry = { id: 1, createdAt: "2024-05-01T00:00:00Z", pmId: "PM1234", pmCompanyEnum: "xingxing" } as const;
  // The second entry has no `isSuccess` and must therefore read as failed.
  const activityList = [{ ...entry, isSuccess: true }, entry];
  const history = build(ActivityHistory, { activityList, onGoingActivity: undefined });
  expect(history.activityList.map(({ successKoString }) => successKoString)).toEqual(["성공", "실패"]);
  expect([history.activityList[0].maskedSerial, history.onGoingActivity]).toEqual(["PM1***", undefined]);

  // Neither a result nor a reward is given, so the fallbacks show: failure, 0 and "0".
  const detail = build(ActivityHistoryDetail, {
    rewardValue: undefined,
    limitTime: 30,
    createdAt: entry.createdAt,
    device: { ...entry, pmLat: 37, pmLng: 127 },
    spotGroups: [{ id: 1, name: "매탄역", lat: 37, lng: 127 }],
  });
  expect(detail).toMatchObject({ rewardValue: 0, formattedRewardValue: "0", successKoString: "실패" });
  expect(detail.spotGroups[0].fullAddress).toBeUndefined();
});
