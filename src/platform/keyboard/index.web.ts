import type { Keyboard } from "./types";

/** A browser's keyboard lies beside the page, or moves it by itself. */
export const onKeyboardVisibility: Keyboard["onKeyboardVisibility"] = () => () => {};

export const dismissKeyboard: Keyboard["dismissKeyboard"] = () => {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
};
