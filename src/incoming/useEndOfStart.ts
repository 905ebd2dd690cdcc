import { useEffect, useState } from "react";

import { storageKey } from "@/constants";
import { returnToForm } from "@/hooks/useBegunForm";
import { useLowestRouteName } from "@/navigation/navigationRef";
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
 * Leads on what has waited for the splash to give way, and tells when the start is over: on a first start the tabs come
 * later.
 */
export const useEndOfStart = () => {
  const lowest = useLowestRouteName();
  const hasSplashEnded = lowest !== "Splash";
  const [isLedOn, setIsLedOn] = useState(false);
  useEffect(() => {
    if (!hasSplashEnded) return;
    // Whatever has become of it: others wait for their turn.
    void goOn()
      .catch(() => {})
      .then(() => setIsLedOn(true));
  }, [hasSplashEnded]);

  const isOver = isLedOn && lowest === "MainTab";
  useEffect(() => {
    if (isOver) useStatesStore.setState({ isLaunched: true });
  }, [isOver]);

  // Android may end the screens and not the process, as behind a ride. What is tapped then waits for the next start.
  useEffect(() => () => useStatesStore.setState(useStatesStore.getInitialState()), []);
};
