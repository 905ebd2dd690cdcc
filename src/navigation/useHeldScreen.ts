import { usePreventRemove, useRoute } from "@react-navigation/native";
import { useEffect } from "react";

import { heldScreens, type Step } from "./steps";
import { useScreenNavigation } from "./useScreenNavigation";

/**
 * Keeps the calling screen for as long as something would be lost with it: what comes from outside opens on top. A way that
 * would take the screen away, such as the back button or a push that leads to the tabs, asks first, and may be gone on with.
 * `isBack` tells that it leads to the page below.
 */
export const useHeldScreen = (isHeld: boolean, ask: (goOn: () => void, isBack: boolean) => void) => {
  const { key } = useRoute();
  const { dispatch } = useScreenNavigation();
  useEffect(() => {
    if (!isHeld) return;
    heldScreens.add(key);
    return () => void heldScreens.delete(key);
  }, [isHeld, key]);
  usePreventRemove(isHeld, ({ data: { action } }) => {
    const { isOwn, isForced, source, type }: Step = action;
    const goOn = () => dispatch(action);
    if (isForced || (isOwn && source === key)) goOn();
    else ask(goOn, type === "GO_BACK" || type === "POP");
  });
};
