import { NavigationContext, type ParamListBase } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";
import { useContext, useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from "react";

import { currentAppState, onAppState } from "@/platform/appState";
import { useEvent } from "@/platform/useEvent";

import { useIsInFront } from "./useIsInFront";

const isAppInSight = () => currentAppState() !== "background";

/** What phones tell of a page that slides; a tab that takes another's place has nothing to tell. */
type Slide = { data?: { closing: boolean } };

/** A finger that draws the page above away shows this one before it is in front. */
const useIsAppearing = (): boolean => {
  const screen = useContext(NavigationContext) as NativeStackNavigationProp<ParamListBase> | undefined;
  const [isAppearing, setIsAppearing] = useState(false);
  useEffect(
    () => screen?.addListener("transitionStart", ({ data }: Slide) => setIsAppearing(data?.closing === false)),
    [screen],
  );
  return isAppearing;
};

/** Whether neither another page nor another app lies over the screen around the caller. */
export const useIsInSight = (): boolean => {
  const isApp = useSyncExternalStore(onAppState, isAppInSight);
  const isInFront = useIsInFront();
  const isAppearing = useIsAppearing();
  return isApp && (isInFront || isAppearing);
};

/** For what moves by itself: begins whenever it comes in sight, and is ended by what `begin` gives. */
export const useWhileInSight = (begin: () => (() => void) | void): void => {
  const isInSight = useIsInSight();
  const beginLatest = useEffectEvent(begin);
  useEffect(() => (isInSight ? beginLatest() : undefined), [isInSight]);
};

/** State that changes by itself, such as a clock's: out of sight nothing is drawn anew, and on return at once. */
export const useStateInSight = <State>(first: State | (() => State)) => {
  const isInSight = useIsInSight();
  const [drawn, setDrawn] = useState(first);
  const latest = useRef(drawn);
  const set = useEvent((state: State) => {
    latest.current = state;
    if (isInSight) setDrawn(state);
  });
  useWhileInSight(() => setDrawn(latest.current));
  return [drawn, set] as const;
};
