import { build, CustomerAttendancePuzzle } from "@/models";

import { isTodayHeld } from "./pieces";

const piece = (createdAt: string, isDefault = false) =>
  build(CustomerAttendancePuzzle, {
    id: 1,
    isSuccess: false,
    isDefault,
    attendancePuzzle: { position: 1 },
    createdAt: new Date(createdAt).toISOString(),
  });

test.each([
  ["no piece at all", [], false],
  ["a gift of today", [piece("2026-03-05T08:00", true)], false],
  ["a piece of last night", [piece("2026-03-04T23:59")], false],
  ["a piece of this night", [piece("2026-03-04T23:59"), piece("2026-03-05T00:01")], true],
])("today's attendance with %s", (_, pieces, isHeld) => {
  jest.useFakeTimers({ now: new Date("2026-03-05T12:00") });
  expect(isTodayHeld(pieces)).toBe(isHeld);
  jest.useRealTimers();
});
