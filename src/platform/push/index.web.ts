/*
 * Replaces push by testControls: a test sets the token, sends messages and taps, and reads what
 * was shown. Loading the module installs receivePush; tapNotification exists once
 * onNotificationTap has been called.
 */
import { testControls } from "../testControls.web";
import type { Push, PushMessage } from "./types";

export type { PushData, PushMessage } from "./types";

export const getFcmToken: Push["getFcmToken"] = async () => testControls.pushToken;

const listeners = new Set<(message: PushMessage) => void>();
testControls.receivePush = (message) => listeners.forEach((listener) => listener(message));

export const onForegroundMessage: Push["onForegroundMessage"] = (listener) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

export const setBackgroundMessageHandler: Push["setBackgroundMessageHandler"] = () => {};

export const onNotificationTap: Push["onNotificationTap"] = (listener) => {
  // Holds a single listener; a later call replaces it.
  testControls.tapNotification = listener;
  // Plays the tap that started the app, within the call itself.
  if (testControls.initialNotification) listener(testControls.initialNotification);
};

export const createNotificationChannel: Push["createNotificationChannel"] = async () => {};

export const showNotification: Push["showNotification"] = async (message) => {
  testControls.notifications.push(message);
};
