import type { Page } from "@/api/page";

type Pages<Row> = { pages?: Page<Row>[] };

const idOf = (row: unknown) => (typeof row === "object" && row && "id" in row ? row.id : undefined);

/** Whether the last three pages are one: somebody has left out which page was asked for, and the list would never end. */
const repeatsItself = (pages: Page<unknown>[]): boolean => {
  if (pages.length < 3) return false;
  const [ids, ...others] = pages.slice(-3).map(({ rows }) => rows.map(idOf));
  return !ids.includes(undefined) && others.every((other) => other.join() === ids.join());
};

/** The next page's number, or nothing after the last page. */
export const getNextPageParam = (lastPage: Page<unknown>, pages: Page<unknown>[]): number | undefined => {
  if (lastPage.isLast) return undefined;
  if (!repeatsItself(pages)) return lastPage.nextPage;
  console.error("A list gets the same rows for every page: its request or its answer forgets the page.");
  return undefined;
};

/** The rows of all pages in one list, or nothing before the first page. */
export const getInfiniteData = <Row>(data?: Pages<Row>): Row[] | undefined =>
  data?.pages?.length ? data.pages.flatMap(({ rows }) => rows) : undefined;

/** Rows that came in while somebody read push others over to the next page, which then brings them once more. */
export const withoutDoubles = <Row>(rows: Row[]): Row[] => {
  const seen = new Set<unknown>();
  return rows.filter((row) => {
    const id = idOf(row);
    if (id === undefined) return true;
    const isNew = !seen.has(id);
    seen.add(id);
    return isNew;
  });
};

/** The newest page alone, with its place among the pages. */
export const getLastPageInInfiniteData = <Row>(data?: Pages<Row>): { rows: Row[]; isLast: boolean; index?: number } => {
  const pages = data?.pages ?? [];
  const last = pages.at(-1);
  if (!last) return { rows: [], isLast: true };
  const loaded = pages.reduce((sum, { rows }) => sum + rows.length, 0);
  return { rows: last.rows, isLast: (last.count ?? 0) <= loaded, index: pages.length - 1 };
};
