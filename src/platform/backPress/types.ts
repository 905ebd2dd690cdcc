/** Answers true when it has dealt with the press. */
export type BackPressHandler = () => boolean;

export type BackPress = {
  /** The handler registered last is asked first. Gives the function that takes it out again. */
  onBackPress: (handler: BackPressHandler) => () => void;
  /** Asked when no handler has dealt with the press: the navigator, which goes back one screen. */
  setBackFallback: (fallback: BackPressHandler) => void;
};
