import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  type PartialRoute,
} from "@react-navigation/native";

import { isMember } from "@/stores";

import type { RouteName } from "./params";
import type { TabParams } from "./params/tabs";

const tabs: Record<keyof TabParams, "forAll" | "forMembers"> = {
  Home: "forAll",
  Mission: "forMembers",
  Community: "forAll",
  Reward: "forMembers",
  More: "forMembers",
};

const isTab = (name: string): name is keyof TabParams => Object.hasOwn(tabs, name);

/** Screens over the tabs that show a guest nothing. */
const screensForMembers: string[] = [
  "InviteFriends",
  "PlusMissionMap",
  "PlusNoParkingZoneGuide",
  "DockOnPlusRequiredGuide",
] satisfies RouteName[];

/** Guests are asked to sign in, whatever led them there. */
const maySee = (name: string) =>
  (isTab(name) ? tabs[name] === "forAll" : !screensForMembers.includes(name)) || isMember();

/** A screen's own steps end it without its question: it has sent its text, or has asked already. */
export type Step = NavigationAction & { isOwn?: true; isForced?: true };

/**
 * The way to a route, or none for whoever may not go there. One that is already in the stack is gone back to, with new
 * parameters; the library alone would open a second copy.
 */
export const wayTo = (stack: NavigationState, name: string, params?: object): Step | undefined => {
  if (isTab(name)) return wayTo(stack, "MainTab", { screen: name, params });
  const tab = name === "MainTab" && params && "screen" in params ? String(params.screen) : undefined;
  if (name === "Splash" || !maySee(tab ?? name)) return undefined;
  const { name: first } = stack.routes[0];
  if (name !== "MainTab" || first === "MainTab") return CommonActions.navigate(name, params, { pop: true });
  // There is one set of tabs, below everything else. The splash leads there by itself.
  return first === "Splash" ? undefined : CommonActions.reset({ routes: [{ name, params }] });
};

/** The screens that hold something which must not be lost: a text, or a mission under way. */
export const heldScreens = new Set<string>();

type Next = PartialRoute<{ key: string; name: string; params?: object }>;

/**
 * Closes what lies over the tabs, but for what is held, and may open something there. A screen, `by`, closes itself and what
 * led to it: what the user has opened since stays. On a first start there may be no tabs yet.
 */
export const closeToTabs = (
  { index: _, ...stack }: NavigationState,
  { by, next }: { by?: string; next?: Next },
): Step => {
  const [first, ...others] = stack.routes;
  const bottom = first.name === "MainTab" || first.name === "Splash" ? first : { name: "MainTab" };
  const place = by ? others.findIndex(({ key }) => key === by) : others.length;
  const kept = others.filter(({ key }, index) => index > place || (heldScreens.has(key) && key !== by));
  const routes = [bottom, ...kept, ...(next ? [next] : [])];
  return CommonActions.reset({ ...stack, routes, index: routes.length - 1 } as NavigationState);
};

/** Opens something in front of all, in the place of the screen `by` if that is still there. */
export const takePlace = ({ index: _, ...stack }: NavigationState, { by, next }: { by?: string; next: Next }): Step => {
  const routes = [...stack.routes.filter(({ key }) => key !== by), next];
  return CommonActions.reset({ ...stack, routes, index: routes.length - 1 } as NavigationState);
};
