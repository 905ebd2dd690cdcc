/*
 * Joins two libraries: Firebase Messaging supplies the token and incoming messages,
 * expo-notifications shows notifications and reports taps. Messages from Firebase pass through
 * toMessage, and tap data through textsOf, so that callers get the same flat shapes. Without a
 * Firebase app the messaging functions do nothing or give null, while the notification functions
 * still work.
 */
import { getApps } from "@react-native-firebase/app";
import {
  getMessaging,
  getToken,
  onMessage,
  registerDeviceForRemoteMessages,
  type RemoteMessage,
  setBackgroundMessageHandler as setHandler,
} from "@react-native-firebase/messaging";
import * as Notifications from "expo-notifications";

import { appPlatform } from "../app";
import { requestPermission } from "../permissions";
import type { Push, PushData, PushMessage } from "./types";

export type { PushData, PushMessage } from "./types";

/** A build without the messaging service's file has no push. */
const hasMessaging = () => getApps().length > 0;

/**
 * Drops values that aren't strings: { a: "1", b: 2 } becomes { a: "1" }.
 */
const textsOf = (data: Record<string, unknown> = {}): PushData =>
  Object.fromEntries(Object.entries(data).filter((entry): entry is [string, string] => typeof entry[1] === "string"));

const toMessage = ({ messageId, notification, data }: RemoteMessage): PushMessage => ({
  id: messageId ?? "",
  title: notification?.title,
  body: notification?.body,
  picture: notification?.android?.imageUrl,
  data: textsOf(data),
});

const isUnregistered = (failure: unknown) =>
  failure instanceof Error && "code" in failure && failure.code === "messaging/unregistered";

/**
 * Tries for a token first and registers the device only when that fails as unregistered; other
 * failures, and one of the second try, reach the caller.
 */
export const getFcmToken: Push["getFcmToken"] = async () => {
  if (!hasMessaging()) return null;
  const messaging = getMessaging();
  try {
    return (await getToken(messaging)) || null;
  } catch (failure) {
    if (!isUnregistered(failure)) throw failure;
    // The answer isn't looked at: registration goes ahead after a refusal, too.
    await requestPermission("push");
    await registerDeviceForRemoteMessages(messaging);
    return (await getToken(messaging)) || null;
  }
};

/**
 * Without messaging the caller still gets a function to unsubscribe with.
 */
export const onForegroundMessage: Push["onForegroundMessage"] = (listener) =>
  hasMessaging() ? onMessage(getMessaging(), (message) => listener(toMessage(message))) : () => {};

export const setBackgroundMessageHandler: Push["setBackgroundMessageHandler"] = (handler) => {
  if (hasMessaging()) setHandler(getMessaging(), async (message) => handler(toMessage(message)));
};

/** Of what arrives while the app is in front, only the app's own notifications show. */
Notifications.setNotificationHandler({
  handleNotification: async ({ request }) => {
    // Only a trigger of type "push" marks a remote message; a null trigger, as showNotification
    // uses on iPhones, counts as the app's own.
    const isOwn = !(request.trigger && "type" in request.trigger && request.trigger.type === "push");
    return { shouldShowBanner: isOwn, shouldShowList: isOwn, shouldPlaySound: isOwn, shouldSetBadge: false };
  },
});

/** The data lies elsewhere in a notification that the messaging service has shown itself. */
const dataOf = ({ notification }: Notifications.NotificationResponse): PushData => {
  const { content, trigger } = notification.request;
  const remote =
    trigger && "type" in trigger && trigger.type === "push" ? (trigger.payload ?? trigger.remoteMessage?.data) : {};
  // The notification's own data comes last and so wins over a remote value of the same name.
  return textsOf({ ...remote, ...content.data });
};

export const onNotificationTap: Push["onNotificationTap"] = (listener) => {
  // The tap that started the app can arrive twice, through the listener and as the last response.
  // The identifiers already told keep the second from being reported.
  const told = new Set<string>();
  const tell = (response: Notifications.NotificationResponse) => {
    const { identifier } = response.notification.request;
    // Other actions than a tap on the notification itself are passed over.
    if (response.actionIdentifier !== Notifications.DEFAULT_ACTION_IDENTIFIER || told.has(identifier)) return;
    told.add(identifier);
    listener(dataOf(response));
  };
  // Listening starts before the last response is read, so that no tap falls between the two.
  Notifications.addNotificationResponseReceivedListener(tell);
  const first = Notifications.getLastNotificationResponse();
  if (first) tell(first);
};

export const createNotificationChannel: Push["createNotificationChannel"] = async ({ id, name }) => {
  await Notifications.setNotificationChannelAsync(id, { name, importance: Notifications.AndroidImportance.HIGH });
};

export const showNotification: Push["showNotification"] = async ({ id, title, body, picture, data }, channelId) => {
  // With a falsy id the library makes an identifier of its own. Neither trigger delays anything:
  // null shows the notification at once, and a bare channelId does so in that Android channel.
  await Notifications.scheduleNotificationAsync({
    identifier: id || undefined,
    // The library shows no pictures in the app's own notifications: modules/push-picture adds the one that is named here.
    content: { title, body: body ?? "", data: picture ? { ...data, picture } : data },
    trigger: appPlatform === "android" ? { channelId } : null,
  });
};
