import { useEffect, useRef, useState } from "react";

import type { Location } from "@/utils/geometry";

/** A map tells where it has come to rest, not where it is going. What is pressed on the way there is meant for there. */
export const useWayThere = () => {
  const [destination, setDestination] = useState<Location>();
  const next = useRef<() => void>(undefined);
  useEffect(() => {
    if (destination) return;
    // By now the screen knows what the map shows.
    next.current?.();
    next.current = undefined;
  }, [destination]);
  return {
    /** None while the map is at rest or in the user's hands. */
    destination,
    /** `arrival` is what the map gives when it is sent somewhere. */
    setOut: (place: Location, arrival?: Promise<void>) => {
      setDestination(place);
      void Promise.resolve(arrival).then(() => setDestination((latest) => (latest === place ? undefined : latest)));
    },
    whenThere: (step: () => void) => {
      if (destination) next.current = step;
      else step();
    },
  };
};
