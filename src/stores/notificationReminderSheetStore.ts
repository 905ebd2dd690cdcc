import { create } from "zustand";

import type { SheetHandle } from "./spotSheetStores";

export type ReminderType = "NONE" | "ATTENDANCE" | "STORE" | "STORE_WITH_TERMS" | "ETC" | "ALL";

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
