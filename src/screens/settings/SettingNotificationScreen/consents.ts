/*
 * Describes the notification switches as data: the account field each one sets, its texts, the
 * event of a press and the message for either answer. The settings screen draws the service
 * consents in the order of their list, so that order is the order of the rows. It places the
 * marketing and text message consents by itself, as these depend on more than their own field.
 */
import { customMoreEventCategories } from "@/analytics";
import type { PushConsents } from "@/api";
import { strings } from "@/constants";

export type Consent = {
  /**
   * Names both the value read from the account and the single key sent in the change. It is also
   * the React key of a service row, so no two entries of that list may share it.
   */
  field: keyof PushConsents;
  label: string;
  description?: string;
  /** Told when the switch is pressed. */
  event: string;
  /** Said once the service has taken the answer. */
  allowed: string;
  refused: string;
};

/**
 * For "체크인" the allowed text is "체크인 알림 수신 동의되었습니다".
 */
const answers = (name: string) => ({
  allowed: `${name} 알림 수신 동의되었습니다`,
  refused: `${name} 알림 수신 거부하였습니다`,
});

/** What the service tells of by itself. */
export const serviceConsents: Consent[] = [
  {
    field: "attendancePushReceivable",
    label: "출석",
    description: "매일 출석 퍼즐을 잊지 않게 알림을 드려요.",
    event: customMoreEventCategories.NOTIFICATIONSETTING_PUZZLE_TOGGLE,
    ...answers("출석"),
  },
  {
    field: "checkInPushReceivable",
    label: "체크인",
    description: "나의 체크인 활동과 관련된 알림을 드려요.",
    event: customMoreEventCategories.NOTIFICATIONSETTING_CHECKIN_TOGGLE,
    ...answers("체크인"),
  },
  {
    field: "devicePushReceivable",
    label: "킥보드",
    description: "zuva, 빌려타기 활동에 필요한 알림을 드려요.",
    event: customMoreEventCategories.NOTIFICATIONSETTING_KICK_TOGGLE,
    ...answers("킥보드"),
  },
  {
    field: "communityPushReceivable",
    label: "커뮤니티",
    description: "나의 커뮤니티 글에 대한 좋아요, 댓글 알림을 드려요.",
    event: customMoreEventCategories.NOTIFICATIONSETTING_COMM_TOGGLE,
    ...answers("커뮤니티"),
  },
  {
    field: "additionalFeaturesPushReceivable",
    label: "기타",
    description: "오르베스타 서비스 이용에 필요한 알림을 드려요.",
    event: customMoreEventCategories.NOTIFICATIONSETTING_ETC_TOGGLE,
    ...answers("기타"),
  },
];

/**
 * Its field is also what the screen compares with to decide whether a press is shown ahead of the
 * answer.
 */
export const marketingConsent: Consent = {
  field: "marketingPushReceivable",
  label: "앱 푸시 알림",
  event: customMoreEventCategories.NOTIFICATIONSETTING_MKTPUSH_TOGGLE,
  allowed: strings.ALLOWED_MARKETING_NOTIFICATION_MESSAGE,
  refused: strings.DISALLOWED_MARKETING_NOTIFICATION_MESSAGE,
};

/**
 * Its row appears only while marketing is wanted.
 */
export const messageConsent: Consent = {
  field: "messageReceivable",
  label: "문자 알림",
  event: customMoreEventCategories.NOTIFICATIONSETTING_MKTSMS_TOGGLE,
  ...answers("문자"),
};
