import { AppError } from "@/api/AppError";
import { strings } from "@/constants";

import { type AlertRequest, useAlertStore } from "./alertStore";
import { isGuestRefused } from "./isMember";

export const isAlertOpen = (): boolean => useAlertStore.getState().visible;

const onceClosed = (step: () => void) => {
  const stopWatching = useAlertStore.subscribe(({ visible }) => {
    if (visible) return;
    stopWatching();
    step();
  });
};

/** At once; while an alert is on screen, when that has been answered and its button's step has ended. */
export const afterAlert = (step: () => void): void => {
  if (isAlertOpen()) onceClosed(() => setTimeout(() => afterAlert(step)));
  else step();
};

type Message = AlertRequest & {
  /** It is neither on screen any more nor waits to come there, whether it was answered or not. */
  onGone?: () => void;
};

let onScreen: Message | undefined;
/** Behind the one on screen. */
const waiting = new Set<Message>();

/** What there is to read. The name of a failure, which some alerts have as title, tells nothing. */
const wordsOf = ({ title, description, contents, type }: Message): unknown[] => {
  const texts = [title, description].filter((text) => text && text !== "Error");
  return texts.length > 0 ? texts : [contents ?? type];
};

/** Whether who reads `one` needn't read `other`. A question never stands for a message. */
const saysAllOf = (one: Message, other: Message): boolean =>
  one.actions?.length === other.actions?.length && wordsOf(other).every((text) => wordsOf(one).includes(text));

/** Whatever waits and says the same is answered with it: the step of a message follows, a question stays without answer. */
const answer = (message: Message, step?: () => void) => {
  const twins = [...waiting].filter((other) => saysAllOf(message, other));
  step?.();
  for (const twin of twins) {
    const { actions = [], onDismiss, onGone } = twin;
    waiting.delete(twin);
    if (actions.length === 1) (actions[0].onPress ?? onDismiss)?.();
    onGone?.();
  }
};

const show = (message: Message) => {
  useAlertStore.getState().show({
    ...message,
    actions: message.actions?.map(({ label, onPress }) => ({
      label,
      onPress: onPress && (() => answer(message, onPress)),
    })),
    onDismiss: () => answer(message, message.onDismiss),
  });
  onScreen = message;
  onceClosed(() => {
    onScreen = undefined;
    message.onGone?.();
  });
};

/** Says when something may come on screen, and is asked again after each alert that was in the way. */
export type InTurn = (step: () => void) => void;

/** What `tellAnywhere` and the dialogs of screens have in common. Gives the way to take the message back. */
export const tellInTurn = (message: Message, inTurn: InTurn): (() => void) => {
  const come = () =>
    inTurn(() => {
      if (!isAlertOpen()) return show(message);
      waiting.add(message);
      afterAlert(() => {
        if (waiting.delete(message)) come();
      });
    });
  come();
  return () => {
    if (onScreen === message) useAlertStore.getState().dismiss();
    else if (waiting.delete(message)) message.onGone?.();
  };
};

export const tellFailureInTurn = (failure: unknown, inTurn: InTurn): void => {
  const { isGivenUp, message, statusCode, errorCode } = AppError.from(failure);
  // Whose account is suspended has been told so, in other words, by the shell.
  if (isGivenUp || errorCode === "notActivatedUser") return;
  const tell = () => void tellInTurn({ title: message, actions: [{ label: strings.SUBMIT }] }, inTurn);
  if (statusCode === 401) inTurn(() => void isGuestRefused(failure).then((isRefused) => isRefused || tell()));
  else tell();
};

const atOnce: InTurn = (step) => step();

/**
 * For what has to reach the user wherever they are, and for code outside of components: an alert, behind the one that is on
 * screen. The same words don't come again right after. Gives the way to take it back. A screen speaks by `useDialog`.
 */
export const tellAnywhere = (message: Message) => tellInTurn(message, atOnce);

/** The same for what has failed, in its own words. A guest who needs an account for it is asked to sign in. */
export const tellFailureAnywhere = (failure: unknown): void => tellFailureInTurn(failure, atOnce);
