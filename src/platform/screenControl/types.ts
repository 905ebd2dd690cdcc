type ScreenOpener = (route: { name: string; params?: object }) => void;

export type ScreenControl = {
  /** Lets a test, or a developer in the browser's console, open any screen. */
  offerScreens: (open: ScreenOpener) => void;
};
