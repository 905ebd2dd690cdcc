import { createNavigationContainerRef, type NavigationState, type RouteProp, useRoute } from "@react-navigation/native";
import { useSyncExternalStore } from "react";

import { afterAlert } from "@/stores";

import type { Destination, RootParams, RouteArguments, RouteName, ScreenName } from "./params";
import { closeToTabs, type Step, wayTo } from "./steps";

export type Navigate = <Name extends RouteName>(...route: RouteArguments<Name>) => void;

/** What the navigation container is mounted with. */
export const container = createNavigationContainerRef<RootParams>();

/** None until the container has mounted. */
export const rootStack = (): NavigationState | undefined =>
  container.isReady() ? container.getRootState() : undefined;

/** Takes a step of the root stack, whatever navigator is in front. Until the container has mounted, nothing happens. */
export const take = (stepIn: (stack: NavigationState) => Step | undefined) => {
  const stack = rootStack();
  const step = stack && stepIn(stack);
  if (step) container.dispatch({ ...step, target: stack.key });
};

/** Whether all of it outlasts the app: models and functions end with it. */
const isPlain = (value: unknown): boolean => {
  if (typeof value !== "object" || value === null) return typeof value !== "function";
  const isRow = Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype;
  return isRow && Object.values(value).every(isPlain);
};

/** For a name that is only known as a text; one that no screen has changes nothing. */
export const openNamed = ({ name, params }: { name: string; params?: object }) =>
  take((stack) => wayTo(stack, name, params));

/** The way to move from outside the screens. */
export const navigationRef = {
  isReady: () => container.isReady(),
  navigate: ((name: string, params?: object) => take((stack) => wayTo(stack, name, params))) as Navigate,
  navigateTo: (destination: Destination) => openNamed(destination),
  /** Where a push leads. An alert is answered first: it speaks of the screen below it. */
  follow: (destination: Destination) => afterAlert(() => openNamed(destination)),
  /** The same for a link or a banner, whose text may name any screen: some open only from within. */
  followLink: ({ name, params }: { name: string; params?: object }) =>
    afterAlert(() => openNamed({ name, params: { ...params, isFromOutside: true } })),
  /** To the tabs when a session has ended: there is nobody left to ask about what was being written. */
  goHome: () =>
    take((stack) => {
      const way = wayTo(stack, "Home" satisfies ScreenName);
      return way && { ...way, isForced: true };
    }),
  /** In place of what lies over the tabs; what is held there stays below. */
  openOverTabs: ((name: string, params?: object) =>
    take((stack) => closeToTabs(stack, { next: { name, params } }))) as Navigate,
  /** Closes what lies over the tabs. What is held there comes to the front, or else the Home tab. */
  closeOverTabs: () => {
    take((stack) => closeToTabs(stack, {}));
    if (rootStack()?.routes.length === 1) navigationRef.navigate("MainTab", { screen: "Home" });
  },
  goBack: () => {
    if (container.isReady() && container.canGoBack()) container.goBack();
  },
  /** The uppermost page over the tabs that another start can open again. */
  lastingPage: (): Destination | undefined => {
    const stack = rootStack();
    const page = stack?.routes.slice(1).findLast(({ params }) => isPlain(params));
    return page && { name: page.name as RouteName, params: page.params };
  },
  canGoBack: () => container.isReady() && container.canGoBack(),
  /** The route on show, that of the tab while the tabs are in front. */
  currentRouteName: () => (container.isReady() ? (container.getCurrentRoute()?.name as ScreenName) : undefined),
};

/** The route on show for a component outside the screens, drawn anew when it changes. */
export const useCurrentRouteName = () =>
  useSyncExternalStore((listener) => container.addListener("state", listener), navigationRef.currentRouteName);

const lowestRouteName = (): RouteName => (rootStack()?.routes[0].name as RouteName | undefined) ?? "Splash";

/** What lies below all others: the splash, on a first start the screens that follow it, and then the tabs for good. */
export const useLowestRouteName = () =>
  useSyncExternalStore((listener) => container.addListener("state", listener), lowestRouteName);

/** The route of the calling screen with its `params`: `useScreenRoute<"Post">()`. */
export const useScreenRoute = <Name extends RouteName>() => useRoute<RouteProp<RootParams, Name>>();
