/*
 * Turns the state of the installed version into a yes for the splash, or into an alert. Once the
 * version store is read and the query has been fetched, decide runs: a required update opens an
 * alert that offers no way on, an optional one passes with either button, and the rest passes at
 * once.
 */
import { useEffect, useState } from "react";

import { customHomeEventCategories, sendCustomDetailEvent } from "@/analytics";
import { strings, versionState } from "@/constants";
import { useEvent, useStoreHydrated, useVersionQuery } from "@/hooks";
import { isAlertOpen, tellAnywhere, useVersionStore } from "@/stores";
import { navigateToMarket } from "@/utils";

import { UpdatePopup } from "./components/UpdatePopup";

const report = (key: keyof typeof customHomeEventCategories, action: "view" | "click") =>
  sendCustomDetailEvent({ key: customHomeEventCategories[key], action });

/**
 * Takes no goOn, so the gate stays shut however often the button is pressed. Each reopening sends
 * another view event.
 */
const askToUpdate = () => {
  report("POPUP_UPDATE_MUST", "view");
  tellAnywhere({
    contents: () => <UpdatePopup kind="must" />,
    dismissable: false,
    actions: [
      {
        label: "업데이트",
        onPress: () => {
          report("POPUP_UPDATE_MUST_CONFIRM_BTN", "click");
          navigateToMarket();
          // Whoever comes back from the store without the new version has no other way on.
          askToUpdate();
        },
      },
    ],
  });
};

/**
 * The alert cannot be dismissed and both buttons call goOn; a button without it would close the
 * alert and leave the splash waiting.
 */
const offerUpdate = (goOn: () => void) => {
  report("POPUP_UPDATE", "view");
  tellAnywhere({
    contents: () => <UpdatePopup kind="may" />,
    dismissable: false,
    actions: [
      {
        label: "업데이트",
        onPress: () => {
          report("POPUP_UPDATE_CONFIRM_BTN", "click");
          navigateToMarket();
          goOn();
        },
      },
      {
        label: "다음에 하기",
        onPress: () => {
          report("POPUP_UPDATE_NEXT_BTN", "click");
          goOn();
        },
      },
    ],
  });
};

/** True once the installed version may go on; one that is too old never does. */
export const useVersionGate = (): boolean => {
  const [isPassed, setIsPassed] = useState(false);
  const isStoreRead = useStoreHydrated(useVersionStore);
  const { appVersionState, query } = useVersionQuery({
    onError: ({ statusCode }) => {
      // An alert that is there already tells of the same trouble.
      if (statusCode === 503 || isAlertOpen()) return;
      // Nothing waits for this button: the gate is decided through isAnswered below.
      tellAnywhere({ title: strings.NETWORK_ERROR_RETRY, actions: [{ label: strings.SUBMIT }] });
    },
  });

  // The effect below lists decide, so it must keep its identity between renders, or the alert
  // would be opened again and again. Once the gate is passed, a later change of the version state
  // opens nothing.
  const decide = useEvent(() => {
    if (isPassed) return;
    const goOn = () => setIsPassed(true);
    switch (appVersionState) {
      case versionState.MAJOR_UPDATE_REQUIRED:
      case versionState.MINOR_UPDATE_REQUIRED:
        return askToUpdate();
      case versionState.PATCH_UPDATE_REQUIRED:
        return offerUpdate(goOn);
      // A state added later passes too, unless it gets a case of its own.
      default:
        return goOn();
    }
  });

  // isFetched turns true after a failed fetch as well; decide then judges by what appVersionState
  // holds.
  const isAnswered = isStoreRead && query.isFetched;
  useEffect(() => {
    if (isAnswered) decide();
  }, [appVersionState, decide, isAnswered]);

  return isPassed;
};
