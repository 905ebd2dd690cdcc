/*
 * Checks the bounty rules with the clock held still: which typed points are refused with which
 * message, and on which day a period ends, also when midnight passes between choosing and sending.
 */
import dayjs from "dayjs";

import { BUTTON_PERIODS, bountyFor, dayOf, endOf, faultOf } from "./bounty";

// "0100" passes because it is compared as the number 100.
test.each([
  ["0", undefined],
  ["10", undefined],
  ["3000", undefined],
  ["0100", undefined],
  ["", "10단위로 입력해주세요."],
  ["15", "10단위로 입력해주세요."],
  ["3010", "최소 10포인트에서 최대 3000포인트까지 입력할 수 있어요."],
])("%j points: %s", (typed, fault) => expect(faultOf(typed)).toBe(fault));

afterEach(() => jest.useRealTimers());

test("a period ends with its last day", () => {
  // Months count from 0 in Date, so 5 is June; nine days added to the 10th give the 19th.
  jest.useFakeTimers({ now: new Date(2024, 5, 10, 9) });
  const { startedAt, endedAt } = bountyFor(100, BUTTON_PERIODS[3]);
  expect(endedAt).toEqual(dayjs("2024-06-19T23:59:59"));
  expect([startedAt, endedAt].map((date) => dayOf(date!))).toEqual(["6/10 월", "6/19 수"]);
});

test("a day that was chosen before midnight and sent after it is the new one", () => {
  jest.useFakeTimers({ now: new Date(2024, 5, 10, 23, 58) });
  const today = bountyFor(100, BUTTON_PERIODS[0]);
  jest.setSystemTime(new Date(2024, 5, 11, 0, 2));
  expect(endOf(today)).toEqual(dayjs("2024-06-11T23:59:59"));
  // What stands in a post that is edited has long begun.
  expect(endOf({ point: 100, endedAt: today.endedAt })).toEqual(dayjs("2024-06-10T23:59:59"));
});
