/*
 * Tests the models and helpers around coupons, station slots, finished activities, stamps and
 * puzzle pictures. Most groups have a small helper that fills a row with defaults, so that a case
 * names just what matters to it. The coupon tests run on a frozen clock, and the activity tests
 * write their times in the local zone of the machine.
 */
import dayjs from "dayjs";

import { icons } from "@/assets";

import {
  AttendancePuzzleTemplate,
  type AttendancePuzzleTemplateKey,
  build,
  combineActivitiesByEndDate,
  convertActivitiesByDate,
  convertActivitiesByIdAndDate,
  DownloadedCoupon,
  getFruitHeadIcon,
  getSlotViewData,
  getSlotViewStatus,
  Reward,
  type SlotRow,
  type StoreRecord,
} from ".";

describe("a coupon of the box", () => {
  const store = { id: 1, name: "카페" };
  // The default store applies when the second argument is left out; passing `{}` builds a coupon
  // without any store. `Date.now()` is read at the call, thus after `beforeEach` has frozen the
  // clock.
  const coupon = (expiresIn: number, place: { store?: StoreRecord } = { store }) =>
    build(DownloadedCoupon, {
      id: 1,
      useStartedAt: "2024-01-01T00:00:00Z",
      useEndedAt: new Date(Date.now() + expiresIn).toISOString(),
      isUsed: false,
      coupon: { id: 2, couponName: "커피", couponContent: "1+1", ...place },
    });
  const hour = 60 * 60 * 1000;

  // The case of 0 ms lies exactly on the border between valid and expired, and a running clock
  // would push it over.
  beforeEach(() => jest.useFakeTimers({ now: new Date("2024-06-01T12:00:00Z") }));
  afterEach(() => jest.useRealTimers());

  // Days are cut towards zero: 245 hours are 10 days and 5 hours, giving 10, and 23 hours past the
  // end still give 0. So 0 days left doesn't tell whether a coupon has expired; `isExpired` does.
  test.each([
    [245 * hour, 10, false],
    [11 * hour, 0, false],
    [0, 0, false],
    [-1, 0, true],
    [-23 * hour, 0, true],
    [-25 * hour, -1, true],
  ])("that ends in %s ms has %s days left, expired: %s", (expiresIn, dday, isExpired) => {
    expect(coupon(expiresIn)).toMatchObject({ dday, isExpired });
  });

  test("is lost with its store", () => {
    // A store marked as deleted and a missing store count the same.
    const places = [{ store }, { store: { ...store, deletedAt: "2024-05-01T00:00:00Z" } }, {}];
    expect(places.map((place) => coupon(hour, place).isDeletedStore)).toEqual([false, true, true]);
  });
});

describe("slot lights", () => {
  const pmDevice = { id: 1, rxId: "rx", pmCompany: { name: "", pmCompanyEnum: "gbike" } } as const;
  // The rows show which condition wins. A disabled slot is red even with a kickboard to dock out,
  // and a kickboard without `rxId` leaves the slot gray despite `shouldDockOut`.
  test.each<[Partial<SlotRow>, string]>([
    [{ slotStatus: "disable", pmDevice, shouldDockOut: true }, "red"],
    [{ slotStatus: "enable" }, "gray"],
    [{ slotStatus: "enable", pmDevice: { ...pmDevice, rxId: undefined }, shouldDockOut: true }, "gray"],
    [{ slotStatus: "enable", pmDevice, shouldDockOut: true }, "blue"],
    [{ pmDevice }, "green"],
  ])("%j is %s", (slot, status) => {
    expect(getSlotViewStatus(slot)).toBe(status);
  });

  // `canRental` decides about "rental" alone: a blue slot still offers "dockOff" without it, and
  // red and gray slots offer nothing even with it.
  test.each([
    ["blue", true, "빌려타거나 떼어놓기만 해도 포인트를 드려요!", ["dockOff", "rental"]],
    ["blue", false, "이 킥보드는 이용할 수 없어요", ["dockOff"]],
    ["green", true, "이 킥보드를 이용해 보세요", ["rental"]],
    ["green", false, "이 킥보드는 이용할 수 없어요", []],
    ["red", true, "이 슬롯은 이용할 수 없어요", []],
    ["gray", true, "이 슬롯에 킥보드를 주차하고 포인트를 받으세요!", []],
  ] as const)("%s, rentable %s", (status, canRental, tooltip, possibleDeviceViewActivities) => {
    expect(getSlotViewData(status, canRental)).toMatchObject({ tooltip, possibleDeviceViewActivities });
  });
});

test("fruit heads", () => {
  // A size of 30 is expected to get the 60X60 picture, and a call without arguments the strawberry
  // in 20X20.
  expect([getFruitHeadIcon("banana", 60), getFruitHeadIcon("apple", 30), getFruitHeadIcon()]).toEqual([
    icons.BANANA_HEAD_CIRCLE_60X60,
    icons.APPLE_HEAD_CIRCLE_60X60,
    icons.STRAWBERRY_HEAD_CIRCLE_20X20,
  ]);
});

describe("activities", () => {
  // dayjs reads a time without an offset as local, so the expected days hold in whatever time zone
  // the tests run.
  const ended = (id: number, localTime: string) => ({ id, activityEndAt: dayjs(localTime).toISOString() });
  const late = ended(2, "2024-05-01T23:30");
  const next = ended(1, "2024-05-02T00:30");
  const early = ended(2, "2024-05-01T08:00");

  test("by the phone's days, in the order of the list", () => {
    // `late` and `next` are one hour apart but fall on different days. The days keep the order in
    // which the list first names them, not that of the calendar.
    expect([...convertActivitiesByDate([next, late, early])]).toEqual([
      ["2024-05-02", [next]],
      ["2024-05-01", [late, early]],
    ]);
    expect(convertActivitiesByDate(undefined).size).toBe(0);
    // The ids come out as text and in ascending order, though the list starts with id 2.
    expect(convertActivitiesByIdAndDate([late, next]).map(([id]) => id)).toEqual(["1", "2"]);
  });

  test("neighbours that ended together become one", () => {
    // The first two entries share their end and merge into one with the later id, 3, and a count
    // of 2. The last entry ended at that time too, but `next` stands between, so it stays alone.
    const combined = combineActivitiesByEndDate([late, { ...late, id: 3 }, next, late]);
    expect(combined.map(({ id, activityCount }) => [id, activityCount])).toEqual([
      [3, 2],
      [1, 1],
      [2, 1],
    ]);
  });
});

test("a stamp's title and place", () => {
  const stamp = (title: string, spotActivity?: object) => {
    const reward = build(Reward, { id: 1, title, createdAt: "2024-05-01T00:00:00Z", spotActivity });
    return [reward.stampTitle, reward.placeName];
  };
  // The first word of the title is replaced and the last space becomes a line break. An activity
  // without a store gives "-" as the place.
  expect(stamp("개인팜 체크인", { store: { name: "카페" } })).toEqual(["내 스팟\n체크인", "카페"]);
  expect(stamp("동네 스팟 체크인", {})).toEqual(["동네 스팟\n체크인", "-"]);
});

test("a puzzle picture that the app doesn't know has no image", () => {
  // The cast lets a test pass a key outside the known union, as a newer service might send.
  const template = (key: string) =>
    build(AttendancePuzzleTemplate, { key: key as AttendancePuzzleTemplateKey, title: "", description: "" });
  expect(template("unheard-of").puzzleBoardImage).toBeUndefined();
  expect(template("regular-spot").puzzleBoardImage).toBeDefined();
});
