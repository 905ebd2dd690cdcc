/*
 * Checks how rows of a map answer become models, and what the getters derive from the fields. The
 * rows `place`, `report` and `kickboard` are shared: the cases spread them and change just the
 * part under test, so an edit to one of them shifts the expectations of several tests. Rows go in
 * through `build` or `buildSpots`, and the results are read through getters and methods.
 */
import { icons } from "@/assets";

import { build, changed } from "../model";
import type { PmDeviceRow } from "../records";
import { buildSpots, Device, PersonalSpot, SharedSpot, type SpotRow, StationSpot, StoreSpot } from ".";

const place = { id: 1, name: "카페", lat: 37.5, lng: 127, rewardAvailable: true, rewardStatus: "yellow" } as const;
const report = { serial_number: "AB1234", lat: 37.5, lng: 127 };
const kickboard: PmDeviceRow = {
  id: 1,
  activated: true,
  pmCompany: { name: "씽씽", pmCompanyEnum: "xingxing" },
  pmServerDevice: report,
};

test("each place becomes an object of its kind", () => {
  const store = { ...place, type: "store", existCoupon: true } as const;
  const spots = buildSpots([
    { ...place, type: "personalSpot" },
    { ...place, type: "spotGroup", status: "request" },
    { ...store, storeType: "Premium" },
    { ...store, storeType: "premium" },
    { ...place, type: "somethingNew" } as unknown as SpotRow,
  ]);
  // Five rows give four objects: the unknown type reaches the `default` branch of `buildSpots`,
  // whose empty array `flatMap` drops.
  expect(spots.map((spot) => spot.constructor)).toEqual([PersonalSpot, SharedSpot, StoreSpot, StoreSpot]);
  // The store type is compared exactly, so "Premium" makes a premium store and "premium" doesn't.
  expect(spots.slice(1)).toMatchObject([
    { status: "request" },
    { isPremium: true, hasCoupon: true },
    { isPremium: false },
  ]);
});

// In the second row the empty `zibun` makes the getter fall back to the region parts. The missing
// `regionDepth2` is joined as an empty text, which leaves the two spaces in the expected address.
test.each([
  [{ zibun: "매탄동 12", regionDepth1: "경기도", detail: "1층" }, "매탄동 12 1층"],
  [{ zibun: "", regionDepth1: "경기도", regionDepth3: "매탄동" }, "경기도  매탄동"],
])("%j has the lot number address %j", (row, address) => {
  expect(build(PersonalSpot, { ...place, type: "personalSpot", ...row }).lotNumberAddress).toBe(address);
});

describe("kickboard", () => {
  const device = (row: Partial<PmDeviceRow>) => build(Device, { ...kickboard, ...row });

  test("in use while its operator reports nothing", () => {
    // The last three characters of "AB1234" give way to three stars, hence "AB1***".
    expect(device({})).toMatchObject({ isUsing: false, disabled: false, maskedSerial: "AB1***" });
    const { isUsing, serial, maskedSerial, location, battery } = device({ pmServerDevice: undefined });
    expect([isUsing, serial, maskedSerial, location, battery]).toEqual([true, ...Array(4).fill(undefined)]);
  });

  // Nothing reported counts as true; an explicit false alone turns the getter to false.
  test.each([
    [undefined, true],
    [true, true],
    [false, false],
  ])("reported as used after replacement %s", (usedAfterReplace, expected) => {
    expect(device({ pmServerDevice: { ...report, usedAfterReplace } }).isUsedAfterReplace).toBe(expected);
  });

  test("changes in a copy", () => {
    const original = device({});
    // `changed` assigns the fields to a new object with the same prototype. So the `serial` getter
    // still works on the copy, while the original keeps `canDockOn` false.
    const ready = changed(original, { canDockOn: true });
    expect([original.canDockOn, ready.canDockOn, ready.serial]).toEqual([false, true, "AB1234"]);
  });

  test("shows its operator, or the golden chance", () => {
    expect([
      Device.getMedia("alpaca"),
      Device.getMedia("alpaca", true),
      Device.getMedia("nobody"),
      Device.getMedia(undefined),
    ]).toEqual([icons.PROVIDER_ALPACA_ACTIVE, icons.GOLD_CHANCE_CIRCLE, icons.PROVIDER_NONE, icons.PROVIDER_NONE]);
  });
});

test("a station counts its kickboards by operator", () => {
  // Holds one kickboard in two slots, and a second entry without any `spotSlots`, which must not
  // break the building of the list.
  const station = build(StationSpot, {
    id: 1,
    lat: 37.5,
    lng: 127,
    spots: [{ spotSlots: [{ id: 1, pmDevice: kickboard }, { id: 2 }] }, {}],
  });
  expect([
    station.countOfKickboard,
    station.getCountOfKickboardByBrand("xingxing"),
    station.getCountOfKickboardByBrand(["gbike", "xingxing"]),
    station.getCountOfKickboardByBrand("gbike"),
    station.getCountOfKickboardByBrand([]),
  ]).toEqual([1, 1, 1, 0, 0]);
  const bare = { id: 1, lat: 0, lng: 0 };
  const closed = { ...bare, spots: [{ spotSlots: [{ id: 1, slotStatus: "disable" as const }] }] };
  // The first station operates because its slots carry no status. The closed one has just a
  // disabled slot and the bare one has no slots, so neither operates.
  expect([station, ...build(StationSpot, [closed, bare])].map((each) => each.isOperating)).toEqual([
    true,
    false,
    false,
  ]);
});
