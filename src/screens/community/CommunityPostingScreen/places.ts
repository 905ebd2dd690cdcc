import type { PostRow } from "@/models";

type PlaceRules = {
  /** Above the form. */
  notice?: string;
  /** The title of the one subject that posts have here. */
  subject?: string;
  /** A diary has none at all. */
  hasSubject: boolean;
  hasBounty: boolean;
};

const onBoard = (subject: string): PlaceRules => ({
  notice: `이 글은 커뮤니티 '${subject}'탭에도 업로드 됩니다.`,
  subject,
  hasSubject: true,
  hasBounty: false,
});

/** What a post can have, by where it is written. */
export const placeRules: Record<NonNullable<PostRow["postLocation"]>, PlaceRules> = {
  COMMUNITY: { hasSubject: true, hasBounty: true },
  PERSONAL_SPOT: { notice: "이 글은 내스팟에만 업로드 됩니다.", hasSubject: false, hasBounty: false },
  SHARED_SPOT: onBoard("동네스팟"),
  STATION: onBoard("스테이션"),
};
