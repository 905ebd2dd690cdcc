import type { ReactElement } from "react";

import { useEvent } from "@/platform/useEvent";
import { type AlertAction, type AlertType, useAlertStore } from "@/stores";

type DialogOptions = {
  altOK?: string;
  altCancel?: string;
  dismissable?: boolean;
  type?: AlertType;
  /** Called first when the dialog is closed without a button. */
  onDismiss?: () => void;
  /** Closing without a button rejects the promise. */
  throwWhenDismiss?: boolean;
};

/** The dialog never came, since another was on screen, or it was taken down before an answer. */
const NO_ANSWER = null;

type Ask<Answer> = {
  title: string;
  body?: string | ReactElement;
  options: DialogOptions;
  actions: (settle: (answer: Answer) => void) => AlertAction[];
  dismissedAnswer: Answer;
  kind: "Alert" | "Confirm";
};

const ask = <Answer>({ title, body, options, actions, dismissedAnswer, kind }: Ask<Answer>) =>
  new Promise<Answer | typeof NO_ANSWER>((resolve, reject) => {
    const isText = typeof body === "string";
    const isShown = useAlertStore.getState().show({
      title,
      description: isText ? body : undefined,
      contents: body && !isText ? () => body : undefined,
      actions: actions(resolve),
      dismissable: options.dismissable,
      type: options.type,
      onDismiss: () => {
        options.onDismiss?.();
        if (options.throwWhenDismiss) reject(new Error(`${kind} dismissed`));
        else resolve(dismissedAnswer);
      },
    });
    if (!isShown) return resolve(NO_ANSWER);
    // A button or a tap beside the dialog settles first; what is left is a dialog that code took down.
    const stopWatching = useAlertStore.subscribe(({ visible }) => {
      if (visible) return;
      stopWatching();
      resolve(NO_ANSWER);
    });
  });

/** The one alert as a promise; null when the dialog got no answer, so that nothing counts as confirmed. */
export const useDialog = () => {
  const alert = useEvent((title: string, body?: string | ReactElement, options: DialogOptions = {}) =>
    ask<void>({
      title,
      body,
      options,
      kind: "Alert",
      dismissedAnswer: undefined,
      actions: (settle) => [{ label: options.altOK ?? "확인", onPress: () => settle() }],
    }),
  );
  const confirm = useEvent((title: string, body?: string | ReactElement, options: DialogOptions = {}) =>
    ask<boolean>({
      title,
      body,
      options,
      kind: "Confirm",
      dismissedAnswer: false,
      actions: (settle) => [
        { label: options.altOK ?? "확인", onPress: () => settle(true) },
        { label: options.altCancel ?? "취소", onPress: () => settle(false) },
      ],
    }),
  );
  return { alert, confirm };
};
