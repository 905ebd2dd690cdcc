import { AppError } from "@/api/AppError";

import { dayLimitOf } from "./dayLimits";

const refusal = (errorCode: string, message: string) =>
  Object.assign(AppError.of({ statusCode: 400, message }), { errorCode });

const UNKNOWN = { failLimit: undefined, successLimit: undefined };

test.each([
  [
    "ERROR_OVER_FAIL_COUNT",
    '{"failLimitCount":4,"successLimitCount":9}',
    { isOverFailCount: true, failLimit: 4, successLimit: 9 },
  ],
  ["ERROR_OVER_SUCCESS_COUNT", "오늘은 끝", { isOverFailCount: false, ...UNKNOWN }],
  ["ERROR_OVER_SUCCESS_COUNT", "null", { isOverFailCount: false, ...UNKNOWN }],
  ["OTHER_ERROR_예약중", "{}", undefined],
])("%s with %s", (errorCode, message, opened) => {
  expect(dayLimitOf(refusal(errorCode, message))).toEqual(opened);
});
