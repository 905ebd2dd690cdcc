/*
 * Checks the calendar rules for plantings: the days left, whether a harvest was today's, and
 * whether a store counts as taken. All times are reckoned back from the present moment.
 */
import dayjs from "dayjs";

import { daysToHarvest, isHarvestedToday, isPlanted } from "./planting";

const daysAgo = (days: number) => dayjs().subtract(days, "day").toISOString();
const growing = (days: number) => ({ isSuccess: undefined, activityStartAt: daysAgo(days), activityEndAt: undefined });
/**
 * Starts a day before it ends, so `ended(true, 0)` was planted yesterday and harvested today.
 */
const ended = (isSuccess: boolean, days: number) => ({
  isSuccess,
  activityStartAt: daysAgo(days + 1),
  activityEndAt: daysAgo(days),
});

// Three days are allowed throughout: planted yesterday leaves 3 - 1 = 2, and from 3 - 3 = 0 on it
// stays at "Day".
test.each([
  ["nothing planted", undefined, 3, false],
  ["planted yesterday", growing(1), 2, false],
  ["planted on the last day", growing(3), "Day", false],
  ["planted long ago", growing(30), "Day", false],
  ["harvested today", ended(true, 0), 3, true],
  ["harvested yesterday", ended(true, 1), 3, false],
  ["failed today", ended(false, 0), 3, false],
])("%s", (_, planting, left, isHarvested) => {
  expect(daysToHarvest(3, planting)).toBe(left);
  expect(isHarvestedToday(planting)).toBe(isHarvested);
});

// A harvest takes the store only if planting fell on the present day too, hence the overwritten
// start.
test.each([
  ["nothing", [], false],
  ["grapes behind those of an earlier day", [ended(true, 2), growing(1)], true],
  ["grapes that grew within the day", [{ ...ended(true, 0), activityStartAt: daysAgo(0) }], true],
  ["grapes from yesterday, harvested today", [ended(true, 0)], false],
  ["lost grapes", [{ ...ended(false, 0), activityStartAt: daysAgo(0) }], false],
])("%s at a store", (_, plantings, isTaken) => {
  expect(isPlanted(plantings)).toBe(isTaken);
});
