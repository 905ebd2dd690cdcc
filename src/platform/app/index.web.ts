import { testControls } from "../testControls.web";
import type { App } from "./types";

export type { AppPlatform } from "./types";

export const appPlatform: App["appPlatform"] = testControls.platform;

/** A page can't end itself: it is emptied, and nothing that was under way comes back to life. */
export const exitApp: App["exitApp"] = () => {
  window.stop();
  const lastTimer = window.setTimeout(() => {});
  for (let timer = 1; timer <= lastTimer; timer++) window.clearTimeout(timer);
  const never = () => 0;
  Object.assign(window, { setTimeout: never, setInterval: never, requestAnimationFrame: never });

  const closed = document.createElement("main");
  closed.dataset.testid = "app-closed";
  document.body.replaceChildren(closed);
};

export const reloadApp: App["reloadApp"] = () => window.location.reload();

export const bundleId: App["bundleId"] = () => testControls.bundleId;

export const appVersion: App["appVersion"] = () => testControls.appVersion;

export const systemVersion: App["systemVersion"] = () => (appPlatform === "ios" ? 18 : 15);

export const isEmulator: App["isEmulator"] = () => testControls.isEmulator;
