/*
 * Checks the two sums by which a paged list ends: the service's count against the rows loaded so
 * far, and three pages in a row with equal ids.
 */
import { getLastPageInInfiniteData, getNextPageParam } from "./paging";

test("the newest page knows whether older rows are left", () => {
  const page = { rows: ["a", "b", "c"], nextPage: 2, isLast: false };
  const last = (count?: number) => getLastPageInInfiniteData({ pages: [page, { ...page, count }] });
  // Two pages of three rows make six loaded, so a count of 6 ends the list and 7 doesn't; the
  // page's own `isLast: false` isn't consulted.
  expect(last(6)).toEqual({ rows: page.rows, isLast: true, index: 1 });
  expect(last(7).isLast).toBe(false);
  expect(getLastPageInInfiniteData()).toEqual({ rows: [], isLast: true });
});

test("a list ends that gets the same rows for every page", () => {
  const tell = jest.spyOn(console, "error").mockImplementation();
  const pageWith = (...ids: number[]) => ({ rows: ids.map((id) => ({ id })), nextPage: 9, isLast: false });
  const next = (...pages: ReturnType<typeof pageWith>[]) => getNextPageParam(pages[pages.length - 1], pages);
  // So many new rows may have come in that one page brings the last one again.
  expect(next(pageWith(3, 2), pageWith(1, 0), pageWith(1, 0))).toBe(9);
  expect(tell).not.toHaveBeenCalled();
  expect(next(pageWith(3, 2), pageWith(3, 2), pageWith(3, 2))).toBeUndefined();
  expect(tell).toHaveBeenCalled();
});
