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
  /** Any other alert tells enough: this one isn't needed beside it. */
  givesWay?: boolean;
};

type Telling = {
  message: Message;
  /** It is neither on screen nor waits to come there. */
  end: () => void;
};

let onScreen: Telling | undefined;
/** Behind the one on screen. */
const waiting = new Set<Telling>();

/** The name of a failure, which some alerts have as title, tells nothing. */
const wordsOf = ({ title, description }: Message) => [title, description].filter((text) => text && text !== "Error");

/** Whether who reads `one` needn't read `other`. A question never stands for a message. */
const saysAllOf = (one: Message, other: Message): boolean => {
  if (other.givesWay) return true;
  if (one.actions?.length !== other.actions?.length) return false;
  const words = wordsOf(other);
  if (words.length === 0) return one.type === other.type && one.contents === other.contents;
  return words.every((text) => wordsOf(one).includes(text));
};

/** Whatever waits and says the same is answered with it: the step of a message follows, a question stays without answer. */
const answer = ({ message }: Telling, step?: () => void) => {
  const twins = [...waiting].filter((other) => saysAllOf(message, other.message));
  step?.();
  for (const twin of twins) {
    const { actions = [], onDismiss } = twin.message;
    waiting.delete(twin);
    if (actions.length === 1) (actions[0].onPress ?? onDismiss)?.();
    twin.end();
  }
};

const show = (telling: Telling) => {
  const { actions, onDismiss, ...message } = telling.message;
  useAlertStore.getState().show({
    ...message,
    actions: actions?.map(({ label, onPress }) => ({ label, onPress: onPress && (() => answer(telling, onPress)) })),
    onDismiss: () => answer(telling, onDismiss),
  });
  onScreen = telling;
  onceClosed(() => {
    onScreen = undefined;
    telling.end();
  });
};

/** Says when something may come on screen, and is asked again after each alert that was in the way. */
export type InTurn = (step: () => void) => void;

/** What `tellAnywhere` and the dialogs of screens have in common. */
export const tellInTurn = (message: Message, inTurn: InTurn) => {
  let end = () => {};
  const hasGone = new Promise<void>((resolve) => {
    end = resolve;
  });
  const telling = { message, end };
  const come = () =>
    inTurn(() => {
      if (!isAlertOpen()) return show(telling);
      waiting.add(telling);
      afterAlert(() => {
        if (waiting.delete(telling)) come();
      });
    });
  come();
  return {
    /** Kept once it is neither on screen nor waits to come there. */
    hasGone,
    takeBack: () => {
      if (onScreen === telling) useAlertStore.getState().dismiss();
      else if (waiting.delete(telling)) end();
    },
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
 * screen. The same words don't come again right after. A screen speaks by `useDialog`.
 */
export const tellAnywhere = (message: Message) => tellInTurn(message, atOnce);

/** The same for what has failed, in its own words. A guest who needs an account for it is asked to sign in. */
export const tellFailureAnywhere = (failure: unknown): void => tellFailureInTurn(failure, atOnce);
