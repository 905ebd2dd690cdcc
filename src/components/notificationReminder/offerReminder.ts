/*
 * Decides whether a reminder may be raised for the customer in the user store; if so, hands its
 * type to the sheet's store and then reports the view.
 */
import { sendView } from "@/analytics";
import type { CustomerRow } from "@/api";
import { isPutOff, useNotificationReminderSheetStore, useUserStore } from "@/stores";

import { type OpenReminderType, reminders } from "./reminders";

/** Whoever has switched notifications off may want them back, unless asked a few days ago. */
export const wantsReminder = (type: OpenReminderType): boolean => {
  const { user } = useUserStore.getState();
  const wishes: Partial<CustomerRow>["account"] = user?.account;
  const { consent, seenKey, pause } = reminders[type];
  // A type without `consent`, such as ALL, gives false here, as there is no switch to look at.
  return !!user && !!wishes && !!consent && !wishes[consent.push] && !isPutOff(user.json?.[seenKey], pause);
};

export const offerReminder = (type: OpenReminderType): void => {
  if (!wantsReminder(type)) return;
  useNotificationReminderSheetStore.getState().setReminderType(type);
  sendView(reminders[type].viewEvent);
};
