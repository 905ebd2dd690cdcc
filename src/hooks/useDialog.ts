import type { ReactElement } from "react";

import { useWhenInFront } from "@/navigation/useWhenInFront";
import { useEvent } from "@/platform/useEvent";
import { afterAlert, type AlertAction, type AlertType, tellFailure as tellAnywhere, useAlertStore } from "@/stores";

type DialogOptions = {
  altOK?: string;
  altCancel?: string;
  dismissable?: boolean;
  type?: AlertType;
  /** Called first when the dialog is closed without a button. */
  onDismiss?: () => void;
  /** Closing without a button rejects the promise. */
  throwWhenDismiss?: boolean;
  /** A question of the moment: it comes wherever the user is, and at once. */
  isAnywhere?: boolean;
};

/** The dialog never came, since another was on screen, or it was taken down before an answer. */
const NO_ANSWER = null;

type InTurn = (show: () => void) => void;

type Ask<Answer> = {
  inTurn: InTurn;
  title: string;
  body?: string | ReactElement;
  options: DialogOptions;
  actions: (settle: (answer: Answer) => void) => AlertAction[];
  dismissedAnswer: Answer;
  kind: "Alert" | "Confirm";
};

const ask = <Answer>({ inTurn, title, body, options, actions, dismissedAnswer, kind }: Ask<Answer>) =>
  new Promise<Answer | typeof NO_ANSWER>((resolve, reject) => {
    const show = () => {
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
    };
    (options.isAnywhere ? afterAlert : inTurn)(show);
  });

/** Dialogs as promises; null when one got no answer, so that nothing counts as confirmed. `inTurn` says when one comes. */
export const useDialogs = (inTurn: InTurn) => {
  const alert = useEvent((title: string, body?: string | ReactElement, options: DialogOptions = {}) =>
    ask<void>({
      inTurn,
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
      inTurn,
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
  /** Tells in its own words what has failed; a guest who needs an account for it is asked to sign in. */
  const tellFailure = useEvent((failure: unknown) => inTurn(() => tellAnywhere(failure)));
  return { alert, confirm, tellFailure };
};

/**
 * What the calling screen has to say, however late: it waits until the screen is in front, and goes with it. How something
 * has turned out that the user waits for is told by `useOutcome`.
 */
export const useDialog = () => useDialogs(useWhenInFront());
