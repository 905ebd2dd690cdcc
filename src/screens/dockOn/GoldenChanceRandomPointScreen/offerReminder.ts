import { customNotiReminderEventCategories, sendView } from "@/analytics";
import { isPutOff, useNotificationReminderSheetStore, useUserStore } from "@/stores";

/** Who doesn't hear of chances that are about to end may want to, unless asked a few days ago. */
export const offerReminder = (): void => {
  const { user } = useUserStore.getState();
  if (!user || user.account.additionalFeaturesPushReceivable) return;
  if (isPutOff(user.json?.etcNotificationReminderLatestSawDate, "ETC")) return;
  useNotificationReminderSheetStore.getState().setReminderType("ETC");
  sendView(customNotiReminderEventCategories.PUSHPOPUP_ETC);
};
