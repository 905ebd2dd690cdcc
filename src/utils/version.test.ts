/*
 * Checks that version parts are compared as numbers, from major to patch.
 */
import { getAppVersionState } from "./version";

// Unreadable text becomes NaN, which differs from every major number and so ends in "LATEST".
test.each([
  ["10.0.0", "9.9.9", "MAJOR_UPDATE_REQUIRED"],
  ["2.10.0", "2.9.0", "MINOR_UPDATE_REQUIRED"],
  ["2.1.10", "2.1.9", "PATCH_UPDATE_REQUIRED"],
  ["2.0.0", "2.1.0", "LATEST"],
  ["2.1.1", "2.1", "LATEST"],
  ["1.9.9", "2.0.0", "LATEST"],
  ["", "2.0.0", "LATEST"],
  ["새 버전", "2.0.0", "LATEST"],
])("latest %s, installed %s: %s", (latest, installed, state) => {
  expect(getAppVersionState(latest, installed)).toBe(state);
});
