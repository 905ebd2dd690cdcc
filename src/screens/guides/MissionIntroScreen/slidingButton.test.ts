/*
 * Feeds a series of scroll offsets through followScroll, each result becoming the state for the
 * next.
 */
import { followScroll } from "./slidingButton";

test("the button goes on the way down and is back on the way up and near both ends", () => {
  // The bottom zone starts where 800 + offset reaches 3000 - 36, at 2164; hence 2163 still hides
  // the button.
  const scroll = { lastOffset: 0, isShown: true, viewHeight: 800, contentHeight: 3000 };
  const shown = [10, 29, 30, 400, 400, 390, 500, 2163, 2164].map((offset) => {
    Object.assign(scroll, followScroll({ ...scroll, offset }));
    return scroll.isShown;
  });
  // The second 400 is no movement and keeps the button hidden; 390 is upward and shows it.
  expect(shown).toEqual([true, true, false, false, false, true, false, false, true]);
  // A page shorter than its view is always near its end.
  expect(followScroll({ ...scroll, offset: 60, contentHeight: 700 }).isShown).toBe(true);
});
