/*
 * Pins the texts made from amounts, distances, durations and serial numbers, above all at the
 * values where a format changes or nothing is given.
 */
import { formatAmount, formatCurrency } from "./money";
import { getFormattedDistance, getFormattedTime, getFormattedWay, maskingEndOfText } from "./numbers";

test("amounts get separators in every run of digits", () => {
  expect([undefined, 0, 999, "1234", -1234567, "1000P 또는 25000P"].map((value) => formatCurrency(value))).toEqual([
    "",
    "0",
    "999",
    "1,234",
    "-1,234,567",
    "1,000P 또는 25,000P",
  ]);
});

test("distances change to kilometres above 1000 m", () => {
  // The unit is chosen before rounding: 999.5 rounds to 1000m, while 1000.4 is above the limit and
  // becomes 1km. 12960 gives 129.6 tenths, rounded to 130, so 13km.
  expect([87.4, 999.5, 1000, 1000.4, 1500, 2040, 12960].map(getFormattedDistance)).toEqual([
    "87m",
    "1000m",
    "1000m",
    "1km",
    "1.5km",
    "2km",
    "13km",
  ]);
});

test("durations count whole minutes, at least one", () => {
  // Minutes are cut off, not rounded: 4.6 gives 4. A full hour leaves out its zero minutes.
  expect([0, 0.9, 4.6, 59.9, 60, 75].map(getFormattedTime)).toEqual(["1분", "1분", "4분", "59분", "1시", "1시 15분"]);
});

test("what isn't there has no text", () => {
  const missing = [undefined, NaN];
  expect(missing.map((value) => getFormattedDistance(value) + getFormattedTime(value))).toEqual(["", ""]);
  expect(missing.map((value) => formatAmount(value, "P"))).toEqual(["", ""]);
  expect([getFormattedWay(120, "도보", 2), getFormattedWay(120, "도보", undefined)]).toEqual([
    "120m · 도보 2분",
    "120m",
  ]);
});

test("the end of a serial number is hidden", () => {
  expect(maskingEndOfText("AB12345", 3)).toBe("AB12***");
  // A count beyond the text's length hides all of it and adds no stars.
  expect(maskingEndOfText("AB", 3)).toBe("**");
});
