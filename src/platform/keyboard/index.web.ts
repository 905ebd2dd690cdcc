import type { Keyboard } from "./types";

/** A browser's keyboard lies beside the page, or moves it by itself. */
export const onKeyboardVisibility: Keyboard["onKeyboardVisibility"] = () => () => {};

/** Only fields have it. A button keeps the focus, to which a sheet gives it back. */
export const dismissKeyboard: Keyboard["dismissKeyboard"] = () => {
  const field = document.activeElement;
  if (field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement) field.blur();
};

/** The toolkit takes every scroll for a drag, also one that follows the writing. */
export const keyboardDismissMode: Keyboard["keyboardDismissMode"] = "none";
