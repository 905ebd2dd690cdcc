import type { EventRow, NoticeRow } from "@/api";

type Announcement = Pick<NoticeRow | EventRow, "id" | "title" | "createdAt">;

export type BannerRow = Announcement & {
  /** The screen that shows it. */
  type: "Notice" | "Event";
};

/** The newest first; of two made at one moment the notice. */
export const joinAnnouncements = (notices: Announcement[], events: Announcement[]): BannerRow[] => {
  const rowOf =
    (type: BannerRow["type"]) =>
    ({ id, title, createdAt }: Announcement): BannerRow => ({ type, id, title, createdAt });
  return [...notices.map(rowOf("Notice")), ...events.map(rowOf("Event"))].sort(
    (one, other) => new Date(other.createdAt).getTime() - new Date(one.createdAt).getTime(),
  );
};
