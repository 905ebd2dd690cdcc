import { getLastPageInInfiniteData } from "./paging";

test("the newest page knows whether older rows are left", () => {
  const page = { rows: ["a", "b", "c"], nextPage: 2, isLast: false };
  const last = (count?: number) => getLastPageInInfiniteData({ pages: [page, { ...page, count }] });
  expect(last(6)).toEqual({ rows: page.rows, isLast: true, index: 1 });
  expect(last(7).isLast).toBe(false);
  expect(getLastPageInInfiniteData()).toEqual({ rows: [], isLast: true });
});
