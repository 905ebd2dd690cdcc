import { create } from "zustand";
import { persist } from "zustand/middleware";

import type { PlusParkingStatusRow } from "@/api/dockOnPlus";
import { storageKey } from "@/constants";
import { CustomerDetail } from "@/models/dockOnPlus/details";
import { storage } from "@/platform/storage";

import { storedState } from "./storedState";

/** What the service said when a reservation or a ride had stopped. */
type PlusStopReason = Partial<Pick<PlusParkingStatusRow, "reason">> & {
  /** Absent when there was no ride. */
  activityReason?: PlusParkingStatusRow["activityStatus"];
  reservationReason?: PlusParkingStatusRow["reservationStatus"] | "";
};

type DockOnPlusActivityState = {
  activityStatus: CustomerDetail.ProgressStatus;
  /** The status as last read; it stays when the mission has ended. */
  activity?: PlusParkingStatusRow;
  /** A reservation or a ride runs, so the service is asked again and again. */
  isPolling: boolean;
  /** Until then the questions go on in any case: something was asked for whose answer was lost. */
  isInDoubtUntil: number;
  /** A new record at every stop. */
  stopReason: PlusStopReason;
  setActivityStatus: (activityStatus: CustomerDetail.ProgressStatus) => void;
  setActivity: (activity?: PlusParkingStatusRow) => void;
  setIsPolling: (isPolling: boolean) => void;
  setIsInDoubtUntil: (isInDoubtUntil: number) => void;
  setStopReason: (stopReason: PlusStopReason) => void;
};

/** How the user's dock-on plus mission stands. The shell's watch writes it, everybody else reads. */
export const useDockOnPlusActivityStore = create<DockOnPlusActivityState>()(
  persist(
    (set) => ({
      activityStatus: CustomerDetail.ProgressStatus.NORMAL,
      isPolling: false,
      isInDoubtUntil: 0,
      stopReason: { reservationReason: "" },
      setActivityStatus: (activityStatus) => set({ activityStatus }),
      setActivity: (activity) => set({ activity }),
      setIsPolling: (isPolling) => set({ isPolling }),
      setIsInDoubtUntil: (isInDoubtUntil) => set({ isInDoubtUntil }),
      setStopReason: (stopReason) => set({ stopReason: { ...stopReason } }),
    }),
    {
      name: storageKey.stores.PLUS_MISSION_STORE,
      storage: storedState(storage),
      // What ends while the app is closed is told at the next start.
      partialize: ({ isPolling, activity }) => (isPolling ? { isPolling, activity } : {}),
    },
  ),
);
