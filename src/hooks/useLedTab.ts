import { useEffect, useState } from "react";

import { useEvent } from "@/platform/useEvent";

/**
 * The index of the chosen tab. Whoever is led to a page, also to one that is open already, is led to the `wanted` tab
 * once; afterwards it is the user's choice. `onLed` takes it out of the page's parameters, so that it can be wanted again.
 */
export const useLedTab = (wanted: number | undefined, onLed: () => void) => {
  const [index, setIndex] = useState(wanted ?? 0);
  const [ledTo, setLedTo] = useState(wanted);
  if (wanted !== ledTo) {
    setLedTo(wanted);
    if (wanted !== undefined) setIndex(wanted);
  }
  const tell = useEvent(onLed);
  useEffect(() => {
    if (wanted !== undefined) tell();
  }, [tell, wanted]);
  return [index, setIndex] as const;
};
