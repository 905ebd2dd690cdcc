import { Linking, Share } from "react-native";

import { appPlatform } from "../app";
import { attributionLibrary } from "../attribution/library";
import type { Links } from "./types";

export type { ShortLink } from "./types";

const APP_SCHEME = "orvesta:";

export const canOpenUrl: Links["canOpenUrl"] = (url) => Linking.canOpenURL(url);

/** Web pages name an Android app by "intent://…#Intent;scheme=…;end"; the toolkit opens the plain address only. */
const withoutIntent = (url: string) => {
  const [, rest, scheme] = /^intent:\/\/(.*?)#Intent;(?:.*;)?scheme=([^;]+);/.exec(url) ?? [];
  return scheme ? `${scheme}://${rest}` : url;
};

export const openUrl: Links["openUrl"] = async (url) => {
  await Linking.openURL(withoutIntent(url));
};

/**
 * The attribution service knows the app's own identifiers; it takes the page as a link of the app's scheme. In a build
 * without it the page's own address does as well.
 */
export const createShortLink: Links["createShortLink"] = async ({ link, android, ios, preview }) => {
  const library = attributionLibrary();
  if (!library) return link;
  const { Airbridge, AirbridgeTrackingLinkOption: Option } = library;
  const option = {
    [Option.DEEPLINK_URL]: link.replace(/^https?:/, APP_SCHEME),
    [Option.FALLBACK_ANDROID]: android.fallbackUrl,
    [Option.FALLBACK_IOS]: ios.fallbackUrl,
    [Option.FALLBACK_DESKTOP]: link,
    ...(preview && { [Option.OGTAG_TITLE]: preview.title, [Option.OGTAG_IMAGE_URL]: preview.imageUrl }),
  };
  return new Promise((resolve, reject) => {
    Airbridge.createTrackingLink("share", option, ({ shortURL }) => resolve(shortURL), reject);
  });
};

export const shareText: Links["shareText"] = async (text) => {
  const isLink = /^https?:/.test(text);
  await Share.share(appPlatform === "ios" && isLink ? { url: text } : { message: text });
};

export const getInitialLink: Links["getInitialLink"] = async () =>
  attributionLibrary() ? null : await Linking.getInitialURL();

/**
 * A short link says nothing by itself: the attribution service, which made it, tells what it stands for. It hands over
 * all other links, too, so nobody else is asked for them.
 */
export const onLink: Links["onLink"] = (listener) => {
  const library = attributionLibrary();
  if (library) {
    library.Airbridge.setOnDeeplinkReceived(listener);
    return () => library.Airbridge.setOnDeeplinkReceived(() => {});
  }
  const subscription = Linking.addEventListener("url", ({ url }) => listener(url));
  return () => subscription.remove();
};
