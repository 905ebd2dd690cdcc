import type { ReactNode } from "react";
import { create } from "zustand";

import { AppError } from "@/api/AppError";
import { strings } from "@/constants";

import { isGuestRefused } from "./isMember";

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

/** Tells the user in its own words what has failed; a guest who needs an account for it is asked to sign in. */
export const tellFailure = (failure: unknown): void => {
  const { isGivenUp, message, statusCode } = AppError.from(failure);
  if (isGivenUp) return;
  const tell = () => void useAlertStore.getState().show({ title: message, actions: [{ label: strings.SUBMIT }] });
  if (statusCode === 401) void isGuestRefused(failure).then((isRefused) => isRefused || tell());
  else tell();
};

/** Once no alert is on screen, whichever it was. */
export const alertHasClosed = () =>
  new Promise<void>((resolve) => {
    if (!useAlertStore.getState().visible) return resolve();
    const stopWaiting = useAlertStore.subscribe(({ visible }) => {
      if (visible) return;
      stopWaiting();
      resolve();
    });
  });

/** At once; while an alert is on screen, when that has been answered and its button's step has ended. */
export const afterAlert = (step: () => void): void => {
  if (!useAlertStore.getState().visible) return step();
  void alertHasClosed().then(() => setTimeout(() => afterAlert(step)));
};

/** For an alert that something waits on: while another is on screen, it comes once that has closed. */
export const showAlertInTurn = (request: AlertRequest): void =>
  afterAlert(() => useAlertStore.getState().show(request));
