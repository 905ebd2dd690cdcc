import type { ReactElement } from "react";

import { useWhenInFront } from "@/navigation/useWhenInFront";
import { useEvent } from "@/platform/useEvent";
import type { AlertRequest, AlertType } from "@/stores";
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

type Body = string | ReactElement;

/** What both kinds have in common. `reject` is for those who want to hear that it was closed without a button. */
const dialogOf = (title: string, body: Body | undefined, options: DialogOptions, reject: () => void) => ({
  title,
  description: typeof body === "string" ? body : undefined,
  contents: body && typeof body !== "string" ? () => body : undefined,
  dismissable: options.dismissable,
  type: options.type,
  onDismiss: () => {
    options.onDismiss?.();
    if (options.throwWhenDismiss) reject();
  },
});

/**
 * Dialogs as promises. A question that gets no answer gives null, so that nothing counts as confirmed. `inTurn` says when
 * one comes.
 */
export const useDialogs = (inTurn: InTurn) => {
  const alert = useEvent(
    (title: string, body?: Body, options: DialogOptions = {}) =>
      new Promise<void>((resolve, reject) => {
        const dialog = dialogOf(title, body, options, () => reject(new Error("Alert dismissed")));
        const actions = [{ label: options.altOK ?? "확인", onPress: resolve }];
        tellInTurn({ ...dialog, actions, onGone: resolve }, inTurn);
      }),
  );
  const confirm = useEvent(
    (title: string, body?: Body, options: DialogOptions = {}) =>
      new Promise<boolean | null>((resolve, reject) => {
        const dialog = dialogOf(title, body, options, () => reject(new Error("Confirm dismissed")));
        const actions = [
          { label: options.altOK ?? "확인", onPress: () => resolve(true) },
          { label: options.altCancel ?? "취소", onPress: () => resolve(false) },
        ];
        const onDismiss = () => {
          dialog.onDismiss();
          resolve(false);
        };
        // Taken down by code, or not asked beside another with the same words.
        tellInTurn({ ...dialog, actions, onDismiss, onGone: () => resolve(null) }, inTurn);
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
