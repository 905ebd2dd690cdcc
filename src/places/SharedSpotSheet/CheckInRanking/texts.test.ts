/*
 * Pins the Korean wording: the hour on a twelve-hour clock, where midnight reads 0 and noon 12,
 * and the owner's line on both sides of its limit.
 */
import dayjs from "dayjs";

import { issueTimeText, ownerChangeText } from "./texts";

test.each([
  ["2024-03-05T00:30", "3월 5일 오전 0시 기준"],
  ["2024-03-05T12:10", "3월 5일 오후 12시 기준"],
  ["2024-12-31T13:05", "12월 31일 오후 1시 기준"],
])("a ranking of %s says %s", (issuedAt, text) => expect(issueTimeText(dayjs(issuedAt))).toBe(text));

test("the owner's change counts down within a day, and names the day after the reset before", () => {
  // Fixed, as the limit counts from now: the first reset is 23:05 hours away, the last 30.
  jest.useFakeTimers({ now: new Date("2024-03-30T10:00") });
  const remaining = { hours: "23", minutues: "05" };
  expect(ownerChangeText(dayjs("2024-03-31T09:05"), remaining)).toMatch(/^23시간 05분 뒤에/);
  expect(ownerChangeText(dayjs("2024-03-30T08:00"), { hours: "00", minutues: "00" })).toMatch(/^00시간 00분 뒤에/);
  expect(ownerChangeText(dayjs("2024-03-31T16:00"), remaining)).toMatch(/^4월 1일에/);
});
