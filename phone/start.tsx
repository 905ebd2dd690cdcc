/*
 * Runs the app inside a test. Requests of `client` are answered by a service in the same process,
 * and the native side is read and steered through the global `phone`. `startApp` fills the
 * storage, loads the app's modules, signs in if asked and draws the app, in that order. `press`
 * waits with `until`, and `until` with `pause`, so timers run on and the drawing is up to date at
 * the next look.
 */
import {
  act,
  configure,
  fireEventAsync as fireEvent,
  renderAsync as render,
  screen,
} from "@testing-library/react-native";
import type { ReactElement } from "react";

import { client } from "@/api/client";
import type { ScreenName } from "@/navigation";
import type { Position } from "@/platform/location";

import { createService } from "../server/app";

type Phone = {
  calls: [name: string, ...given: unknown[]][];
  stored: Map<string, string>;
  isLocationOn: boolean;
  isLocationExact: boolean;
  locationQuestions: number;
  position: Position;
  firstResponse: object | null;
  firstUrl: string | null;
  missingApp: string | null;
  emit: (event: string, body?: unknown) => void;
  tell: (moduleName: string, event: string, body: unknown) => void;
  changeState: (state: "active" | "background") => void;
  openLink: (url: string) => void;
};

/** See `setup.js`. */
export const phone = (globalThis as unknown as { phone: Phone }).phone;

/** What lies under something else is hidden from screen readers alone. */
configure({ defaultIncludeHiddenElements: true });

/** The service answers inside the test's own process. */
const service = createService({ isControlled: true });
// The host is never contacted, but `new Request` needs a complete address. To axios a `timeout` of
// 0 means no limit.
Object.assign(client.defaults, {
  baseURL: "http://localhost/api",
  timeout: 0,
  adapter: "fetch",
  env: { fetch: async (...call: ConstructorParameters<typeof Request>) => service.fetch(new Request(...call)) },
});

/** What was drawn is there when an act ends, so a long wait is many short ones. */
export const pause = async (time: number) => {
  // Ends with the turn that crosses the time, so a pause of 100 may last some 30 longer, and one
  // of 0 takes no turn.
  for (const end = Date.now() + time; Date.now() < end;) {
    await act(async () => void (await new Promise((resolve) => setTimeout(resolve, 30))));
  }
};

/**
 * Looks first and pauses after, so what is there already costs no wait. A falsy result counts as
 * not found yet, while an error thrown by `find` ends the wait.
 */
export const until = async <Found,>(find: () => Found, time = 60_000): Promise<NonNullable<Found>> => {
  for (const end = Date.now() + time; Date.now() < end; await pause(60)) {
    const found = find();
    if (found) return found;
  }
  throw new Error(`Never happened: ${find}`);
};

export const press = async (name: string | RegExp, role: "button" | "tab" | "checkbox" = "button") => {
  // No match gives undefined, which keeps `until` waiting; of several matches the last in the tree
  // is pressed.
  const find = () => screen.queryAllByRole(role, { name }).at(-1);
  const pressed = await until(find);
  await act(async () => void (await fireEvent.press(pressed, { currentTarget: pressed })));
};

type Element = { type: string; props: Record<string, (event: object) => void>; children: (Element | string)[] };

/** The views of a native kind, such as the map, that are on the screen. */
export const nativeViews = (type: string) => {
  const found: Element[] = [];
  const visit = (element: Element | string) => {
    if (typeof element === "string") return;
    if (element.type === type) found.push(element);
    element.children.forEach(visit);
  };
  // Without a root the list stays empty, so `nativeViews(type)[0]` is undefined and `until` can
  // wait for it.
  if (screen.root) visit(screen.root as unknown as Element);
  return found;
};

/**
 * Calls the prop itself, so the view must have a handler of exactly this name.
 */
export const tellView = (view: Element, event: string, nativeEvent: object = {}) =>
  act(async () => view.props[event]({ nativeEvent }));

/** Runs the app's own entry, past the first-run screens unless it is the first start, and with somebody signed in. */
export const startApp = async ({ isFirst = false, isSignedIn = false } = {}) => {
  if (!isFirst) {
    const state = { tutorialInitialized: true, permissionInitialized: true };
    phone.stored.set("initialization-store", JSON.stringify({ state, version: 0 }));
  }
  phone.stored.set("latest-event-saw", new Date().toUTCString());
  // Loaded here and not imported above, because the storage has to be filled before the modules
  // read it.
  require("@/shell/start");
  if (isSignedIn) {
    const { useUserStore } = require("@/stores") as typeof import("@/stores");
    const { data } = await client.post("/customer/signin", { provider: "kakao", pId: "7001" });
    // Saved before the app is drawn, so its first screen already finds the user.
    useUserStore.getState().saveUser(data.row);
  }
  const { App } = require("@/shell/App") as { App: () => ReactElement };
  await render(<App />);
  const { navigationRef } = require("@/navigation/navigationRef") as typeof import("@/navigation/navigationRef");
  return {
    isAt: (name: ScreenName) => until(() => navigationRef.currentRouteName() === name),
    open: (name: ScreenName, params?: object) => act(async () => navigationRef.navigateTo({ name, params })),
  };
};
