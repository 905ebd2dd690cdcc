/*
 * Pins down toBuildNumber's range: 1 when nothing is given, 2100000000 at most, and an error for
 * other spellings.
 */
import { toBuildNumber } from "./buildNumber";

test("a build's number is a positive whole one that both stores take", () => {
  expect([toBuildNumber(), toBuildNumber("42"), toBuildNumber("2100000000")]).toEqual([1, 42, 2100000000]);
  for (const text of ["", "0", "-1", "1.5", "1e3", "042", "v2", " 2", "2100000001"]) {
    expect(() => toBuildNumber(text)).toThrow("APP_BUILD_NUMBER");
  }
});
