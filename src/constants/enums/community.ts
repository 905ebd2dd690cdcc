import type { ValueOf } from "./valueOf";

/** Emotions of posts; a comment's like is `HEART`. */
export const postLikeType = {
  HEART: "HEART",
  FUN: "FUN",
  LOVE: "LOVE",
  SAD: "SAD",
  SURPRISE: "SURPRISE",
  HYPE: "HYPE",
} as const;
export type PostLikeType = ValueOf<typeof postLikeType>;

export const postType = { POST: "POST", COMMENT: "COMMENT", REPLY: "REPLY" } as const;

/** What the posts of a list have in common. */
export const postsByType = {
  HASH_TAG: "hashTag",
  SHARED_SPOT: "sharedSpot",
  STATION: "station",
} as const;

/** Shown as choices in this order and sent as they stand. */
export const reportPostReason = {
  SPAM: "스팸 / 도배글",
  PORNOGRAPHY: "음란성 내용 및 링크",
  ADVERTISE: "불법광고",
  COPYRIGHT: "저작권 등 권리 침해",
  PRIVACY: "개인정보 노출",
  ABUSE: "욕설, 비방 등 폭력적인 내용",
  ETC: "기타",
} as const;

/** Reasons to report a store review, a neighbourhood story or a comment. Shown and sent the same way. */
export const reportReasons = {
  SPAM: "스팸 / 도배",
  PORNOGRAPHY: "음란성 내용",
  ADVERTISE: "광고 / 홍보",
  PRIVACY: "개인정보 노출",
  ABUSE: "욕설, 비방",
  ETC: "기타",
} as const;

/** Why a writer doesn't pay the points that the post promised. Shown and sent the same way. */
export const pointUnpaidReason = {
  UNSUITABLE_COMMENT: "질문/요구에 적합한 댓글 없음",
  INSINCERE_COMMENT: "성의 없는 댓글",
  POINT_NOT_ENOUGH: "포인트 부족",
  ETC: "기타",
} as const;

/** State of the points that a post promises, as the service words it. */
export const postPointStatus = {
  PAID: "지급완료",
  EXPIRED: "기간종료",
  REASON_ENTERED: "사유입력",
  PRE_PAYMENT_OTHER_USER_QNA: "지급전_타인_궁금해요",
  PRE_PAYMENT_OTHER_USER_PLEASE_DO: "지급전_타인_해주세요",
  PRE_PAID_WRITER: "지급전_본인",
} as const;
export type PostPointStatus = ValueOf<typeof postPointStatus>;
