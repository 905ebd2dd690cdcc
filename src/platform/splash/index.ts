import { hideAsync, preventAutoHideAsync } from "expo-splash-screen";

// From the moment this module loads the system's splash stays until it is hidden.
preventAutoHideAsync().catch(() => {});

export const hideNativeSplash = (): void => void hideAsync().catch(() => {});

/** For how long the splash has been on screen, in ms, when its screen is mounted. */
export const firstPictureAge = () => 0;
