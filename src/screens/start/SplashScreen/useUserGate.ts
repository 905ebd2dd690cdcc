import { useState } from "react";

import { strings } from "@/constants";
import { useUserQuery } from "@/hooks";
import { afterAlert, isAlertOpen, tellAnywhere } from "@/stores";

/** True once it is known who starts the app: the stored user, or a guest. */
export const useUserGate = (): boolean => {
  const [isPassed, setIsPassed] = useState(false);
  const goOn = () => setIsPassed(true);
  useUserQuery({
    onSuccess: goOn,
    onError: ({ statusCode, errorCode }) => {
      if (statusCode === 401 || statusCode === 403) return goOn();
      // The maintenance dialog is up already, and its button closes the app.
      if (errorCode === "inMaintenance") return;
      // Another alert tells of the same trouble: one is enough, and its end leads on.
      if (!isAlertOpen()) {
        const actions = [{ label: strings.SUBMIT }];
        tellAnywhere({ title: strings.NETWORK_ERROR_RETRY, dismissable: false, actions });
      }
      afterAlert(goOn);
    },
  });
  return isPassed;
};
