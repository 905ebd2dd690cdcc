import { useEffect, useRef } from "react";
import { AccessibilityInfo, type HostInstance, View } from "react-native";

import { dispatchBackPress } from "../backPress/dispatcher";
import type { CoverableProps, FocusTrapProps, RememberPress } from "./types";

/** Milliseconds until what has opened stands still: a screen reader finds nothing in what is still transparent. */
const ARRIVAL = 400;
/** The same for what was covered, until it can be read again. */
const RETURN = 50;

/** Phones don't tell where their screen reader is, but it was on what has been pressed last; the latest one stands last. */
let pressed: HostInstance[] = [];

const isOnScreen = (button: HostInstance) => button.isConnected;

export const rememberPress: RememberPress = ({ currentTarget: button }) => {
  pressed = [...pressed.filter((one) => one !== button && isOnScreen(one)), button];
};

const { sendAccessibilityEvent } = AccessibilityInfo;
const read = (view?: HostInstance | null) => view && sendAccessibilityEvent(view, "focus");

/** Takes the screen reader into its children, and back when it goes. What it covers is hidden by `Coverable`. */
export const FocusTrap = ({ isPassable: _, onReachBelow: __, backdrop, ...props }: FocusTrapProps) => {
  const view = useRef<View>(null);
  useEffect(() => {
    const arrival = setTimeout(() => read(view.current), ARRIVAL);
    return () => {
      clearTimeout(arrival);
      setTimeout(() => read(pressed.findLast(isOnScreen)), RETURN);
    };
  }, []);
  // The screen reader begins with the first of the children, not with what closes them.
  return (
    <>
      {backdrop}
      <View
        ref={view}
        collapsable={false}
        // The iPhone's gesture that stands for the back button of others.
        onAccessibilityEscape={() => void dispatchBackPress()}
        {...props}
      />
    </>
  );
};

/** Both systems need to be told, each in its own words. A view that came and went would take what it holds with it. */
export const Coverable = ({ isCovered, ...props }: CoverableProps) => (
  <View
    collapsable={false}
    accessibilityElementsHidden={isCovered}
    importantForAccessibility={isCovered ? "no-hide-descendants" : "auto"}
    {...props}
  />
);
