import { CommonActions, type NavigationAction, type NavigationState } from "@react-navigation/native";

import { isMember } from "@/stores";

import type { RouteName, ScreenName } from "./params";
import type { TabParams } from "./params/tabs";
import type { RouteRow } from "./route";
import { tellUntaken } from "./tellUntaken";

const SPLASH: RouteName = "Splash";
const TABS: RouteName = "MainTab";

type Row = Pick<RouteRow, "forMembers">;

const screens = new Map<string, Row & { isTab: boolean }>();

/** The root stack names all screens there are, as the app starts. A name that isn't among them leads nowhere. */
export const setScreens = (tabs: Record<keyof TabParams, Row>, routes: Record<string, Row>) => {
  for (const [name, row] of Object.entries(tabs)) screens.set(name, { ...row, isTab: true });
  for (const [name, row] of Object.entries(routes)) screens.set(name, { ...row, isTab: false });
};

/** Guests are asked to sign in, whatever led them there. */
export const maySee = (name: ScreenName) => !screens.get(name)?.forMembers || isMember();

/** A screen that holds something asks before it closes, but not when the step is its own, nor when it is forced. */
export type Step = NavigationAction & { isOwn?: true; isForced?: true };

/** The screen that a route stands for: one of the tabs for "MainTab". */
export const screenIn = (name: string, params?: object) =>
  (name === TABS && params && "screen" in params ? String(params.screen) : name) as ScreenName;

/**
 * The step to a screen; none if there is no such screen, or if a guest may not go there. One that is already open is gone
 * back to, with new parameters: the library alone would open a second copy.
 */
export const wayTo = (stack: NavigationState, name: string, params?: object): Step | undefined => {
  if (screens.get(name)?.isTab) return wayTo(stack, TABS, { screen: name, params });
  const screen = screenIn(name, params);
  const { name: first } = stack.routes[0];
  // There is one set of tabs, below everything else. The splash leads there by itself.
  const isSplashFirst = name === SPLASH || (name === TABS && first === SPLASH);
  if (!screens.has(screen)) return tellUntaken(screen, "there is no such screen");
  if (isSplashFirst) return tellUntaken(screen, "the splash leads on by itself");
  if (!maySee(screen)) return tellUntaken(screen, "a guest has to sign in first");
  return name !== TABS || first === TABS
    ? CommonActions.navigate(name, params, { pop: true })
    : CommonActions.reset({ routes: [{ name, params }] });
};

/** The screens that hold something which must not be lost: a text, or a mission under way. */
export const heldScreens = new Set<string>();

type Next = { name: string; params?: object };

/** Nothing but these routes, the last one in front. */
const showOnly = (stack: NavigationState, routes: Next[]): Step =>
  CommonActions.reset({ ...stack, routes, index: routes.length - 1 } as NavigationState);

/**
 * Closes what lies over the tabs, except for held screens, and opens `next` there. If a screen does so, `by`, only that one
 * and those below it close: what the user has opened since stays. On a first start there may be no tabs yet.
 */
export const closeToTabs = (stack: NavigationState, { by, next }: { by?: string; next?: Next }): Step => {
  const [first, ...others] = stack.routes;
  const bottom = first.name === TABS || first.name === SPLASH ? first : { name: TABS };
  const place = by ? others.findIndex(({ key }) => key === by) : others.length;
  const kept = others.filter(({ key }, index) => index > place || (heldScreens.has(key) && key !== by));
  return showOnly(stack, [bottom, ...kept, ...(next ? [next] : [])]);
};

/** Opens something in front of all, in the place of the screen `by` if that is still there. */
export const takePlace = (stack: NavigationState, { by, next }: { by?: string; next: Next }): Step =>
  showOnly(stack, [...stack.routes.filter(({ key }) => key !== by), next]);
