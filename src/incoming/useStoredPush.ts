import { useEffect } from "react";

import { storageKey } from "@/constants";
import { useCurrentRouteName } from "@/navigation/navigationRef";
import { storage } from "@/platform/storage";
import { launched, useBottomSheetModalStore, useStatesStore, useUserStore } from "@/stores";

import { openRoute } from "./push";
import type { IncomingRoute } from "./pushRoutes";

const replay = async () => {
  const { setPushHandled } = useStatesStore.getState();
  const stored = await storage.getItem(storageKey.common.PUSH);
  if (!stored) return setPushHandled(true);

  await storage.removeItem(storageKey.common.PUSH);
  if (!useUserStore.getState().user) return useBottomSheetModalStore.getState().showSignInModal();

  openRoute(JSON.parse(stored) as IncomingRoute);
  setPushHandled(true);
};

/**
 * Opens the push that was tapped before the start had ended. Once the Home tab has been in front, the start
 * has: from then on a tapped push opens at once.
 */
export const useStoredPush = () => {
  const splashFinished = useStatesStore((state) => state.splashFinished);
  useEffect(() => {
    if (splashFinished) void replay().catch(() => {});
  }, [splashFinished]);

  const isAtHome = useCurrentRouteName() === "Home";
  useEffect(() => {
    if (isAtHome) launched();
  }, [isAtHome]);
};
