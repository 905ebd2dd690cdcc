import { INTENT_GOOGLE_PLAY_STORE, URL_GOOGLE_PLAY_STORE, URL_IOS_APP_STORE, URL_WEB_SITE } from "@/constants/service";
import { appPlatform } from "@/platform/app";
import { config } from "@/platform/config";
import { canOpenUrl, createShortLink, openUrl } from "@/platform/links";

const canOpen = async (url: string): Promise<boolean> => {
  try {
    return await canOpenUrl(url);
  } catch {
    return false;
  }
};

/** Opens a web page or another app; `fallback` runs when nothing on the phone can. */
export const openLink = async (url: string, fallback?: () => void): Promise<void> => {
  if (await canOpen(url)) await openUrl(url).catch(() => {});
  else fallback?.();
};

/** Opens an address that came from the service: a web page and nothing else, so that no text can start an app. */
export const openWebLink = async (url: string, fallback?: () => void): Promise<void> => {
  if (/^https?:\/\//i.test(url)) await openLink(url, fallback);
  else fallback?.();
};

/** Opens the app's own page in the store. */
export const navigateToMarket = (): void => {
  if (appPlatform === "ios") void openLink(URL_IOS_APP_STORE);
  else void openLink(INTENT_GOOGLE_PLAY_STORE, () => void openLink(URL_GOOGLE_PLAY_STORE));
};

const SHARED_APPLICATION_ID = config.ENV === "PRODUCTION" ? "com.vrk.orvesta" : "com.vrk.orvesta.stg";

/** A short link that opens an event or a post in the app, or the store where the app isn't installed. */
export const createdShareLink = (path: "event" | "community", id: number): Promise<string> =>
  createShortLink({
    link: `${URL_WEB_SITE}/${path}?id=${id}`,
    android: { packageName: SHARED_APPLICATION_ID, fallbackUrl: URL_GOOGLE_PLAY_STORE },
    ios: { bundleId: SHARED_APPLICATION_ID, fallbackUrl: URL_IOS_APP_STORE },
  });
