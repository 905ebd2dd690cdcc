import { useEffect, useRef, useState } from "react";

/** Tells whether the caller has gone for good; for what goes on only with its screen. */
export const useHasGone = () => {
  const hasGone = useRef(false);
  useEffect(() => {
    hasGone.current = false;
    return () => void (hasGone.current = true);
  }, []);
  return useState(() => () => hasGone.current)[0];
};
