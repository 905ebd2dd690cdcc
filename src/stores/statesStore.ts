import { create } from "zustand";

type StatesState = {
  /**
   * The start is over: the tabs are there, and what had waited for them, a tapped push or a text that was being written, has
   * been led on. From now on a tapped push opens at once.
   */
  isLaunched: boolean;
  /** The news that Home shows once after each start has been closed. */
  newsClosed: boolean;
};

/** How far the app's start has got. */
export const useStatesStore = create<StatesState>()(() => ({ isLaunched: false, newsClosed: false }));

export const getIsLaunched = () => useStatesStore.getState().isLaunched;
