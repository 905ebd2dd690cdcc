/*
 * Checks pageAt's rounding and its wrapping past both ends.
 */
import { pageAt } from "./pageAt";

test.each([
  [0.4, 0],
  [4.6, 0],
  [7, 2],
  [-0.6, 4],
])("a carousel of five at %d shows page %d", (progress, page) => {
  expect(pageAt(progress, 5)).toBe(page);
});
