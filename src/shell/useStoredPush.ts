/*
 * Reads the route that was stored for a push and opens it once the splash is over. Whatever fails
 * on the way is swallowed, so a broken entry doesn't disturb the start.
 */
import { useEffect } from "react";

import { storageKey } from "@/constants";
import { navigationRef } from "@/navigation/navigationRef";
import { storage } from "@/platform/storage";
import { useBottomSheetModalStore, useStatesStore, useUserStore } from "@/stores";

type StoredRoute = { name: string; screen?: string; params?: object };

const replay = async () => {
  const { setPushHandled } = useStatesStore.getState();
  const stored = await storage.getItem(storageKey.common.PUSH);
  if (!stored) return setPushHandled(true);

  // Removed before it is parsed or opened, so that a bad entry can't come back at each start.
  await storage.removeItem(storageKey.common.PUSH);
  if (!useUserStore.getState().user) return useBottomSheetModalStore.getState().showSignInModal();

  const { name, screen, params } = JSON.parse(stored) as StoredRoute;
  // A tab is nested in its navigator: "MainTab" with screen "Reward" becomes `params: { screen:
  // "Reward", params }`.
  navigationRef.navigateTo(name === "MainTab" ? { name, params: { screen, params } } : { name, params });
  setPushHandled(true);
};

/** Opens the push that was tapped before the start had ended. */
export const useStoredPush = () => {
  const splashFinished = useStatesStore((state) => state.splashFinished);
  useEffect(() => {
    if (splashFinished) void replay().catch(() => {});
  }, [splashFinished]);
};
