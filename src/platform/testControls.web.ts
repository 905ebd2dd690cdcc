import type { AppPlatform } from "./app/types";
import type { AppState } from "./appState/types";
import { config } from "./config/index.web";
import type { ShortLink } from "./links/types";

/**
 * How a test steers the phone that the browser plays, and reads what the app asked of it: `window.orvesta`.
 * A script that runs before the page may set the object with some of the values already in it.
 */
export type TestControls = {
  /** Read once, when the page loads. */
  platform: AppPlatform;
  bundleId: string;
  appVersion: string;
  isEmulator: boolean;

  /** Beginnings of the addresses that some installed app opens, such as "xingxing://". */
  installedApps: string[];
  /** The link that opened the app. */
  initialLink: string | null;
  openedUrls: string[];
  sharedTexts: string[];
  shortLinks: ShortLink[];
  /** A link arrives while the app runs. */
  receiveLink: (url: string) => void;

  pressBack: () => void;
  setAppState: (state: AppState) => void;
};

declare global {
  interface Window {
    orvesta?: Partial<TestControls>;
  }
}

/** Only development and test builds can be steered. */
const isSteerable = config.ENV !== "PRODUCTION";

const unloaded = () => {
  throw new Error("The app has not loaded this capability yet");
};

export const testControls: TestControls = {
  platform: "android",
  bundleId: "com.vrk.orvesta.dev",
  appVersion: "1.0.0",
  isEmulator: false,
  installedApps: [],
  initialLink: null,
  openedUrls: [],
  sharedTexts: [],
  shortLinks: [],
  receiveLink: unloaded,
  pressBack: unloaded,
  setAppState: unloaded,
  ...(isSteerable && window.orvesta),
};

if (isSteerable) window.orvesta = testControls;
