import { BackHandler, type NativeEventSubscription } from "react-native";

import { addHandler, dispatchBackPress, setFallback } from "./dispatcher";
import type { BackPress } from "./types";

export type { BackPressHandler } from "./types";

let subscription: NativeEventSubscription | undefined;

/** The system, too, asks last come first: by listening anew the dispatcher stays ahead of the navigation library. */
const listenFirst = () => {
  subscription?.remove();
  subscription = BackHandler.addEventListener("hardwareBackPress", dispatchBackPress);
};

export const onBackPress: BackPress["onBackPress"] = (handler) => {
  listenFirst();
  return addHandler(handler);
};

export const setBackFallback: BackPress["setBackFallback"] = (fallback) => {
  listenFirst();
  setFallback(fallback);
};
