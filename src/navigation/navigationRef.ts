import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationProp,
  type RouteProp,
  StackActions,
  useNavigation,
  useRoute,
} from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";
import { useSyncExternalStore } from "react";

import { afterAlert } from "@/stores";

import type { RootParams, RouteArguments, RouteName } from "./params";

/**
 * Going to a route that is already in the stack goes back to it and replaces its parameters;
 * the library alone would open a second copy.
 */
const goTo = (name: string, params?: object): NavigationAction => CommonActions.navigate(name, params, { pop: true });

type Navigate = <Name extends RouteName>(...route: RouteArguments<Name>) => void;

/** What the navigation container is mounted with. */
export const container = createNavigationContainerRef<RootParams>();

/** The way to move from outside the screens. Until the container has mounted, it does nothing. */
export const navigationRef = {
  isReady: () => container.isReady(),
  navigate: ((name: string, params?: object) => {
    if (container.isReady()) container.dispatch(goTo(name, params));
  }) as Navigate,
  /**
   * For a name that is only known as a text; one that no navigator holds changes nothing. Neither does the splash, which
   * would lead on to a second set of tabs.
   */
  navigateTo: ({ name, params }: { name: string; params?: object }) => {
    if (container.isReady() && name !== "Splash") container.dispatch(goTo(name, params));
  },
  /** Where a link, a push or a banner leads. An alert is answered first: it speaks of the screen below it. */
  follow: ({ name, params }: { name: string; params?: object }) =>
    afterAlert(() => navigationRef.navigateTo({ name, params: { ...params, isFromOutside: true } })),
  goBack: () => {
    if (container.isReady() && container.canGoBack()) container.goBack();
  },
  /** To the tabs, or to whatever else the stack began with. */
  popToTop: () => {
    if (container.isReady() && container.canGoBack()) container.dispatch(StackActions.popToTop());
  },
  canGoBack: () => container.isReady() && container.canGoBack(),
  /** The route on show, that of the tab while the tabs are in front. */
  currentRouteName: (): string | undefined => (container.isReady() ? container.getCurrentRoute()?.name : undefined),
};

/** The same for a component outside the screens, drawn anew when it changes. */
export const useCurrentRouteName = () =>
  useSyncExternalStore((listener) => container.addListener("state", listener), navigationRef.currentRouteName);

type StackNavigation = NativeStackNavigationProp<RootParams>;
export type ScreenNavigation = Omit<StackNavigation, "navigate"> & { navigate: Navigate };

/** The navigation of the calling screen; outside every screen, that of the root stack. */
export const useScreenNavigation = (): ScreenNavigation => {
  const navigation = useNavigation<NavigationProp<RootParams>>() as unknown as StackNavigation;
  return {
    ...navigation,
    navigate: ((name: string, params?: object) => navigation.dispatch(goTo(name, params))) as Navigate,
    // Closes the calling screen and no other: the user may have left it while it was waiting for an answer.
    goBack: () => navigation.dispatch((state) => ({ ...CommonActions.goBack(), target: state.key })),
  };
};

/** The route of the calling screen with its `params`: `useScreenRoute<"Post">()`. */
export const useScreenRoute = <Name extends RouteName>() => useRoute<RouteProp<RootParams, Name>>();
