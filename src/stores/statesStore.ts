import { create } from "zustand";

/** How far the app's start has got. */
type StatesState = {
  /** The splash has handed over to the next screen. */
  splashFinished: boolean;
  /** The Home tab has been in front: from then on a tapped push opens its screen at once. */
  isLaunched: boolean;
  /** The push that waited for the start has been dealt with, or none was waiting. */
  pushHandled: boolean;
  /** The news that Home shows once after each start has been closed. */
  newsClosed: boolean;
  setSplashFinished: (splashFinished: boolean) => void;
  setPushHandled: (pushHandled: boolean) => void;
};

export const useStatesStore = create<StatesState>()((set) => ({
  splashFinished: false,
  isLaunched: false,
  pushHandled: false,
  newsClosed: false,
  setSplashFinished: (splashFinished) => set({ splashFinished }),
  setPushHandled: (pushHandled) => set({ pushHandled }),
}));

export const getIsLaunched = () => useStatesStore.getState().isLaunched;
