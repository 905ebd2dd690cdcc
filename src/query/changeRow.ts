import { queryClient, type ServerKey, toQueryKey } from "./queryClient";

const isObject = (value: unknown): value is object => typeof value === "object" && value !== null;

const withChange = <Row extends object>(data: unknown, id: number, change: (row: Row) => Row): unknown => {
  if (Array.isArray(data)) return data.map((entry) => withChange(entry, id, change));
  if (!isObject(data)) return data;
  if ("pages" in data) return { ...data, pages: withChange(data.pages, id, change) };
  if ("rows" in data) return { ...data, rows: withChange(data.rows, id, change) };
  return "id" in data && data.id === id ? change(data as Row) : data;
};

/**
 * After a deed that is in place: shows what has become of the row in every entry whose key begins with `key`, be it the row
 * alone, a list or its pages.
 */
export const changeRow = <Row extends object>(key: ServerKey, id: number, change: (row: Row) => Row): void => {
  queryClient.setQueriesData({ queryKey: toQueryKey(key) }, (data: unknown) => withChange(data, id, change));
};
