import { Airbridge, AirbridgeTrackingLinkOption as Option } from "airbridge-react-native-sdk";
import { Linking, Share } from "react-native";

import { appPlatform } from "../app";
import type { Links } from "./types";

export type { ShortLink } from "./types";

const APP_SCHEME = "orvesta:";

/** A short link says nothing by itself: the attribution service, which made it, tells what it stands for. */
const isShortLink = (url: string) => /^https?:\/\/[^/]+\.(abr\.ge|airbridge\.io)\//.test(url);

export const canOpenUrl: Links["canOpenUrl"] = (url) => Linking.canOpenURL(url);

/** Web pages name an Android app by "intent://…#Intent;scheme=…;end"; the toolkit opens the plain address only. */
const withoutIntent = (url: string) => {
  const [, rest, scheme] = /^intent:\/\/(.*?)#Intent;(?:.*;)?scheme=([^;]+);/.exec(url) ?? [];
  return scheme ? `${scheme}://${rest}` : url;
};

export const openUrl: Links["openUrl"] = async (url) => {
  await Linking.openURL(withoutIntent(url));
};

/** The attribution service knows the app's own identifiers; it takes the page as a link of the app's scheme. */
export const createShortLink: Links["createShortLink"] = ({ link, android, ios, preview }) =>
  new Promise((resolve, reject) => {
    const option = {
      [Option.DEEPLINK_URL]: link.replace(/^https?:/, APP_SCHEME),
      [Option.FALLBACK_ANDROID]: android.fallbackUrl,
      [Option.FALLBACK_IOS]: ios.fallbackUrl,
      [Option.FALLBACK_DESKTOP]: link,
      ...(preview && { [Option.OGTAG_TITLE]: preview.title, [Option.OGTAG_IMAGE_URL]: preview.imageUrl }),
    };
    Airbridge.createTrackingLink("share", option, ({ shortURL }) => resolve(shortURL), reject);
  });

export const shareText: Links["shareText"] = async (text) => {
  const isLink = /^https?:/.test(text);
  await Share.share(appPlatform === "ios" && isLink ? { url: text } : { message: text });
};

export const getInitialLink: Links["getInitialLink"] = async () => {
  const url = await Linking.getInitialURL();
  return url && !isShortLink(url) ? url : null;
};

export const onLink: Links["onLink"] = (listener) => {
  const subscription = Linking.addEventListener("url", ({ url }) => {
    if (!isShortLink(url)) listener(url);
  });
  Airbridge.setOnDeeplinkReceived(listener);
  return () => {
    subscription.remove();
    Airbridge.setOnDeeplinkReceived(() => {});
  };
};
