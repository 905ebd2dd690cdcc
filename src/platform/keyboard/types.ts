export type Keyboard = {
  /** Told at each change; `height` is 0 while the keyboard is hidden. */
  onKeyboardVisibility: (listener: (isVisible: boolean, height: number) => void) => () => void;
  dismissKeyboard: () => void;
  /** For a page with a field, where a drag puts the keyboard away. */
  keyboardDismissMode: "on-drag" | "none";
};
