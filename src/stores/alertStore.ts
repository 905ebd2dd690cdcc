import type { ReactNode } from "react";
import { create } from "zustand";

export type AlertType = "Default" | "Error" | "CommunityPenalty";

/** The first action is the main button on the right, the second the grey one on its left. */
export type AlertAction = { label: string; onPress?: () => void };

export type AlertRequest = {
  title?: string;
  description?: string;
  actions?: AlertAction[];
  /** Drawn in place of title and description. */
  contents?: () => ReactNode;
  /** A tap beside the alert, or a button without a step of its own. */
  onDismiss?: () => void;
  dismissable?: boolean;
  type?: AlertType;
};

type AlertState = AlertRequest & {
  visible: boolean;
  dismissable: boolean;
  type: AlertType;
  /** Shows the one alert. While another is on screen the request is dropped and the answer is false. */
  show: (request: AlertRequest) => boolean;
  dismiss: () => void;
};

/** The one alert, as `Alert` draws it. Whoever has something to say takes `useDialog`, `useOutcome` or `tellAnywhere`. */
export const useAlertStore = create<AlertState>()((set, get) => ({
  visible: false,
  dismissable: true,
  type: "Default",
  show: ({ title, description, actions, contents, onDismiss, dismissable = true, type = "Default" }) => {
    if (get().visible) return false;
    set({ visible: true, title, description, actions, contents, onDismiss, dismissable, type });
    return true;
  },
  dismiss: () => set({ visible: false }),
}));
