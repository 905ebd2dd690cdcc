import { testControls } from "../testControls.web";
import { addHandler, dispatchBackPress, setFallback } from "./dispatcher";
import type { BackPress } from "./types";

export type { BackPressHandler } from "./types";

export const onBackPress: BackPress["onBackPress"] = addHandler;
export const setBackFallback: BackPress["setBackFallback"] = setFallback;

/** The Escape key stands for the phone's back button. */
window.addEventListener("keydown", (event) => {
  if (event.key === "Escape" && !event.isComposing && !event.defaultPrevented) dispatchBackPress();
});
testControls.pressBack = () => void dispatchBackPress();
