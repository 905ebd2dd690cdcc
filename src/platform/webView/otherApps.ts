import { appPlatform } from "@/platform/app";
import { openUrl } from "@/platform/links";

/** The apps with which the phone companies check who somebody is, by scheme, as Apple's store numbers them. */
const appleStoreIds: Record<string, string> = {
  tauthlink: "1141258007",
  ktauthexternalcall: "1134371550",
  upluscorporation: "1147394645",
};

/** Android's pages name the app's package in "intent://…#Intent;scheme=…;package=…;end". */
const storePageOf = (url: string): string | undefined => {
  if (appPlatform === "android") {
    const [, name] = /^intent:.*;package=([\w.]+);/i.exec(url) ?? [];
    return name && `market://details?id=${name}`;
  }
  const scheme = url.split(":")[0].toLowerCase();
  return Object.hasOwn(appleStoreIds, scheme) ? `https://apps.apple.com/kr/app/id${appleStoreIds[scheme]}` : undefined;
};

const openApp = async (url: string) => {
  try {
    await openUrl(url);
  } catch {
    const storePage = storePageOf(url);
    if (storePage) await openUrl(storePage);
  }
};

/** A web view shows web pages only: hands an address of any other kind to the app that it belongs to. */
export const openOtherApp = (url: string): boolean => {
  if (/^(https?|about|data|blob):/i.test(url)) return false;
  void openApp(url).catch(() => {});
  return true;
};
