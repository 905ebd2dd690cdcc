import type { AppPlatform } from "./app/types";
import type { AppState } from "./appState/types";
import { config } from "./config/index.web";
import type { ShortLink } from "./links/types";
import type { MapCamera } from "./map/types";
import type { PermissionKind, PermissionStatus } from "./permissions/types";
import type { PushData, PushMessage } from "./push/types";
import type { ChatMessage } from "./share/types";

/** What a sink of events was told, in order. */
type Report = { sink: "attribution" | "appAnalytics"; kind: string; value?: unknown };

/**
 * How a test steers the phone that the browser plays, and reads what the app asked of it: `window.orvesta`.
 * A script that runs before the page may set the object, with some of the values already in it.
 */
export type TestControls = {
  /** Read once, when the page loads. */
  platform: AppPlatform;
  bundleId: string;
  appVersion: string;
  isEmulator: boolean;
  isLocationSimulated: boolean;
  /** In place of the browser's own answers. One that is "denied" becomes "granted" when the app asks. */
  permissions: Partial<Record<PermissionKind, PermissionStatus>>;
  advertisingId: string | null;
  /** The label of an update of the app's code that can be downloaded. */
  offeredUpdate: string | null;
  remoteValues: Record<string, string>;

  /** Beginnings of the addresses that some installed app opens, such as "xingxing://". */
  installedApps: string[];
  /** The link that opened the app. */
  initialLink: string | null;
  receiveLink: (url: string) => void;
  openedUrls: string[];
  shortLinks: ShortLink[];
  sharedTexts: string[];
  /** Sent through KakaoTalk. */
  chatMessages: ChatMessage[];
  copiedText: string | null;

  pushToken: string | null;
  /** The data of the notification whose tap started the app. */
  initialNotification: PushData | null;
  tapNotification: (data: PushData) => void;
  /** A message arrives while the app is in front. */
  receivePush: (message: PushMessage) => void;
  /** Those that the app has shown. */
  notifications: PushMessage[];

  /** The account of the wallet app, or "refusing" for one that approves nothing, or "none". */
  wallet: string;

  /** The text of a QR code that is held before the camera, until one reads it. */
  shownCode: string | null;
  /** Moves the map that was opened last. Where a map stands is written on its element, as `data-camera`. */
  moveMap: (camera: MapCamera) => void;
  /** Goes to a screen by its route's name. */
  openScreen: (name: string, params?: object) => void;
  pressBack: () => void;
  setAppState: (state: AppState) => void;
  reports: Report[];
};

declare global {
  interface Window {
    orvesta?: Partial<TestControls>;
  }
}

/** Only development and test builds can be steered. */
const isSteerable = config.ENV !== "PRODUCTION";

const notLoaded = () => {
  throw new Error("The app has not loaded this capability yet");
};

export const testControls: TestControls = {
  platform: "android",
  bundleId: "com.vrk.orvesta.dev",
  appVersion: "1.0.0",
  isEmulator: false,
  isLocationSimulated: false,
  permissions: {},
  advertisingId: "3f0e7a52-6c1d-4b8e-9a27-d5c4b1f08e63",
  offeredUpdate: null,
  remoteValues: {},
  installedApps: [],
  initialLink: null,
  receiveLink: notLoaded,
  openedUrls: [],
  shortLinks: [],
  sharedTexts: [],
  chatMessages: [],
  copiedText: null,
  pushToken: null,
  initialNotification: null,
  tapNotification: notLoaded,
  receivePush: notLoaded,
  notifications: [],
  wallet: "0.0.4815162",
  shownCode: null,
  moveMap: notLoaded,
  openScreen: notLoaded,
  pressBack: notLoaded,
  setAppState: notLoaded,
  reports: [],
  ...(isSteerable && window.orvesta),
};

if (isSteerable) window.orvesta = testControls;

export const record = (sink: Report["sink"], kind: string, value?: unknown) => {
  if (isSteerable) testControls.reports.push({ sink, kind, value });
};
