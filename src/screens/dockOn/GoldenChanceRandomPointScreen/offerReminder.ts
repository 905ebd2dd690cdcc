import dayjs from "dayjs";

import { customNotiReminderEventCategories, sendView } from "@/analytics";
import { notificationReEnableDate } from "@/constants";
import { useNotificationReminderSheetStore, useUserStore } from "@/stores";

/** Who doesn't hear of chances that are about to end may want to, unless asked a few days ago. */
export const offerReminder = (): void => {
  const { user } = useUserStore.getState();
  if (!user || user.account.additionalFeaturesPushReceivable) return;
  const putOffAt = user.json?.etcNotificationReminderLatestSawDate;
  if (putOffAt && Math.abs(dayjs(putOffAt).diff(dayjs(), "day")) < notificationReEnableDate.ETC) return;
  useNotificationReminderSheetStore.getState().setReminderType("ETC");
  sendView(customNotiReminderEventCategories.PUSHPOPUP_ETC);
};
