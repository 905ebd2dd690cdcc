import type { DownloadedCouponFilters } from "@/api";

const sortBy = { LATEST: "LATEST", EARLIEST: "EARLIEST" } as const;
type SortKey = keyof typeof sortBy;

export type SortOption = { key: SortKey; label: string; selected: boolean };

/** The orders of the usable coupons, as they stand when the box is opened. */
export const sortingList: SortOption[] = [
  { key: sortBy.LATEST, label: "최근 발급순", selected: true },
  { key: sortBy.EARLIEST, label: "사용 임박 순", selected: false },
];

export const sortFields: Record<SortKey, Partial<DownloadedCouponFilters>> = {
  LATEST: { idSortDirection: "DESC" },
  EARLIEST: { useEndedAtSortDirection: "ASC" },
};
