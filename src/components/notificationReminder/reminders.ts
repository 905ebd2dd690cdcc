/*
 * Holds what sets one reminder apart from another: its texts, its event names and the keys that
 * lead to the customer's own data. It keeps no state; a type is looked up here, and the keys found
 * are then used on the customer's account and json. The keys are typed against the API and the
 * limits, so renaming a field there stops this table from compiling.
 */
import { customNotiReminderEventCategories as events } from "@/analytics";
import type { CustomerJson, PushConsents } from "@/api";
import type { notificationReEnableDate } from "@/constants/limits";
import type { ReminderType } from "@/stores";

/**
 * Without NONE, every type that is left has an entry in the table, and a lookup needs no check.
 */
export type OpenReminderType = Exclude<ReminderType, "NONE">;

type Reminder = {
  heading: string;
  text: string;
  consentLabel: string;
  /** Where the customer's record keeps the day on which the question was put off. */
  seenKey: Extract<keyof CustomerJson, `${string}LatestSawDate`>;
  /** How long it is put off for. */
  pause: keyof typeof notificationReEnableDate;
  /**
   * Sent by `offerReminder` after the type has gone into the sheet's store.
   */
  viewEvent: string;
  laterEvent: string;
  consentEvent: string;
  /** What a consent switches on, and the message that says so. Without it the consent leads to the settings. */
  consent?: { push: keyof PushConsents; message: string };
};

/**
 * Shared by both STORE types, so one date, one pause and one switch count for the two of them. `as
 * const` keeps the literal types; as plain strings, the keys wouldn't fit `Reminder` once spread.
 */
const store = {
  text: "즐겨찾기하거나 방문한 매장이 쿠폰을 발행하면 알려드려요.",
  seenKey: "storeNotificationReminderLatestSawDate",
  pause: "STORE",
  consent: { push: "storePushReceivable", message: "매장 마케팅 정보 알림이 켜졌어요." },
} as const;

/**
 * For ATTENDANCE, `wantsReminder` reads `attendancePushReceivable` from the account and
 * `puzzleNotificationReminderLatestSawDate` from the json. A new reminder type doesn't compile
 * until it has an entry here.
 */
export const reminders: Record<OpenReminderType, Reminder> = {
  ATTENDANCE: {
    heading: "출석을 놓치지 않게 알려드려요",
    text: "매일매일 출석 퍼즐 포인트를 받을 수 있어요.",
    consentLabel: "알림 켜기",
    seenKey: "puzzleNotificationReminderLatestSawDate",
    pause: "ATTENDANCE_PUZZLE",
    viewEvent: events.PUSHPOPUP_PUZZLE,
    laterEvent: events.PUSHPOPUP_PUZZLE_LATER_BTN,
    consentEvent: events.PUSHPOPUP_PUZZLE_ON_BTN,
    consent: { push: "attendancePushReceivable", message: "출석 알림이 켜졌어요." },
  },
  STORE: {
    ...store,
    heading: "방문한 매장 혜택을 알려드려요",
    consentLabel: "알림 켜기",
    viewEvent: events.PUSHPOPUP_MKT,
    laterEvent: events.PUSHPOPUP_MKT_LATER_BTN,
    consentEvent: events.PUSHPOPUP_MKT_ON_BTN,
  },
  STORE_WITH_TERMS: {
    ...store,
    heading: "약관에 동의해야\n매장 혜택 알림을 받을 수 있어요",
    consentLabel: "동의하고 알림 켜기",
    viewEvent: events.PUSHPOPUP_MKT_TERM,
    laterEvent: events.PUSHPOPUP_MKT_TERM_LATER_BTN,
    consentEvent: events.PUSHPOPUP_MKT_TERM_ON_BTN,
  },
  ETC: {
    heading: "보유한 랜덤 포인트 기회를 알려드려요",
    text: "소멸 예정인 랜덤 포인트 기회를 잊지 않게 알려드려요.",
    consentLabel: "알림 켜기",
    seenKey: "etcNotificationReminderLatestSawDate",
    pause: "ETC",
    viewEvent: events.PUSHPOPUP_ETC,
    laterEvent: events.PUSHPOPUP_ETC_LATER_BTN,
    consentEvent: events.PUSHPOPUP_ETC_ON_BTN,
    consent: { push: "additionalFeaturesPushReceivable", message: "기타 알림이 켜졌어요." },
  },
  ALL: {
    heading: "활동에 유용한 정보를 알려드려요",
    text: "오르베스타의 소식과 혜택 정보를 받으려면 알림을 켜주세요.",
    consentLabel: "알림 설정하기",
    seenKey: "allNotificationReminderLatestSawDate",
    pause: "ALL",
    viewEvent: events.PUSHPOPUP_ALL,
    laterEvent: events.PUSHPOPUP_ALL_LATER_BTN,
    consentEvent: events.PUSHPOPUP_ALL_ON_BTN,
  },
};
