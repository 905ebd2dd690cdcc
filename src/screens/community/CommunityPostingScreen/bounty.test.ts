import dayjs from "dayjs";

import { BUTTON_PERIODS, bountyFor, dayOf, faultOf } from "./bounty";

test.each([
  ["0", undefined],
  ["10", undefined],
  ["3000", undefined],
  ["0100", undefined],
  ["", "10단위로 입력해주세요."],
  ["15", "10단위로 입력해주세요."],
  ["3010", "최소 10포인트에서 최대 3000포인트까지 입력할 수 있어요."],
])("%j points: %s", (typed, fault) => expect(faultOf(typed)).toBe(fault));

test("a period ends with its last day", () => {
  jest.useFakeTimers({ now: new Date(2024, 5, 10, 9) });
  const { startedAt, endedAt } = bountyFor(100, BUTTON_PERIODS[3]);
  expect(endedAt).toEqual(dayjs("2024-06-19T23:59:59"));
  expect([startedAt, endedAt].map((date) => dayOf(date!))).toEqual(["6/10 월", "6/19 수"]);
  jest.useRealTimers();
});
