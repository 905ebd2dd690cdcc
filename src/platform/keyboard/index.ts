import { Keyboard as SystemKeyboard } from "react-native";

import type { Keyboard } from "./types";

export const onKeyboardVisibility: Keyboard["onKeyboardVisibility"] = (listener) => {
  const subscriptions = [
    SystemKeyboard.addListener("keyboardDidShow", ({ endCoordinates }) => listener(true, endCoordinates.height)),
    SystemKeyboard.addListener("keyboardDidHide", () => listener(false, 0)),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
};

export const dismissKeyboard: Keyboard["dismissKeyboard"] = () => SystemKeyboard.dismiss();

export const keyboardDismissMode: Keyboard["keyboardDismissMode"] = "on-drag";
