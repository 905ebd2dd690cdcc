import type { QueryKey } from "@tanstack/react-query";

import { inBackground } from "@/api/request";
import { changed } from "@/models/model";

import { queryClient, type ServerKey, toQueryKey } from "./queryClient";

/** What becomes of a row; nothing takes it away. */
type Change<Row> = (row: Row) => Row | undefined;

/** Where an entry holds rows: a list, its pages, what answers a row, and the answer that the map keeps with its view. */
const holders = ["pages", "rows", "childPosts", "childMissionComments", "replies", "answer"];

const changeList = <Row extends object>(list: unknown[], id: number, change: Change<Row>): unknown[] => {
  const next = list.flatMap((entry) => withChange(entry, id, change) ?? []);
  return next.length === list.length && next.every((entry, index) => entry === list[index]) ? list : next;
};

/** What doesn't hold the row stays the same object, so that nothing else is drawn anew. */
const withChange = <Row extends object>(data: unknown, id: number, change: Change<Row>): unknown => {
  if (Array.isArray(data)) return changeList(data, id, change);
  if (typeof data !== "object" || data === null) return data;
  if ("id" in data && data.id === id) return change(data as Row);
  const changes: Record<string, unknown> = {};
  for (const [field, held] of Object.entries(data)) {
    if (!holders.includes(field)) continue;
    const next = withChange(held, id, change);
    if (next === held) continue;
    changes[field] = next;
    // A list that tells how many there are goes on telling it.
    if (Array.isArray(held) && Array.isArray(next) && "count" in data && typeof data.count === "number") {
      changes.count = data.count + next.length - held.length;
    }
  }
  return Object.keys(changes).length > 0 ? changed(data, changes) : data;
};

/** A read that is on its way may not know yet of what was accepted. */
const readAgain = (queryKey: QueryKey) =>
  void inBackground(() => queryClient.invalidateQueries({ queryKey, fetchStatus: "fetching" }));

/**
 * Shows what the service has accepted at once, in every entry whose key begins with `key`: be it the row alone, a list,
 * its pages, or an answer below another row.
 */
export const changeRow = <Row extends object>(key: ServerKey, id: number, change: Change<Row>): void => {
  const queryKey = toQueryKey(key);
  queryClient.setQueriesData({ queryKey }, (data: unknown) => {
    const next = withChange(data, id, change);
    return next === data ? undefined : next;
  });
  readAgain(queryKey);
};

type Row = { id: number };
type Pages = { pages: { rows: Row[] }[] };
const hasPages = (data: unknown): data is Pages => typeof data === "object" && data !== null && "pages" in data;

/** The same for what is new: it comes first in every list whose key begins with `key`, once. */
export const addRow = (key: ServerKey, row: Row): void => {
  const queryKey = toQueryKey(key);
  const withRow = (rows: Row[]) => [row, ...rows.filter(({ id }) => id !== row.id)];
  queryClient.setQueriesData({ queryKey }, (data: unknown) => {
    if (Array.isArray(data)) return withRow(data);
    if (!hasPages(data)) return undefined;
    const [{ rows, ...first }, ...others] = data.pages;
    return { ...data, pages: [{ ...first, rows: withRow(rows) }, ...others] };
  });
  readAgain(queryKey);
};
