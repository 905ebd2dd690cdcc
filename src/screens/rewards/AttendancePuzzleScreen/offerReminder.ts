import { customNotiReminderEventCategories, sendView } from "@/analytics";
import { isPutOff, useNotificationReminderSheetStore, useUserStore } from "@/stores";

/** Who has switched the daily reminder off may want it back, unless asked a few days ago. */
export const offerReminder = (): void => {
  const { user } = useUserStore.getState();
  if (user?.account.attendancePushReceivable !== false) return;
  if (isPutOff(user.json?.puzzleNotificationReminderLatestSawDate, "ATTENDANCE_PUZZLE")) return;
  useNotificationReminderSheetStore.getState().setReminderType("ATTENDANCE");
  sendView(customNotiReminderEventCategories.PUSHPOPUP_PUZZLE);
};
