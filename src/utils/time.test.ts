/*
 * Pins countdowns, ages and Korean time phrases against a faked clock, which is set before each
 * test and put back afterwards so that the expected values stay fixed.
 */
import { formatDate } from "./clock";
import { calculateAge, calculateTimeLeft, getRecentTimeOrDate, getSomeTimeAgo } from "./time";

beforeEach(() => jest.useFakeTimers({ now: new Date("2026-05-10T12:00:00+09:00") }));
afterEach(() => jest.useRealTimers());

test("a countdown goes on past a day and stops at 0", () => {
  expect(calculateTimeLeft(new Date("2026-05-11T13:02:03+09:00"))).toEqual({ hours: 25, minutes: 2, seconds: 3 });
  expect(calculateTimeLeft(new Date("2026-05-10T11:59:00+09:00"))).toEqual({ hours: 0, minutes: 0, seconds: 0 });
});

test("a birthday counts from its first moment", () => {
  expect(calculateAge("2012-05-10")).toBe(14);
  expect(calculateAge("2012-05-11")).toBe(13);
  // June 1 has a smaller day number than May 10, so days may be compared only within the same
  // month.
  expect(calculateAge("2012-06-01")).toBe(13);
});

test("moments are told in Korean", () => {
  expect(getSomeTimeAgo(new Date("2026-05-10T11:57:00+09:00"))).toBe("3분 전");
  // This is 30 days and one hour ago; whole days are counted, so 30 is not above the limit, while
  // 31 gives the date.
  expect(getRecentTimeOrDate(new Date("2026-04-10T11:00:00+09:00"))).toBe("한 달 전");
  expect(getRecentTimeOrDate(new Date("2026-04-09T11:00:00+09:00"))).toBe("2026.04.09");
});

test.each([undefined, null, "", "soon"])("%j is no moment and has no text", (date) => {
  expect([formatDate(date), getSomeTimeAgo(date), getRecentTimeOrDate(date)]).toEqual(["", "", ""]);
});
