/*
 * Runs markerRows over one fixed list under each filter and compares the ids in order.
 */
import type { NeighborhoodRow } from "@/api";

import { type CommunityType, markerRows } from "./markerRows";

const row = (id: number, type: NeighborhoodRow["type"], place: Partial<NeighborhoodRow> = {}) =>
  ({ id, type, title: "빵집", street: "강변로 1", zibun: "여의도동 1", ...place }) as NeighborhoodRow;

/**
 * Row 3 matches row 1 in title, street and zibun, so it gets no marker; 4 differs by title and 5
 * by street.
 */
const rows = [
  row(1, "Review"),
  row(2, "Story"),
  row(3, "Review"),
  row(4, "Review", { title: "찻집" }),
  row(5, "Review", { street: "강변로 2" }),
  row(6, "Story"),
];

test.each<[CommunityType, number[]]>([
  ["All", [2, 6, 1, 4, 5]],
  ["Story", [2, 6]],
  ["Review", [1, 4, 5]],
])("%s: each story has a marker, the reviews of one place share theirs", (wanted, ids) => {
  expect(markerRows(rows, wanted).map(({ id }) => id)).toEqual(ids);
});
