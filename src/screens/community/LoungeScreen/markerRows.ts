import type { NeighborhoodRow, NeighborhoodType } from "@/api";

export type CommunityType = "All" | NeighborhoodType;

export const neighborhoodMapFilters: { key: CommunityType; name: string }[] = [
  { key: "All", name: "전체" },
  { key: "Story", name: "동네이야기" },
  { key: "Review", name: "동네리뷰" },
];

/** Reviews of one place; the service has no id for it. */
export const isSamePlace = (one: NeighborhoodRow, other: NeighborhoodRow): boolean =>
  one.title === other.title && one.street === other.street && one.zibun === other.zibun;

/** What gets a marker: each story, and after them the first review of each place. */
export const markerRows = (rows: NeighborhoodRow[], wanted: CommunityType): NeighborhoodRow[] => {
  const stories = rows.filter(({ type }) => type !== "Review");
  const reviews = rows.filter(({ type }) => type === "Review");
  const places = reviews.filter((review, index) => reviews.findIndex((other) => isSamePlace(review, other)) === index);
  return [...(wanted === "Review" ? [] : stories), ...(wanted === "Story" ? [] : places)];
};
