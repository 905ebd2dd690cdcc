import {
  CommonActions,
  type NavigationProp,
  NavigationRouteContext,
  type NavigationState,
  StackActions,
  useNavigation,
} from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";
import { useContext, useMemo } from "react";

import type { Navigate } from "./navigationRef";
import type { RootParams } from "./params";
import { closeToTabs, screenIn, type Step, wayTo } from "./steps";
import { tellUntaken } from "./tellUntaken";

type StackNavigation = NativeStackNavigationProp<RootParams>;

/**
 * The steps of one screen. The user may have gone on while it was waiting for an answer: it opens something only while
 * it is in front, and otherwise moves nothing but itself.
 */
export type ScreenNavigation = Omit<StackNavigation, "navigate" | "replace" | "push" | "reset" | "getParent"> & {
  /** Opens a route, or goes back to it where it is open below. */
  navigate: Navigate;
  /** Opens a route over all others, also where it is open below. */
  push: Navigate;
  /** Another screen in the place of this one. */
  replace: Navigate;
  /** In the place of everything over the tabs; what is held there stays. */
  openOverTabs: Navigate;
};

const stackOf = (navigation: Pick<StackNavigation, "getParent" | "getState">): NavigationState => {
  const parent = navigation.getParent();
  return parent ? stackOf(parent as unknown as StackNavigation) : navigation.getState();
};

/**
 * Whether a screen is in front. Steps that are taken at once belong together, though the first one may have led away
 * already.
 */
const frontOf = (navigation: Pick<StackNavigation, "isFocused">) => {
  let isTakingSteps = false;
  return () => {
    if (!isTakingSteps && navigation.isFocused()) {
      isTakingSteps = true;
      setTimeout(() => {
        isTakingSteps = false;
      });
    }
    return isTakingSteps;
  };
};

/** The navigation of the calling screen; outside every screen, that of the root stack. */
export const useScreenNavigation = (): ScreenNavigation => {
  const navigation = useNavigation<NavigationProp<RootParams>>() as unknown as StackNavigation;
  const { key, name: own } = useContext(NavigationRouteContext) ?? {};
  return useMemo(() => {
    const take = (step?: Step) => step && navigation.dispatch({ ...step, isOwn: true } as Step);
    const isInFront = frontOf(navigation);
    /** Also while something lies over the screen. One that has gone has nothing left to do. */
    const moveItself = (step: Step, next?: string) => {
      isInFront();
      const { key: target, routes } = navigation.getState();
      if (routes.some((route) => route.key === key)) take({ ...step, target });
      else if (next) tellUntaken(next, `${own}, whose place it takes, has closed`);
    };
    const whileInFront = (step: (name: string, params?: object) => void) => (name: string, params?: object) => {
      if (isInFront()) step(name, params);
      else tellUntaken(screenIn(name, params), `${own}, which leads there, isn't in front`);
    };
    const closeAll = (next?: { name: string; params?: object }) => {
      const stack = stackOf(navigation);
      take({ ...closeToTabs(stack, { by: key, next }), target: stack.key });
    };
    return {
      ...navigation,
      navigate: whileInFront((name, params) => take(wayTo(stackOf(navigation), name, params))) as Navigate,
      push: whileInFront((name, params) => take(StackActions.push(name, params))) as Navigate,
      replace: ((name: string, params?: object) => moveItself(StackActions.replace(name, params), name)) as Navigate,
      goBack: () => moveItself(CommonActions.goBack()),
      pop: (count?: number) => moveItself(StackActions.pop(count)),
      popToTop: () => void (isInFront() && closeAll()),
      openOverTabs: whileInFront((name, params) => closeAll({ name, params })) as Navigate,
    };
  }, [key, navigation, own]);
};
