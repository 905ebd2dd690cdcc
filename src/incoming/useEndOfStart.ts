import { useEffect } from "react";

import { storageKey } from "@/constants";
import { returnToForm } from "@/hooks/useBegunForm";
import { useCurrentRouteName } from "@/navigation/navigationRef";
import { storage } from "@/platform/storage";
import { useStatesStore } from "@/stores";

import { openRoute, whenSignedIn } from "./push";
import type { IncomingRoute } from "./pushRoutes";

/** The push that was tapped; else what was being written when the system ended the app. */
const goOn = async () => {
  const stored = await storage.getItem(storageKey.common.PUSH);
  if (!stored) return returnToForm();
  await storage.removeItem(storageKey.common.PUSH);
  const route = JSON.parse(stored) as IncomingRoute;
  whenSignedIn(() => openRoute(route));
};

/**
 * Opens the push that was tapped before the start had ended. Once the Home tab has been in front, the start
 * has: from then on a tapped push opens at once.
 */
export const useStoredPush = () => {
  const splashFinished = useStatesStore((state) => state.splashFinished);
  useEffect(() => {
    if (!splashFinished) return;
    // Whatever has become of it: others wait for their turn.
    void goOn()
      .catch(() => {})
      .then(() => useStatesStore.getState().setPushHandled(true));
  }, [splashFinished]);

  const isAtHome = useCurrentRouteName() === "Home";
  useEffect(() => {
    if (isAtHome) useStatesStore.setState({ isLaunched: true });
  }, [isAtHome]);

  // Android may end the screens and not the process, as behind a ride. What is tapped then waits for the next start.
  useEffect(() => () => useStatesStore.setState(useStatesStore.getInitialState()), []);
};
