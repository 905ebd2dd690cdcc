import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";

/** Keeps the display on until the function that it gives is called. A device that can't just goes dark. */
export const keepAwake = (holder: string) => {
  const held = activateKeepAwakeAsync(holder).catch(() => {});
  return () => void held.then(() => deactivateKeepAwake(holder)).catch(() => {});
};
