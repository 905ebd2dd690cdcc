import { create } from "zustand";

/** Below the status bar, above the bottom safe area, or (absent) at the bottom edge. */
export type SnackBarPosition = "top" | "bottom-safe-area";

type SnackBarState = {
  visible: boolean;
  label: string;
  position?: SnackBarPosition;
  show: (message: { label: string; position?: SnackBarPosition }) => void;
  dismiss: () => void;
};

/** The one snack message; a new one replaces the old. The component that draws it keeps the time. */
export const useSnackBarStore = create<SnackBarState>()((set) => ({
  visible: false,
  label: "",
  show: ({ label, position }) => set({ visible: true, label, position }),
  dismiss: () => set({ visible: false }),
}));
