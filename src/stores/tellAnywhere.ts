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
  /** Kept once it is neither on screen nor waits to come there. */
  hasGone: Promise<void>;
  takeBack: () => void;
};

/** What is on screen and still to be answered, and what waits behind it. */
const told = new Set<Telling>();
let onScreen: Telling | undefined;

const show = (telling: Telling, end: () => void) => {
  const { actions, onDismiss, ...message } = telling.message;
  /** By then it is answered: its step may tell the same once more. */
  const answering = (step?: () => void) =>
    step &&
    (() => {
      told.delete(telling);
      step();
    });
  useAlertStore.getState().show({
    ...message,
    actions: actions?.map(({ label, onPress }) => ({ label, onPress: answering(onPress) })),
    onDismiss: answering(onDismiss),
  });
  onScreen = telling;
  onceClosed(() => {
    onScreen = undefined;
    told.delete(telling);
    end();
  });
};

/** Whether who reads `one` needn't read `other`. A question never stands for a message. */
const saysAllOf = (one: Message, other: Message): boolean => {
  if (other.givesWay) return true;
  if (one.type !== other.type || one.actions?.length !== other.actions?.length) return false;
  // Drawn contents are new each time, but for their title.
  if (!other.title && one.contents !== other.contents) return false;
  return one.title === other.title && (other.description === undefined || one.description === other.description);
};

/** Who has read its twin has read a message, and its step follows. A question that isn't asked has no answer. */
const countAsRead = ({ actions = [], onDismiss }: Message) => {
  if (actions.length === 1) (actions[0].onPress ?? onDismiss)?.();
};

/** Says when something may come on screen, and is asked again after each alert that was in the way. */
export type InTurn = (step: () => void) => void;

/** What `tellAnywhere` and the dialogs of screens have in common. */
export const tellInTurn = (message: Message, inTurn: InTurn): Telling => {
  let twin: Telling | undefined;
  let end = () => {};
  const telling: Telling = {
    message,
    hasGone: new Promise((resolve) => {
      end = resolve;
    }),
    takeBack: () => {
      if (twin) twin.takeBack();
      else if (onScreen === telling) useAlertStore.getState().dismiss();
      else if (told.delete(telling)) end();
    },
  };
  const come = () =>
    inTurn(() => {
      twin = [...told].find((other) => saysAllOf(other.message, message));
      if (twin) {
        void twin.hasGone.then(() => {
          countAsRead(message);
          end();
        });
        return;
      }
      told.add(telling);
      if (!isAlertOpen()) return show(telling, end);
      afterAlert(() => {
        if (told.delete(telling)) come();
      });
    });
  come();
  return telling;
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
 * screen. The same words don't come twice. A screen speaks by `useDialog`.
 */
export const tellAnywhere = (message: Message): Telling => tellInTurn(message, atOnce);

/** The same for what has failed, in its own words. A guest who needs an account for it is asked to sign in. */
export const tellFailureAnywhere = (failure: unknown): void => tellFailureInTurn(failure, atOnce);
