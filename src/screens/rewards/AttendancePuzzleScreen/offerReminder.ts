import dayjs from "dayjs";

import { customNotiReminderEventCategories, sendView } from "@/analytics";
import { notificationReEnableDate } from "@/constants";
import { useNotificationReminderSheetStore, useUserStore } from "@/stores";

/** Who has switched the daily reminder off may want it back, unless asked a few days ago. */
export const offerReminder = (): void => {
  const { user } = useUserStore.getState();
  if (user?.account.attendancePushReceivable !== false) return;
  const putOffAt = user.json?.puzzleNotificationReminderLatestSawDate;
  if (putOffAt && Math.abs(dayjs(putOffAt).diff(dayjs(), "day")) < notificationReEnableDate.ATTENDANCE_PUZZLE) return;
  useNotificationReminderSheetStore.getState().setReminderType("ATTENDANCE");
  sendView(customNotiReminderEventCategories.PUSHPOPUP_PUZZLE);
};
