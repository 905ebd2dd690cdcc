import { useEffect, useState } from "react";

import { onConnection } from "@/platform/connection";

/** iPhones ask for a picture once: one that a missing connection kept away is drawn anew, by its `key`, when that is back. */
export const useAnotherTry = () => {
  const [tries, setTries] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => {
    if (!hasFailed) return;
    let isLost = false;
    return onConnection((isConnected) => {
      if (isConnected && isLost) {
        setHasFailed(false);
        setTries((count) => count + 1);
      }
      isLost = !isConnected;
    });
  }, [hasFailed]);
  return { key: tries, onError: () => setHasFailed(true) };
};
