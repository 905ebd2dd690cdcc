export * from "./NotificationReminderSheet";
export * from "./offerReminder";
