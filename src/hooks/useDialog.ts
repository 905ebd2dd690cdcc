import type { ReactElement } from "react";

import { useWhenInFront } from "@/navigation/useWhenInFront";
import { useEvent } from "@/platform/useEvent";
import type { AlertAction, AlertRequest, AlertType } from "@/stores";
import { type InTurn, tellFailureInTurn, tellInTurn } from "@/stores/tellAnywhere";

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

type Ask<Answer> = {
  inTurn: InTurn;
  title: string;
  body?: string | ReactElement;
  options: DialogOptions;
  actions: (settle: (answer: Answer) => void) => AlertAction[];
  dismissedAnswer: Answer;
  /** Of a dialog that was taken down, or not asked beside another with the same words. */
  noAnswer: Answer;
  kind: "Alert" | "Confirm";
};

const ask = <Answer>({ inTurn, title, body, options, actions, dismissedAnswer, noAnswer, kind }: Ask<Answer>) =>
  new Promise<Answer>((resolve, reject) => {
    const isText = typeof body === "string";
    const dialog = {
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
      // A button or a tap beside the dialog has settled before.
      onGone: () => resolve(noAnswer),
    };
    tellInTurn(dialog, inTurn);
  });

/**
 * Dialogs as promises. A question that gets no answer gives null, so that nothing counts as confirmed. `inTurn` says when
 * one comes.
 */
export const useDialogs = (inTurn: InTurn) => {
  const alert = useEvent((title: string, body?: string | ReactElement, options: DialogOptions = {}) =>
    ask<void>({
      inTurn,
      title,
      body,
      options,
      kind: "Alert",
      dismissedAnswer: undefined,
      noAnswer: undefined,
      actions: (settle) => [{ label: options.altOK ?? "확인", onPress: () => settle() }],
    }),
  );
  const confirm = useEvent((title: string, body?: string | ReactElement, options: DialogOptions = {}) =>
    ask<boolean | null>({
      inTurn,
      title,
      body,
      options,
      kind: "Confirm",
      dismissedAnswer: false,
      noAnswer: null,
      actions: (settle) => [
        { label: options.altOK ?? "확인", onPress: () => settle(true) },
        { label: options.altCancel ?? "취소", onPress: () => settle(false) },
      ],
    }),
  );
  /** For an alert whose buttons have steps of their own. */
  const tell = useEvent((request: AlertRequest) => void tellInTurn(request, inTurn));
  /** Tells in its own words what has failed; a guest who needs an account for it is asked to sign in. */
  const tellFailure = useEvent((failure: unknown) => tellFailureInTurn(failure, inTurn));
  return { alert, confirm, tell, tellFailure };
};

/**
 * What the calling screen has to say, however late: it waits until the screen is in front, and goes with it. How something
 * has turned out that the user waits for is told by `useOutcome`.
 */
export const useDialog = () => useDialogs(useWhenInFront());
