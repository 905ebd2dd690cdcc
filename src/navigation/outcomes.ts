import type { NavigationState } from "@react-navigation/native";

import { isAlertOpen, useBottomSheetModalStore, watchSession } from "@/stores";

import { type Navigate, rootStack, take } from "./navigationRef";
import { closeToTabs, heldScreens, type Step, takePlace } from "./steps";

type Outcome = {
  tell: () => void;
  /** The screen on which it was begun. */
  by?: string;
  /** Whoever began it has signed out. */
  isPast: () => boolean;
};

/** In the order in which they came to be. */
const untold: Outcome[] = [];

const LOOK_EVERY = 300;

/** Whether the user has something to answer, is signing in, or writes on another screen. */
const isBusy = (by?: string): boolean => {
  if (isAlertOpen() || useBottomSheetModalStore.getState().signInModalVisible) return true;
  const front = rootStack()?.routes.at(-1)?.key;
  return front !== undefined && front !== by && heldScreens.has(front);
};

const tellNext = (): void => {
  const [next] = untold;
  if (!next) return;
  const isPast = next.isPast();
  if (!isPast && isBusy(next.by)) return void setTimeout(tellNext, LOOK_EVERY);
  untold.shift();
  if (untold.length > 0) setTimeout(tellNext);
  if (!isPast) next.tell();
};

/**
 * Tells how something has ended that the user has begun: a walk, an unlocking, an order. That comes at once and over whatever
 * is in front, even if its own screen is covered or closed. Only somebody who is busy hears of it afterwards.
 */
export const tellOutcome = (tell: () => void, by?: string): void => {
  untold.push({ tell, by, isPast: watchSession() });
  if (untold.length === 1) tellNext();
};

/**
 * The steps to which an outcome leads, from wherever the user is. They take away the screen `by` and what led to it
 * (`replace` that screen alone), but neither what was opened since nor what somebody is writing.
 */
export const outcomeSteps = (by?: string) => {
  const takeOwn = (stepIn: (stack: NavigationState) => Step) =>
    take((stack) => ({ ...stepIn(stack), isOwn: true, source: by }));
  const openOverTabs = (name: string, params?: object) =>
    tellOutcome(() => takeOwn((stack) => closeToTabs(stack, { by, next: { name, params } })), by);
  const replace = (name: string, params?: object) =>
    tellOutcome(() => takeOwn((stack) => takePlace(stack, { by, next: { name, params } })), by);
  return {
    popToTop: () => takeOwn((stack) => closeToTabs(stack, { by })),
    openOverTabs: openOverTabs as Navigate,
    replace: replace as Navigate,
  };
};
