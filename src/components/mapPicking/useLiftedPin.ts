import { useEffect, useRef, useState } from "react";

/** Without a movement for this long, a map that nobody touches has come to rest. */
const REST = 300;

/**
 * The pin is in the air from the touch of the map until it has come to rest. A mere tap, or a movement too small for
 * the map to report, puts it down too.
 */
export const useLiftedPin = () => {
  const [isLifted, setIsLifted] = useState(false);
  const [wasLifted, setWasLifted] = useState(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stopWaiting = () => {
    clearTimeout(rest.current);
    rest.current = undefined;
  };
  useEffect(() => () => clearTimeout(rest.current), []);

  const lower = () => {
    stopWaiting();
    setIsLifted(false);
  };
  const release = () => {
    stopWaiting();
    rest.current = setTimeout(lower, REST);
  };
  return {
    isLifted,
    wasLifted,
    lift: () => {
      stopWaiting();
      setIsLifted(true);
      setWasLifted(true);
    },
    release,
    /** The map still glides after the finger has left it. */
    follow: () => {
      if (rest.current !== undefined) release();
    },
    lower,
  };
};
