import { useState } from "react";

import { strings } from "@/constants";
import { useUserQuery } from "@/hooks";
import { alertHasClosed, useAlertStore } from "@/stores";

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
      // Dropped where another alert tells of the same trouble: one is enough, and its end leads on.
      useAlertStore.getState().show({
        title: strings.NETWORK_ERROR_RETRY,
        dismissable: false,
        actions: [{ label: strings.SUBMIT }],
      });
      void alertHasClosed().then(goOn);
    },
  });
  return isPassed;
};
