/** What the service sends along: a flat record of texts. */
export type PushData = Record<string, string>;

export type PushMessage = {
  id: string;
  title?: string;
  body?: string;
  /** Android's big picture; iPhones show none. */
  picture?: string;
  data: PushData;
};

export type Push = {
  /** The address of this device for push messages, null when there is none. */
  getFcmToken: () => Promise<string | null>;
  /** Messages that arrive while the app is in front; the system shows nothing of them by itself. */
  onForegroundMessage: (listener: (message: PushMessage) => void) => () => void;
  /** To be set while the app's code loads. */
  setBackgroundMessageHandler: (handler: (message: PushMessage) => void) => void;
  /** To be set while the app's code loads: it hears of the tap that started the process, too. */
  onNotificationTap: (listener: (data: PushData) => void) => void;
  createNotificationChannel: (channel: { id: string; name: string }) => Promise<void>;
  /** Shows a message as a notification of the app's own. */
  showNotification: (message: PushMessage, channelId: string) => Promise<void>;
};
