import { testControls } from "../testControls.web";
import type { Links } from "./types";

export type { ShortLink } from "./types";

const isWebPage = (url: string) => /^https?:/i.test(url);
const isInstalled = (url: string) => testControls.installedApps.some((start) => url.startsWith(start));

/** A browser never tells whether an app is there: only web pages and what a test has listed can be opened. */
export const canOpenUrl: Links["canOpenUrl"] = async (url) => isWebPage(url) || isInstalled(url);

export const openUrl: Links["openUrl"] = async (url) => {
  if (!(await canOpenUrl(url))) throw new Error(`No app opens ${url}`);
  testControls.openedUrls.push(url);
  if (isWebPage(url)) window.open(url, "_blank", "noopener");
};

/** Without the shortening service the long link does as well. */
export const createShortLink: Links["createShortLink"] = async (parameters) => {
  testControls.shortLinks.push(parameters);
  return parameters.link;
};

export const shareText: Links["shareText"] = async (text) => {
  testControls.sharedTexts.push(text);
  try {
    await navigator.share?.({ text });
  } catch {
    // Closed without a choice.
  }
};

export const getInitialLink: Links["getInitialLink"] = async () => testControls.initialLink;

const listeners = new Set<(url: string) => void>();
testControls.receiveLink = (url) => listeners.forEach((listener) => listener(url));

export const onLink: Links["onLink"] = (listener) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};
