import dayjs from "dayjs";
import { create } from "zustand";

import { notificationReEnableDate } from "@/constants/limits";
import { now } from "@/utils/clock";

import type { SheetHandle } from "./spotSheetStores";

export type ReminderType = "NONE" | "ATTENDANCE" | "STORE" | "STORE_WITH_TERMS" | "ETC" | "ALL";

/** Who has put a question off isn't asked again for some days. */
export const isPutOff = (putOffAt: string | undefined, kind: keyof typeof notificationReEnableDate): boolean =>
  !!putOffAt && Math.abs(dayjs(putOffAt).diff(now(), "day")) < notificationReEnableDate[kind];

type NotificationReminderSheetState = {
  sheetRef: Pick<SheetHandle, "close"> | null;
  /** The sheet shows itself whenever this is not "NONE". */
  reminderType: ReminderType;
  setSheetRef: (sheetRef: NotificationReminderSheetState["sheetRef"]) => void;
  setReminderType: (reminderType: ReminderType) => void;
};

export const useNotificationReminderSheetStore = create<NotificationReminderSheetState>()((set) => ({
  sheetRef: null,
  reminderType: "NONE",
  setSheetRef: (sheetRef) => set({ sheetRef }),
  setReminderType: (reminderType) => set({ reminderType }),
}));
