import { useState } from "react";

import { strings } from "@/constants";
import { useUserQuery } from "@/hooks";
import { tellAnywhere } from "@/stores";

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
      const alert = tellAnywhere({
        title: strings.NETWORK_ERROR_RETRY,
        dismissable: false,
        actions: [{ label: strings.SUBMIT }],
        givesWay: true,
      });
      void alert.hasGone.then(goOn);
    },
  });
  return isPassed;
};
