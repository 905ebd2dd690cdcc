export * from "./NotificationReminderSheet";
